#include "world/objects/work/TGenericIngrediente.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/work/PieceHolder.h"

COMPONENT_FROM(TGenericIngrediente, TActionObject, ingredientFamily)

void TGenericIngrediente::SetParent(platform::SceneObject& parent) {
    PieceHolder::SetUp(GetObject(), parent);
}

void TGenericIngrediente::LookLike(const DAO::Cocina_ingrediente_data& ingredient) {
    constexpr float inHand = .75f;  // in the shop it is larger
    platform::ModelRenderer& food = *GetObject().GetComponent<platform::ModelRenderer>();
    if (!ofFamily_) ofFamily_ = food.model;
    const auto own = platform::Model::Load("house/" + ingredient.Imagen);
    const int grip = own->FindNode("grip");
    food.SetModel(grip < 0 ? ofFamily_ : own);
    if (grip < 0) return;
    food.GetNode(0)->SetLocalScale(inHand);
    food.GetNode(0)->SetLocalPosition(-inHand * own->nodes[std::size_t(grip)].position);
}
