#include "ui/shops/music/UIAllInstruments.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIAllInstruments, UIGenericShop)

void UIAllInstruments::FillShop() {
    UNBUILT;
}
void UIAllInstruments::FillInstruments() {
    UNBUILT;
}
void UIAllInstruments::OnFilter(int index) {
    UNBUILT;
}
void UIAllInstruments::InstrumentItemSelected(const DAO::Instrument_data& instrument,
                                              UIGenericShopItemBox& box) {
    UNBUILT;
}
UIGenericShopItemBox* UIAllInstruments::GetInstrumentItemBox() {
    return UNBUILT;
}
void UIAllInstruments::OnInstrumentsPurchaseClicked() {
    UNBUILT;
}
