// Stands on the model of the delivery box; its animations need nothing from it.
#pragma once
#include "platform/scene/Component.h"

class BoxAnimationEventReciever : public platform::Component {};
