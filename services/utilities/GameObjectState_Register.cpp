#include "services/utilities/GameObjectState_Register.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(GameObjectState_Register)
