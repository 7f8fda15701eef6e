// Marks a place for somebody by chance; does nothing of its own.
#pragma once
#include "platform/scene/Component.h"

class MakeRandomPlayer : public platform::Component {};
