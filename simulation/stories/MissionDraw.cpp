// Finds the missions that the player can fulfil now, and draws one of them.
#include <algorithm>
#include <cmath>
#include <limits>
#include <optional>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Course.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Network.h"
#include "data/tables/Royalty_data.h"
#include "services/startup/SceneKinds.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/EventKinds.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using Is = MissionObjectives;

namespace {

constexpr int everyChannel = -1;

constexpr std::string_view alwaysPossible[] = {Is::MIS_BUY_GAME, Is::MIS_BUY_SONG, Is::MIS_DO_SET};

// ---- Evenings out: a mission asks only for as many as will take place.

using EType = EventDAO::EType;

float DaysUntilRestaurantPlan() {
    constexpr float nextYear = 365;
    return RestaurantPlan::IsContest() ? nextYear : DesafioDAO::GetTimeLeftNextDesafio();
}

// At a launch, the player films on the red carpet, which is a scene of its own.
const SceneKind& WhereOneFilms(EType type) {
    return type == EType::Presentacion ? SceneKind::Of(Escenario::Photocall_Present)
                                       : SceneKind::Of(EventKind::Of(type).scene);
}

template <EType... Types>
bool IsOneOf(EType type) {
    return ((type == Types) || ...);
}
bool HasVlogs(EType type) {
    return WhereOneFilms(type).vlogs;
}
bool HasInterviews(EType type) {
    return WhereOneFilms(type).interviews;
}

float PriceOfConcert() {
    return ConcertDAO::GetHallCost(0, true);
}
float PriceOfRestaurant() {
    return float(RestaurantPlan().Cost());
}
float PriceOfShow() {
    return float(ModaCatwalkDAO::GetCatwalkPrice("moda_show_01", ModaCatwalkDAO::EDifficulty::EASY));
}
float PriceOfFilmedShow() {
    return PriceOfShow() + float(ModaCatwalkDAO::RecordVideoPrice(0));
}

struct Plan {  // for a show that the player gives
    float (*daysUntilNext)();
    float (*price)();
};

struct Evening {
    std::string_view objective;
    bool (*suits)(EType);
    std::optional<Plan> plan = std::nullopt;  // none: the player is a guest there
    bool isFilmed = false;                    // the goal is a video, which must be online in time
};
// Matches no event on the agenda, because the player may have planned that show without a camera.
constexpr auto notYetPlanned = IsOneOf<>;
constexpr Evening evenings[] = {
    {Is::MIS_GO_DISCO, IsOneOf<EType::Disco>},
    {Is::MIS_GO_CINEMA, IsOneOf<EType::Cine>},
    {Is::MIS_GO_CONCERT, EventDAO::IsConcert},
    {Is::MIS_GO_MODA_STUDIO, IsOneOf<EType::ModaStudio>},
    {Is::MIS_UPLOAD_VLOG, HasVlogs, {}, true},
    {Is::MIS_UPLOAD_INTERVIEW, HasInterviews, {}, true},
    {Is::MIS_UPLOAD_CONCERT_LIVE, notYetPlanned, Plan{ConcertDAO::GetTimeLeftNextConcert, PriceOfConcert},
     true},
    {Is::MIS_GO_RESTAURANT, EventDAO::IsRestaurant, Plan{DaysUntilRestaurantPlan, PriceOfRestaurant}},
    {Is::MIS_GO_MODA_SHOW, EventDAO::IsCatwalk, Plan{ModaCatwalkDAO::GetTimeLeftNextCatwalk, PriceOfShow}},
    {Is::MIS_UPLOAD_MODA_SHOW, notYetPlanned, Plan{ModaCatwalkDAO::GetTimeLeftNextCatwalk, PriceOfFilmedShow},
     true},
};

// Whether the goal is a video of an evening out. The player never gets two such missions together.
bool IsFilmedOutside(std::string_view objective) {
    const auto evening = std::ranges::find(evenings, objective, &Evening::objective);
    return evening != std::end(evenings) && evening->isFilmed;
}

// How many of the things with these prices the player can buy with the money at hand.
std::int64_t MostToPay(std::vector<float> prices) {
    std::ranges::sort(prices);
    float left = std::max(Engine::Get()->Money(), 0.f);
    return std::ranges::find_if(prices, [&](float price) { return (left -= price) < 0; }) - prices.begin();
}

// How many such evenings the player can go to before the new goals come. The player's own shows count
// as one at most.
std::int64_t EveningsLeft(const Evening& evening) {
    constexpr int daysToPrepare = 2, daysToPublish = 2;
    const float now = Engine::Get()->current_day;
    const int lastDay = MissionDAO::DayOfNewGoals() - (evening.isFilmed ? daysToPublish : 0);
    std::vector<float> tickets;
    for (const DAO::Event* event : EventDAO::GetNoAssistedIncomingEvents())
        if (evening.suits(EventDAO::GetType(*event)) && !event->Canceled && event->Day > now &&
            event->Day < float(lastDay) && EventDAO::IsPlayersShow(*event) == evening.plan.has_value())
            tickets.push_back(event->Payed ? 0 : EventBooking::calculateEventCost(*event));
    const std::int64_t onAgenda = MostToPay(std::move(tickets));
    if (!evening.plan) return onAgenda;
    const int day = OwnEvening::FreeDay(int(std::ceil(evening.plan->daysUntilNext())) + daysToPrepare);
    return onAgenda > 0 || (day < lastDay && CanPay(evening.plan->price()));
}

// ---- Purchases: a mission asks for no more than the player can pay.

std::int64_t OwnGamesToLookAt() {
    return std::ranges::count_if(GamingGamesOwnedDAO::GetGamesOwned(), [](const auto* owned) {
        const auto game = GamingGameLibraryDAO::GetGameForID(owned->Id_game);
        return game && GamingGameLibraryDAO::IsNewEnough(*game) &&
               !ShelfRules::HasGoneBack(*owned, &DAO::Gaming_game_owned::Id_game);
    });
}

std::vector<float> PricesFor(std::string_view objective) {
    std::vector<float> prices;
    const bool mustBeNew = objective == Is::MIS_1ST_IMPRESSION;
    if (objective == Is::MIS_BUY_GAME || objective == Is::MIS_UPLOAD_UNBOXING || mustBeNew)
        for (const auto* game : GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles()) {
            if (!mustBeNew || GamingGameLibraryDAO::IsNewEnough(*game))
                prices.push_back(float(GamingGameLibraryDAO::GetEditionPrice(*game)));
        }
    else if (objective == Is::MIS_BUY_SONG)
        for (const auto* song : MusicLibraryDAO::GetActiveNotOwnedSongs())
            prices.push_back(MusicLibraryDAO::GetShopPrice(*song));
    else
        for (const auto* course : Engine::Get()->courses->GetOffer(Engine::Get()->vidstar->GetID()))
            if (course->RequiredLevel <= Engine::Get()->vidstar->mainLevel) prices.push_back(course->Price);
    return prices;
}

// How many cover videos the player can make with the licences at hand and those that the player
// can pay for now.
std::int64_t CoversWithinReach() {
    std::int64_t licensed = 0;
    std::vector<float> prices = PricesFor(Is::MIS_BUY_SONG);
    for (const auto* owned : MusicSongsOwnedDAO::GetSongsOwned()) {
        const auto song = MusicLibraryDAO::GetSongForID(owned->Id_song);
        const bool hasGoneBack = ShelfRules::HasGoneBack(*owned, &DAO::Music_song_owned::Id_song);
        if (!song || song->Composed != 0 || hasGoneBack) continue;
        licensed += std::max<std::int64_t>(owned->Remaining_videos, 0);
        prices.push_back(song->Price);
    }
    const auto licence = MusicLibraryDAO::getRoyaltyData(MusicLibraryDAO::getRoyaltyLevel());
    return licensed + MostToPay(std::move(prices)) * licence->Videos;
}

std::int64_t MostWithinReach(std::string_view objective) {
    if (objective == Is::MIS_UPLOAD_COVER) return CoversWithinReach();
    if (objective == Is::MIS_1ST_IMPRESSION) return OwnGamesToLookAt() + MostToPay(PricesFor(objective));
    if (objective == Is::MIS_UPLOAD_UNBOXING)
        return std::ssize(GamingGamesOwnedDAO::GetGamesOwned(PuchaseState::Delivering)) +
               MostToPay(PricesFor(objective));
    constexpr std::string_view bought[] = {Is::MIS_BUY_GAME, Is::MIS_BUY_SONG, Is::MIS_DO_COURSE};
    if (std::ranges::count(bought, objective)) return MostToPay(PricesFor(objective));
    if (objective == Is::MIS_GO_SCHOOL && ExamDAO::nextExam)
        return ExamDAO::mostLessonsAWeek - ExamDAO::nextExam->Times_study_week;
    const auto evening = std::ranges::find(evenings, objective, &Evening::objective);
    return evening == std::end(evenings) ? std::numeric_limits<int>::max() : EveningsLeft(*evening);
}

// ---- The days left in the week: a video or a lesson takes one, and the tutorial may end late in the week.

std::int64_t MostThisWeek(std::string_view objective) {
    const bool takesADay = objective == Is::MIS_GO_SCHOOL || objective == Is::MIS_UPLOAD_COLAB_VIDEO ||
                           std::ranges::count(videoKinds, objective, &VideoKind::goal);
    const auto daysLeft = std::int64_t(float(MissionDAO::DayOfNewGoals()) - Engine::Get()->current_day);
    return takesADay ? std::min(daysLeft, MostWithinReach(objective)) : MostWithinReach(objective);
}

// ---- What the player has unlocked.

bool IsPossibleForAnybody(std::string_view objective, const Engine& engine) {
    using Element = ProgressController::ProgressElement;
    if (objective == Is::MIS_UPLOAD_VLOG) return engine.progress->CheckProgressElement(Element::Vlog);
    if (objective == Is::MIS_UPLOAD_INTERVIEW)
        return engine.progress->CheckProgressElement(Element::VideoInterview);
    if (objective == Is::MIS_GO_DISCO || objective == Is::MIS_GO_CINEMA)
        return engine.narrativa->CanAccessFerias();
    if (objective == Is::MIS_WORK) return engine.narrativa->CanAccessTrabajo();
    if (objective == Is::MIS_GO_SCHOOL) return engine.current_house == 0;
    if (objective == Is::MIS_DO_COURSE) return engine.current_house >= 1;
    return objective == Is::MIS_UPLOAD_COLAB_VIDEO && std::ranges::any_of(videoKinds, [](const auto& kind) {
               return kind.isForTwo && VideoRules::CanMake(kind);
           });
}

bool IsPossibleForChannel(std::string_view objective, const Engine& engine) {
    for (const VideoKind& kind : videoKinds)
        if (kind.goal == objective) return VideoRules::CanMake(kind);
    const Narrativa& story = *engine.narrativa;
    if (objective == Is::MIS_GO_CONCERT || objective == Is::MIS_GO_RESTAURANT)
        return story.CanAccessPresentations();
    if (objective == Is::MIS_GO_MODA_SHOW)
        return story.CanOrganizeModaCatwalk2() || story.CanOrganizeModaCatwalk3();
    if (objective == Is::MIS_GO_MODA_STUDIO) {
        const auto network = NetworkDAO::GetNetwork(*ChannelDAO::getChannel());
        return network && network->Cond_events_month > 0;
    }
    return std::ranges::count(alwaysPossible, objective);
}

}  // namespace

