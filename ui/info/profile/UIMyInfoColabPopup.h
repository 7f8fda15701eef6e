// Contract of a collaborator: hire, renew, send on holiday, fire.
#pragma once
#include "platform/scene/Component.h"

class UIMyInfoScreen;
class VidstarController;

class UIMyInfoColabPopup : public platform::Component {
public:
    void Init(UIMyInfoScreen& parent);
    void Show(VidstarController& vidstar);
    void Close();
    void RefreshVidstarInfo();
    void RefreshbuttonStates();
    void OnDurationSliderChanged(float value);
    void OnButtonNuevoRenovar();
    void OnButtonVacaciones();
    void OnButtonDespedir();
};
