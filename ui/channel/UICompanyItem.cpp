#include "ui/channel/UICompanyItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICompanyItem)

void UICompanyItem::initialize(UIChannelSectionCompanies& companies, const DAO::Company_data& company,
                               int index, bool enabled) {
    UNBUILT;
}
void UICompanyItem::onClickCompany() {
    UNBUILT;
}
void UICompanyItem::OnClickPAD() {
    UNBUILT;
}
void UICompanyItem::setNotSelected() {
    UNBUILT;
}
void UICompanyItem::Update() {
    UNBUILT;
}
void UICompanyItem::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UICompanyItem::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
