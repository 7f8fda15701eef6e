// A mark on scene objects of a console: it does nothing here.
#pragma once

#include "platform/scene/Component.h"

class TrophyManager : public platform::Component {};
