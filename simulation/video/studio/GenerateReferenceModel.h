// Takes a photo of somebody from head to foot, in any look and pose.
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "simulation/video/studio/PhotoQueue.h"

namespace platform {
class Camera;
class Picture;
class SceneObject;
}  // namespace platform
class AvatarData;
class VidstarController;

class GenerateReferenceModel : public PhotoQueue {
public:
    using OnComplete = std::function<void(std::shared_ptr<platform::Picture>)>;
    struct Data {
        OnComplete callback;
        std::shared_ptr<AvatarData> avatar;
        std::string pose;
    };
    void GetPhoto(VidstarController* vidstar, std::shared_ptr<AvatarData> avatar, OnComplete callback,
                  const std::string& pose);

    std::string player = "studio/model";  // the template of who is dressed
    platform::Ref<platform::SceneObject> extraLight;
    platform::Ref<platform::Camera> cam;

    void Start() override;

private:
    platform::Routine cGetPhoto(Data request);
};
