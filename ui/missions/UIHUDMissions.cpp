#include "ui/missions/UIHUDMissions.h"

#include <algorithm>
#include <bit>
#include <utility>

#include "characters/machine/EPlayerStates.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Story.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Widget.h"
#include "services/messages/Messages.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/Reward.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/missions/BoxMissionData.h"
#include "ui/missions/BoxType.h"
#include "ui/missions/UIHUDMissionsBox.h"

using namespace platform;

COMPONENT(UIHUDMissions, column, back, kinds)

static constexpr BoxType allTypes[] = {BoxType::Narrativa, BoxType::Story,   BoxType::Mission,
                                       BoxType::Exam,      BoxType::Network, BoxType::LifeObjective};

void UIHUDMissions::Awake() {
    for (const BoxType kind : kinds) {
        const Box box = World::Get()
                            .Instantiate("Prefabs/MissionBox", &column->GetObject())
                            .FindComponent<UIHUDMissionsBox>();
        box->type = kind;
        box->Init();
        missionBoxes.push_back(box);
    }
}

void UIHUDMissions::Init() {
    CancelCalls();
    for (const Box& box : missionBoxes) box->Init();
    initialized_ = true;
    for (const BoxType type : allTypes) Sync(type);
    LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    for (const auto& [key, dream] : dreams.myObjectives)
        dreams.CheckObjective(key, 0);  // pays for dreams that came true before the game was left
}

// Whether goals can be shown now: a game runs, and its scene is loaded.
bool UIHUDMissions::IsLive() const {
    return initialized_ && HudRules::RunningGame() && Game::instance->loaded;
}

void UIHUDMissions::OnEnable() {
    const auto on = [this](auto&& source, auto reaction) {
        ListenWhileEnabled(source, [this, reaction](const auto& what) {
            if (IsLive()) reaction(what);
        });
    };
    const auto refreshStoryLine = [this](const auto&) { Refresh(BoxType::Narrativa); };
    const auto syncNetwork = [this](const auto&) { Sync(BoxType::Network); };
    on(Message<EventUpdateNewNetwork>(), syncNetwork);
    on(Message<EventChannelViewsChange>(), syncNetwork);
    on(Message<EventChannelSubsChange>(), [this](const auto&) {
        for (const BoxType counts : {BoxType::Narrativa, BoxType::LifeObjective}) Refresh(counts);
    });
    on(Message<EventMoneyChange>(), refreshStoryLine);
    on(Engine::eventVideoStateChanged, refreshStoryLine);
    on(Engine::eventSocialNetworkPost, refreshStoryLine);
    on(Message<EventStoryEnded>(), [this](const auto& message) { OnStoryEnded(message.storyID); });
    on(Message<EventStoryRefresh>(), [this](const auto&) { OnRefreshStory(); });
    on(Message<EventMissionRefresh>(), [this](const auto&) { OnRefreshMissions(); });
    on(Message<EventMissionComplete>(), [this](const auto& message) { OnCompleteMissions(message); });
    on(Message<EventNarrativaObjectivesRefresh>(),
       [this](const auto& message) { OnRefreshNarrativa(message.assist); });
}

void UIHUDMissions::Update() {
    // While a scene loads, ignore all events until `Init` fills the boxes again.
    if (Game::instance && !Game::instance->loaded) initialized_ = false;
    Arrange();
    if (Time::Now() - refreshed_ < 1 || !IsLive()) return;
    refreshed_ = Time::Now();
    Refresh(BoxType::Story);
    Sync(BoxType::Exam);
    Sync(BoxType::Narrativa);  // removes a hint as soon as somebody is about to speak
}

// ---- The column of boxes.

// Goals are only shown at home. Elsewhere they stay hidden when a screen closes and the HUD comes back.
void UIHUDMissions::Show() {
    if (Game::instance && Game::instance->place) return Hide();
    column->ignoresPointer = false;
    column->FadeTo(1);
    column->MoveTo(vec2(0));
}

void UIHUDMissions::Hide() {
    column->ignoresPointer = true;
    column->FadeTo(0);
    column->MoveTo(vec2(-column->GetSize().x / 4, 0));
}

