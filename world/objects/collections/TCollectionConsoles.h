// The consoles on the shelf.
#pragma once
#include "world/objects/TActionObject.h"

class TCollectionConsoles : public TActionObject {
public:
    static constexpr int look = 0;  // of its menu

    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;
};
