// A bed, to sleep in.
#pragma once
#include "world/objects/TActionObject.h"

class TBed : public TActionObject {
public:
    static constexpr int rest = 0;  // an option of its menu

    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
};
