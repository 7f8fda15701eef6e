// Recipes.
#pragma once
#include "world/furnishing/shelves/GameShelf.h"

class GameShelfCocina : public GameShelf {
public:
    platform::Routine cSetBoxes() override;
    int FreeGameSpaces() const override;
};
