// A television with a console: to make a video about a game.
#pragma once
#include "world/objects/TActionObject.h"

class TTelevision : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
    int GetGroup() const override { return group; }

    int group = 0;  // of its console
};
