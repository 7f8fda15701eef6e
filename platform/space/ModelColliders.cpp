#include "platform/space/ModelColliders.h"

#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

namespace platform {

COMPONENT(ModelColliders)

void ModelColliders::Awake() {
    for (const ModelRenderer* model : GetObject().FindComponents<ModelRenderer>()) {
        SceneObject& object = model->GetObject();
        if (object.GetComponent<Collider>()) continue;
        auto collider = std::make_unique<Collider>();
        collider->shape = Collider::Shape::Mesh;
        object.AddComponent(std::move(collider));
    }
}

}  // namespace platform
