// Stairs between two floors. The floor on show follows whoever is selected.
#pragma once
#include "world/objects/TActionObject.h"

class TStairs : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    void OnPlayerExitedTriggerUp(Character character);  // has left the stairs at the upper end
    void OnPlayerExitedTriggerDown(Character character);

    Node trUp, trDown;
    int lowerFloor = 0, upperFloor = 1;
    platform::vec3 world{0};  // where the chosen way leads
    int dir = 0;              // 1 up, -1 down
};
