// Marks a scene for trying the engine.
#pragma once
#include "platform/scene/Component.h"

class TestGameEngine : public platform::Component {};
