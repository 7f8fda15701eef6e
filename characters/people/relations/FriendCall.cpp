#include "characters/people/relations/FriendCall.h"

#include <algorithm>
#include <limits>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/NPCActionPack.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_proactive_actions.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Log.h"
#include "platform/core/OtherLuck.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/NeedKinds.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/computer/TComputer.h"

using platform::Join;
using enum EFriendActions;

namespace {

constexpr float daysBetween = 6;
constexpr std::string_view callerKey = "friend_who_calls", ideaKey = "idea_of_call",
                           luckKey = "words_of_call";  // saved, so that an unanswered call comes again

EFriendActions WishOf(const NPCActionPack& idea) {
    return platform::FromName<EFriendActions>(idea.proactive->Npc_action).value_or(Talk);
}

bool HasStarTime() {
    const Engine& engine = *Engine::Get();
    const Game::Character me = PlayersBody();
    return me->currentOrder == EOrderActions::OA_None && me->actionQueue.empty() &&
           (me->currentStateEnum == EPlayerStates::PS_Idle ||
            me->currentStateEnum == EPlayerStates::PS_Walk) &&
           !Game::instance->IsPartyOn() && Game::instance->friends.empty() &&
           !engine.IsPlayerVideoInProgress() && !engine.IsManualVideoInProgress() &&
           !NeedKind::IsAnyLow(*engine.vidstar) && !Ui::IsThereSomePopupOrScreenVisible();
}

// Friends offer no chat while the player's video is rendered or uploaded, or if the nearest free
// computer is broken.
bool CanChat(const DAO::Friend_data& caller) {
    if (Engine::Get()->IsPlayerVideoPostProducing() || !FriendCall::HasMuchToTell(caller)) return false;
    const platform::Ref<TObject> nearest =
        Game::instance->GetCloser(*PlayersBody(), "TComputer", [](TObject& thing) {
            auto& one = dynamic_cast<TComputer&>(thing);
            return one.IsComplete() && !one.isBeingUsed && !one.NextUser();
        });
    const auto* const computer = dynamic_cast<const TComputer*>(nearest.Get());
    return computer && computer->GetRemainingLifetime() >= computer->GetLifeTimeDead();
}

bool CanGoOut() {
    const Engine& engine = *Engine::Get();
    const float tomorrow = engine.current_day + 1;
    const auto exam = ExamDAO::nextExam;
    return engine.progress->CheckProgressElement(ProgressController::ProgressElement::Disco) &&
           !(exam && exam->Day < tomorrow) &&
           std::ranges::none_of(engine.events->incomingEvents, [tomorrow](const DAO::Event* event) {
               return event->Payed == 1 && event->Day < tomorrow;
           });
}

// Friends ask for a closer relation only if the bar of their relation is almost full, and if the star isn't
// dating, engaged or married.
bool CanComeCloser(const DAO::Friend_data& caller) {
    using enum EFriendRelation;
    return caller.Level >= .95f * FriendData::GetNextLevel(caller) &&
           FriendData::FindFriends(Dating).empty() && FriendData::FindFriends(Engaged).empty() &&
           FriendData::FindFriends(Married).empty();
}

std::string CostOf(EFriendActions wish, const DAO::Friend_data& caller) {
    const auto text = [wish](std::string_view name, const std::string& value) {
        return LocaleManager::getLiteral(Join("friend_call_", NameOf(wish)), name, value);
    };
    if (wish == InviteParty) {
        const auto party = EventDAO::GetInvitation(EventDAO::EType::Disco);
        return text("time", LocaleManager::formatTime(party ? float(party->Time) / 24 : 0));
    }
    return text("name", FriendData::GetName(caller));
}

}  // namespace

// Friends can't reach the next relation by chatting, so they offer a chat only if it won't fill the bar of
// their relation. Strangers and acquaintances can, so they may offer one until the bar is full.
bool FriendCall::HasMuchToTell(const DAO::Friend_data& caller) {
    const bool comesCloserByChatting =
        caller.Relation == int(EFriendRelation::Unknown) || caller.Relation == int(EFriendRelation::Someone);
    const float ofAChat = comesCloserByChatting ? 0 : VidstarController::PointsOfAChat();
    return caller.Level + caller.Factor * ofAChat < FriendData::GetNextLevel(caller);
}

bool FriendCall::IsWelcome(const NPCActionPack& idea) {
    const float today = Engine::Get()->current_day;
    if (next.IsPlanned() ? !next.HasCome(today) : today < daysBetween) return false;
    // The relation may have changed since the idea was chosen.
    if (idea.proactive->Relation != NameOf(EFriendRelation(idea.friendData->Relation))) return false;
    const EFriendActions wish = WishOf(idea);
    if (!Visits::IsRightTime() || !HasStarTime()) return false;
    if (wish == InviteParty) return Visits::IsRightTimeToGoOut() && CanGoOut();
    return wish == Talk ? CanChat(*idea.friendData) : CanComeCloser(*idea.friendData);
}

void FriendCall::Ask(const NPCActionPack& idea) {
    next.Plan(Engine::Get()->current_day + daysBetween);
    const EFriendActions wish = WishOf(idea);
    DAO::Friend_data& caller = *idea.friendData;
    platform::LogInfo(FriendData::GetName(caller), " calls: ", NameOf(wish));
    if (DAO::SavedNumber(callerKey) != caller.Vidstar)
        DAO::SaveNumber(luckKey, Random::Shared().Range(0, std::numeric_limits<int>::max()));
    DAO::SaveNumber(callerKey, caller.Vidstar);
    DAO::SaveNumber(ideaKey, idea.proactive->Id);
    const auto answer = [wish, &caller, likes = idea.proactive->Affinity_yes](bool accepted) {
        DAO::SaveNumber(callerKey, 0);
        const Game::Character me = PlayersBody();
        if (!accepted || !me) return;
        caller.Affinity = std::min<std::int64_t>(caller.Affinity + likes, 100);
        caller.Save();
        Engine::Get()->npc->PerformAction(me.Get(), nullptr, wish == Talk ? Chat : wish, nullptr, &caller,
                                          ETalkSubject::None, 1);
    };
    const std::string words = [&] {
        const platform::OtherLuck luck(DAO::SavedNumber(luckKey));  // the same words if the friend asks again
        return AnyKey(Join("_npc_proactive_", NameOf(wish), "_"), 1, 2);
    }();
    Ui::Say({.title = FriendData::GetName(caller),
             .text = Join(LocaleManager::getLiteral(words), "\n\n", CostOf(wish, caller)),
             .face = VidstarDAO::GetVidstarController(caller.Vidstar).Get(),
             .no = LocaleManager::getLiteral("no_history"),
             .answered = answer});
}

void FriendCall::AskAgain() {
    DAO::Friend_data* const caller = FriendData::GetByVidstar(DAO::SavedNumber(callerKey));
    const auto idea = DAO::DAOExcel::Npc_proactive_actions->getByid(DAO::SavedNumber(ideaKey));
    if (caller && idea) Ask({*caller, *idea});
}
