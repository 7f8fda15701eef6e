// Takes a photo of somebody from head to foot, in any look and pose.
#pragma once
#include <functional>
#include <memory>
#include <queue>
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
    struct Data {
        OnComplete callback;
        std::shared_ptr<AvatarData> avatar;
        std::string pose;
    };
    void GetPhoto(VidstarController* vidstar, std::shared_ptr<AvatarData> avatar, OnComplete callback,
                  const std::string& pose);
    bool isGenerating() const { return IsRunning(photo_); }

    std::string player = "studio/model";  // the template of who is dressed
    platform::Ref<platform::SceneObject> extraLight;
    platform::Ref<platform::Camera> cam;

    void Start() override;
    void Update() override;

private:
    platform::Routine cGetPhoto(Data request);

    std::queue<Data> queue;
    platform::Routines::Id photo_{};
};
