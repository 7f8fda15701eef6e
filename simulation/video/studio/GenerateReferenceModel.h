// Takes a photo of somebody from head to foot, in any look and pose.
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Picture;
class SceneObject;
}  // namespace platform
class AvatarData;
class VidstarController;

class GenerateReferenceModel : public platform::Component {
public:
    using OnComplete = std::function<void(std::shared_ptr<platform::Picture>)>;
    void GetPhoto(VidstarController* vidstar, std::shared_ptr<AvatarData> avatar, OnComplete callback,
                  const std::string& pose);

    platform::Ref<platform::SceneObject> player, extraLight;
    platform::Ref<platform::Camera> cam;

    void Start() override;
    void Update() override;
};
