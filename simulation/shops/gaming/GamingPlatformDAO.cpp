#include "simulation/shops/gaming/GamingPlatformDAO.h"

#include "platform/core/Unbuilt.h"

void GamingPlatformDAO::ResetPlatforms() {
    // Forgets the remembered answers of isGamingPlatformOwned.
    UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetAllPlatforms() {
    return UNBUILT;
}
GamingPlatformDAO::Platform GamingPlatformDAO::GetPlatformById(std::int64_t id) {
    return UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetPlatformsByPrefix(std::string_view prefix) {
    return UNBUILT;
}
GamingPlatformDAO::Platform GamingPlatformDAO::GetNextPlatformPresentation() {
    // The earliest Anounce_date that is more than 7 days away; no instrument.
    return UNBUILT;
}
std::string_view GamingPlatformDAO::GetConsoleEnumName(std::int64_t id) {
    return UNBUILT;
}
GamingPlatformDAO::Sprite GamingPlatformDAO::GetPlatformImage(const DAO::Gaming_platform& platform) {
    // "Store/" + its Image.
    return UNBUILT;
}
GamingPlatformDAO::Sprite GamingPlatformDAO::GetConsoleLogo(std::int64_t platform) {
    // "LogosConsolas/" + its name.
    return UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetAllRetros() {
    return UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetRetroOwned() {
    // A Retire_date below 0, no instrument.
    return UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetRetroNotOwned() {
    return UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetAllPlatformsNotOwned() {
    return UNBUILT;
}
PuchaseState GamingPlatformDAO::isGamingPlatformOwned(std::int64_t platform) {
    // Remembered for each platform.
    return UNBUILT;
}
GamingPlatformDAO::Owneds GamingPlatformDAO::GetPlatformsOwned() {
    return UNBUILT;
}
GamingPlatformDAO::Owneds GamingPlatformDAO::GetPlatformsOwned(PuchaseState state) {
    return UNBUILT;
}
GamingPlatformDAO::Owned GamingPlatformDAO::GetPlatformOwned(std::int64_t platform) {
    return UNBUILT;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetPlatformsFromOwned() {
    return UNBUILT;
}
int GamingPlatformDAO::FreeConsolesSpace() {
    // HouseData::consolesSpace - the owned ones, without the PC.
    return UNBUILT;
}
void GamingPlatformDAO::PurchaseConsole(std::int64_t platform, std::int64_t group) {
    // Unless owned: a row, Delivering and not active.
    UNBUILT;
}
void GamingPlatformDAO::PurchaseConsoleImmeadiate(std::int64_t platform, std::int64_t group) {
    // A row, Purchased; active only if it is the PC.
    UNBUILT;
}
void GamingPlatformDAO::setPlatformOwnedState(std::int64_t platform, PuchaseState state) {
    UNBUILT;
}
void GamingPlatformDAO::SetConsoleCompleted(std::int64_t platform, std::int64_t group) {
    // Purchased.
    UNBUILT;
}
void GamingPlatformDAO::SetActive(std::int64_t platform, std::int64_t group) {
    // The others of the group are off, but never the PC.
    UNBUILT;
}
void GamingPlatformDAO::SellConsole(std::int64_t platform) {
    UNBUILT;
}
