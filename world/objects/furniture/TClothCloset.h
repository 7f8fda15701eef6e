// The wardrobe with its mirror: to change clothes and to buy them.
#pragma once
#include "world/objects/TActionObject.h"

class TClothCloset : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
};
