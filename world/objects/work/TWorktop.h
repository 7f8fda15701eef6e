// The stove, the counters and the island of the kitchen. A click there is one on the board that lies on them.
#pragma once
#include "world/objects/TActionObject.h"

class TWorktop : public TActionObject {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    bool CheckOutline() const override;
};
