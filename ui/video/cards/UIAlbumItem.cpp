#include "ui/video/cards/UIAlbumItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIAlbumItem)

void UIAlbumItem::FillWithCloth(const DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIAlbumItem::FillWithDecoration(const DAO::Decoration_item& item) {
    UNBUILT;
}
void UIAlbumItem::FillWithTech(const DAO::Technology_item& item) {
    UNBUILT;
}
void UIAlbumItem::FillWithConsole(const DAO::Gaming_platform& platform) {
    UNBUILT;
}
void UIAlbumItem::FillWithInstrument(const DAO::Instrument_data& instrument) {
    UNBUILT;
}
void UIAlbumItem::FillWithUtensil(const DAO::Cocina_utensilio_data& utensil) {
    UNBUILT;
}
void UIAlbumItem::FillData() {
    UNBUILT;
}
