// An arcade machine.
#pragma once
#include "world/objects/TActionObject.h"

class TRecreativa : public TActionObject {
public:
    void ClickedObject(platform::vec3 point) override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    int miniGameType = 0;  // a MiniGameType; 0: any
};
