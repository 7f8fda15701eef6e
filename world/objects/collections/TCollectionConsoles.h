// The consoles on the shelf.
#pragma once
#include "world/objects/TActionObject.h"

class TCollectionConsoles : public TActionObject {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;
};
