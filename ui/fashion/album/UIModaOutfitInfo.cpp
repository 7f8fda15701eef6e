#include "ui/fashion/album/UIModaOutfitInfo.h"

#include "characters/avatar/AvatarData.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_set.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/album/UIModaOutfitListItem.h"

using namespace platform;

COMPONENT(UIModaOutfitInfo, _outfitItem, worn, ofHead, ofBody)

static bool IsOfBody(const DAO::Cloth_item& cloth) {
    using enum ClothType;
    const auto place = ClothType(cloth.Type);
    return place == jacket || place == torso || place == dress || place == legs || place == shoes;
}

// Shows a dot with the original colour of each part of the garment that can be dyed.
static void ShowOwnColours(const UICCEditorBox& box, const DAO::Cloth_item& cloth) {
    const std::string colours[] = {cloth.Color_1, cloth.Color_2};
    for (std::size_t i = 0; i < std::size(colours); ++i) {
        box.coloursImage[i]->GetObject().SetActive(std::int64_t(i) < cloth.Num_editable_colors);
        box.coloursImage[i]->fill = ClothDAO::GetColorEngine(colours[i]);
    }
}

void UIModaOutfitInfo::Init(const DAO::Moda_set& outfit) {
    _outfitItem->Init(outfit);
    model_.Show(*worn, LivePlayer::figure);
    model_.GetAvatar().ApplyModaSet(outfit);
    for (const auto& list : {ofHead, ofBody})
        for (const auto& old : list->GetChildren()) old->Destroy();
    // List the garments from head to foot.
    using enum ClothType;
    const auto garments = ModaLibraryDAO::GetUsedClothsFromSet(&outfit);
    for (const ClothType place :
         {hair, hat, glasses, piercing, beard, neck, jacket, torso, dress, legs, shoes})
        for (const DAO::Cloth_item* cloth : garments)
            if (cloth->Type == int(place)) CreateCloth(*cloth);
}

void UIModaOutfitInfo::CreateCloth(const DAO::Cloth_item& cloth) {
    SceneObject& object = World::Get().Instantiate("New_GUI/Moda/UIModaOutfitAlbum/Garment",
                                                   (IsOfBody(cloth) ? ofBody : ofHead).Get());
    auto& box = object.NeedComponent<UICCEditorBox>();
    box.ShowPicture(cloth, ClothDAO::GetColor1_Owned(cloth), ClothDAO::GetColor2_Owned(cloth));
    box.FillClothImages(cloth);
    ShowOwnColours(box, cloth);
    object.Need("Brand").NeedComponent<Image>().picture = CompanyDAO::GetCompanyImage(cloth.Brand);
    object.name = LocaleManager::getLiteral(cloth.Title);
    object.NeedComponent<Widget>().tooltip = object.name;
}

void UIModaOutfitInfo::OnDisable() {
    model_.Release();
}
