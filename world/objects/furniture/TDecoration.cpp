#include "world/objects/furniture/TDecoration.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TDecoration, TObject, type)
