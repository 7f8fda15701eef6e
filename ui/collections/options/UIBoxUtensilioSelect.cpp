#include "ui/collections/options/UIBoxUtensilioSelect.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxUtensilioSelect)

void UIBoxUtensilioSelect::initPreparacion(const DAO::Cocina_utensilio_data& utensilio,
                                           UICollectionCookingOptions& uiBox, bool isSelected, int index) {
    UNBUILT;
}
void UIBoxUtensilioSelect::initCoccion(const DAO::Cocina_utensilio_data& utensilio,
                                       UICollectionCookingOptions& uiBox, bool isSelected, int index) {
    UNBUILT;
}
void UIBoxUtensilioSelect::initBase(const DAO::Cocina_utensilio_data& utensilio,
                                    UICollectionCookingOptions& uiBox, bool isSelected, int index) {
    UNBUILT;
}
void UIBoxUtensilioSelect::prepareUI() {
    UNBUILT;
}
void UIBoxUtensilioSelect::onClickUtensilio() {
    UNBUILT;
}
void UIBoxUtensilioSelect::setNotSelected() {
    UNBUILT;
}
void UIBoxUtensilioSelect::showAdecuation(int adecuacion) {
    UNBUILT;
}
