#include "characters/avatar/SkinnedMeshCombiner.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(SkinnedMeshCombiner, root)
