#include "simulation/shops/TechnologyDAO.h"

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Text.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/PuchaseState.h"

using DAO::DAOExcel;
using DAO::Technology_item;
using DAO::Technology_owned;
using TYPE = TechnologyDAO::TYPE;

namespace {

constexpr std::int64_t bestParts[] = {47, 56, 57, 58, 59, 60, 61, 67};  // ids of the best part of each kind

bool Is(const Technology_item& item, TYPE type) {
    return item.Model == std::int64_t(type);
}
bool IsForEveryGroup(const Technology_item& item) {
    return Is(item, TYPE::MOBILE) || Is(item, TYPE::CROMA);
}

template <class Test>
TechnologyDAO::Items ItemsThat(Test&& test) {
    TechnologyDAO::Items found;
    std::ranges::copy_if(TechnologyDAO::GetAll(), std::back_inserter(found),
                         [&](auto* item) { return test(*item); });
    return found;
}

// Calls `visit` for each active item of this group. An active green screen belongs to every group.
template <class Visit>
void ForEachActive(std::int64_t group, Visit&& visit) {
    for (Technology_owned* owned : DAOExcel::Technology_owned->fill()) {
        const TechnologyDAO::Item item = TechnologyDAO::GetTechById(owned->Id_technology);
        if (item && owned->Active == 1 && (owned->Id_group == group || Is(*item, TYPE::CROMA)))
            visit(*owned, *item);
    }
}

}  // namespace

// ---- All parts, phones and green screens.

const TechnologyDAO::Items& TechnologyDAO::GetAll() {
    static DAO::Derived<Items> all;
    return all.Get(*DAOExcel::Technology_item, [] {
        const auto rows = DAOExcel::Technology_item->fill();
        return Items(rows.begin(), rows.end());
    });
}
TechnologyDAO::Item TechnologyDAO::GetTechById(std::int64_t id) {
    return DAOExcel::Technology_item->getByid(id);
}
TechnologyDAO::Items TechnologyDAO::GetItemsByModelLevel(int level) {
    return ItemsThat([&](const Technology_item& item) { return item.Model_level == level; });
}
TechnologyDAO::Item TechnologyDAO::GetMobile(EMobiles mobile) {
    const Items found = ItemsThat([&](const Technology_item& item) {
        return Is(item, TYPE::MOBILE) && item.Model_level == std::int64_t(mobile);
    });
    return found.empty() ? nullptr : found.front();
}
TechnologyDAO::Items TechnologyDAO::GetActiveMobiles() {
    const Narrativa& story = *Engine::Get()->narrativa;  // unlocks the phone brands one by one
    const std::array open{true, story.CanAccessBlackBerry(), story.CanAccessIPhone(),
                          story.CanAccessSamsung()};
    return ItemsThat([&](const Technology_item& item) {
        const auto level = std::size_t(item.Model_level);
        return Is(item, TYPE::MOBILE) && (level >= open.size() || open[level]);
    });
}
std::string TechnologyDAO::GetItemName(const Technology_item& item) {
    return LocaleManager::getLiteral(platform::Join(
        "pc_", platform::Lower(platform::NameOf(TYPE(item.Model))), "_name_", item.Model_level + 1));
}
std::shared_ptr<platform::Picture> TechnologyDAO::GetItemSprite(const Technology_item& item) {
    return AssetsLoader::Instance().GetImage(item.Image_path).sprite;
}
// Two of the phones cost less if the player went to their launch parties.
static float LaunchDiscount(const Technology_item& item) {
    using Phone = TechnologyDAO::EMobiles;
    if (item.Model != int(TechnologyDAO::TYPE::MOBILE)) return 0;
    const Narrativa& story = *Engine::Get()->narrativa;
    const auto& balance = *DAOExcel::Game_balance_narrativa;
    if (item.Model_level == int(Phone::Blackberry) && story.CanDiscountBlackBerry())
        return float(balance.Blackberry_PresentationDiscount->Value);
    if (item.Model_level == int(Phone::Iphone) && story.CanDiscountIPhone())
        return float(balance.IPhone_PresentationDiscount->Value);
    return 0;
}

float TechnologyDAO::GetTechPrice(const Technology_item& item) {
    if (Discounts::ArePricesPlain()) return item.Price;
    return std::max(0.f, item.Price * (1 - Discounts::Talent()) - LaunchDiscount(item));
}

// ---- What the player owns.

