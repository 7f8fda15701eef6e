// Stays where it was put, and only does what others order.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_Dummy : public AI_Base {
public:
};
