#include "simulation/channel/EventBooking.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Music_song.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/market/ConcertToPlan.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaCocina.h"
#include "simulation/narrative/NarrativaModa.h"
#include "simulation/narrative/NarrativaMusic.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/SubscriberTrophies.h"

using DAO::DAOExcel;
using EType = EventDAO::EType;
using Music = NarrativaMusic::EPaso;
using Cooking = NarrativaCocina::EPaso;
using Fashion = NarrativaModa::EPaso;

namespace {

constexpr std::int64_t thePlayer = -1;  // the organizer's id if the player gives the show

bool IsDone(auto step) {
    return Engine::Get()->narrativa->IsPasoCompleted(std::int64_t(step));
}

EType TypeOf(const DAO::Event& event) {
    return EType(DAOExcel::Event_data->getByid(event.Id_event)->Type);
}

template <auto Find>
auto ShowOf(const DAO::Event& event, EType smallest, EType largest) {
    return TypeOf(event) >= smallest && TypeOf(event) <= largest ? Find(event.Param1) : nullptr;
}
DAO::Concert_data* ConcertOf(const DAO::Event& event) {
    return ShowOf<ConcertDAO::GetConcertById>(event, EType::Concierto1, EType::Concierto3);
}
DAO::Cocina_desafio_data* RestaurantOf(const DAO::Event& event) {
    return ShowOf<DesafioDAO::GetDesafioById>(event, EType::Restaurante1, EType::Restaurante3);
}
DAO::Moda_catwalk_data* CatwalkOf(const DAO::Event& event) {
    return ShowOf<ModaCatwalkDAO::GetCatwalkById>(event, EType::Pasarela1, EType::Pasarela3);
}

// The first show, which the story wants the player to give now.
struct FirstShow {
    std::int64_t kind;  // a row of Event_data
    bool hasTool = true;
    // `tool` is the text key of the tool's name. If the tool is missing, the text keys of the
    // explanation begin with `withoutTool`.
    std::string_view tool, withoutTool;
};
std::optional<FirstShow> CurrentFirstShow() {
    const auto& story = *DAOExcel::Game_balance_narrativa;
    const ChannelType channel = Engine::GetChannelType();
    if (channel == ChannelType::Music && IsDone(Music::Casa1_EncargoFin) &&
        !IsDone(Music::Casa1_ConciertoFin))
        return FirstShow{std::int64_t(story.Casa1_ConciertoId->Value), IsDone(Music::Casa1_GuitarraComprada),
                         "_guitarra", "narrativa_no_concierto_sin_guitarra"};
    if (channel == ChannelType::Cocina && IsDone(Cooking::Casa1_EncargoFin) &&
        !IsDone(Cooking::Casa1_RestauranteFin))
        return FirstShow{std::int64_t(story.Casa1_RestauranteId->Value),
                         IsDone(Cooking::Casa1_UtensilioComprado), "cook_store_tool_knife_01",
                         "narrativa_no_restaurante_sin_utensilio"};
    if (channel == ChannelType::Moda && IsDone(Fashion::Casa1_EncargoFin) &&
        !IsDone(Fashion::Casa1_PasarelaRegistro) &&
        !IsDone(Fashion::Casa1_PasarelaFin))  // the show can be over without a registration
        return FirstShow{std::int64_t(story.Casa1_PasarelaId->Value)};
    return std::nullopt;
}

bool Pay(float price) {
    return price < 1 || Engine::Get()->SpendMoney(std::trunc(price));
}

bool PayTicket(DAO::Event& event) {
    const bool isAudiences = EventDAO::IsConcert(TypeOf(event));  // the audience pays a concert's `Cost`
    const float price = EventBooking::calculateEventCost(event);
    if (!isAudiences) event.Cost = std::int64_t(price);  // the evening's bill shows it
    return Pay(price);
}

void MarkPaid(DAO::Event& event) {
    event.Payed = 1;
    event.Save();
    Tutorial::CancelPostTutorial(PostTutorial::Evento);  // the player knows the agenda now
}

void PopulateAutomatic(const DAO::Event& event) {
    Engine& engine = *Engine::Get();
    if (DAO::Concert_data* concert = ConcertOf(event)) {
        if (const DAO::Music_song* song = ConcertPlan::BestSong())
            ConcertDAO::UpdateConcertData(*concert, ConcertDAO::Players{engine.vidstar.get()}, {}, song);
    } else if (DAO::Cocina_desafio_data* evening = RestaurantOf(event)) {
        DesafioDAO::UpdateDesafioData(*evening, {engine.vidstar->GetID()}, {0, -1, -1}, false, 0);
    } else if (DAO::Moda_catwalk_data* catwalk = CatwalkOf(event)) {
        const DAO::Moda_minigame_shows& show = *DAOExcel::Moda_minigame_shows->getByid(catwalk->Show_id);
        ModaCatwalkDAO::UpdateCatwalkData(*catwalk, show.Show, engine.narrativa->ModaBrandId(),
                                          int(catwalk->Models_amount), false,
                                          ModaCatwalkDAO::Parse(show.Difficulty));
    }
}

std::optional<FirstShow> FirstShowAtHome() {
    return Engine::Get()->current_house == 0 ? CurrentFirstShow() : std::nullopt;
}

// The story's first show is free, except for the fashion show.
bool IsOnTheHouse(const DAO::Event& event) {
    const auto first = FirstShowAtHome();
    return first && first->kind == event.Id_event && Engine::GetChannelType() != ChannelType::Moda;
}

bool BookFirstShow(DAO::Event& event, const FirstShow& show) {
    if (event.Id_event != show.kind) return false;
    if (!show.hasTool) {
        EventBooking::ExplainMissingTool(event);
        return false;
    }
    if (!PayTicket(event)) return false;
    PopulateAutomatic(event);
    MarkPaid(event);
    if (Engine::GetChannelType() == ChannelType::Moda) Engine::Get()->narrativa->OnPasarelaPayedEvent();
    return true;
}

}  // namespace

