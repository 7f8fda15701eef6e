/*
 * Connects a main dish to its view and builds the food models for its raw, cooked and burned
 * looks. The three public spawners differ in the suffix they give to Spawn, and share one
 * signature so that CookingToolView::PutIn can take any of them as a pointer.
 */
#include "minigames/restaurant/kitchen/MainDishController.h"

#include "minigames/restaurant/DesafioCocina.h"
#include "platform/render/ModelRenderer.h"

MainDishController::MainDishController(std::unique_ptr<MainDishModel> model, MainDishView& view, Node place,
                                       std::function<void(MainDishController&)> mainClicked)
    : BaseController(std::move(model), view, place) {
    view.Init(
        m_model->Model3D, place, [this, mainClicked = std::move(mainClicked)] { mainClicked(*this); },
        [this] { OnOver(); });
}

void MainDishController::OnOver() {
    // Free hands are the one condition here; whether a tool could take the dish is not considered.
    m_view->SetOutline(DesafioCocina::m_cookedOrder.areHandsFree());
}

Node MainDishController::Spawn(std::string_view state, Node position) const {
    platform::SceneObject& food = position->AddChild("Food");
    // The state is appended straight to the model name: a Model3D of "Fish" with "Cooked" loads
    // "Cocina/3DModels/FishCooked", and an empty state loads the raw model.
    food.AddComponent<platform::ModelRenderer>().SetModel(
        platform::Model::Load(platform::Join("Cocina/3DModels/", m_model->Model3D, state)));
    return food;
}
Node MainDishController::SpawnMain(Node position) {
    return Spawn("", position);
}
Node MainDishController::SpawnMainCooked(Node position) {
    return Spawn("Cooked", position);
}
Node MainDishController::SpawnMainBurned(Node position) {
    return Spawn("Burned", position);
}
