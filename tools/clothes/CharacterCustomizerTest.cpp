#include "tools/clothes/CharacterCustomizerTest.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "tools/clothes/UIClothPropertiesEditor.h"

COMPONENT(CharacterCustomizerTest, customizer, editor)

std::vector<DAO::Cloth_item*> CharacterCustomizerTest::allCloths;
std::vector<DAO::Cloth_color*> CharacterCustomizerTest::allColors;
std::vector<std::string> CharacterCustomizerTest::fieldNames;
std::vector<std::string> CharacterCustomizerTest::fieldNamesColor;
std::vector<std::string> CharacterCustomizerTest::fieldNamesBrand;

void CharacterCustomizerTest::notifyEditor() {
    UNBUILT;
}
void CharacterCustomizerTest::notifyEditor(ClothType type) {
    UNBUILT;
}
void CharacterCustomizerTest::notifyEditor(int type) {
    UNBUILT;
}
void CharacterCustomizerTest::SaveExcel() {
    UNBUILT;
}
void CharacterCustomizerTest::ReLoadDataExcel() {
    UNBUILT;
}
void CharacterCustomizerTest::LoadDataExcel() {
    UNBUILT;
}
DAO::Cloth_item* CharacterCustomizerTest::GetClothByPiece(const AvatarData::Piece& piece, int sex) const {
    return UNBUILT;
}
DAO::Cloth_item* CharacterCustomizerTest::GetCloth(std::int64_t idcloth) const {
    return UNBUILT;
}
std::string CharacterCustomizerTest::ColorToHex(platform::Colour color) {
    return UNBUILT;
}
platform::Routine CharacterCustomizerTest::cLoad() {
    return UNBUILT;
}
void CharacterCustomizerTest::Start() {
    UNBUILT;
}
void CharacterCustomizerTest::Update() {
    UNBUILT;
}
