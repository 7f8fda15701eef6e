// A console to hold in the hands.
#pragma once
#include "world/objects/consoles/TGenericConsole.h"

class TPortable : public TGenericConsole {};
