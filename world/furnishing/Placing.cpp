/*
 * Makes copies of templates, hangs them under anchors and puts pictures on surfaces. PutAt and
 * PutByOffset both begin with PutUnder and then change the transform that the template brought
 * along.
 */
#include "world/furnishing/Placing.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/render/Texture.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "services/utilities/TransformCopy.h"

Node Placing::Create(std::string_view path) {
    if (!platform::Resources::Exists(path, {".xml"})) return {};
    return platform::World::Get().Instantiate(path);
}

void Placing::PutUnder(platform::SceneObject& thing, platform::SceneObject& anchor) {
    // False keeps the thing's local transform, so its template's offset now counts from the
    // anchor.
    thing.SetParent(anchor, false);
}

void Placing::PutByOffset(platform::SceneObject& thing, platform::SceneObject& anchor) {
    PutUnder(thing, anchor);
    if (!thing.GetChildren().empty()) TransformCopy(*thing.GetChildren().front()).Assign(thing);
    thing.SetActive(true);
}

void Placing::PutAt(platform::SceneObject& thing, platform::SceneObject& anchor) {
    PutUnder(thing, anchor);
    // PutUnder has kept the template's offset, so it is cleared here, after the new parent is set.
    TransformCopy::GoToZero(thing);
    thing.SetLocalScale(1);
}

void Placing::PutPicture(platform::Renderer& renderer, const platform::Picture& picture) {
    for (int i = 0; i < renderer.CountMaterials(); ++i) {
        platform::Material& surface = renderer.GetMaterial(i);
        if (surface.name != "picture") continue;
        surface.SetTexture("_MainTex", std::make_shared<platform::Texture>(picture));
        surface.SetColour("_Color", {1, 1, 1});  // otherwise the surface's own colour would tint the picture
    }
}

std::function<void(std::shared_ptr<platform::Picture>)> Placing::CoverFor(Node box) {
    // The cover may arrive after the box is gone, so both are tested when the function is called,
    // not when it is made.
    return [box](std::shared_ptr<platform::Picture> cover) {
        if (!box || !cover) return;
        if (auto* renderer = box->FindComponent<platform::Renderer>()) PutPicture(*renderer, *cover);
    };
}