bool EventBooking::IsAwaited(const DAO::Event& event) {
    return event.Is_game != 0 || event.Id_event == DAOExcel::Game_balance_narrativa->Casa1_FeriaId->Value;
}

float EventBooking::calculateEventCost(const DAO::Event& event) {
    return IsOnTheHouse(event) ? 0 : float(event.Cost);
}

float EventBooking::WhatWasPaid(const DAO::Event& event) {
    if (!event.Payed) return 0;
    if (const DAO::Concert_data* concert = ConcertOf(event)) return ConcertDAO::getMoneySpent(*concert);
    const DAO::Cocina_desafio_data* const evening = RestaurantOf(event);
    const DAO::Moda_catwalk_data* const catwalk = CatwalkOf(event);
    return float(event.Cost + (evening ? evening->Precio_pagado : 0) + (catwalk ? catwalk->Price_paid : 0));
}

std::int64_t EventBooking::RentAfterwards(const DAO::Event& event) {
    const DAO::Moda_catwalk_data* const catwalk = CatwalkOf(event);
    const auto show = catwalk ? DAOExcel::Moda_minigame_shows->getByid(catwalk->Show_id) : nullptr;
    return show ? std::max<std::int64_t>(show->Price - catwalk->Price_paid, 0) : 0;
}

bool EventBooking::IsTooDear(const DAO::Event& event) {
    return !event.Payed && !CanPay(std::trunc(calculateEventCost(event)));
}

bool EventBooking::LacksTool(const DAO::Event& event) {
    const auto show = CurrentFirstShow();
    return show && show->kind == event.Id_event && !show->hasTool;
}

void EventBooking::ExplainMissingTool(const DAO::Event& event) {
    if (!LacksTool(event)) return;
    const std::string_view reason = CurrentFirstShow()->withoutTool;
    Ui::Say({.title = LocaleManager::getLiteral(platform::Join(reason, "_title")),
             .text = LocaleManager::getLiteral(platform::Join(reason, "_text")),
             .speaker = Narrativa::GetOldMeController().Get()});
}

