#include "ui/video/cards/UIAlbumSection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIAlbumSection)

void UIAlbumSection::FillCloth(ClothType type) {
    UNBUILT;
}
void UIAlbumSection::FillHouse(int house) {
    UNBUILT;
}
void UIAlbumSection::FillTechLevel(int level) {
    UNBUILT;
}
void UIAlbumSection::FillUtensilioFamily(int use) {
    UNBUILT;
}
void UIAlbumSection::FillConsoleType(std::string_view prefix) {
    UNBUILT;
}
void UIAlbumSection::FillInstrumentFamily(int family) {
    UNBUILT;
}
