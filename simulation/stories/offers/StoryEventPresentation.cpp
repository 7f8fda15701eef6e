#include "simulation/stories/offers/StoryEventPresentation.h"

#include "data/tables/Event.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Network.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Random.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Random;
using Library = GamingGameLibraryDAO;

static constexpr PlannedDay nextGameLaunch{"next_game_launch"};
static constexpr float daysToTheLaunch = 2.5f;  // half the time from announcement to release

static float DayOfTheParty(const DAO::Gaming_game& game) {
    return EventDAO::AtItsHour(EventDAO::EType::Presentacion, (game.Anounce_date + game.Launch_date) / 2);
}

void StoryEventPresentation::CheckCreateNewEvent(StoryEvent trigger, float) {
    if (trigger == StoryEvent::DailyUpdate && Loader::IsInHouse() &&
        Engine::Get()->narrativa->CanAccessPresentations() && NextEventPresentation())
        Create(EStoryType::EventPresentation);
}

bool StoryEventPresentation::NextEventPresentation() {
    return IsDue(nextGameLaunch, EStoryType::EventPresentation);
}

void StoryEventPresentation::CreateStory(const DAO::Story_data& storyType, float duration,
                                         VidstarController* forcedVidstar, bool) {
    GenerateFirstTime(storyType, duration);
    if (data->Param2 < 1) InventGame(storyType);
    game = Library::GetGameForID(data->Param2);

    const auto network = PlayersNetwork();
    const bool isFromNetwork = !forcedVidstar && network && network->Cond_encargos_month > 0;
    isFromNetwork ? PinToBoard(*network) : PutToPlayer();
}

EventOffer::Words StoryEventPresentation::Invitation() const {
    return {Text("story_presentation1_title"), Text("_company_offer_talk_presentation")};
}

void StoryEventPresentation::InventGame(const DAO::Story_data& storyType) {
    const Engine& engine = *Engine::Get();
    const Library::Platforms onSale = Library::GetActivePlatforms(engine.current_day);
    DAO::Gaming_game& invented = *Library::GenerateGameFor(*onSale.at(Random::Shared().Index(onSale.size())));
    invented.Rating = int(2 * Random::Shared().Range(1.f, 2.f));
    invented.Save();

    data->Creation_date = engine.current_day;
    data->Finish_date = DayOfTheParty(invented);
    data->Param1 = storyType.Param1 >= 1
                       ? (ChannelDAO::total_subscribers - storyType.Condition1_min_val) / storyType.Param1
                       : 0;
    data->Param2 = invented.Id;
    data->Experience = VidstarController::getExperecienceLevelPercent(engine.vidstar->mainLevel, 15) *
                       (CompanyDAO::getCompanyLevel(invented.Id_company) > 0 ? 2 : 1);
    data->Save();
}

// If the planned day of the launch party is over, sets a new one.
void StoryEventPresentation::AcceptStory() {
    const float planned = DayOfTheParty(*game), now = Engine::Get()->current_day;
    Book(EventDAO::EType::Presentacion, planned > now ? planned : now + daysToTheLaunch, game->Id, true,
         game->Id_company);
    Enter(AgendaDAORowType::release_game, evt->Id);
}

void StoryEventPresentation::CancelStory() {
    EventOffer::CancelStory();
    if (game) CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RefuseEvent, game->Id_company);
}

void StoryEventPresentation::LoadStory(DAO::Story& row) {
    EventOffer::LoadStory(row);
    game = Library::GetGameForID(row.Param2);
}

bool StoryEventPresentation::OnAttended() {
    if (!game) return false;
    Thank(Text("story_presentation1_title"),
          Text(data->Experience >= 1 ? "story_presentation1_complete_good"
                                     : "story_presentation1_complete_bad"));
    return true;
}

void StoryEventPresentation::OnMissed() {
    if (game && !CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RefuseEvent, game->Id_company))
        Tell(Text("story_presentation1_title"), Text("story_presentation1_incomplete"));
}

std::string StoryEventPresentation::GetBrief() const {
    return Text("story_presentation1_brief");
}

std::string StoryEventPresentation::GetAgendaTitle() const {
    return LocaleManager::getLiteral("story_event_agenda", "gamename", game ? game->Name : "");
}

std::string StoryEventPresentation::Text(std::string_view key) const {
    const std::string name = game ? game->Name : "";
    const std::string sender =
        Network() ? NetworkDAO::GetNetworkName(Network())
        : game    ? Library::getConsoleBrand(GamingPlatformDAO::GetConsoleEnumName(game->Id_platform))
                  : "";
    return LocaleManager::getLiteral(KeyFor(key), {{"name", Engine::Get()->vidstar->name()},
                                                   {"companyName", sender},
                                                   {"company_name", sender},
                                                   {"event_name", name},
                                                   {"name_videojuego", name},
                                                   {"fecha_evento", DateOfEvent()}});
}
