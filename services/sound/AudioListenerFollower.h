// The player's ears: on the Vidstar, or before the camera while there is none.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
class SoundListener;
}  // namespace platform

class AudioListenerFollower : public platform::Component {
public:
    static platform::Ref<AudioListenerFollower> instance;
    platform::SoundListener* GetListener() const;
    void Follow(platform::SceneObject& other);  // until the next RefreshPlayerInstance
    void RefreshPlayerInstance();
    void CleanOtherListeners();
    void Awake() override;
    void LateUpdate() override;

private:
    platform::Ref<platform::SceneObject> player_;
};
