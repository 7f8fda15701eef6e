// One photo of somebody who exists only for it: made, dressed, posed, gone. It takes a few frames.
//     const auto shot = std::make_shared<StudioShot>(StudioShot{.model = "studio/model", .look = look, ...});
//     co_await TakeStudioPhoto(&GetObject(), shot);      if (shot->photo) ...
#pragma once
#include <memory>
#include <string>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"

namespace platform {
class Camera;
class Picture;
class SceneObject;
}  // namespace platform
class AvatarData;

struct StudioShot {
    std::string model;  // a template with a PlayerCustomizer
    std::shared_ptr<AvatarData> look;
    std::string controller;  // of the body; empty: the model's own
    std::string pose;        // a state of it
    std::string face = "face_neutralHAPPY";
    platform::Ref<platform::Camera> camera;
    platform::Ref<platform::SceneObject>
        lights;  // nothing else lights the photo, and they light nothing else
    platform::ivec2 size{256, 256};
    int finer = 1;  // how many times larger it is drawn: smoother edges

    std::shared_ptr<platform::Picture> photo;  // none if it failed
    platform::Ref<platform::SceneObject> person;
};

platform::Routine TakeStudioPhoto(platform::Ref<platform::SceneObject> studio,
                                  std::shared_ptr<StudioShot> shot);
