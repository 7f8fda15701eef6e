// Time and speed, the pause, and how many follow and watch the channel.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Control;
class Counter;
class Icon;
class Label;
class Panel;
class SceneObject;
}  // namespace platform
class Engine;
struct EventChannelSubsChange;
struct EventChannelViewsChange;

class UIRec : public platform::Component {
public:
    void SetSpeed(int index);  // 0 stands still, 1 normal, 2 fast
    bool UserCanChangeSpeed() const;
    void ToggleSpeed();
    void SpeedPauseToggle();
    void ChangeSpeed(int index);
    void SetPauseSpeed() { ChangeSpeed(0); }
    void SetPlaySpeed() { ChangeSpeed(1); }
    void SetFastSpeed() { ChangeSpeed(2); }

    void TogglePause();
    void ShowPause();
    void HidePause();
    float LastPauseToggle() const { return float(lastPauseToggle_); }  // real seconds since the start

    void ShowSpeed(float factor);
    void onViewChange(const EventChannelViewsChange& message);
    void onSubsChange(const EventChannelSubsChange& message);

    // ---- Set by its template.
    platform::Ref<platform::Label> textTime, textDate;
    platform::Ref<platform::Counter> subscribers, views;
    platform::Ref<platform::Icon> subscribers_status;
    std::vector<std::string> moods;                       // its pictures, from the worst to the best
    std::vector<platform::Ref<platform::Button>> speeds;  // stopped, normal, fast
    std::vector<platform::Ref<platform::Panel>> speedMarks;
    platform::Ref<platform::Control> buttonPause;

    void Awake() override;
    void Start() override;
    void OnEnable() override;
    void Update() override;

private:
    void RemindOfStop(const Engine& engine);
    void UpdateTotals();
    void FitTotals();
    void UpdateMood();
    void UpdateClock();

    bool toggledThisFrame_ = false;
    int speedAfterPause_ = -1;  // asked for while somebody spoke, or the game was paused; -1: none
    double lastPauseToggle_ = 0;
    std::int64_t lastUpdate_ = -1, shownSubs_ = -1, shownViews_ = -1;
    int shownMinute_ = -1, shownDay_ = -1;  // -1: nothing yet
};
