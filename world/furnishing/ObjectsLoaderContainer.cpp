/*
 * Declares a marker without data, which ObjectsLoader looks up by type.
 */
#include "world/furnishing/ObjectsLoaderContainer.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderContainer)
