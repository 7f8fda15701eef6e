/*
 * Builds the album's collections afresh on every request: CollectionOf picks the builder for a
 * type, and each builder asks for the rows of its kind and for what the player owns, then turns
 * each row into an AlbumItem through Item. What decides is the lock text: empty means that nothing
 * stands in the way. Nothing is kept here, so changes show only when the collection is asked for
 * again. Garments and some icon functions hold plain pointers to table rows, which must outlive
 * the items.
 */
#include "ui/video/album/AlbumCollections.h"

#include <algorithm>

#include "characters/avatar/AvatarData.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/TechnologyOffers.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

namespace {

using Groups = std::vector<AlbumGroup>;
// Both are counted from 0, so the last house is 5 and the last level 8.
constexpr int houses = 6, techLevels = 9;

std::string HouseName(std::int64_t house) {
    return LocaleManager::getLiteral(Join("_title_casa_", house));
}

// Names a house or level that the player hasn't reached yet; empty if both are reached.
std::string StillNeeded(std::int64_t house, std::int64_t level,
                        std::string_view levelKey = "_unlocks_at_level") {
    // The house is asked first, so a player who lacks both is told only of the house. Things bound
    // to no house pass -1, which any house from 0 up satisfies.
    const Engine& engine = *Engine::Get();
    if (house > engine.current_house)
        return LocaleManager::getLiteral("_unlocks_at_house", "house", HouseName(house));
    if (level > engine.vidstar->mainLevel) return LocaleManager::getLiteral(levelKey, "level", ToText(level));
    return {};
}

// Things that the player owns are never shown as locked, even if their level isn't reached yet.
AlbumItem Item(std::string title, decltype(AlbumItem::icon) icon, bool isOwned, std::string lock) {
    // Braces are evaluated from left to right, so lock.empty() is read before lock is moved away.
    // An owned thing with a lock text becomes available and loses the text; one not owned keeps it
    // and is unavailable.
    return {std::move(title), std::move(icon), isOwned || lock.empty(), isOwned,
            isOwned ? "" : std::move(lock)};
}

auto ImageAt(const std::string& path) {
    // Copies the path into the function, because that runs only later, when the string passed in
    // may be gone.
    return [path] { return AssetsLoader::Instance().GetImage(path).sprite; };
}

template <class Rows, class Column>
bool Names(const Rows& rows, Column column, std::int64_t id) {
    // The column is widened before it is compared, so that tables with other integer types can use
    // this too.
    return std::ranges::any_of(rows, [&](const auto* row) { return std::int64_t(row->*column) == id; });
}

Groups Clothes() {
    using enum ClothType;
    const auto owned = ClothDAO::GetOwneds();
    const int sex = int(Engine::Get()->vidstar->avatar->sex);
    Groups groups;
    for (const ClothType type : {torso, shoes, legs, glasses, hat, neck, piercing, dress, jacket}) {
        AlbumGroup& group = groups.emplace_back(LocaleManager::getLiteral(Join("name_", NameOf(type))),
                                                Join("wear_", NameOf(type)));
        for (const DAO::Cloth_item* cloth : ClothDAO::GetCloth(type, sex)) {
            // Garments with a price of 0 count as owned even without a row in the owned table, so
            // they add to the owned total and never look locked.
            const bool isOwned = cloth->Price == 0 || Names(owned, &DAO::Cloth_owned::Id_cloth, cloth->Id);
            // The icon stays an empty function, which would throw if called. Setting garment right
            // after tells the tile to draw the clothes instead.
            group.items.push_back(
                Item(LocaleManager::getLiteral(cloth->Title), {}, isOwned, StillNeeded(-1, cloth->Level)));
            group.items.back().garment = cloth;
        }
    }
    return groups;
}

Groups Decoration() {
    const auto owned = DecorationDAO::GetOwned();
    Groups groups;
    for (int house = 0; house < houses; ++house) {
        AlbumGroup& group = groups.emplace_back(HouseName(house));
        for (const DAO::Decoration_item* item : DecorationDAO::GetOnlyItemsFromHouse(house))
            group.items.push_back(Item(DecorationDAO::GetItemName(*item), ImageAt(item->Image_path),
                                       Names(owned, &DAO::Decoration_owned::Id_decoration, item->Id),
                                       StillNeeded(item->Num_house, item->Level)));
    }
    return groups;
}

Groups Technology() {
    const auto owned = TechnologyDAO::GetAllOwneds();
    Groups groups;
    for (int level = 0; level < techLevels; ++level) {
        // Levels start at 0 but titles at 1: level 0 gives n = 1, level 8 gives n = 9.
        AlbumGroup& group = groups.emplace_back(
            LocaleManager::getLiteral("tech_generation", "n", ToText(std::int64_t(level + 1))));
        for (const DAO::Technology_item* item : TechnologyDAO::GetItemsByModelLevel(level)) {
            if (!TechnologyOffers::IsForChannel(*item)) continue;
            // Say "made for level", not "opens at level": the shop doesn't ask for the player's level.
            group.items.push_back(Item(TechnologyDAO::GetItemName(*item), ImageAt(item->Image_path),
                                       Names(owned, &DAO::Technology_owned::Id_technology, item->Id),
                                       StillNeeded(item->Num_house, item->Level, "_made_for_level")));
        }
    }
    return groups;
}

Groups Consoles() {
    constexpr std::pair<std::string_view, std::string_view> kinds[] = {
        {"Console", "store_console_filter"},
        {"Portable", "console_filter_portable"},
        {"Tablet", "store_tablet_filter"},
        {"PC", "console_filter_computer"}};
    const float today = Engine::Get()->current_day;
    Groups groups;
    for (const auto& [prefix, key] : kinds) {
        AlbumGroup& group = groups.emplace_back(LocaleManager::getLiteral(key));
        for (const DAO::Gaming_platform* console : GamingPlatformDAO::GetPlatformsByPrefix(prefix)) {
            // On day 119 a console with launch date 120 is locked and tells the date; from day 120
            // on the text is empty.
            const std::string lock =
                console->Launch_date <= today
                    ? ""
                    : LocaleManager::getLiteral("console_launches_day", "launch_date",
                                                LocaleManager::formatDate(console->Launch_date));
            AlbumItem item = Item(
                GamingGameLibraryDAO::getConsoleFullName(console->Name),
                [console] { return GamingPlatformDAO::GetPlatformImage(*console); },
                bool(GamingPlatformDAO::GetPlatformOwned(console->Id)), lock);
            // Being retired doesn't lock: with retire date 200 the text appears once today is
            // above 200, while isAvailable stays true, so the console still passes the Available
            // filter. Owned ones get no such text.
            if (item.isAvailable && !item.isOwned && console->Retire_date < today)
                item.unlock_text = Join("(", LocaleManager::getLiteral("console_retired"), ")");
            group.items.push_back(std::move(item));
        }
    }
    return groups;
}

Groups Instruments() {
    using Family = InstrumentDAO::InstrumentFamilyType;
    const auto owned = InstrumentDAO::GetAllOwnedInstruments();
    Groups groups;
    // Takes every number between the two, so a family added outside Micros to Strings wouldn't be
    // listed.
    for (int number = int(Family::Micros); number <= int(Family::Strings); ++number) {
        AlbumGroup& group = groups.emplace_back(InstrumentDAO::GetFamilyName(number));
        for (const DAO::Instrument_data* instrument : InstrumentDAO::GetInstrumentsByFamily(number)) {
            std::string lock = StillNeeded(-1, instrument->Min_level);
            // The talent is asked about only once the level is reached, so the level text comes
            // first.
            if (lock.empty()) lock = InstrumentDAO::TellMissingTalent(*instrument);
            // Owned means that the same pointer is in the owned list, so both queries must hand
            // out the same row objects.
            group.items.push_back(Item(
                InstrumentDAO::GetInstrumentName(instrument->Id),
                [instrument] { return InstrumentDAO::GetInstrumentImage(*instrument); },
                std::ranges::count(owned, instrument) > 0, lock));
        }
    }
    return groups;
}

Groups Utensils() {
    // The position is the number passed to GetUtensiliosByTipoUso, so the order must match its
    // numbering.
    constexpr std::string_view uses[] = {"cook_shop_tool_filter_table", "cook_shop_tool_filter_preparation",
                                         "cook_shop_tool_filter_cooking"};
    const auto owned = UtensilioDAO::GetAllOwnedUtensilios();
    const std::int64_t desk = UtensilioDAO::GetDeskLevel();
    Groups groups;
    for (int use = 0; use < int(std::size(uses)); ++use) {
        AlbumGroup& group = groups.emplace_back(LocaleManager::getLiteral(uses[use]));
        for (const DAO::Cocina_utensilio_data* tool : UtensilioDAO::GetUtensiliosByTipoUso(use)) {
            std::string lock = StillNeeded(tool->Min_house, tool->Min_level);
            // Checked last, after house and level. With desk 1 and a tool that needs 2, the text
            // names the utensil with id 2: desk levels serve as utensil ids here.
            if (lock.empty() && desk < tool->Min_cooking_desk)
                lock = LocaleManager::getLiteral("cook_requires_chef_desk", "desk_name",
                                                 UtensilioDAO::GetUtensilioName(tool->Min_cooking_desk));
            group.items.push_back(Item(
                UtensilioDAO::GetUtensilioName(tool->Id),
                [tool] { return UtensilioDAO::GetUtensiliosImage(*tool); },
                std::ranges::count(owned, tool) > 0, lock));
        }
    }
    return groups;
}

}  // namespace

std::vector<AlbumGroup> CollectionOf(AlbumItemType type) {
    switch (type) {
        case AlbumItemType::Cloth:
            return Clothes();
        case AlbumItemType::Decoration:
            return Decoration();
        case AlbumItemType::Tech:
            return Technology();
        case AlbumItemType::Console:
            return Consoles();
        case AlbumItemType::Instruments:
            return Instruments();
        case AlbumItemType::Utensils:
            return Utensils();
        // Cards have no builder and end up here.
        default:
            return {};
    }
}

// Technology and consoles match none of these, so for them the call does nothing.
void CheckCollectionAchievement(AlbumItemType type) {
    Engine& engine = *Engine::Get();
    if (type == AlbumItemType::Cloth) engine.checkLogroFullRopa();
    if (type == AlbumItemType::Decoration) engine.checkLogroFullDeco();
    if (type == AlbumItemType::Instruments) engine.checkLogroFullInstrumentos();
    if (type == AlbumItemType::Utensils) engine.checkLogroFullUtensilios();
}
