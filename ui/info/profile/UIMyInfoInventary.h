// Phone, computer and house, as pictures that lead to them.
#pragma once
#include "platform/scene/Component.h"

class VidstarController;

class UIMyInfoInventary : public platform::Component {
public:
    void SetInventary(VidstarController& vidstar);
    void ButtonPCClicked();
    void ButtonHouseClicked();
};
