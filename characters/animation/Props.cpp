/*
 * Hangs things on a hand: the thing itself, a prop from the scene's ItemsAssigner, or a lookalike
 * built from the visible models of the original. What Take returns goes back to the assigner
 * through GiveBack, while PutCopy makes a new object under the hand, which is its user's to
 * destroy.
 */
#include "characters/animation/Props.h"

#include "platform/render/Material.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/ItemsAssigner.h"

using namespace platform;

void Props::Put(SceneObject& thing, SceneObject& hand, const Hold& hold) {
    thing.SetParent(hand, false);
    thing.SetLocalPosition(hold.position);
    thing.SetLocalDegrees(hold.degrees);
}

Props::Node Props::Take(std::string_view name, const Node& hand, const Hold& hold) {
    const Ref<Game> game = Game::instance;
    const Node prop =
        hand && game && game->itemsAssigner ? game->itemsAssigner->GetFactoryItem(name) : nullptr;
    if (!prop) return nullptr;
    prop->SetActive(true);
    // Put sets position and turn but not scale, so a prop that comes with another scale is reset
    // here.
    prop->SetLocalScale(1);
    Put(*prop, *hand, hold);
    return prop;
}
void Props::GiveBack(Node& prop) {
    if (prop && Game::instance && Game::instance->itemsAssigner)
        Game::instance->itemsAssigner->DisposeFactoyItem(prop);
    prop = nullptr;
}

// True if this part of `thing` is shown. It doesn't matter whether `thing` itself is active.
static bool IsShownOn(const SceneObject& thing, const ModelRenderer& part) {
    if (!part.IsEnabled()) return false;
    for (const SceneObject* at = &part.GetObject(); at && at != &thing; at = at->GetParent())
        if (!at->IsActiveSelf()) return false;
    return true;
}

SceneObject& Props::PutCopy(const SceneObject& thing, SceneObject& hand) {
    SceneObject& copy = hand.AddChild(thing.name);
    copy.SetLocalScale(thing.GetLocalScale());
    for (const ModelRenderer* shown : thing.FindComponents<ModelRenderer>()) {
        if (!IsShownOn(thing, *shown)) continue;
        const SceneObject& part = shown->GetObject();
        SceneObject& twin = copy.AddChild(part.name);
        twin.layer = part.layer;
        // Parts may be nested inside the thing, but the twins all hang directly under the copy, so
        // their pose is taken relative to the thing. A part turned 120 degrees in a thing turned
        // 90 about the same axis gives a twin turned 30.
        twin.SetLocalPosition(thing.ToLocal(part.GetPosition()));
        twin.SetLocalTurn(glm::inverse(thing.GetTurn()) * part.GetTurn());
        ModelRenderer& renderer = twin.AddComponent<ModelRenderer>();
        renderer.SetModel(shown->model);
        const auto& materials = shown->GetSharedMaterials();
        for (int i = 0; i < std::min(renderer.CountMaterials(), int(materials.size())); ++i)
            renderer.SetMaterial(i, materials[std::size_t(i)]);
    }
    return copy;
}