void UIHUDMissions::EvaluateVisibility() {
    const PlayerStateManager* const player = HudRules::OpenGame() ? HudRules::Player() : nullptr;
    const bool isSewing = player && Engine::GetChannelType() == ChannelType::Moda &&
                          player->currentStateEnum == EPlayerStates::PS_HouseModa;
    isSewing || UIController::instance->IsThereScreenVisible() ? Hide() : Show();
}

// Returns a bit for each box that is shown as a small chip. A box stays whole if it is among the first two,
// if it shows a reward, or if it was whole and is leaving. With `isWeekWhole`, weekly goals stay whole, too.
std::uint32_t UIHUDMissions::FindChips(bool isWeekWhole) const {
    constexpr int alwaysWhole = 2;
    std::uint32_t isChip = 0;
    int rows = 0;
    for (std::size_t i = 0; i < missionBoxes.size(); ++i) {
        const UIHUDMissionsBox& box = *missionBoxes[i];
        if (box.IsFree()) continue;
        const bool isWhole = rows < alwaysWhole || (isWeekWhole && box.EndsWithWeek()) || box.IsPaying() ||
                             (!box.isActive && !box.IsChip());
        isWhole ? void(++rows) : void(isChip |= 1u << i);
    }
    return std::popcount(isChip) > 1 ? isChip : 0;  // a single chip would save almost no room
}

void UIHUDMissions::Arrange() {
    constexpr int mostInARow = 6;
    constexpr float edge = 4, rowHeight = 40, chipStep = 38, chipHeight = 36;
    std::uint32_t isChip = FindChips(true);
    // If there are too many chips for one row, weekly goals may become chips, too.
    if (std::popcount(isChip) > mostInARow) isChip = FindChips(false);
    const int chips = std::popcount(isChip);
    int rows = 0;
    for (std::size_t i = 0; i < missionBoxes.size(); ++i)
        if (!missionBoxes[i]->IsFree() && !(isChip & 1u << i))
            missionBoxes[i]->PutAt({edge, edge + rowHeight * float(rows++)}, false);
    const int chipRows = (chips + mostInARow - 1) / mostInARow;
    // Spread the chips evenly over the rows, so that none stands alone.
    const int inARow = chipRows > 0 ? (chips + chipRows - 1) / chipRows : 0;
    int at = 0;
    for (std::size_t i = 0; i < missionBoxes.size(); ++i)
        if (isChip & 1u << i) {
            missionBoxes[i]->PutAt({edge + chipStep * float(at % inARow),
                                    edge + rowHeight * float(rows) + chipHeight * float(at / inARow)},
                                   true);
            ++at;
        }
    back->alpha = rows > 0 ? 1 : 0;
    back->height = 2 * edge + rowHeight * float(rows) + chipHeight * float(chipRows);
}

// ---- Showing and removing boxes.

void UIHUDMissions::Refresh(BoxType type) {
    for (const Box& box : missionBoxes)
        if (box->type == type) box->Refresh();
}

// Removes the boxes of goals that are over, in the way that `exitOf` says, and shows new goals in free boxes.
void UIHUDMissions::Sync(BoxType type, const std::function<Exit(const UIHUDMissionsBox&)>& exitOf) {
    const std::vector<BoxMissionData> all = BoxMissionData::Current(type);
    std::vector<BoxMissionData> waiting = all;
    for (const Box& box : missionBoxes) {
        if (box->type != type || box->IsFree()) continue;
        const bool goesOn = std::erase(waiting, box->data) > 0;
        if (!box->isActive) continue;
        goesOn ? box->Refresh() : Retire(*box, exitOf ? exitOf(*box) : Exit::Normal);
    }
    auto next = waiting.begin();
    for (const Box& box : missionBoxes)
        if (box->type == type && box->IsFree() && next != waiting.end()) {
            box->Show(*next++);
            box->DoAnimationIn_New();
        }
    KeepOrder(type, all);
}

