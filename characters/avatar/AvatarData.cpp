#include "characters/avatar/AvatarData.h"

#include "platform/core/Unbuilt.h"

AvatarData::Piece AvatarData::Piece::CreateFromAvatarPiece(const DAO::Avatar_piece& row) {
    return UNBUILT;
}
void AvatarData::Piece::Save() const {
    UNBUILT;
}
AvatarData::AvatarData() {
    UNBUILT;
}
AvatarData::AvatarData(const Rows& rows, ESex sex) {
    UNBUILT;
}
AvatarData AvatarData::GetCopy() const {
    return UNBUILT;
}
void AvatarData::SetPieces(const Rows& rows) {
    UNBUILT;
}
void AvatarData::BackToOriginalPieces(std::int64_t idVidstar) {
    UNBUILT;
}
AvatarData::Piece* AvatarData::GetPiece(ClothType type) {
    return UNBUILT;
}
const AvatarData::Piece* AvatarData::GetPiece(ClothType type) const {
    return UNBUILT;
}
std::string AvatarData::GetGenericPartAndTexture(std::string& texture, ClothType type) {
    return UNBUILT;
}
platform::Colour AvatarData::GetCurrentColor1(ClothType type) const {
    return UNBUILT;
}
platform::Colour AvatarData::GetCurrentColor2(ClothType type) const {
    return UNBUILT;
}
void AvatarData::Dump() const {
    UNBUILT;
}
void AvatarData::SetClothToPiece(ClothType type, const DAO::Cloth_item* cloth,
                                 const DAO::Cloth_owned* owned) {
    UNBUILT;
}
void AvatarData::SetClothOwned(ClothType type, const DAO::Cloth_owned* owned) {
    UNBUILT;
}
void AvatarData::SetCustomOwnedVariations() {
    UNBUILT;
}
void AvatarData::SetPiece(const DAO::Avatar_piece& row) {
    UNBUILT;
}
void AvatarData::SetPiece(ClothType type, std::int64_t model) {
    UNBUILT;
}
void AvatarData::SetVariation(ClothType type, std::int64_t variation) {
    UNBUILT;
}
void AvatarData::SetColor(ClothType type, const std::string& color) {
    UNBUILT;
}
void AvatarData::ChangePiece(ClothType type, int direction) {
    UNBUILT;
}
void AvatarData::ChangeVariation(ClothType type, int direction) {
    UNBUILT;
}
void AvatarData::ChangeColor(ClothType type, int direction) {
    UNBUILT;
}
void AvatarData::ChangeSex() {
    UNBUILT;
}
void AvatarData::ChangeSex(ESex newSex) {
    UNBUILT;
}
void AvatarData::SetRandomPiece(AvatarData& avatar, ClothType type,
                                const std::vector<const DAO::Cloth_item*>& possible) {
    UNBUILT;
}
void AvatarData::Undress() {
    UNBUILT;
}
void AvatarData::ApplyModaSet(const DAO::Moda_set& set) {
    UNBUILT;
}
void AvatarData::SetRopaDeCocina() {
    UNBUILT;
}
void AvatarData::SetRopaNarrativaModa() {
    UNBUILT;
}
AvatarData AvatarData::CreateRandom() {
    return UNBUILT;
}
AvatarData AvatarData::CreateRandom(ESex sex, bool useOnlyEditorCloth) {
    return UNBUILT;
}
bool AvatarData::DoesPlayerSatisfiesDresscode(int clothNumber, std::int64_t id_color, int id_style) const {
    return UNBUILT;
}
int AvatarData::GetPlayerDresscodeScore(int clothNumber, std::int64_t id_color, int id_style) const {
    return UNBUILT;
}
