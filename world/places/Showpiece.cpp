#include "world/places/Showpiece.h"

#include "platform/render/ModelRenderer.h"
#include "platform/resources/Resources.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Template.h"
#include "services/utilities/TransformCopy.h"

using namespace platform;

void Showpiece::CopyModels(const SceneObject& from, SceneObject& parent) {
    if (!from.IsActiveSelf()) return;
    auto copy = std::make_unique<SceneObject>(from.name);
    TransformCopy(from).Assign(*copy);
    if (const auto* model = from.GetComponent<ModelRenderer>()) {
        ModelRenderer& same = copy->AddComponent<ModelRenderer>();
        same.model = model->model;
        same.tint1 = model->tint1;
    }
    SceneObject& added = parent.AddChild(std::move(copy));
    for (const auto& child : from.GetChildren()) CopyModels(*child, added);
}

Box Showpiece::BoundsOf(const SceneObject& thing) {
    Box all{vec3(1e6f), vec3(-1e6f)};
    for (const ModelRenderer* model : thing.FindComponents<ModelRenderer>()) {
        all.low = glm::min(all.low, model->GetBounds().low);
        all.high = glm::max(all.high, model->GetBounds().high);
    }
    return all;
}

void Showpiece::Exhibit(SceneObject& thing, SceneObject& stand, vec3 degrees) {
    thing.SetParent(stand, false);
    thing.SetActive(true);
    thing.SetLocalPosition(vec3(0));
    thing.SetLocalScale(1);
    thing.SetLocalDegrees(degrees);
    if (!thing.FindComponent<ModelRenderer>()) return;
    const vec3 size = BoundsOf(thing).high - BoundsOf(thing).low;
    thing.SetLocalScale(stand.GetScale().y / std::max({size.x, size.y, size.z}));
    const Box fitted = BoundsOf(thing);
    const vec3 middle = (fitted.low + fitted.high) / 2.f;
    thing.SetPosition(2.f * stand.GetPosition() - vec3(middle.x, fitted.low.y, middle.z));
}

void Showpiece::Exhibit(std::string_view templatePath, SceneObject& stand, vec3 degrees) {
    if (!Resources::Exists(templatePath, {".xml"})) return;
    SceneObject& thing = stand.AddChild("Showpiece");
    CopyModels(*LoadTemplate(templatePath), thing);
    Exhibit(thing, stand, degrees);
}
