#include "minigames/restaurant/kitchen/ToppingView.h"

#include "minigames/restaurant/kitchen/UIToppingView.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/ProgressBar.h"

using namespace platform;

COMPONENT_FROM(ToppingView, BaseView, OnOver)

void ToppingView::Init3D() {
    BaseView::Init3D();
    SceneObject& bowl = PlaceOfModel().AddChild("Empty");
    bowl.AddComponent<ModelRenderer>().SetModel(Model::Load("Cocina/3DModels/Toppings/side_empty"));
    m_toppingEmpty = bowl;
    EmptyTopping(false);
}

void ToppingView::InitUI() {
    BaseView::InitUI();
    m_UIToppingView = dynamic_cast<UIToppingView*>(m_UIView.Get());
    UIDisable();
}

void ToppingView::EmptyTopping(bool empty) {
    Show(m_toppingEmpty, empty);
    Show(m_3DInstance, !empty);
}
void ToppingView::UIEnable() {
    Show(m_UIToppingView->GetObject(), true);
}
void ToppingView::UIDisable() {
    Show(m_UIToppingView->GetObject(), false);
}
void ToppingView::SetProgress(float ammount) {
    m_UIToppingView->progressBar->value = 1 - ammount;
}
