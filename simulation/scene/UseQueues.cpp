// The queues of people who wait for a thing that several want to use.
#include <algorithm>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/computer/TComputer.h"

// Computers have a queue of their own, apart from that of the consoles on the same desk.
static int QueueOf(const TObject& object) {
    return object.GetGroup() + (dynamic_cast<const TComputer*>(&object) ? 10 : 0);
}

static TObject* TargetOf(const Game::Character& one) {
    return one && one->currentOrderQueue ? one->currentOrderQueue->targetObject.Get() : nullptr;
}

static bool IsSame(const PlayerStateManager* a, const PlayerStateManager* b) {
    return a && b && a->vidstarID == b->vidstarID;
}

void Game::AddToUseQueue(int groupNum, Character pmanager) {
    objectUseQueue[groupNum].push_back(std::move(pmanager));
}

// Returns the first person in this queue whose current order is about one of its things, or null.
Game::Character Game::NextUser(int groupNum) {
    std::vector<Character>& queue = objectUseQueue[groupNum];
    if (std::ranges::none_of(queue, TargetOf)) return nullptr;
    std::erase_if(queue, [&](const Character& one) {
        const TObject* target = TargetOf(one);
        return !target || QueueOf(*target) != groupNum;
    });
    return queue.empty() ? nullptr : queue.front();
}

bool Game::IsNextUser(int groupNum, Character pmanager) {
    const Character next = NextUser(groupNum);
    return !next || IsSame(next.Get(), pmanager.Get());
}

void Game::RemoveFromQueue(int groupNum, Character pmanager) {
    std::vector<Character>& queue = objectUseQueue[groupNum];
    const auto found =
        std::ranges::find_if(queue, [&](const Character& one) { return IsSame(one.Get(), pmanager.Get()); });
    if (found != queue.end()) queue.erase(found);
}

Game::Character Game::PlayerIsWillBeUsing(TObject* object, PlayerStateManager* exclude) const {
    if (!object) return nullptr;
    for (const auto* characters : {&player, &friends})
        for (const Character& one : *characters)
            if (one && one.Get() != exclude && TargetOf(one) == object) return one;
    return nullptr;
}

bool Game::MainPlayersAnyIsWillBeUsing(TObject* object, PlayerStateManager* exclude) const {
    return std::ranges::any_of(engine->collaborators->collaborators, [&](const auto& teammate) {
        const Character one = GetPlayerFromId(teammate->GetID(), true);
        return one && !IsSame(one.Get(), exclude) && TargetOf(one) == object &&
               VideoOrder::GoesOnByItself(*one->currentOrderQueue) &&
               (one->vidstarID == engine->vidstar->GetID() ||
                one->currentOrder == EOrderActions::OA_CreateVideo);
    });
}
