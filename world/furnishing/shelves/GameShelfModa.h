// Outfits.
#pragma once
#include "world/furnishing/shelves/GameShelf.h"

class GameShelfModa : public GameShelf {
public:
    platform::Routine cSetBoxes() override;
    int FreeGameSpaces() const override;
};
