// What the player pursues: the kinds of boxes on the HUD and of rows on the missions screen.
#pragma once
#include "platform/core/Enum.h"

ENUM(BoxType, int, None, Story, Mission, LifeObjective, Network, Narrativa, Exam)
