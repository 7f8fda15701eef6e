#include "world/objects/work/TGenericIngrediente.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TGenericIngrediente, TActionObject, ingredientFamily)

void TGenericIngrediente::SetParent(platform::SceneObject&) {
    UNBUILT;
}
