// The games on the shelf: choose one for a video.
#pragma once
#include "world/objects/TActionObject.h"

class TCollectionGames : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    Node trDestiny;  // where delivered games fly to
};
