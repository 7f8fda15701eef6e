#include "simulation/stories/offers/StoryEventModastudio.h"

#include "data/DAOExcel.h"
#include "data/tables/Company.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_event_data.h"
#include "data/tables/Network.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

static constexpr PlannedDay nextStudioVisit{"next_studio_visit"};
static constexpr float visitsAMonth = 5;  // in a network: for each company that the player knows

void StoryEventModastudio::CheckCreateNewEvent(StoryEvent trigger, float) {
    if (trigger == StoryEvent::DailyUpdate && Loader::IsInHouse() &&
        Engine::Get()->narrativa->CanAccessPresentations() &&
        IsDue(nextStudioVisit, EStoryType::EventModaStudio,
              visitsAMonth * float(PlayersNetwork() ? CompanyDAO::UnlockedCompanies().size() : 1)))
        Create(EStoryType::EventModaStudio);
}

void StoryEventModastudio::CreateStory(const DAO::Story_data& storyType, float duration, VidstarController*,
                                       bool) {
    if (data) return;  // the player takes it from the board
    const auto brand = CompanyDAO::GetRandomUnlockedCompany();
    const DAO::Moda_event_data* const occasion = Extensions::PickRandom(DAOExcel::Moda_event_data->FillData(
        [](const DAO::Moda_event_data& row) { return row.Level_req <= Engine::Get()->vidstar->mainLevel; }));
    if (!brand || !occasion)
        return platform::LogWarning("StoryEventModastudio: No se puede crear, ",
                                    brand ? "no hay ningun evento disponible por nivel de vidstar"
                                          : "no hay ninguna empresa desbloqueado");
    GenerateFirstTime(storyType, duration);
    data->Param1 = brand->Id_company;
    data->Param2 = occasion->Id;
    data->Creation_date = Engine::Get()->current_day;
    data->Money = occasion->Reward_money;
    data->Experience = occasion->Reward_xp;
    const auto network = PlayersNetwork();
    network && network->Cond_events_month > 0 ? PinToBoard(*network) : PutToPlayer();
}

EventOffer::Words StoryEventModastudio::Invitation() const {
    return {Title(), StoryFactory::TextsOf(*data).description};
}

float StoryEventModastudio::DayIfAcceptedNow() {
    return EventDAO::AtItsHour(EventDAO::EType::ModaStudio, Engine::Get()->current_day + 2);
}

void StoryEventModastudio::AcceptStory() {
    const DAO::Moda_event_data& occasion = *Occasion();
    Book(EventDAO::EType::ModaStudio, DayIfAcceptedNow(), occasion.Id, true, data->Param1);
    evt->Name = GetAgendaTitle();
    evt->Id_company = data->Param1;
    EventDAO::SetDrescodeValues(*evt, occasion.Dresscode_quantity, occasion.Dresscode_color_quality,
                                occasion.Dresscode_style);
    Enter(AgendaDAORowType::evento, evt->Id);
}

bool StoryEventModastudio::OnAttended() {
    const bool wasDressedRight = evt->Dress_score >= 1;
    if (!wasDressedRight) data->Experience = data->Money = 0;
    if (data->Money > 0) Engine::Get()->AddMoney(float(data->Money));
    Thank(Title(), Text(wasDressedRight ? KeyFor("story_moda_event_complete_good")
                                        : KeyFor("story_moda_event_complete_bad") + "_dresscode"));
    return wasDressedRight;
}

void StoryEventModastudio::OnMissed() {
    Tell(Title(), Text(KeyFor("story_moda_event_complete_bad")));
}

std::shared_ptr<platform::Picture> StoryEventModastudio::Sender() const {
    return CompanyDAO::GetCompanyImage(data->Param1);
}

DAO::Link<const DAO::Moda_event_data> StoryEventModastudio::Occasion() const {
    return data ? DAOExcel::Moda_event_data->getByid(data->Param2) : nullptr;
}

std::string StoryEventModastudio::Text(std::string_view key) const {
    return LocaleManager::getLiteral(
        key, {{"name", Engine::Get()->vidstar->name()},
              {"time", LocaleManager::formatTimeLeft(float(Occasion()->Hours) / 24)},
              {"brand_name", CompanyDAO::GetCompanyName(data->Param1)},
              {"brand_name_2", CompanyDAO::GetCompanyName(CompanyDAO::getCompanyCompetency(data->Param1))}});
}

std::string StoryEventModastudio::Title() const {
    return Text(Occasion()->Key + "_title");
}

std::string StoryEventModastudio::GetBrief() const {
    return GetAgendaTitle();
}

std::string StoryEventModastudio::GetAgendaTitle() const {
    return Occasion() ? Text(Occasion()->Key) : "";
}
