// The outfits on the shelf: choose one for a video.
#pragma once
#include "world/objects/TActionObject.h"

class TModaSetShelf : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    Node trDestiny;
};
