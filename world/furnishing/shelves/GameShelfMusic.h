// Songs.
#pragma once
#include "world/furnishing/shelves/GameShelf.h"

class GameShelfMusic : public GameShelf {
public:
    platform::Routine cSetBoxes() override;
    int FreeGameSpaces() const override;
};
