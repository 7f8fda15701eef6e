// The way on from the red carpet, and out of the photo studio.
#pragma once
#include "world/objects/TActionObject.h"

class TEventExiter : public TActionObject {
public:
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    void Leave();  // home
};
