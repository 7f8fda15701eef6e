#include "ui/collections/options/UIBoxAtrezzoSelect.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIBoxAtrezzoSelect)

void UIBoxAtrezzoSelect::Init(const DAO::Moda_shop_data& atrezzo, UICollectionModaSetOptions& uiBox,
                              bool isSelected, int index) {
    UNBUILT;
}
void UIBoxAtrezzoSelect::prepareUI() {
    UNBUILT;
}
void UIBoxAtrezzoSelect::onClickAtrezzo() {
    UNBUILT;
}
void UIBoxAtrezzoSelect::setNotSelected() {
    UNBUILT;
}
void UIBoxAtrezzoSelect::ToggleAssignmentImage(bool active) {
    UNBUILT;
}
void UIBoxAtrezzoSelect::showAdecuation(int adecuacion) {
    UNBUILT;
}
void UIBoxAtrezzoSelect::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