int MissionDAO::DayOfNewGoals() {
    return int(Engine::Get()->current_day + 1) / 7 * 7 + 6;
}

MissionDAO::Datas MissionDAO::HouseMisionDatas(int house) {
    return DAOExcel::Mission_data->FillData(
        [house, channel = int(Engine::GetChannelType())](const DAO::Mission_data& data) {
            return data.House_req <= house && (data.Type == everyChannel || data.Type == channel);
        });
}

MissionDAO::Data MissionDAO::GetRandomMission(const DAO::Mission* main) {
    const Engine& engine = *Engine::Get();
    const Data taken = main ? GetMissionData(main->Id_mission) : nullptr;
    Datas candidates = HouseMisionDatas(engine.current_house);
    std::erase_if(candidates, [&](const DAO::Mission_data* data) {
        return (taken && (data->Objective == taken->Objective ||
                          (IsFilmedOutside(data->Objective) && IsFilmedOutside(taken->Objective)))) ||
               MostThisWeek(data->Objective) < data->Value_min ||
               !(data->Type == everyChannel ? IsPossibleForAnybody : IsPossibleForChannel)(data->Objective,
                                                                                           engine);
    });
    return Extensions::PickRandom(candidates);
}

MissionDAO::Mission MissionDAO::CreateMissionFromData(const DAO::Mission_data* data) {
    if (!data) return nullptr;
    const int house = Engine::Get()->current_house;
    const std::int64_t ofHouse = house < 2   ? data->Value_house_0
                                 : house < 4 ? data->Value_house_2
                                             : data->Value_house_4;
    const std::int64_t bound = std::min(ofHouse, MostThisWeek(data->Objective) + 1);
    DAO::Mission* const mission = DAOExcel::Mission->New();
    mission->Id_mission = data->Id;
    mission->Id_savegame = Engine::GetSavegame();
    mission->Milestone =
        bound > data->Value_min ? MathFuncs::RandomRange(int(data->Value_min), int(bound)) : data->Value_min;
    mission->Save();
    return mission;
}
