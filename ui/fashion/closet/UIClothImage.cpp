#include "ui/fashion/closet/UIClothImage.h"

#include "characters/avatar/ClothPictures.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"
#include "simulation/shops/fashion/ClothDAO.h"

using namespace platform;

COMPONENT(UIClothImage)

void UIClothImage::Show(const DAO::Cloth_item& cloth, bool useOwnedData) {
    if (useOwnedData) return Show(cloth, ClothDAO::GetColor1_Owned(cloth), ClothDAO::GetColor2_Owned(cloth));
    Show(cloth, "", "");
}

void UIClothImage::Show(const DAO::Cloth_item& cloth, const std::string& color1, const std::string& color2) {
    GetObject().NeedComponent<Image>().picture = ClothPictures::Picture();
    ClothPictures::Instance().Get(
        cloth, color1, color2, [self = Ref(*this), asked = ++asked_](ClothPictures::Picture picture) {
            if (self && self->asked_ == asked)
                self->GetObject().NeedComponent<Image>().picture = std::move(picture);
        });
}
