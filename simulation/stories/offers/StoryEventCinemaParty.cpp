#include "simulation/stories/offers/StoryEventCinemaParty.h"

#include <algorithm>
#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/guests/AI_Party.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Random;
using EType = EventDAO::EType;

static constexpr PlannedDay dayNextStory{"next_invitation"}, dayNextPlan{"next_invitation_plan"};
static constexpr float daysOfRest = 5;
static constexpr float costOfNo = .2f;  // the part of a friendship level that a refusal costs

static FriendData::Friends GoodFriends() {
    return FriendData::FindEqualOrBetterThan(EFriendRelation::Friend);
}

// Nobody asks a host away from the guests. The star would leave only after the party, late at night.
static bool CanStarGoOut() {
    return Visits::IsRightTimeToGoOut() && !Game::instance->IsPartyOn();
}

void StoryEventCinemaParty::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    if (trigger != StoryEvent::HourlyUpdate || !Loader::IsInHouse()) return;
    if (dayNextStory.HasCome(currentDay) && CanStarGoOut()) {
        dayNextStory.Forget();
        Create(EStoryType::EventCinemaParty);
    }
    if (!dayNextStory.IsPlanned() && (!dayNextPlan.IsPlanned() || dayNextPlan.HasCome(currentDay)))
        NextEvent();
}

// Plans the next invitation. A month has at most one, plus one for every ten friends, and
// never more than five.
void StoryEventCinemaParty::NextEvent() {
    const float now = Engine::Get()->current_day;
    const CalendarDate today = LocaleManager::getDateTime(now), first{today.Year, today.Month, 1};
    const float begins = LocaleManager::DeFormatDate(first),
                ends = LocaleManager::DeFormatDate(first.PlusMonths(1));
    const auto made = std::ranges::count_if(
        StoryDAO::GetStorys(StoryDAO::GetStoryData(EStoryType::EventCinemaParty)->Id),
        [=](const DAO::Story* row) { return row->Creation_date >= begins && row->Creation_date < ends; });
    const int friends = int(GoodFriends().size()), quota = std::min(friends / 10, 4) + 1;
    dayNextPlan.Plan(now + daysOfRest);
    if (friends == 0 || made >= quota) return;
    const float latest =
        std::max(now + daysOfRest + 1, begins + (ends - begins) / float(quota) * float(made + 1));
    dayNextStory.Plan(Random::Shared().Range(now + daysOfRest, latest));
}

void StoryEventCinemaParty::CreateStory(const DAO::Story_data& storyType, float duration, VidstarController*,
                                        bool) {
    FriendData::Friends friends = GoodFriends();
    std::erase_if(friends, [](const DAO::Friend_data* one) {
        return one->Relation == int(EFriendRelation::Colaborator);
    });
    if (friends.empty()) return;
    DAO::Friend_data* const asker = Extensions::PickRandom(friends);
    const auto record = VidstarDAO::GetVidstar(asker->Vidstar);
    if (!record) return;
    GenerateFirstTime(storyType, duration);
    data->Id_vidstar = asker->Vidstar;
    data->Creation_date = Engine::Get()->current_day;
    data->Param2 = int(Random::Shared().Range(0, 2) ? EType::Cine : EType::Disco);
    data->Save();

    const Game::Character here = Game::instance->GetPlayerInSceneWithId(record->Id);
    if (here && here->isCollaborator && here->currentOrder == EOrderActions::OA_CreateVideo) return;
    PutToPlayer();
}

// Somebody who is at home already waits until the star is there, and until the next evening if it is late.
static platform::Routine AskAtHome(platform::Ref<StoryEventCinemaParty> offer, Story::Answer answered) {
    co_await platform::Until([&] {
        const Game::Character star = PlayersBody();
        return !offer || (offer->IsRightTimeToAsk() && star && star->GetObject().IsActive());
    });
    if (offer && offer->data) offer->ShowFriendPopup(std::move(answered));
}

