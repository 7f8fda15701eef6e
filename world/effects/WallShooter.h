// Marks a wall for pictures; does nothing of its own.
#pragma once
#include "platform/scene/Component.h"

class WallShooter : public platform::Component {};
