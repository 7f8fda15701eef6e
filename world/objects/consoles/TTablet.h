// A tablet.
#pragma once
#include "world/objects/consoles/TGenericConsole.h"

class TTablet : public TGenericConsole {};
