// The pinboard with missions and events.
#pragma once
#include "world/objects/TActionObject.h"

class TChangeDecoration : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    Node trDestiny;
};