bool EventBooking::WaitsForFirstShow(const DAO::Event& event) {
    const auto first = FirstShowAtHome();
    return first && first->kind != event.Id_event;
}

std::string EventBooking::WhatIsMissing(const DAO::Event& event) {
    if (event.Payed) return {};
    if (LacksTool(event))
        return LocaleManager::getLiteral("narrativa_no_tool_first_event", "product_name",
                                         LocaleManager::getLiteral(CurrentFirstShow()->tool));
    if (WaitsForFirstShow(event)) return LocaleManager::getLiteral("agenda_first_show_first");
    return IsTooDear(event)
               ? LocaleManager::getLiteral("narrativa_no_money_first_event", "money",
                                           LocaleManager::formatMoney(calculateEventCost(event), 0))
               : std::string();
}

bool EventBooking::CanBook(const DAO::Event& event) {
    return !event.Payed && event.Day >= Engine::Get()->current_day && WhatIsMissing(event).empty();
}

bool EventBooking::SellsTicket(const DAO::Event& event) {
    return !event.Payed && !event.Canceled && event.Day >= Engine::Get()->current_day &&
           calculateEventCost(event) >= 1 && !EventDAO::IsPlayersShow(event) &&
           !EventDAO::IsAtHome(TypeOf(event)) && !WaitsForFirstShow(event);
}

bool EventBooking::Book(DAO::Event& event) {
    if (event.Payed || event.Day < Engine::Get()->current_day) return false;
    if (const auto show = FirstShowAtHome()) return BookFirstShow(event, *show);
    if (!PayTicket(event)) return false;
    MarkPaid(event);
    if (TypeOf(event) == EType::Disco) Tutorial::CancelPostTutorial(PostTutorial::Fiesta);
    if (TypeOf(event) == EType::Cine) Tutorial::CancelPostTutorial(PostTutorial::Cine);
    if (Tutorial::IsActiveObjective(EObjective::ComprarEvento)) {
        Tutorial::CompleteObjective(EObjective::ComprarEvento);
        Engine::Get()->vidstar->motivationIncrease(50);
    }
    return true;
}

// ---- Staying at home.

// The hall of the player's own concert is paid back, unless the concert was left halfway.
float EventBooking::PaidBackFor(const DAO::Event& event) {
    const DAO::Concert_data* const concert = event.Is_game == 1 ? OwnConcert(event) : nullptr;
    const bool isPaidBack = concert && !Engine::Get()->eventController->HasBegun(event);
    return isPaidBack ? std::trunc(ConcertDAO::getMoneySpent(*concert)) : 0;
}

void EventBooking::StayAtHomeFrom(const DAO::Event& event) {
    Engine& engine = *Engine::Get();
    const float paidBack = PaidBackFor(event);
    engine.eventController->GiveUp(event);
    if (event.Assisted) return;  // attended once already, so nothing is cancelled or paid back
    const bool wasPaid = event.Payed == 1;
    if (TypeOf(event) == EType::Premio) SubscriberTrophies::SetCompletePendingPrized();
    if (paidBack > 0) engine.AddMoney(paidBack);
    engine.events->PlayerCancelledEvent(event.Id);
    engine.narrativa->OnEventNotGoingEvent(wasPaid);
    engine.narrativa->OnLoadSceneEvent();
}

// ---- Friends.

EventBooking::Friends EventBooking::FriendsOf(const DAO::Event& event) {
    Friends friends{};
    const auto parts = platform::Split(event.Friends_ids, '_');
    for (std::size_t slot = 0; slot < std::min(friends.size(), parts.size()); ++slot)
        friends[slot] = platform::ToWhole(parts[slot]).value_or(0);
    // Concerts and restaurant nights of the player's own are booked with this Vidstar, whom nobody has
    // invited.
    constexpr std::int64_t placeholder = 10;
    if (friends[0] == placeholder && (OwnConcert(event) || IsOwnShow(event))) friends[0] = 0;
    std::ranges::replace_if(friends, [](std::int64_t one) { return !StillComes(one); }, 0);
    return friends;
}

