/*
 * Builds what one sees of a piece. Init hangs the piece on its place, then Init3D adds the model
 * and InitUI the flat part, if the template names one.
 */
#include "minigames/restaurant/views/BaseView.h"

#include "minigames/restaurant/UIMiniGameController.h"
#include "minigames/restaurant/views/BaseUIView.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Follower.h"

using namespace platform;

COMPONENT(BaseView, m_UIViewPrefab, m_UIAnchor, modelPlace)

void BaseView::Init(const std::string& model3D, Node position) {
    GetObject().SetParent(*position, false);
    // Puts the piece exactly on its new parent.
    GetObject().SetLocalPosition({});
    // Must be set before Init3D, which reads it through PathOfModel.
    m_model3D = model3D;
    Init3D();
    InitUI();
}

SceneObject& BaseView::PlaceOfModel() const {
    return modelPlace ? *modelPlace : GetObject();
}

std::string BaseView::PathOfModel() const {
    return "Cocina/3DModels/" + m_model3D;
}

void BaseView::Init3D() {
    SceneObject& model = PlaceOfModel().AddChild("Model");
    model.AddComponent<ModelRenderer>().SetModel(Model::Load(PathOfModel()));
    m_3DInstance = model;
}

void BaseView::InitUI() {
    if (m_UIViewPrefab.empty()) return;
    // The flat part becomes a child of the minigame's interface, not of the piece, so
    // UIMiniGameController::Instance must exist by now.
    SceneObject& flat =
        World::Get().Instantiate(m_UIViewPrefab, &UIMiniGameController::Instance->GetObject());
    m_UIView = flat.NeedComponent<BaseUIView>();
    if (m_UIAnchor) flat.NeedComponent<Follower>().target = m_UIAnchor;
}
