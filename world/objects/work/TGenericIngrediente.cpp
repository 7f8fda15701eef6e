#include "world/objects/work/TGenericIngrediente.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/work/PieceHolder.h"

COMPONENT_FROM(TGenericIngrediente, TActionObject, ingredientFamily)

platform::Ref<TGenericIngrediente> TGenericIngrediente::HandTo(
    const PlayerStateManager& cook, const DAO::Cocina_ingrediente_data& ingredient) {
    const auto food = Engine::Get()->objectsLoader->GetIngrediente(int(ingredient.Id_familia));
    if (food && cook.HookExtern4) food->SetParent(*cook.HookExtern4);
    if (food) food->LookLike(ingredient);
    return food;
}

void TGenericIngrediente::SetParent(platform::SceneObject& parent) {
    PieceHolder::SetUp(GetObject(), parent);
}

void TGenericIngrediente::LookLike(const DAO::Cocina_ingrediente_data& ingredient) {
    constexpr float inHand = .75f;  // smaller than in the shop's pictures
    platform::ModelRenderer& food = *GetObject().GetComponent<platform::ModelRenderer>();
    if (!ofFamily_) ofFamily_ = food.model;
    const auto own = platform::Model::Load("house/" + ingredient.Imagen);
    const int grip = own->FindNode("grip");
    food.SetModel(grip < 0 ? ofFamily_ : own);
    if (grip < 0) return;
    food.GetNode(0)->SetLocalScale(inHand);
    food.GetNode(0)->SetLocalPosition(-inHand * own->nodes[std::size_t(grip)].position);
}