void StoryEventCinemaParty::Ask() {
    DAO::Vidstar& asker = *VidstarDAO::GetVidstar(data->Id_vidstar);
    const Answer answered = [offer = platform::Ref(this)](bool agreed) {
        if (offer) agreed ? offer->AcceptStory() : offer->Decline();
    };
    const Game::Character here = Game::instance->GetPlayerInSceneWithId(asker.Id);
    AI_Base* const mind = here ? here->currentAI.Get() : nullptr;
    // Party guests go home before the next evening, so they have to come again, too.
    const bool isVisitor = dynamic_cast<AI_Talk*>(mind) || dynamic_cast<AI_Party*>(mind);
    if (!isVisitor && (here || Engine::Get()->collaborators->IsCollaborator(asker.Id)))
        Game::instance->StartRoutine(AskAtHome(this, answered));
    else
        BringHome(asker, answered);
}

bool StoryEventCinemaParty::IsRightTimeToAsk() const {
    return CanStarGoOut();
}

// When a party begins at home, a friend who waits with the question joins it, and asks the next evening.
bool StoryEventCinemaParty::IsClosed() const {
    return !Visits::IsEveningOut() || Game::instance->IsPartyOn();
}

// Counts the earlier invitations to the same place, because each invitation has other words than the last.
std::int64_t StoryEventCinemaParty::CountBefore() const {
    return std::ranges::count_if(StoryDAO::GetStorys(data->Type), [this](const DAO::Story* other) {
        return other->Param2 == data->Param2 && other->Id < data->Id;
    });
}

// Tells what a refusal costs this friend or partner.
static std::string WarnOfNo(std::int64_t vidstar) {
    const DAO::Friend_data* const asker = FriendData::GetByVidstar(vidstar);
    if (!asker || FriendData::GetPercent(*asker) >= costOfNo * 100)
        return LocaleManager::getLiteral("invitation_no_costs");
    const auto now = EFriendRelation(asker->Relation);
    if (now == EFriendRelation::Friend) return LocaleManager::getLiteral("invitation_no_parts");
    return LocaleManager::getLiteral("invitation_no_steps_back", "relation",
                                     LocaleManager::getLiteral(platform::NameOf(FriendData::StepDown(now))));
}

EventOffer::Words StoryEventCinemaParty::Invitation() const {
    const std::string words =
        KeyInTurn(IsCinema() ? "story_platform_cinema_text" : "story_platform_disco_text", CountBefore());
    return {GetAgendaTitle(),
            platform::Join(LocaleManager::getLiteral(words, "name", Engine::Get()->vidstar->name()), "\n\n",
                           WarnOfNo(data->Id_vidstar))};
}

void StoryEventCinemaParty::ShowFriendPopup(Answer callback) {
    const auto [title, text] = Invitation();
    Ui::Say({.title = title,
             .text = text,
             .face = VidstarDAO::GetVidstarController(data->Id_vidstar).Get(),
             .yes = LocaleManager::getLiteral("invitation_yes"),
             .no = LocaleManager::getLiteral("invitation_no"),
             .answered = std::move(callback)});
}

void StoryEventCinemaParty::AcceptStory() {
    const Engine& engine = *Engine::Get();
    data->Experience = VidstarController::getExperecienceLevelPercent(engine.vidstar->mainLevel, 20);
    Book(EType(data->Param2), engine.current_day, 0, false, 0, platform::Join(data->Id_vidstar, "_X_X"));
    Enter(AgendaDAORowType::mision, data->Id);
}

void StoryEventCinemaParty::CancelStory() {
    if (!active && !data->Complete) EventOffer::CancelStory();  // otherwise the player has answered
}

// A refusal costs friendship. If the friend goes home unheard, `CancelStory` ends the offer without a cost.
void StoryEventCinemaParty::Decline() {
    if (active || data->Complete) return;
    CancelStory();
    if (DAO::Friend_data* const asker = FriendData::GetByVidstar(data->Id_vidstar))
        FriendData::DecrementRelationLevel(asker, costOfNo);
}

bool StoryEventCinemaParty::OnAttended() {
    Engine::Get()->vidstar->AddMainExp(float(data->Experience));
    return true;
}

bool StoryEventCinemaParty::IsCinema() const {
    return data && EType(data->Param2) == EType::Cine;
}

std::string StoryEventCinemaParty::GetBrief() const {
    return LocaleManager::getLiteral(IsCinema() ? "_cinema_1" : "_disco_1");
}

std::string StoryEventCinemaParty::GetAgendaTitle() const {
    return LocaleManager::getLiteral(IsCinema() ? "story_platform_cinema_title"
                                                : "story_platform_disco_title");
}
