// The card of a radio slot that is taken.
#pragma once

#include "ui/widgets/NewHover.h"

class HoverFullSlotRadio : public NewHover {
public:
    void DisableHover() override {}
};
