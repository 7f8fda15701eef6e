#include "simulation/shops/fashion/ClothDAO.h"

#include "platform/core/Unbuilt.h"

std::map<ClothType, ClothDAO::Clothes> ClothDAO::dClothItems;

const ClothDAO::Clothes& ClothDAO::GetAll() {
    UNBUILT;
    static ClothDAO::Clothes none;
    return none;
}
ClothDAO::Cloth ClothDAO::GetCloth(std::int64_t id) {
    return UNBUILT;
}
const ClothDAO::Clothes& ClothDAO::GetCloth(ClothType type) {
    UNBUILT;
    static ClothDAO::Clothes none;
    return none;
}
ClothDAO::Clothes ClothDAO::GetCloth(ClothType type, int sex, bool onlyEditor) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetClothByDresscode(ClothType type, int dresscode, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetClothByStyle(ClothType type, int style, std::int64_t color, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetClothNoColor(ClothType type, int inCharacterCreation, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetAllWithLocation(int location, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetSomeTorso(ModaStyle style, ModaSeason season,
                                         const std::vector<std::string>& colors, int sex, int min) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetSomeCloth(ClothType type, ModaStyle style, ModaSeason season,
                                         const std::vector<std::string>& colors, int sex, int min) {
    return UNBUILT;
}
ClothDAO::Cloth ClothDAO::GetRandomClothItem(ClothType type, int sex, ModaStyle style, std::int64_t brand) {
    return UNBUILT;
}
ClothDAO::Cloth ClothDAO::GetBasicCloth(ClothType type, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetBasicClothAll(int sex) {
    return UNBUILT;
}
bool ClothDAO::IsBasicCloth(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
ClothDAO::Cloth ClothDAO::GetClothByPiece(const DAO::Avatar_piece& piece, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetClothEquipped(const VidstarController& vidstar) {
    return UNBUILT;
}
ModaSeason ClothDAO::GetClothSeason(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
ModaStyle ClothDAO::GetClothStyle1(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
ModaStyle ClothDAO::GetclothStyleRandom() {
    return UNBUILT;
}
ClothDAO::Sprite ClothDAO::GetClothImage1(const DAO::Cloth_item* cloth) {
    return UNBUILT;
}
ClothDAO::Sprite ClothDAO::GetClothImage2(const DAO::Cloth_item* cloth) {
    return UNBUILT;
}
float ClothDAO::GetClothPrice(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
ClothDAO::Color ClothDAO::GetColor(std::int64_t id) {
    return UNBUILT;
}
ClothDAO::Color ClothDAO::GetColor(std::string_view name) {
    return UNBUILT;
}
platform::Colour ClothDAO::GetColorEngine(std::string_view name) {
    return UNBUILT;
}
platform::Colour ClothDAO::GetColorEngine(std::int64_t id) {
    return UNBUILT;
}
std::string ClothDAO::GetColorHex(std::string_view name) {
    return UNBUILT;
}
std::string ClothDAO::GetColorName(std::string_view name) {
    return UNBUILT;
}
platform::Colour ClothDAO::GetFamilyColorEngine(const DAO::Cloth_color& color) {
    return UNBUILT;
}
ClothDAO::Color ClothDAO::GetColorWithQuality(std::int64_t maxQuality) {
    return UNBUILT;
}
std::int64_t ClothDAO::GetDyeingColorPrice(std::string_view name) {
    return UNBUILT;
}
std::vector<DAO::Cloth_owned*> ClothDAO::GetOwneds() {
    return UNBUILT;
}
ClothDAO::Owned ClothDAO::GetOwned(std::int64_t id) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetClothPurchased(ClothType type, int sex) {
    return UNBUILT;
}
ClothDAO::Clothes ClothDAO::GetAllNotOwnedNonSeason(int sex) {
    return UNBUILT;
}
ClothDAO::Cloth ClothDAO::GetRandomClothItemNotOwned(int sex) {
    return UNBUILT;
}
std::string ClothDAO::GetColor1_Owned(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
std::string ClothDAO::GetColor2_Owned(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
platform::Colour ClothDAO::GetColor1Engine_Owned(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
platform::Colour ClothDAO::GetColor2Engine_Owned(const DAO::Cloth_item& cloth) {
    return UNBUILT;
}
void ClothDAO::AddPurchaseCloth(std::int64_t id, const std::string& color1, const std::string& color2) {
    UNBUILT;
}
void ClothDAO::RemoveCloth(std::int64_t id) {
    UNBUILT;
}
void ClothDAO::addEmptyIfNeed(int sex) {
    UNBUILT;
}
