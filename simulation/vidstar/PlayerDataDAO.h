// A mark on scenes; it does nothing.
#pragma once
#include "platform/scene/Component.h"

class PlayerDataDAO : public platform::Component {};
