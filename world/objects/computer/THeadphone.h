// Headphones, worn by whoever sits at the computer.
#pragma once
#include "world/objects/computer/TComputerPart.h"

class THeadphone : public TComputerPart {
public:
    void PutOnPlayer(Character character);
    void Remove();  // back to their place
};
