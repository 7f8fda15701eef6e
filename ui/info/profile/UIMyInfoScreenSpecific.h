// Skills that only one kind of channel has: instruments, cuisines.
#pragma once
#include "platform/scene/Component.h"

class VidstarController;

class UIMyInfoScreenSpecific : public platform::Component {
public:
    void initialize(VidstarController& vidstar);
    void fillUI();
    void hide();
};
