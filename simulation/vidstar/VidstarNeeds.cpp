// How energy and hunger change with what a Vidstar does, and when the current action ends.
#include <algorithm>
#include <array>
#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "characters/states/movement/PlayerExitHouseState.h"
#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Time.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/commissions/OutsideInvitation.h"
#include "simulation/vidstar/MeetingIsNeeded.h"
#include "simulation/vidstar/NeedKinds.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/atmosphere/DayToNight.h"
#include "world/objects/TActionObject.h"

using DAO::DAOExcel;

namespace {

struct Speeds {
    VidstarAction action;
    float energy, hunger;  // points a day
};
constexpr auto speeds = [] {
    using enum VidstarAction;
    return std::to_array<Speeds>({
        {Editing, -24, -10},
        {Recording, -24, -15},
        {Thinking, -24, -11},
        {Resting, 300, -12},
        {Idle, -8, -8},
        {Walking, -8, -10},
        {Coursing, -16, -10},
        {ChatingFriend, -8.2f, -9.5f},
        {DoingJob, -0.08f, -20},
        {Repairing},
        {Studying, -8, -10},
        {Exam, -16, -10},
        {Interaction, -0.08f, -0.1f},
        {EventParty, -0.08f, -0.1f},
        {WaitingForPC, -0.08f, -0.1f},
        {VideoOutside, -8, -2},
        {CreateMusic, -16, -20},
        {CreateRecetaAuto, -16, -20},
        {Angry, -24, -11},
        {RespondingComments, -16, -7},
        {Tweeting, -4, -3},
        {CreateModaSet, -16, -20},
        {CreateModaSetThink, -16, -20},
        {CreateModaSetOutside, -16, -20},
    });
}();
static_assert(platform::HasRowOfEach(speeds, &Speeds::action), "each VidstarAction has its speeds, in order");

float OwnOr(const std::map<VidstarAction, float>& own, VidstarAction action, float Speeds::* usual) {
    const auto found = own.find(action);
    return found != own.end() ? found->second : speeds.at(std::size_t(action)).*usual;
}

void Stop(Game::Character character) {
    if (!character) return;
    character->ChangeState(EPlayerStates::PS_Idle);
    character->CancelCurrentAction(-1);
}

// Lists the needs that are low, but not those for which the star already has an order, or can do nothing now.
using LowNeeds = std::array<bool, platform::EnumCount<Need>()>;
LowNeeds LowNeedsOf(const VidstarController& player) {
    const Game::Character body = PlayersBody();
    LowNeeds low{};
    for (std::size_t i = 0; i < low.size(); ++i) {
        const NeedKind& kind = NeedKind::Of(Need(i));
        const bool isSeenTo =
            kind.remedy != EOrderActions::OA_None && body && body->IsOrderEnqueued(kind.remedy);
        low[i] = kind.IsLow(player) && !isSeenTo && kind.findThing();
    }
    return low;
}

// Returns the key of the text for the first low need. If the star is tired and hungry, one text says both.
std::string ComplaintAbout(const LowNeeds& low) {
    if (low[std::size_t(Need::ENERGY)] && low[std::size_t(Need::FOOD)]) return "_notification_needs";
    return std::string(NeedKind::Of(Need(std::ranges::find(low, true) - low.begin())).complaint);
}

void SeeTo(const LowNeeds& low) {
    for (std::size_t i = low.size(); i-- > 0;) {  // from the last to the first: eating before sleeping
        const NeedKind& kind = NeedKind::Of(Need(i));
        if (TActionObject* const thing = low[i] ? kind.findThing() : nullptr)
            thing->OnActionClicked(kind.action);
    }
}

void WarnOfLowNeeds(const VidstarController& player) {
    const LowNeeds low = LowNeedsOf(player);
    constexpr auto type = News::EType::LOW_NEEDS;
    if (low == LowNeeds{} || Ui::IsTold(type)) return;
    News news(type);
    const std::string text = ComplaintAbout(low);
    news.title = LocaleManager::getLiteral(text + "_title");
    news.des = LocaleManager::getLiteral(text + "_desc");
    news.waitTime = 0;
    news.on_top = true;
    news.callback = [low](ShownNews& box) {
        box.HideNotification(2);
        SeeTo(low);
    };
    news.UpdateCallback = [low](ShownNews& box) {
        if (LowNeedsOf(*Engine::Get()->vidstar) != low)
            // The list of low needs has changed, so hide this notification. `WarnOfLowNeeds` shows a new one
            // if the star still needs something.
            box.HideNotification(2);
    };
    Ui::Tell(std::move(news));
}

}  // namespace

// ---- Speeds.

static float NightFactor(float day) {  // at night, actions tire more and sleep restores more
    return DayToNight::isNight(day) ? 1.6f : 1;
}

float VidstarController::GetEnergySpeed(VidstarAction action) const {
    return OwnOr(_modifiedEnegySpeed, action, &Speeds::energy);
}
float VidstarController::GetHungerSpeed(VidstarAction action) const {
    return OwnOr(_modifiedHungerSpeed, action, &Speeds::hunger);
}
void VidstarController::SetEnergySpeed(VidstarAction action, float speed) {
    _modifiedEnegySpeed[action] = speed;
}
void VidstarController::SetHungerSpeed(VidstarAction action, float speed) {
    _modifiedHungerSpeed[action] = speed;
}