bool EventBooking::TakesFriends(const DAO::Event& event) {
    const auto* evening = RestaurantOf(event);
    return !OwnConcert(event) && !IsOwnShow(event) && !(evening && evening->Id_organizador == 0) &&
           TypeOf(event) != EType::ModaStudio &&
           DAOExcel::Event_data->getByid(event.Id_event)->Num_friends > 0;
}

std::vector<DAO::Friend_data*> EventBooking::CandidatesFor(const DAO::Event& event) {
    const auto least = EFriendRelation(DAOExcel::Event_data->getByid(event.Id_event)->Min_relation);
    std::vector<DAO::Friend_data*> candidates = FriendData::FindEqualOrBetterThan(least);
    std::erase_if(candidates,
                  [&](const DAO::Friend_data* one) { return DAO::ComesAlong(event, one->Vidstar); });
    return candidates;
}

bool EventBooking::Invite(DAO::Event& event, int slot, std::int64_t vidstar) {
    if (event.Friends_ids.empty()) event.Friends_ids = "X";
    while (std::ranges::count(event.Friends_ids, '_') < 2) event.Friends_ids += "_X";
    return DAO::Invite(event, slot, vidstar);
}

std::vector<std::int64_t> EventBooking::CompanyAt(const DAO::Event& event) {
    const Friends friends = FriendsOf(event);
    std::vector<std::int64_t> company(friends.begin(), friends.end());
    std::erase(company, 0);
    if (!EventDAO::IsPlayersShow(event)) return company;
    const auto add = [&](const auto& performers) {
        for (const auto& one : performers)
            if (StillComes(one->GetID())) company.push_back(one->GetID());
    };
    if (const auto* concert = ConcertOf(event)) add(ConcertDAO::GetConcertPlayers(*concert));
    if (const auto* evening = RestaurantOf(event)) add(DesafioDAO::GetDesafioPlayers(*evening));
    return company;
}

// A teammate comes back from a vacation for the evening, because the player has paid for the whole team.
bool EventBooking::StillComes(std::int64_t vidstar) {
    const DAO::Friend_data* const known = FriendData::GetByVidstar(vidstar);
    return !known || EFriendRelation(known->Relation) != EFriendRelation::Hater;
}

// ---- Shows.

DAO::Concert_data* EventBooking::OwnConcert(const DAO::Event& event) {
    DAO::Concert_data* concert = ConcertOf(event);
    return concert && concert->Id_organizer == thePlayer ? concert : nullptr;
}

bool EventBooking::IsOwnShow(const DAO::Event& event) {
    const auto* evening = RestaurantOf(event);
    const auto* catwalk = CatwalkOf(event);
    return (evening && evening->Id_organizador == thePlayer) || (catwalk && catwalk->Brand_id < 1);
}

bool EventBooking::PromoteConcert(DAO::Concert_data& concert) {
    if (concert.Marketing_type != 0 || !Pay(ConcertDAO::calculateMarketingPrice(concert))) return false;
    ConcertDAO::promoteConcert(concert);
    return true;
}

bool EventBooking::NeedsPlanning(const DAO::Event& event) {
    if (OwnConcert(event) || IsOwnShow(event)) return false;
    return (ConcertOf(event) && event.Is_game == 1 && IsDone(Music::Casa1_ConciertoFin)) ||
           (RestaurantOf(event) && IsDone(Cooking::Casa1_RestauranteFin)) ||
           (CatwalkOf(event) && IsDone(Fashion::Casa1_PasarelaFin));
}

void EventBooking::OpenPlanning(const DAO::Event& event) {
    if (!NeedsPlanning(event)) return;
    if (auto* concert = ConcertOf(event)) return Ui::ShowScreen(ConcertToPlan{concert});
    if (auto* evening = RestaurantOf(event)) return Ui::ShowScreen(PlannedDesafio{evening});
    Ui::ShowScreen(PlannedCatwalk{CatwalkOf(event)});
}