// Sorts the boxes like the list of goals, so that they have the same order when the game is loaded again.
void UIHUDMissions::KeepOrder(BoxType type, const std::vector<BoxMissionData>& all) {
    const auto isOfType = [type](const Box& box) { return box->type == type; };
    for (const Box& box : missionBoxes)
        if (isOfType(box) && box->isActive) box->rank = int(std::ranges::find(all, box->data) - all.begin());
    const auto first = std::ranges::find_if(missionBoxes, isOfType);
    std::ranges::stable_sort(first, std::find_if_not(first, missionBoxes.end(), isOfType), {},
                             [](const Box& box) { return box->rank; });
}

void UIHUDMissions::Retire(UIHUDMissionsBox& box, Exit exit) {
    float seconds = animationtimes.exitNormal;
    if (exit == Exit::Success) {
        const Reward reward = box.data.GetReward();
        box.DoAnimationOut_Success(reward);
        seconds = reward.money || reward.experience || reward.ideas ? animationtimes.exitCompleteOK
                                                                    : animationtimes.extiFail;
    } else if (exit == Exit::Fail) {
        box.DoAnimationOut_Fail();
        seconds = animationtimes.extiFail;
    } else {
        box.DoAnimationOut_Normal();
    }
    box.data = {};  // its rows may be deleted from now on
    FreeLater(box, seconds);
}

void UIHUDMissions::FreeLater(UIHUDMissionsBox& box, float seconds) {
    CallLater(seconds, [this, &box] { Free(box); });
}

// Frees the box for another goal. If it showed a dream that came true, the player now gets the reward.
void UIHUDMissions::Free(UIHUDMissionsBox& box) {
    if (box.IsFree() || box.isActive) return;
    const std::string dream = box.data.lifeObjective && IsLive() ? box.data.lifeObjective->Type : "";
    if (!dream.empty()) Engine::Get()->lifeObjectives->ClaimReward(dream);
    box.Init();
    if (IsLive()) Sync(box.type);
    if (dream.empty()) return;
    CallLater(animationtimes.extiFail, [this, dream] {
        // A dream has several targets, one after the other. The next one may be reached already.
        if (IsLive()) Engine::Get()->lifeObjectives->CheckObjective(dream, 0);
    });
}

// ---- Reactions to events.

void UIHUDMissions::OnStoryEnded(std::int64_t storyID) {
    for (const Box& box : missionBoxes)
        if (const Story* story = box->data.story.Get();
            box->isActive && story && story->data && story->data->Id == storyID)
            Retire(*box, story->IsSuccess() ? Exit::Success : Exit::Fail);
}

void UIHUDMissions::OnRefreshStory() {
    Sync(BoxType::Story);
    Sync(BoxType::Network);
}

void UIHUDMissions::OnRefreshMissions() {
    Sync(BoxType::Mission, [](const UIHUDMissionsBox& box) {
        const DAO::Mission& mission = *box.data.mission;
        return mission.Completed ? Exit::Success : mission.Milestone ? Exit::Fail : Exit::Normal;
    });
    Refresh(BoxType::LifeObjective);
    Refresh(BoxType::Narrativa);
}

void UIHUDMissions::OnCompleteMissions(const EventMissionComplete& message) {
    for (const Box& box : missionBoxes) {
        if (!box->isActive) continue;
        if (box->data.mission && box->data.mission->Id_mission == message.id_mission) box->Refresh();
        if (box->data.lifeObjective && box->data.lifeObjective->Type == message.lifeObjectiveId)
            DoChangeLifeObjective(*box);
    }
    OnRefreshMissions();
}

void UIHUDMissions::DoChangeLifeObjective(UIHUDMissionsBox& box) {
    box.Refresh();
    box.DoAnimationOut_Success(box.data.GetReward());
    FreeLater(box, animationtimes.exitCompleteOK);
}

void UIHUDMissions::OnRefreshNarrativa(bool assist) {
    bool isTold = false;
    Sync(BoxType::Narrativa, [&](const UIHUDMissionsBox& box) {
        if (IsHint(box.data.narrativaObjective)) return Exit::Normal;
        if (!std::exchange(isTold, true) && assist)
            UISpawner::ShowMissionComplete(box.data.GetTitle(), {}, true, {}, "_paso_narrativa_acabado");
        return assist ? Exit::Success : Exit::Fail;
    });
}
