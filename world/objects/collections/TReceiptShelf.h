// The cookbook on the shelf: cook for a video, or think up a recipe.
#pragma once
#include "world/objects/TActionObject.h"

class TReceiptShelf : public TActionObject {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;

    Node trDestiny;
};
