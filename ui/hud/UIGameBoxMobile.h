// The player's phone: time and date, and five ways into it. It comes up when one points at its button.
#pragma once
#include <string>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class Label;
class Panel;
class Widget;
}  // namespace platform

class UIGameBoxMobile : public platform::Component {
public:
    void OpenAgendaButton();
    void OpenNewsButton();
    void OpenSelfieButton();
    void OpenFriendsButton();
    void OpenNetworkButton();
    void StartInGame();
    void SetMobileFrame();  // the case of the best phone that is owned

    // ---- Set by its template.
    platform::Ref<platform::Widget> place;  // comes and goes
    platform::Ref<platform::Panel> frame;
    platform::Ref<platform::Label> textDate, textTime;
    platform::Ref<platform::Control> buttonAgenda, buttonNews, buttonSelfie, buttonFriends, buttonSocial;

    void Awake() override;
    void OnEnable() override;
    void Update() override;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;

private:
    void Open(bool open);
    void UpdateButtons();
    void UpdateClock();

    bool initialized_ = false;
    int shownMinute_ = -1, shownDay_ = -1;
    platform::vec2 restsAt_{-1};  // the pointer, since the HUD came: it hasn't asked for the phone
};
