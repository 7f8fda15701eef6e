#include "simulation/stories/Story.h"

#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/stories/Missions.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using platform::Ref;

void Story::GenerateFirstTime(const DAO::Story_data& storyType, float) {
    if (data) return;
    data = DAO::DAOExcel::Story->New();
    data->Type = storyType.Id;
    data->Id_savegame = Engine::GetSavegame();
    if (const auto channel = ChannelDAO::getChannel()) data->Id_channel = channel->Id;
    data->Save();
}

void Story::PutToPlayer() {
    data->Asked = 1;
    data->Save();
    Ask();
}

void Story::AskTomorrow(float patienceSpent) {
    patienceSpent_ = patienceSpent;
    Ask();
}

bool Story::IsRightTimeToAsk() const {
    return Visits::IsRightTime();
}

void Story::AcceptStory() {
    active = true;
    Engine::Get()->missions->SetProgressByObjective(MissionObjectives::MIS_ACCEPT_ORDER, 1);
}

void Story::LoadStory(DAO::Story& row) {
    data = &row;
    active = true;
}

bool Story::EndedWell() const {
    return data && data->Complete && data->Started;  // a refused story is complete, but never started
}

void Story::ShowFriendPopup(Answer) {
    platform::LogInfo("This story has no ShowFriendPopup IMPLEMENTATION!");
}

void Story::AssignStory(std::int64_t collaboratorId) {
    data->Id_colaborator = collaboratorId;
    EventMessagingManager::TriggerEvent(EventStoryRefresh());
}

float Story::GetReward() {
    return float(VidstarController::getExperecienceLevelPercent(Engine::Get()->vidstar->mainLevel, 15));
}

int Story::GetSimpleRandom(const DAO::Story* row, int limit) {
    const auto sum = row ? std::int32_t(row->Param1 + row->Param2 + row->Param3 + 1) : 1;
    return sum % limit + 1;
}

void Story::DeleteRow() {
    if (data) data->Delete();
    data = nullptr;
}

bool Story::IsAtHomeHere(std::int64_t vidstar) {
    const DAO::Friend_data* const known = FriendData::GetByVidstar(vidstar);
    return Engine::Get()->collaborators->IsCollaborator(vidstar) ||
           (known && EFriendRelation(known->Relation) == EFriendRelation::Married);
}

// Returns the talk of a person who has come to tell the player something, or null if the person
// isn't here for that.
static AI_Talk* FindTalkOf(std::int64_t vidstar) {
    const Game::Character here = Game::instance->GetPlayerInSceneWithId(vidstar);
    return here ? dynamic_cast<AI_Talk*>(here->currentAI.Get()) : nullptr;
}

// False while the story line still waits for somebody to come today.
static bool HasStoryLineItsVisitor() {
    const Narrativa& line = *Engine::Get()->narrativa;
    return !line.IsVisitorComing() || line.GetWaitingVisitor() || line.GetVisitorOfTomorrow();
}

static void SendHomeIfSilent(std::int64_t visitor) {
    AI_Talk* const talk = FindTalkOf(visitor);
    if (talk && !talk->isNarrativa && !talk->callback.HasListeners()) talk->CancelTalk();
}

// Sends the person who brings the offer to the house, once the time of day is right and this person has no
// other talk there.
static platform::Routine SendByDay(Ref<Story> story, std::int64_t bringer,
                                   std::function<void(Game::Character)> arrived) {
    co_await platform::Until([&] { return !story || HasStoryLineItsVisitor(); });
    if (story) SendHomeIfSilent(bringer);
    co_await platform::Until([&] {
        return !story ||
               (story->IsRightTimeToAsk() && !FindTalkOf(bringer) && !Visits::IsWithSomebody(bringer));
    });
    DAO::Vidstar* const visitor = VidstarDAO::GetVidstar(bringer);
    if (!story || !story->data || !visitor) co_return;
    co_await Game::instance->SpawnPlayer(visitor, "AI_Talk", -1, -1, std::move(arrived));
}

void Story::BringHome(DAO::Vidstar& bringer, Answer answered) {
    const auto arrived = [me = Ref(this), answered, id = std::int64_t(bringer.Id)](Game::Character visitor) {
        if (!me || !visitor || visitor->vidstarID != id) return;
        const Ref<AI_Talk> talk = FindTalkOf(id);
        if (!talk) return;
        visitor->npcStory = me;  // the offer ends if the visitor goes home unheard
        talk->timePassedUntilTalked += std::exchange(me->patienceSpent_, 0.f);
        me->talk_ = talk->callback.Subscribe([me, talk, answered] {
            if (std::exchange(me->_houseFriendAlreadyTalked, true)) return;
            me->ShowFriendPopup([me, talk, answered](bool agreed) {
                if (talk) {
                    talk->manager->npcStory = nullptr;
                    talk->CancelTalk();
                }
                if (me) answered(agreed);
            });
        });
        if (std::exchange(talk->asksAgain, false)) talk->Ask();
    };
    const AI_Talk* const talk = FindTalkOf(bringer.Id);
    if (talk && !talk->once && !talk->isNarrativa && !IsClosed())
        return arrived(talk->manager);  // the bringer is here, and waits to be spoken to
    Game::instance->StartRoutine(SendByDay(this, bringer.Id, arrived));
}

void Story::OpenBriefOrCancel(bool agreed) {
    agreed ? Ui::ShowMissionBrief(this) : Decline();
}
