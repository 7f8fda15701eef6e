// Time and speed, the pause, and how many follow and watch the channel.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform
struct EventChannelSubsChange;
struct EventChannelViewsChange;
struct EventSpeedFactorChange;

class UIRec : public platform::Component {
public:
    void SetSpeed(int index);  // 0 stands still, 1 normal, 2 fast
    bool UserCanChangeSpeed() const;
    void ToggleSpeed();
    void SpeedPauseToggle();
    void ChangeSpeed(int index);
    void SetPauseSpeed();
    void SetPlaySpeed();
    void SetFastSpeed();
    void NormalSpeed();  // if it is faster now

    void TogglePause();
    void ShowPause();
    void HidePause();
    float LastPauseToggle() const { return lastPauseToggle; }  // real seconds since the start

    void OnGameSpeedFactorChange(const EventSpeedFactorChange& message);
    void onViewChange(const EventChannelViewsChange& message);
    void onSubsChange(const EventChannelSubsChange& message);

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> alert_strikes;
    platform::Ref<platform::Label> subscribers, views;

    void Start() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

private:
    float lastPauseToggle = 0;
};