TechnologyDAO::Owneds TechnologyDAO::GetAllOwneds() {
    const auto rows = DAOExcel::Technology_owned->fill();
    return {rows.begin(), rows.end()};
}
TechnologyDAO::Owned TechnologyDAO::GetTechOwned(std::int64_t id) {
    return DAOExcel::Technology_owned->getById_technology(id);
}
TechnologyDAO::Item TechnologyDAO::GetItemTypeOwned(std::int64_t id_group, TYPE type) {
    for (const Technology_item* item : GetAll())
        for (const Technology_owned* owned : DAOExcel::Technology_owned->fill())
            if (Is(*item, type) && owned->Id_technology == std::int64_t(item->Id) && owned->Active == 1 &&
                owned->Id_group == id_group)
                return item;
    return nullptr;
}
TechnologyDAO::Items TechnologyDAO::GetItemsOwneds(std::int64_t group) {
    std::map<std::int64_t, const Technology_item*> best;  // by kind of part
    std::vector<const Technology_item*> doubles;
    ForEachActive(group, [&](const Technology_owned&, const Technology_item& item) {
        const Technology_item*& now = best[item.Model];
        if (now) doubles.push_back(&item);
        if (!now || item.Model_level > now->Model_level) now = &item;
    });
    for (const Technology_item* item : doubles) SetActive(*best[item->Model], group);
    Items items;
    for (const auto& [model, item] : best) items.push_back(item);
    return items;
}
TechnologyDAO::Item TechnologyDAO::getMonitorActive(std::int64_t group) {
    return GetItemTypeOwned(group, TYPE::MONITOR);
}
std::int64_t TechnologyDAO::GetPCGroupOwned(std::int64_t group) {
    std::int64_t points = 0;
    ForEachActive(group, [&](const Technology_owned&, const Technology_item& item) {
        points += item.Reward_rendering;
    });
    return points;
}
int TechnologyDAO::GetNumIdGroups() {
    std::int64_t groups = 0;
    for (const Technology_owned* owned : DAOExcel::Technology_owned->fill())
        groups = std::max(groups, owned->Id_group + 1);
    return int(groups);
}
bool TechnologyDAO::HasAnyPcComplete() {
    std::map<std::int64_t, std::size_t> partsOf;
    for (const Technology_owned* owned : DAOExcel::Technology_owned->fill())
        if (std::ranges::count(bestParts, owned->Id_technology)) ++partsOf[owned->Id_group];
    return std::ranges::any_of(partsOf, [](auto& group) { return group.second >= std::size(bestParts); });
}
TechnologyDAO::EMobiles TechnologyDAO::GetBestMobile() {
    for (const auto phone : {EMobiles::Samsung, EMobiles::Iphone, EMobiles::Blackberry})
        if (IsMobileOwned(phone)) return phone;
    return EMobiles::Nokia;
}

bool TechnologyDAO::IsMobileOwned(EMobiles mobile) {
    const Item phone = GetMobile(mobile);
    return phone &&
           std::ranges::any_of(DAOExcel::Technology_owned->fill(), [&](const Technology_owned* owned) {
               return owned->Id_technology == std::int64_t(phone->Id) &&
                      owned->Purchasestate == std::int64_t(PuchaseState::Purchased);
           });
}

// ---- Buying and plugging in.

void TechnologyDAO::AddPurchaseTech(const Technology_item& item, std::int64_t group, bool alreadyAtHome) {
    if (IsForEveryGroup(item) && group > 0) return;
    Technology_owned* row = DAOExcel::Technology_owned->New();
    row->Id_savegame = Engine::savegame;
    row->Id_technology = item.Id;
    row->Id_group = group;
    row->Remaining_lifetime = float(item.Life_time);
    row->Purchasestate = std::int64_t(alreadyAtHome ? PuchaseState::Purchased : PuchaseState::Delivering);
    row->Active = alreadyAtHome;
    if (const platform::Ref<Engine> engine = Engine::Get())
        row->Day_bought = std::int64_t(engine->current_day);
    row->Save();
    if (Is(item, TYPE::MOBILE) && !alreadyAtHome) Logros::Unlock(LogroID::ACH_SMARTPHONE);
}
void TechnologyDAO::AddPurchaseBasicPC(std::int64_t group) {
    for (const Technology_item* item : GetItemsByModelLevel(0))
        if (!Is(*item, TYPE::CROMA)) AddPurchaseTech(*item, group, true);
}
void TechnologyDAO::SetTechOwnedState(std::int64_t id, PuchaseState state, std::int64_t group) {
    for (Technology_owned* owned : DAOExcel::Technology_owned->fill())
        if (owned->Id_technology == id && owned->Id_group == group)
            owned->Purchasestate = std::int64_t(state);
}
void TechnologyDAO::SetActive(const Technology_item& item, std::int64_t group) {
    for (Technology_owned* owned : DAOExcel::Technology_owned->fill()) {
        const Item other = GetTechById(owned->Id_technology);
        if (other && other->Model == item.Model && owned->Id_group == group) owned->Active = other == &item;
    }
}
void TechnologyDAO::SetHighestModelLevelActive() {
    std::map<std::pair<std::int64_t, std::int64_t>, std::pair<std::int64_t, Technology_owned*>> best;
    for (Technology_owned* owned : DAOExcel::Technology_owned->fill()) {
        const Item item = GetTechById(owned->Id_technology);
        if (!item || owned->Purchasestate != std::int64_t(PuchaseState::Purchased)) continue;
        owned->Active = 0;
        auto& [level, row] = best[{owned->Id_group, item->Model}];
        if (!row || item->Model_level >= level) level = item->Model_level, row = owned;
    }
    for (const auto& [place, found] : best) found.second->Active = 1;
}
void TechnologyDAO::CheckMobileStatus() {
    const platform::Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    for (const EMobiles phone : {EMobiles::Samsung, EMobiles::Iphone, EMobiles::Blackberry, EMobiles::Nokia})
        if (IsMobileOwned(phone)) return engine->narrativa->OnConfigureMobileEvent(int(phone));
}

// ---- Parts that Mom has taken away.

TechnologyDAO::Owned TechnologyDAO::GetTechHasMom() {
    return DAOExcel::Technology_owned->getByHas_mom(1);
}
void TechnologyDAO::SetHasMom(bool flag, std::int64_t technologyID, std::int64_t groupID) {
    for (Technology_owned* owned : DAOExcel::Technology_owned->fill())
        if (owned->Id_technology == technologyID && owned->Id_group == groupID) owned->Has_mom = flag;
}
