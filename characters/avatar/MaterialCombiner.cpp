#include "characters/avatar/MaterialCombiner.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MaterialCombiner, renderers, color, glossiness, metallic, textureSize)

void MaterialCombiner::PackMaterials() {
    UNBUILT;
}
void MaterialCombiner::Awake() {
    UNBUILT;
}
