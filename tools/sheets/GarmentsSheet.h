// The picture of every kind of garment, as shops and wardrobes show it, for the scene
// developers/garments_sheet.
#pragma once
#include "platform/scene/Component.h"

class GarmentsSheet : public platform::Component {
public:
    int sex = 0;
    void Start() override;
};
