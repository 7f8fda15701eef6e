#include "simulation/stories/offers/StoryEventConcert.h"

#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/market/ConcertToPlan.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/TalentType.h"
#include "simulation/vidstar/VidstarController.h"

static constexpr PlannedDay nextOpeningAct{"next_opening_act"};

// True on the Moon until the player has given the story line's concert there. Until then, no new opening acts
// are offered.
static bool IsStageTaken() {
    const Engine& engine = *Engine::Get();
    return engine.current_house == 5 && !engine.narrativa->IsPasoCompleted(Paso::Casa6_ConciertoEspacial);
}

void StoryEventConcert::CheckCreateNewEvent(StoryEvent trigger, float) {
    if (trigger == StoryEvent::DailyUpdate && Loader::IsInHouse() && !IsStageTaken() &&
        Engine::Get()->talentController->talentTree->GetUnlockedValue(TalentTree::TalentType::Telonero) &&
        IsDue(nextOpeningAct, EStoryType::ConcertTelonero))
        Create(EStoryType::ConcertTelonero);
}

void StoryEventConcert::CreateStory(const DAO::Story_data& storyType, float duration, VidstarController*,
                                    bool) {
    GenerateFirstTime(storyType, duration);
    if (data->Param2 < 1) {
        Describe(storyType);
        data->Param2 = NewConcert(DrawHost()).Id;
        data->Money = Engine::Get()->vidstar->mainLevel * 25;
    }
    Offer();
}

EventOffer::Words StoryEventConcert::Invitation() const {
    return WordsOf("story_concert_telonero_title", "_telonero_offer_talk", HostName());
}

float StoryEventConcert::DayIfAcceptedNow() {
    return EventDAO::AtItsHour(EventDAO::EType::Concierto1, Engine::Get()->current_day + daysAhead);
}

void StoryEventConcert::AcceptStory() {
    using enum EventDAO::EType;
    BookWithHost(IsStageTaken()                          ? Concierto3
                 : RankingOf(HostId()) < maxRankingSmall ? Concierto2
                                                         : Concierto1,
                 DayIfAcceptedNow(), true);
    if (const auto plan = ConcertPlan::ByHabit())
        plan->Complete(*Concert());  // a simple plan, because the player may leave the screen
    Ui::ShowScreen(ConcertToPlan{Concert()});
}

// Thanks the player, and pays the fee that the offer promised.
bool StoryEventConcert::OnAttended() {
    const bool wentWell = ConcertDAO::getConcertMark(Concert()) > ConcertDAO::ConcertMark::F;
    if (!ThankFor("story_concert_telonero", wentWell)) return false;
    Engine::Get()->AddMoney(float(data->Money));
    return true;
}

DAO::Link<DAO::Concert_data> StoryEventConcert::Concert() const {
    return data ? DAO::DAOExcel::Concert_data->getByid(data->Param2) : nullptr;
}

std::int64_t StoryEventConcert::HostId() const {
    return Concert() ? Concert()->Id_organizer : 0;
}

std::string StoryEventConcert::GetBrief() const {
    return Text("story_concert_telonero_brief");
}

std::string StoryEventConcert::GetAgendaTitle() const {
    return Text("story_telonero_event_agenda");
}
