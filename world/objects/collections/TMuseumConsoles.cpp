#include "world/objects/collections/TMuseumConsoles.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TMuseumConsoles, TObject)