float VidstarController::GetCurrentSpeedEnergy() const {
    return GetEnergySpeed(action_) + base_energy_speed;
}

float VidstarController::GetCurrentSpeedFood() const {
    const auto body = PlayersBody();
    if (body && body->vidstar == this) {
        if (const auto* fridge = dynamic_cast<const PlayerUseFreezerState*>(body->currentState);
            fridge && fridge->isEating)
            return fridge->hungerPerSecond;
        if (const auto* outside = dynamic_cast<const PlayerExitHouseState*>(body->currentState);
            outside && outside->eating)
            return outside->hungerPerSecond;
    }
    return GetHungerSpeed(action_) + base_hunger_speed;
}

// ---- Single changes.

void VidstarController::Eat(float amount) {
    SetHunger(hunger() + amount);
}
void VidstarController::Sleep(float amount) {
    SetEnergy(energy() + amount);
}
void VidstarController::motivationAction(VidstarMotivationLevels) {
    SetMotivation(100);
}
void VidstarController::motivationIncrease(float) {
    SetMotivation(100);
}
void VidstarController::socialLifeIncrease(float) {
    SetSocialLife(100);
}
void VidstarController::checkMotivationVideoPublished(float likeRatio) {
    motivationAction(likeRatio > 0.65f ? VidstarMotivationLevels::VeryGood : VidstarMotivationLevels::Bad);
}

// ---- Every frame.

void VidstarController::UpdateAttributes(float days) {
    const auto engine = Engine::Get();
    float energyChange =
        (base_energy_speed + NightFactor(engine->current_day) * GetEnergySpeed(action_)) * days;
    float hungerChange = (GetHungerSpeed(action_) + base_hunger_speed) * days;

    if (Tutorial::IsRunning()) {  // in the tutorial, nobody gets tired or hungry
        energyChange = std::max(energyChange, 0.0f);
        hungerChange = std::max(hungerChange, 0.0f);
    }
    if (Loader::IsInHouse()) {
        SetEnergy(energy() + energyChange);
        SetHunger(hunger() + hungerChange);
    }
    SetSocialLife(100);
    SetMotivation(100);
    if (engine->vidstar.get() == this) WarnOfLowNeeds(*this);
}

bool VidstarController::UpdateStatus(float current_day, float elapsedDays) {
    UpdateAttributes(last_day == 0 ? elapsedDays : current_day - last_day);
    UpdateAction(current_day, elapsedDays);
    UpdateParty(elapsedDays);
    last_day = current_day;
    return false;
}

static constexpr float longestChat = .3f;  // game days

float VidstarController::PointsOfAChat() {
    const Engine& engine = *Engine::Get();
    return longestChat * engine.seconds_per_day * engine.speed_factor * chat_relation_increase / 60;
}

static void ChatWith(VidstarController& vidstar, float current_day) {
    if (current_day - vidstar.last_action_change > longestChat) Stop(PlayersBody());
    const DAO::Link<DAO::Friend_data> row = vidstar.futureFriendChat;
    if (!row) return;
    const auto relation = EFriendRelation(row->Relation);
    if (row->Level >= FriendData::GetNextLevel(*row)) {
        if (Tutorial::IsRunning(PostTutorial::Social)) return;  // go on, because the lesson asks for a chat
        Stop(PlayersBody());
        if (relation == EFriendRelation::Friend) TellThatMeetingIsNeeded(*row);
    }
    if (relation == EFriendRelation::Unknown || relation == EFriendRelation::Someone ||
        relation == EFriendRelation::Friend)
        vidstar.IncreaseFriendLevelRelation(
            *row, platform::Time::Delta() * VidstarController::chat_relation_increase, true);
}

// The star stops after each lesson that is read to its end, and when the hours of the week go above the
// limit. Without an exam, nothing is counted, and the star stops after the time of one lesson.
static void Study(const VidstarController& student, float current_day, float elapsedDays) {
    constexpr float lesson = ExamDAO::HoursOfALesson, hoursOfADay = ExamDAO::HoursReadADay;
    const auto stop = [] {
        if (const auto body = PlayersBody()) body->CancelCurrentAction(-1);
    };
    const DAO::Link<DAO::Exam> exam = ExamDAO::nextExam;
    if (!exam) {
        if ((current_day - student.last_action_change) * hoursOfADay >= lesson) stop();
        return;
    }
    const float before = exam->Hours_study_week, now = before + elapsedDays * hoursOfADay;
    exam->Hours_study_week = now;
    if (int(before / lesson) != int(now / lesson)) {
        stop();
        exam->Times_study_week += 1;
        exam->Times_study_month += 1;
        Engine::Get()->missions->SetProgressByObjective("mis_go_school", 1);
    }
    if (now > ExamDAO::MostHoursAWeek) {
        exam->Hours_study_week = ExamDAO::MostHoursAWeek + 0.00001f;
        stop();
    }
}

