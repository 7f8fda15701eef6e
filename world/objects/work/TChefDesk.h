// The worktop: the pantry, and what one buys for the kitchen.
#pragma once
#include "world/objects/work/TGenericUtensilio.h"

class TChefDesk : public TGenericUtensilio {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
};
