// What the arrow attack does to the room while its animation plays.
#pragma once
#include <functional>
#include <string_view>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

class PlayerSoundManager;

class ArrowPrefabsEventListener : public platform::Component {
public:
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    using CallbackEnd = std::function<void()>;
    void Init(CallbackEnd callback) { this->callback = std::move(callback); }
    void OnHideUI();
    void OnShowUI();
    void RemoveGlass();
    void ShowGlass();
    void OnAudioEvent(std::string_view name);
    void OnAnimationArrowShoot();
    void OnAnimationFinished();

    platform::Ref<PlayerSoundManager> soundManager;
    CallbackEnd callback;
};
