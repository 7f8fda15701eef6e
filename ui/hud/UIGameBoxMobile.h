// The phone at the edge of the screen: hour and date, and five ways into it.
#pragma once
#include "platform/scene/Component.h"

class UIGameBoxMobile : public platform::Component {
public:
    void OpenAgendaButton();
    void OpenNewsButton();
    void OpenSelfieButton();
    void OpenFriendsButton();
    void OpenNetworkButton();
    void StartInGame();
    void SetMobileFrame();  // the case of the best phone that is owned

    void Awake() override;
    void OnEnable() override;
    void Update() override;
};
