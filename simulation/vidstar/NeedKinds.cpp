#include "simulation/vidstar/NeedKinds.h"

#include <algorithm>
#include <array>

#include "characters/machine/EOrderActions.h"
#include "data/DAOExcel.h"
#include "data/tables/Vidstar.h"
#include "platform/core/EnumTable.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TFreezer.h"

static TActionObject* FindBed() {
    TBed* const bed = FindThing<TBed>();
    return bed && !HouseRules::WhyNotNow() ? bed : nullptr;  // a host doesn't sleep before the guests leave
}
static TActionObject* FindFridge() {
    return FindThing<TFreezer>();
}

static constexpr auto needKinds = [] {
    using DAO::Vidstar, DAO::Game_balanceDAO;
    using Star = VidstarController;
    return std::to_array<NeedKind>({
        {Need::ENERGY, &Vidstar::Energy, &Star::GetCurrentSpeedEnergy, &Game_balanceDAO::low_energy, "energy",
         "hud_energy", "_notification_energy", EOrderActions::OA_Rest, FindBed, TBed::rest},
        {Need::FOOD, &Vidstar::Hunger, &Star::GetCurrentSpeedFood, &Game_balanceDAO::low_hunger, "hunger",
         "hud_food", "_notification_hunger", EOrderActions::OA_Eat, FindFridge, TFreezer::eat},
    });
}();
static_assert(platform::HasRowOfEach(needKinds, &NeedKind::need), "each Need has its row, in order");
static_assert(std::ranges::all_of(needKinds,
                                  [](const NeedKind& kind) {
                                      return kind.percent && kind.speed && kind.limit && !kind.icon.empty() &&
                                             !kind.tooltip.empty() && !kind.complaint.empty();
                                  }),
              "each need has its speed, its limit, its bar and its complaint");

bool NeedKind::IsLow(const VidstarController& star) const {
    return star.data->*percent < float(((*DAO::DAOExcel::Game_balance).*limit)->Value);
}

bool NeedKind::IsAnyLow(const VidstarController& star) {
    return std::ranges::any_of(needKinds, [&star](const NeedKind& kind) { return kind.IsLow(star); });
}

bool NeedKind::IsAnyRising(const VidstarController& star) {
    constexpr float full = 99.99f;
    return std::ranges::any_of(needKinds, [&star](const NeedKind& kind) {
        return star.data->*kind.percent < full && (star.*kind.speed)() > 0;
    });
}

const NeedKind& NeedKind::Of(Need need) {
    return needKinds.at(std::size_t(need));
}
