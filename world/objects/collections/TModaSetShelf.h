// The outfits on the shelf: choose one for a video.
#pragma once
#include "world/objects/TActionObject.h"

class TModaSetShelf : public TActionObject {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;

    Node trDestiny;
};