// Advances the current action. Many actions end here when their time is over.
void VidstarController::UpdateAction(float current_day, float days) {
    const auto engine = Engine::Get();
    // How many real seconds these days last if a day has its usual length.
    const float seconds = Engine::seconds_per_day_default() * days;
    const auto isOver = [](float& left, float by) { return (left -= by) <= 0; };
    const auto comeHome = [&](int character) {
        setAction(VidstarAction::Idle);
        engine->OnJobFinished(character);
    };
    switch (action_) {
        case VidstarAction::Resting:
            if (NeedKind::IsAnyRising(*this)) break;
            if (IsPlayer()) setAction(VidstarAction::Idle);
            engine->OnRestingComplete(GetID());
            break;
        case VidstarAction::Coursing: {
            if (!engine->courses->IsCourseActive(GetID())) break;
            const float performance = IsPlayer() ? (energy() + hunger()) * 0.5f : 100;
            if (engine->courses->Update(days, performance, GetID())) EndCourse();
            if (performance <= 20) Stop(Game::instance->GetPlayerFromId(GetID(), true));
            break;
        }
        case VidstarAction::ChatingFriend:
            ChatWith(*this, current_day);
            break;
        case VidstarAction::DoingJob:
            if (!isOver(jobRemainingTime, days)) break;
            comeHome(0);
            if (futureWork) AwardJob(*futureWork);
            break;
        case VidstarAction::Studying:
            Study(*this, current_day, days);
            break;
        case VidstarAction::Exam:
            if (!ExamDAO::nextExam) {
                comeHome(0);
            } else if (current_day >= ExamDAO::nextExam->Day + 2.0f / 24) {
                ExamDAO::ExamFinished(true);
                comeHome(0);
            }
            break;
        case VidstarAction::VideoOutside:
            if (!isOver(jobRemainingTime, days)) break;
            OutsideInvitation::OnFilmed();
            comeHome(0);
            break;
        case VidstarAction::CreateMusic:
            // Don't finish the song before the player has closed the phone.
            if (createCompositionRemainingTime <= days && Ui::IsScreenActive(EPopup::Mobile)) break;
            if (!isOver(createCompositionRemainingTime, days)) break;
            Stop(PlayersBody());
            Composing::Finish();
            engine->Fire_OnCreateMusicFinished();
            break;
        case VidstarAction::CreateRecetaAuto:
            if (!isOver(createRecipeRemainingTime, seconds)) break;
            myplayerStateManager->AnimatorSetTrigger("hurra");
            Stop(myplayerStateManager);
            hasRecetaReady = true;
            isDiscoveringReceta = false;
            break;
        case VidstarAction::RespondingComments: {
            if (responseEndTime == 0)
                responseEndTime = float(DAOExcel::Game_balance->comment_report_time->Value) /
                                  engine->seconds_per_day / engine->speed_factor;
            const float spent = current_day - last_action_change;
            if (myplayerStateManager) myplayerStateManager->stateActionPercentage = spent / responseEndTime;
            if (spent > responseEndTime) responseEndTime = 0;
            break;
        }
        case VidstarAction::CreateModaSetThink:
            if (!isOver(createModaSetThink_RemainingTime, seconds)) break;
            myplayerStateManager->AnimatorSetTrigger("hurra");
            Stop(myplayerStateManager);
            hasModaSetReady = true;
            isDiscoveringModaSet = false;
            if (!IsPlayer()) Tutorial::StartPostTutorial(PostTutorial::ModaCrearColaborador_CrearEnd);
            break;
        case VidstarAction::CreateModaSetOutside:
            if (!isOver(jobRemainingTime, seconds)) break;
            myplayerStateManager->ChangeState(EPlayerStates::PS_Idle);
            comeHome(Game::instance->GetIndexOfPlayer(myplayerStateManager.Get()));
            hasModaSetReady = false;
            isDiscoveringModaSet = true;
            break;
        default:
            break;
    }
}

void VidstarController::BeginEventRates(const DAO::Event_data& kind) {
    constexpr float hoursADay = 24;
    base_energy_speed = float(kind.Energy_per_hour) * hoursADay;
    base_hunger_speed = float(kind.Hunger_per_hour) * hoursADay;
}
void VidstarController::EndEventRates() {
    base_energy_speed = base_hunger_speed = 0;
}

void VidstarController::UpdateParty(float days) {
    const auto game = Game::instance;
    if (!game || !game->IsPartyOn() || !IsPlayer()) return;  // only the player's time at a party counts
    partyRemainingTime -= days;
    for (DAO::Friend_data* row : std::vector(currentFriendsParty))
        IncreaseFriendLevelRelation(*row, platform::Time::Delta() * party_relation_increase, true);
    if (partyRemainingTime > 0) return;

    if (!game->place) {  // at home, the player's current action goes on
        game->DismissFriendsParty();
    } else {
        EndEventRates();
        setAction(VidstarAction::Idle);
        game->OnPartyOutsideFinished();
    }
    EventMessagingManager::TriggerEvent(EventEndTimeEvent());
}
