#include "characters/avatar/SkinnedMeshCombiner.h"

#include "platform/scene/ComponentType.h"

COMPONENT(SkinnedMeshCombiner, root)
