// A spot that the mother cleans.
#pragma once
#include "world/objects/TActionObject.h"

class TCleanable : public TActionObject {};
