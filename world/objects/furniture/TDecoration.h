// A piece of decoration that stands in the house.
#pragma once
#include "world/objects/TObject.h"

class TDecoration : public TObject {
public:
    int GetUniqueID() const override { return type; }

    int type = 0;  // the id of its row in Decoration_item
};
