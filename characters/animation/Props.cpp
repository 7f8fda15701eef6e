#include "characters/animation/Props.h"

#include "platform/render/Material.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

void Props::Put(SceneObject& thing, SceneObject& hand, const Hold& hold) {
    thing.SetParent(hand, false);
    thing.SetLocalPosition(hold.position);
    thing.SetLocalDegrees(hold.degrees);
}

SceneObject& Props::PutCopy(const SceneObject& thing, SceneObject& hand, const Hold& hold) {
    SceneObject& copy = hand.AddChild(thing.name);
    copy.SetLocalPosition(hold.position);
    copy.SetLocalDegrees(hold.degrees);
    copy.SetLocalScale(thing.GetLocalScale());
    for (const ModelRenderer* shown : thing.FindComponents<ModelRenderer>(false)) {
        const SceneObject& part = shown->GetObject();
        SceneObject& twin = copy.AddChild(part.name);
        twin.layer = part.layer;
        twin.SetLocalPosition(thing.ToLocal(part.GetPosition()));
        twin.SetLocalTurn(glm::inverse(thing.GetTurn()) * part.GetTurn());
        ModelRenderer& renderer = twin.AddComponent<ModelRenderer>();
        renderer.SetModel(shown->model);
        for (int i = 0; i < renderer.CountMaterials(); ++i)
            renderer.SetMaterial(i, shown->GetSharedMaterials()[std::size_t(i)]);
    }
    return copy;
}
