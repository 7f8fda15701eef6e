// A console at a television.
#pragma once
#include "world/objects/consoles/TGenericConsole.h"

class TTelevision;

class TConsole : public TGenericConsole {
public:
    platform::Ref<TTelevision> associatedTelevision;
};
