/*
 * Answers questions about the gaming platforms, and records which of them the player has.
 * Gaming_platform describes what exists and is only read here, while Gaming_platforms_owned gets a
 * row for each purchase, with its state, its group and whether it is in use. A platform without
 * such a row is not owned, and the lists of owned and missing platforms follow from that. A
 * console bought for delivery is added first, completed later, and put to use by `SetActive`.
 */
#include "simulation/shops/gaming/GamingPlatformDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Shelf.h"

using DAO::DAOExcel;
using DAO::Gaming_platform;
using DAO::Gaming_platforms_owned;
// How far beyond today an announcement must lie before `GetNextPlatformPresentation` considers it.
constexpr float announcedAhead = 7;  // days

namespace {

// A retire date below 0 lies before day 0, so these platforms had left the market before the run
// began. Instruments share the table and have to be kept out by their type.
bool IsRetro(const Gaming_platform& platform) {
    return platform.Retire_date < 0 &&
           platform.Platform_type != std::int64_t(GamingPlatformDAO::PlatformType::Instrument);
}
// Each state other than `NotOwned` counts, so a console that is still being delivered is owned
// already, and the shop's lists of missing platforms leave it out.
bool IsOwned(const Gaming_platform& platform) {
    return GamingPlatformDAO::isGamingPlatformOwned(std::int64_t(platform.Id)) != PuchaseState::NotOwned;
}
// Doesn't check for an earlier row of the same platform: that is up to the caller. All fields are
// set before `Save()`.
void Add(std::int64_t platform, std::int64_t group, PuchaseState state, bool isActive) {
    Gaming_platforms_owned* row = DAOExcel::Gaming_platforms_owned->New();
    row->Id_savegame = Engine::savegame;
    row->Id_platform = platform;
    row->Id_group = group;
    row->Purchasestate = std::int64_t(state);
    row->Active = isActive;
    row->Save();
}

}  // namespace

// ---- All platforms.

