/*
 * Makes the component known, with `alert` as its one listed field.
 */
#include "services/saving/XBOXSaveDataPlugins.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(XBOXSaveDataPlugins, alert)
