#include "characters/states/social/EventMiniGameController.h"

#include <algorithm>
#include <array>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/scene/Game.h"

using namespace platform;

namespace {

constexpr std::array targets{2, 5, 2, 1, 1, 5};  // indexed by MinigameType; PlayeMinigame isn't drawn

PlayerStateManager::Heard& Source(EventMiniGameController::MinigameType type) {
    using enum EventMiniGameController::MinigameType;
    switch (type) {
        case DanceWith:
            return PlayerStateManager::event_DancedWith;
        case TalkWith:
            return PlayerStateManager::event_TalkedWith;
        case RelationChanges:
            return PlayerStateManager::event_IncreasedRelation;
        case AquireFriendStateWith:
            return PlayerStateManager::event_IncreaseToFriend;
        case AskDateWith:
            return PlayerStateManager::event_AskedDate;
        case GetMobileNumWith:
            return PlayerStateManager::event_MetWithSomeone;
        default:
            return PlayerStateManager::event_MinigameCompleteWithScore;
    }
}

}  // namespace

void EventMiniGameController::SetupMinigame(MinigameType newType, int num) {
    type = newType;
    numberComplete = num;
    currentNum = 0;
    interactedWith.clear();
    isActive = true;
    const bool countsScore = type == MinigameType::PlayeMinigame;
    heard_ = Source(type).Subscribe(
        [this, countsScore](int value) { countsScore ? AddProgress(value) : InteractedWith(value); });
    if (countsScore)
        started_ = PlayerStateManager::event_startedMinigame.Subscribe([this] { currentNum = 0; });
}

void EventMiniGameController::GenerateRandom() {
    const std::size_t kind = Random::Shared().Index(targets.size());
    SetupMinigame(MinigameType(kind), targets[kind]);
}

void EventMiniGameController::InteractedWith(int vidstarId) {
    if (std::ranges::find(interactedWith, vidstarId) != interactedWith.end()) return;
    interactedWith.push_back(vidstarId);
    AddProgressOne();
}
void EventMiniGameController::AddProgress(int score) {
    currentNum += score;
}
void EventMiniGameController::AddProgressOne() {
    if (isActive) ++currentNum;
}

bool EventMiniGameController::IsComplete() const {
    if (type != MinigameType::PlayeMinigame) return currentNum >= numberComplete;
    const Ref<Game>& game = Game::instance;
    return game && !game->player.empty() && game->player.front()->maxMinigameScoreInScene >= numberComplete;
}

std::string EventMiniGameController::GetMiniMisisonName() const {
    return LocaleManager::getLiteral(Join("_market_minimission_", int(type)), "n",
                                     LocaleManager::formatNumber(std::int64_t(numberComplete)));
}
