// Old consoles on show. One can only look at them.
#pragma once
#include "world/objects/TObject.h"

class TMuseumConsoles : public TObject {
public:
    void ReUpdateMuseum() {}
};
