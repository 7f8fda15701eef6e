#include "world/places/EveningCrowd.h"

#include "platform/scene/ComponentType.h"

COMPONENT(EveningCrowd, tops, onHead, pace)
