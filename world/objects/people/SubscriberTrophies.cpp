#include "world/objects/people/SubscriberTrophies.h"

#include "data/DAOExcel.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Event.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

namespace {

struct Award {
    std::int64_t subscribers;
    DecorationDAO::TYPE decoration;
    std::string_view text;
};
constexpr Award awards[] = {{100'000, DecorationDAO::TYPE::PREMIO_PLATA, "premio_vidstar_100k"},
                            {1'000'000, DecorationDAO::TYPE::PREMIO_ORO, "premio_vidstar_1M"},
                            {10'000'000, DecorationDAO::TYPE::PREMIO_DIAMANTE, "premio_vidstar_10M"}};
constexpr std::int64_t awardsNight = 25;  // id in Event_data
constexpr float daysInTheMail = 2;

bool IsWon(const Award& award) {
    return std::ranges::any_of(DAOExcel::Decoration_owned->fill(), [&](const DAO::Decoration_owned* row) {
        return row->Id_savegame == Engine::savegame && row->Id_decoration == int(award.decoration);
    });
}

void Celebrate(const Award& award) {
    Engine& engine = *Engine::Get();
    const std::string title = LocaleManager::getLiteral("_premio_conseguido_title");
    Ui::Say({.title = title,
             .text = LocaleManager::getLiteral(award.text),
             .face = Narrativa::GetOldMeController().Get()});
    DAO::Event& night = *DAOExcel::Event->New();
    night.Id_event = awardsNight;
    night.Id_savegame = Engine::savegame;
    night.Day = EventDAO::AtItsHour(EventDAO::EType::Premio, engine.current_day);
    night.Name = title;
    night.Payed = 1;
    night.Param1 = int(award.decoration);
    night.Save();
    engine.events->AddIncomingEvent(&night);  // the evening begins as soon as possible
}

}  // namespace

void SubscriberTrophies::DailyCheck() {
    const Award* highest = nullptr;
    for (const Award& award : awards) {
        if (ChannelDAO::total_subscribers < award.subscribers || IsWon(award)) continue;
        if (!isDayFreeOfEvents()) return;
        DecorationDAO::AddOwned(int(award.decoration), PuchaseState::Delivering);
        DeliveryDataDAO::AddDecoDelivery(int(award.decoration), Engine::Get()->current_day + daysInTheMail);
        highest = &award;
    }
    if (highest) Celebrate(*highest);
}

bool SubscriberTrophies::isDayFreeOfEvents() {
    return !EventDAO::GetEventByDay(int(Engine::Get()->current_day));
}

void SubscriberTrophies::SetCompletePendingPrized() {
    const auto isAward = [](std::int64_t decoration) {
        return std::ranges::any_of(awards,
                                   [&](const Award& one) { return int(one.decoration) == decoration; });
    };
    for (DAO::Delivery_data* delivery : DAOExcel::Delivery_data->fill()) {
        if (delivery->Id_savegame != Engine::savegame || delivery->Delivered ||
            delivery->Type != int(DeliverySystem::Item::TYPE::DECORATION) ||
            !isAward(delivery->Reference_id1))
            continue;
        delivery->Delivery_day = Engine::Get()->current_day;
        delivery->Save();
    }
    Engine::Get()->deliverySystem->SetDeliveries();
}