void GamingPlatformDAO::ResetPlatforms() {}  // nothing to reset: everything is read from the tables
GamingPlatformDAO::Platforms GamingPlatformDAO::GetAllPlatforms() {
    return DAOExcel::Gaming_platform->FillData();
}
GamingPlatformDAO::Platform GamingPlatformDAO::GetPlatformById(std::int64_t id) {
    return DAOExcel::Gaming_platform->getByid(id);
}
// Compares from the first letter and minds upper and lower case: "ConsoleB1" finds a platform
// named "ConsoleB1G1", but not "PortableConsoleB1G1". An empty prefix finds them all.
GamingPlatformDAO::Platforms GamingPlatformDAO::GetPlatformsByPrefix(std::string_view prefix) {
    return DAOExcel::Gaming_platform->FillData(
        [&](const Gaming_platform& platform) { return platform.Name.starts_with(prefix); });
}
GamingPlatformDAO::Platform GamingPlatformDAO::GetNextPlatformPresentation() {
    // On day 20 this is 27, so an announcement on day 27 is too near and one on day 27.5 is still
    // to come.
    const float from = Engine::Get()->current_day + announcedAhead;
    const Platforms coming = DAOExcel::Gaming_platform->FillData([&](const Gaming_platform& platform) {
        return platform.Anounce_date > from &&
               platform.Platform_type != std::int64_t(PlatformType::Instrument);
    });
    // The list needs a name of its own, because the iterator points into it. If two platforms
    // share the earliest date, the first in the list wins.
    const auto next =
        std::ranges::min_element(coming, {}, [](auto* platform) { return platform->Anounce_date; });
    // With nothing left to announce, the iterator is the end and must not be read, so the result
    // is an empty link.
    return next != coming.end() ? *next : nullptr;
}
std::string_view GamingPlatformDAO::GetConsoleEnumName(std::int64_t id) {
    return platform::NameOf(GamingPlatform(id));
}
GamingPlatformDAO::Sprite GamingPlatformDAO::GetPlatformImage(const Gaming_platform& platform) {
    // The shop has no picture of the PC, so use its logo.
    if (platform.Id == int(GamingPlatform::PC)) return GetConsoleLogo(platform.Id);
    return AssetsLoader::Instance().GetImage("Store/" + platform.Image).sprite;
}
// The file is found by the enumerator's name, so renaming a platform in the enum means renaming
// its logo too.
GamingPlatformDAO::Sprite GamingPlatformDAO::GetConsoleLogo(std::int64_t platform) {
    return AssetsLoader::Instance()
        .GetImage("LogosConsolas/" + std::string(GetConsoleEnumName(platform)))
        .sprite;
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetAllRetros() {
    return DAOExcel::Gaming_platform->FillData(IsRetro);
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetRetroOwned() {
    return DAOExcel::Gaming_platform->FillData(
        [](const Gaming_platform& platform) { return IsRetro(platform) && IsOwned(platform); });
}
GamingPlatformDAO::Platforms GamingPlatformDAO::GetRetroNotOwned() {
    return DAOExcel::Gaming_platform->FillData(
        [](const Gaming_platform& platform) { return IsRetro(platform) && !IsOwned(platform); });
}
// Old mobiles are left out as well as instruments, so this is not simply the opposite of
// `GetPlatformsFromOwned`.
GamingPlatformDAO::Platforms GamingPlatformDAO::GetAllPlatformsNotOwned() {
    return DAOExcel::Gaming_platform->FillData([](const Gaming_platform& platform) {
        const auto type = PlatformType(platform.Platform_type);
        return type != PlatformType::Instrument && type != PlatformType::Old_Mobile && !IsOwned(platform);
    });
}

// ---- What the player owns.

PuchaseState GamingPlatformDAO::isGamingPlatformOwned(std::int64_t platform) {
    // Having no row and having a row in the state `NotOwned` give the same answer.
    const Owned owned = GetPlatformOwned(platform);
    return owned ? PuchaseState(owned->Purchasestate) : PuchaseState::NotOwned;
}
GamingPlatformDAO::Owneds GamingPlatformDAO::GetPlatformsOwned() {
    return DAOExcel::Gaming_platforms_owned->FillData();
}
GamingPlatformDAO::Owneds GamingPlatformDAO::GetPlatformsOwned(PuchaseState state) {
    return DAOExcel::Gaming_platforms_owned->FillData(
        [&](const Gaming_platforms_owned& owned) { return owned.Purchasestate == std::int64_t(state); });
}
GamingPlatformDAO::Owned GamingPlatformDAO::GetPlatformOwned(std::int64_t platform) {
    return DAOExcel::Gaming_platforms_owned->getById_platform(platform);
}
// Goes through the platforms rather than the owned rows, so a platform appears once, in the order
// of its own table.
GamingPlatformDAO::Platforms GamingPlatformDAO::GetPlatformsFromOwned() {
    return DAOExcel::Gaming_platform->FillData(
        [](const Gaming_platform& platform) { return IsOwned(platform); });
}
// The PC takes no console space. Other platforms do in whatever state they are, so one on its way
// has its place reserved: with space for 4, a PC and 3 consoles leave 1.
int GamingPlatformDAO::FreeConsolesSpace() {
    const auto isConsole = [](const Gaming_platforms_owned& owned) { return owned.Id_platform != pc; };
    return ShelfRules::SpaceIn(HouseData::consolesSpace) -
           int(DAOExcel::Gaming_platforms_owned->FillData(isConsole).size());
}

// ---- Buying and selling.

void GamingPlatformDAO::PurchaseConsole(std::int64_t platform, std::int64_t group) {
    // Buying a platform again while it is owned or being delivered changes nothing.
    if (isGamingPlatformOwned(platform) == PuchaseState::NotOwned)
        Add(platform, group, PuchaseState::Delivering, false);
}
// For platforms that the player has at once, without a delivery. Call it only for one that isn't
// owned yet, as it adds a row in any case. The PC starts in use, but a console waits for
// `SetActive`.
void GamingPlatformDAO::PurchaseConsoleImmeadiate(std::int64_t platform, std::int64_t group) {
    Add(platform, group, PuchaseState::Purchased, platform == pc);
}
void GamingPlatformDAO::setPlatformOwnedState(std::int64_t platform, PuchaseState state) {
    for (Gaming_platforms_owned* owned : DAOExcel::Gaming_platforms_owned->fill())
        if (owned->Id_platform == platform) owned->Purchasestate = std::int64_t(state);
}
void GamingPlatformDAO::SetConsoleCompleted(std::int64_t platform, std::int64_t) {
    setPlatformOwnedState(platform, PuchaseState::Purchased);
}
// Within a group, one platform is in use at a time. If A and B are in group 1 and C in group 2,
// `SetActive(B, 1)` turns A off and B on, and leaves C alone. The PC is tested first, so it stays
// on whatever its group. A platform that isn't in the group given turns that whole group off.
void GamingPlatformDAO::SetActive(std::int64_t platform, std::int64_t group) {
    for (Gaming_platforms_owned* owned : DAOExcel::Gaming_platforms_owned->fill())
        if (owned->Id_platform == pc)
            owned->Active = 1;
        else if (owned->Id_group == group)
            owned->Active = owned->Id_platform == platform;
}
// Ownership is the row itself, so deleting it is enough to make the platform count as not owned.
// Nothing happens if there is none.
void GamingPlatformDAO::SellConsole(std::int64_t platform) {
    if (const Owned owned = GetPlatformOwned(platform)) owned->Delete();
}
