// The consoles on the shelf.
#pragma once
#include "world/objects/TActionObject.h"

class TCollectionConsoles : public TActionObject {
public:
    static constexpr int look = 0;  // of its menu

    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
};
