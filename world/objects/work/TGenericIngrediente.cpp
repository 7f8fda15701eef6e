#include "world/objects/work/TGenericIngrediente.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/work/PieceHolder.h"

COMPONENT_FROM(TGenericIngrediente, TActionObject, ingredientFamily)

void TGenericIngrediente::SetParent(platform::SceneObject& parent) {
    PieceHolder::SetUp(GetObject(), parent);
}
