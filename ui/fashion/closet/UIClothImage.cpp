#include "ui/fashion/closet/UIClothImage.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIClothImage)

void UIClothImage::Show(const DAO::Cloth_item& cloth, bool useOwnedData) {
    UNBUILT;
}
void UIClothImage::Show(const DAO::Cloth_item& cloth, std::string color1, std::string color2) {
    UNBUILT;
}
void UIClothImage::ShowEditor(const DAO::Cloth_item& cloth, std::string color1, std::string color2) {
    UNBUILT;
}
