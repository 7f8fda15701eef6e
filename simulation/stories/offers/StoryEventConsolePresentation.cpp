#include "simulation/stories/offers/StoryEventConsolePresentation.h"

#include <cmath>

#include "data/tables/Event.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Story.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/vidstar/VidstarController.h"

static constexpr PlannedDay dayNextstory{"next_console_launch"};
static constexpr float daysOfNotice = 7;

static const DAO::Gaming_platform* AnnouncedInAWeek() {
    const float from = std::floor(Engine::Get()->current_day) + daysOfNotice;
    for (const DAO::Gaming_platform* one : GamingPlatformDAO::GetAllPlatforms())
        if (one->Anounce_date >= from && one->Anounce_date <= from + 1.5f) return one;
    return nullptr;
}

void StoryEventConsolePresentation::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    if ((trigger != StoryEvent::GameStart && trigger != StoryEvent::HourlyUpdate) || !Loader::IsInHouse() ||
        !Engine::Get()->narrativa->CanAccessPresentations())
        return;
    if (dayNextstory.HasCome(currentDay)) {
        dayNextstory.Forget();
        Create(EStoryType::EventConsolePresentation);
    }
    if (!dayNextstory.IsPlanned()) NextEventPresentation();
}

void StoryEventConsolePresentation::NextEventPresentation() {
    if (const auto next = GamingPlatformDAO::GetNextPlatformPresentation())
        dayNextstory.Plan(next->Anounce_date - daysOfNotice);
}

void StoryEventConsolePresentation::CreateStory(const DAO::Story_data& storyType, float duration,
                                                VidstarController*, bool) {
    GenerateFirstTime(storyType, duration);
    if (data->Param1 < 1) {
        const DAO::Gaming_platform* coming = AnnouncedInAWeek();
        if (!coming) return;
        data->Param1 = coming->Id;
        data->Creation_date = Engine::Get()->current_day;
        data->Finish_date = EventDAO::AtItsHour(EventDAO::EType::Presentacion, coming->Anounce_date);
        data->Experience =
            VidstarController::getExperecienceLevelPercent(Engine::Get()->vidstar->mainLevel, 40);
        data->Save();
    }
    platform = GamingPlatformDAO::GetPlatformById(data->Param1);
    PutToPlayer();
}

EventOffer::Words StoryEventConsolePresentation::Invitation() const {
    return {Text("story_platform_presentation1_title"), Text("_company_offer_talk_console_presentation")};
}

void StoryEventConsolePresentation::AcceptStory() {
    if (!platform) return CancelStory();
    Book(EventDAO::EType::Presentacion, platform->Anounce_date, platform->Id, false, platform->Id_company);
    // The id is negative, because the agenda takes a positive one for the id of a console.
    Enter(AgendaDAORowType::release_platform, -evt->Id);
}

void StoryEventConsolePresentation::CancelStory() {
    EventOffer::CancelStory();
    if (platform) CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RefuseEvent, platform->Id_company);
}

void StoryEventConsolePresentation::LoadStory(DAO::Story& row) {
    EventOffer::LoadStory(row);
    platform = GamingPlatformDAO::GetPlatformById(row.Param1);
}

bool StoryEventConsolePresentation::OnAttended() {
    Thank(Text("story_presentation_console_title"), Text("story_presentation_console_complete"));
    return true;
}

void StoryEventConsolePresentation::OnMissed() {
    Tell(Text("story_presentation_console_title"), Text("story_presentation_console_incomplete"));
}

std::string StoryEventConsolePresentation::GetBrief() const {
    return Text("story_platform_presentation1_brief");
}

std::string StoryEventConsolePresentation::GetAgendaTitle() const {
    return Text("story_platform_presentation_agenda");
}

std::string StoryEventConsolePresentation::Text(std::string_view key) const {
    const std::string_view console = platform ? GamingPlatformDAO::GetConsoleEnumName(platform->Id) : "";
    const std::string name = platform ? GamingGameLibraryDAO::getConsoleFullName(console) : "";
    return LocaleManager::getLiteral(
        key, {{"name", Engine::Get()->vidstar->name()},
              {"companyName", platform ? GamingGameLibraryDAO::getConsoleBrand(console) : ""},
              {"platformname", name},
              {"platformnamename", name},
              {"fecha_evento", DateOfEvent()}});
}
