#include "characters/people/visitors/GuestsInHouse.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Whereabouts.h"
#include "characters/people/visitors/AI_HouseGuest.h"
#include "characters/people/visitors/AI_MomInHouse.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "services/saving/OnlyInSaves.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

using enum EPlayerStates;

namespace {

constexpr std::string_view keptGuest = "guest";
constexpr float timeParts = 10'000;  // of a game day
namespace At {
enum { Vidstar, TimeInHouse, HasGreeted, IsInside, Count };  // the place stands behind them
}

void Note(const PlayerStateManager& guest) {
    const AI_Base* const mind = guest.currentAI.Get();
    const auto* const stay = dynamic_cast<const AI_HouseGuest*>(mind);
    const bool isHere = stay || dynamic_cast<const AI_MomInHouse*>(mind);
    if (!isHere || mind->exitNow || guest.currentStateEnum == PS_ExitHouse) return;
    std::vector<std::int64_t> numbers(At::Count);
    numbers[At::Vidstar] = guest.vidstarID;
    if (stay) {
        numbers[At::TimeInHouse] = std::llround(stay->timeInHouse * timeParts);
        numbers[At::HasGreeted] = stay->onceSalutation;
    }
    numbers[At::IsInside] = guest.currentStateEnum != PS_EnterHouse;
    std::ranges::copy(Whereabouts::Of(guest), std::back_inserter(numbers));
    OnlyInSaves::Add(keptGuest, {std::string(platform::ComponentType::NameOf(*mind)), numbers});
}

void PutBack(PlayerStateManager& guest, std::span<const std::int64_t> numbers) {
    if (auto* const stay = dynamic_cast<AI_HouseGuest*>(guest.currentAI.Get())) {
        stay->timeInHouse = float(numbers[At::TimeInHouse]) / timeParts;
        stay->onceSalutation = numbers[At::HasGreeted] == 1;
    }
    if (numbers[At::IsInside] == 0) return;  // comes in through the door
    guest.ChangeState(PS_Idle);
    Whereabouts::PutBack(guest, numbers.subspan(At::Count));
}

}  // namespace

void GuestsInHouse::Note() {
    for (const Game::Character& guest : Game::instance->friends)
        if (guest) ::Note(*guest);
    if (const Game::Character mom = Game::instance->momReference) ::Note(*mom);
}

void GuestsInHouse::ComeBack() {
    Game& game = *Game::instance;
    for (const auto& [behaviour, numbers] : OnlyInSaves::Take(keptGuest)) {
        if (numbers.size() < At::Count) continue;
        const bool isMom = behaviour == "AI_MomInHouse";
        DAO::Vidstar* const vidstar = isMom ? nullptr : VidstarDAO::GetVidstar(numbers[At::Vidstar]);
        if (!isMom && (!vidstar || game.GetPlayerInSceneWithId(vidstar->Id))) continue;
        game.StartRoutine(game.SpawnPlayer(
            vidstar, behaviour, 0, 0, [numbers](const Game::Character& guest) { PutBack(*guest, numbers); }));
    }
}
