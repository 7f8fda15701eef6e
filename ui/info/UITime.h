// A clock that runs fast while the Vidstar is at school or at work, or waits for the computer. UIController
// shows it then whenever nothing else is open.
#pragma once
#include <functional>
#include <string_view>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Dial;
class Image;
class Label;
}  // namespace platform
class PlayerSoundManager;

class UITime : public UIWindowScreen {
public:
    void FillData() override;
    void OnButtonClose() override {}  // it goes by itself when the Vidstar is back
    void Update() override;           // steps aside for a menu
    void OnCancel() override;         // the wait can't be closed; Escape pauses

    // The key of what whoever comes home now gives up; none if the star isn't at work or school.
    static std::string_view PriceOfLeaving();
    // Calls `goOn`, which ends the star's order. At work or school, the player is asked first.
    static void AskToLeaveJob(std::function<void()> goOn);
    // Ends the star's order in the same way and then calls `goOn`, which gives another one. That one waits if
    // the star is at an exam or about to go out.
    static void CallStar(std::function<void()> goOn);

    platform::Ref<platform::Dial> clock;
    platform::Ref<platform::Image> picture;  // the job's
    platform::Ref<platform::Label> title;
    platform::Ref<PlayerSoundManager> sound;

private:
    bool isTicking_ = false;
};
