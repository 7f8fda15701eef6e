// Songs.
#pragma once
#include "world/furnishing/shelves/GameShelf.h"

class GameShelfMusic : public GameShelf {
public:
    int FreeGameSpaces() const override;

protected:
    std::vector<Cover> GetCovers() const override;
};
