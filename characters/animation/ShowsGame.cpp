/*
 * Puts a game on a screen for the length of an animation state. Entering looks up the person above
 * the body, the device they are at, its screen and then a game; if one of these is missing,
 * nothing is shown. shown_ keeps the result until the state ends, the hook is disabled or the
 * state is entered again.
 */
#include "characters/animation/ShowsGame.h"

#include <memory>
#include <vector>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Gaming_game.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/consoles/PlayedGame.h"
#include "world/objects/consoles/TConsole.h"
#include "world/objects/furniture/TTelevision.h"

using namespace platform;

COMPONENT(ShowsGame)

static const TObject* ScreenOf(const TObject* device) {
    // A null device fails both casts and so gives no screen.
    if (const auto* console = dynamic_cast<const TConsole*>(device))
        return console->associatedTelevision.Get();
    const auto* computer = dynamic_cast<const TComputer*>(device);
    return !computer ? nullptr : FindThing<TMonitor>([&](TMonitor& one) {
        return one.GetGroup() == computer->group && one.GetObject().IsActive();
    });
}

// The game of the person's video. Without one, a game by chance that runs on the device, if possible from the
// player's shelf.
static const DAO::Gaming_game* GameOf(const PlayerStateManager& person, const TGenericConsole& device) {
    const bool isComputer = dynamic_cast<const TComputer*>(&device);
    // A computer counts as the pc platform, whatever its own platform field says.
    const std::int64_t platform = isComputer ? GamingPlatformDAO::pc : std::int64_t(device.platform);
    const auto video =
        std::dynamic_pointer_cast<VideoMakerGaming>(Engine::Get()->GetCurrentWorkingVideo(person.vidstarID));
    if (video && video->game && video->game->Id_platform == platform) return &*video->game;

    std::vector<const DAO::Gaming_game*> best;
    int bestRank = 0;
    for (const DAO::Gaming_game* game : DAO::DAOExcel::Gaming_game->fill()) {
        // A game for this platform counts 2 and a purchased one 1 more. So an owned game that fits
        // has 3, one that fits but isn't owned 2, and an owned one for another platform 1: those
        // of other platforms are left only when none fits.
        const int rank = 2 * (game->Id_platform == platform) +
                         (GamingGamesOwnedDAO::isGameOwned(game->Id) == PuchaseState::Purchased);
        if (rank < bestRank) continue;
        if (rank > bestRank) best.clear();
        bestRank = rank;
        best.push_back(game);
    }
    return best.empty() ? nullptr : best[Random::Looks().Index(best.size())];
}

void ShowsGame::OnStateEnter(Animator&, const Animator::State&, int) {
    SwitchOff();
    const PlayerStateManager* person = GetObject().FindComponentAbove<PlayerStateManager>();
    const auto* device = person ? dynamic_cast<const TGenericConsole*>(person->currentObject.Get()) : nullptr;
    const TObject* const screen = ScreenOf(device);
    // A screen proves that person and device exist too, as ScreenOf gives none for a null device.
    // GameOf takes both by reference.
    const DAO::Gaming_game* const game = screen ? GameOf(*person, *device) : nullptr;
    if (game) shown_ = PlayedGame::Show(*game, *screen).GetObject();
}

void ShowsGame::OnStateExit(Animator&, const Animator::State&, int) {
    SwitchOff();
}

void ShowsGame::OnDisable() {
    SwitchOff();
}

void ShowsGame::SwitchOff() {
    if (shown_) shown_->Destroy();
    shown_ = nullptr;
}
