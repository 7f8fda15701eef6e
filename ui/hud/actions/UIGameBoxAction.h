// One order on the HUD, with the button that cancels, pauses or resumes it.
#pragma once
#include "platform/scene/Component.h"

class UIGameBoxAction : public platform::Component {
public:
    void AssignOrder();
    void SetWantedY(float value, int position);
    void Disable();  // free for another order
    void activeFX(bool active);
    void OnButtonCancelOrderClicked();
    void OnButtonPauseClicked();
    void OnButtonResumClicked();

    void OnEnable() override;
    void OnDisable() override;
    void Update() override;
};
