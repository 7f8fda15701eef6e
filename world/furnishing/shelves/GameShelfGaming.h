// Games, and beside them the consoles.
#pragma once
#include <map>
#include <string>

#include "platform/core/Enum.h"
#include "world/furnishing/shelves/GameShelf.h"

class GameShelfGaming : public GameShelf {
public:
    ENUM_IN_CLASS(shelveOrientation, int, xUp, zUp, xDown, zDown)

    void Awake() override;
    int FreeGameSpaces() const override;
    void SetConsoles();

    shelveOrientation orientation = shelveOrientation::zUp;  // where they are lined up
    Node consolesRefs;
    std::map<std::string, Node, std::less<>> consoles;
    float shelveWidth = 1.283f, shelveHeight = 0.3831f, shelveSpace = 0.04f;
    int shelveLevels = 1;

protected:
    std::vector<Cover> GetCovers() const override;
    void OnBoxesSet(int shown) override;
};
