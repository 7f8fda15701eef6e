// The stove, the counters and the island of the kitchen. A click there is one on the board that lies on them.
#pragma once
#include "world/objects/TActionObject.h"

class TWorktop : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
};
