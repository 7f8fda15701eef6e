// Colours, and what the player has in the wardrobe.
#include "characters/avatar/CustomizerDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "platform/core/Random.h"
#include "platform/render/Picture.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Cloth_item;
using DAO::DAOExcel;

static constexpr std::string_view white = "color_white_hex";

ClothDAO::Color ClothDAO::GetColor(std::int64_t id) {
    const Color color = DAOExcel::Cloth_color->getByid(id);
    return color ? color : DAOExcel::Cloth_color->getByName(white);
}
ClothDAO::Color ClothDAO::GetColor(std::string_view name) {
    const Color color = name.empty() ? nullptr : DAOExcel::Cloth_color->getByName(name);
    return color ? color : DAOExcel::Cloth_color->getByName(white);
}
platform::Colour ClothDAO::GetColorEngine(std::string_view name) {
    return CustomizerDAO::hexToColor(GetColorHex(name));
}
platform::Colour ClothDAO::GetColorEngine(std::int64_t id) {
    return CustomizerDAO::hexToColor(GetColor(id)->Value);
}
std::string ClothDAO::GetColorHex(std::string_view name) {
    const Color color = name.empty() ? nullptr : DAOExcel::Cloth_color->getByName(name);
    return color ? color->Value : "";
}
std::string ClothDAO::GetColorName(std::string_view name) {
    return LocaleManager::getLiteral(name);
}
std::string ClothDAO::GetColorTip(std::string_view name) {
    const Color color = GetColor(name);
    const std::string shade = GetColorName(color->Name), family = GetColorName(color->Color_family);
    return shade.find(family) == std::string::npos ? shade + "\n" + family : shade;
}
platform::Colour ClothDAO::GetFamilyColorEngine(const DAO::Cloth_color& color) {
    const Color family = DAOExcel::Cloth_color->getByName(color.Color_family);
    return CustomizerDAO::hexToColor(family ? family->Value : color.Value);
}
ClothDAO::Color ClothDAO::GetColorWithQuality(std::int64_t maxQuality) {
    std::vector<const DAO::Cloth_color*> possible;
    for (const DAO::Cloth_color* color : DAOExcel::Cloth_color->fill())
        if (color->Quality <= maxQuality && color->Only_editor == 0 && color->Workshop_dyeing_num > 0)
            possible.push_back(color);
    if (possible.empty()) return GetColor(white);
    return possible[platform::Random::Shared().Index(possible.size())];
}
std::int64_t ClothDAO::GetDyeingColorPrice(std::string_view name) {
    for (const DAO::Cloth_color* color : DAOExcel::Cloth_color->fill())
        if (color->Name == name && color->Workshop_dyeing_num > 0 && color->Only_editor == 0)
            return color->Dye_price;
    return 0;
}

std::vector<DAO::Cloth_owned*> ClothDAO::GetOwneds() {
    return DAOExcel::Cloth_owned->fillById_savegame(Engine::savegame);
}
ClothDAO::Owned ClothDAO::GetOwned(std::int64_t id) {
    for (DAO::Cloth_owned* owned : DAOExcel::Cloth_owned->fill())
        if (owned->Id_cloth == id && owned->Id_savegame == Engine::savegame) return owned;
    return nullptr;
}
ClothDAO::Clothes ClothDAO::GetClothPurchased(ClothType type, int sex) {
    Clothes all;
    for (const Cloth_item* cloth : GetCloth(type))
        if (cloth->Sex == sex && GetOwned(cloth->Id)) all.push_back(cloth);
    return all;
}

// The catalogue also holds faces and beards, which have no price.
static bool IsForSale(const Cloth_item& cloth) {
    return cloth.Price > 0 && cloth.Level > 0;
}
ClothDAO::Clothes ClothDAO::GetAllNotOwnedNonSeason(int sex) {
    std::set<std::int64_t> owned;
    for (const DAO::Cloth_owned* row : GetOwneds()) owned.insert(row->Id_cloth);
    Clothes all;
    for (const Cloth_item* cloth : GetAll())
        if (cloth->Sex == sex && cloth->Real_world_events == 0 && IsForSale(*cloth) &&
            !owned.contains(cloth->Id))
            all.push_back(cloth);
    return all;
}
ClothDAO::Cloth ClothDAO::GetRandomClothItemNotOwned(int sex) {
    Clothes all = GetAllNotOwnedNonSeason(sex);
    // Leave out what no shop sells to the player yet, because it could cost all the money.
    std::erase_if(all, [level = Engine::Get()->vidstar->GetLevel()](const Cloth_item* cloth) {
        return cloth->Level > level;
    });
    return all.empty() ? nullptr : all[platform::Random::Shared().Index(all.size())];
}

std::string ClothDAO::GetColor1_Owned(const Cloth_item& cloth) {
    const Owned owned = GetOwned(cloth.Id);
    return owned && !owned->Color_1.empty() ? owned->Color_1 : cloth.Color_1;
}
std::string ClothDAO::GetColor2_Owned(const Cloth_item& cloth) {
    const Owned owned = GetOwned(cloth.Id);
    return owned && !owned->Color_2.empty() ? owned->Color_2 : cloth.Color_2;
}

void ClothDAO::AddPurchaseCloth(std::int64_t id, const std::string& color1, const std::string& color2) {
    Owned owned = GetOwned(id);
    if (!owned) {
        owned = DAOExcel::Cloth_owned->New();
        owned->Id_savegame = Engine::savegame;
        owned->Id_cloth = id;
    } else if (color1.empty() && color2.empty()) {
        return;  // it keeps the colours in which it was dyed
    }
    owned->Color_1 = color1;
    owned->Color_2 = color2;
    owned->Save();
}
void ClothDAO::RemoveCloth(std::int64_t id) {
    for (DAO::Cloth_owned* owned : GetOwneds())
        if (owned->Id_cloth == id) owned->Delete();
}
void ClothDAO::addEmptyIfNeed(int sex) {
    for (const Cloth_item* cloth : GetBasicClothAll(sex)) AddPurchaseCloth(cloth->Id);
}
