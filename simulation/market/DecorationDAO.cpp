#include "simulation/market/DecorationDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

static constexpr int neverOffered = 99;  // the house number of things that are never offered

DAO::Link<const DAO::Decoration_item> DecorationDAO::GetItem(std::int64_t id) {
    const auto item = DAOExcel::Decoration_item->getByid(id);
    if (!item) platform::LogWarning("No decoration has the id ", id);
    return item;
}

std::string DecorationDAO::GetItemName(const DAO::Decoration_item& item) {
    const std::size_t slash = item.Image_path.rfind('/');
    return slash == std::string::npos ? "" : LocaleManager::getLiteral(item.Image_path.substr(slash));
}

DecorationDAO::Items DecorationDAO::GetItems() {
    const auto engine = Engine::Get();
    const int season = int(SeasonCustomizer::GetCurrentSeason());
    return DAOExcel::Decoration_item->FillData(
        [&](const DAO::Decoration_item& item) {
            return item.Num_house <= engine->current_house && item.Level <= engine->vidstar->mainLevel &&
                   (item.Season == 0 || item.Season == season);
        },
        [](const DAO::Decoration_item& a, const DAO::Decoration_item& b) {
            return int(b.Season - a.Season);
        });
}

DecorationDAO::Items DecorationDAO::GetAllItemsFromHouse() {
    const int house = Engine::Get()->current_house;
    return DAOExcel::Decoration_item->FillData(
        [&](const DAO::Decoration_item& item) { return item.Num_house <= house; });
}

DecorationDAO::Items DecorationDAO::GetOnlyItemsFromHouse(int house) {
    return DAOExcel::Decoration_item->fillByNum_house(house);
}

DecorationDAO::Items DecorationDAO::GetAllWithLocation(int buyLocation, int house) {
    return DAOExcel::Decoration_item->FillData([&](const DAO::Decoration_item& item) {
        return item.Buy_location == buyLocation && item.Num_house == house;
    });
}

// ---- Decoration that the player owns.

DecorationDAO::Owned DecorationDAO::GetOwned() {
    return DAOExcel::Decoration_owned->fillById_savegame(Engine::savegame);
}

DecorationDAO::Owned DecorationDAO::GetOwnedPurchased() {
    Owned owned = GetOwned();
    std::erase_if(owned, [](const auto* row) { return row->Purchasestate != int(PuchaseState::Purchased); });
    return owned;
}

DecorationDAO::Items DecorationDAO::GetItemsOwned() {
    Items items;
    for (const DAO::Decoration_owned* row : GetOwnedPurchased())
        if (const auto item = GetItem(row->Id_decoration)) items.push_back(item);
    return items;
}

static DecorationDAO::Items WithoutOwned(DecorationDAO::Items items) {
    std::set<std::int64_t> owned;
    for (const DAO::Decoration_owned* row : DecorationDAO::GetOwned()) owned.insert(row->Id_decoration);
    std::erase_if(items, [&](const DAO::Decoration_item* item) { return owned.contains(item->Id); });
    return items;
}

DecorationDAO::Items DecorationDAO::GetAllNonSeasonNonOwnedItems() {
    return WithoutOwned(DAOExcel::Decoration_item->FillData(
        [](const DAO::Decoration_item& item) { return item.Season == 0 && item.Num_house != neverOffered; }));
}

DAO::Link<const DAO::Decoration_item> DecorationDAO::GetRandomDecorationItemNotOwned() {
    const Items items = WithoutOwned(GetItems());
    return items.empty() ? nullptr : items[platform::Random::Shared().Index(items.size())];
}

void DecorationDAO::AddOwned(std::int64_t id, PuchaseState state) {
    DAO::Decoration_owned* row = DAOExcel::Decoration_owned->New();
    row->Id_savegame = Engine::savegame;
    row->Id_decoration = id;
    row->Purchasestate = int(state);
    row->Save();
}

void DecorationDAO::SetDecoState(std::int64_t id, PuchaseState state) {
    for (DAO::Decoration_owned* row : GetOwned())
        if (row->Id_decoration == id) row->Purchasestate = int(state);
}

void DecorationDAO::RemoveDecoration(std::int64_t id) {
    DAOExcel::Decoration_owned->DeleteData([&](const DAO::Decoration_owned& row) {
        return row.Id_savegame == Engine::savegame && row.Id_decoration == id;
    });
}
