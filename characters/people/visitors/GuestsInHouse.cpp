#include "characters/people/visitors/GuestsInHouse.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Whereabouts.h"
#include "characters/people/visitors/AI_HouseGuest.h"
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
    const auto* const mind = dynamic_cast<const AI_HouseGuest*>(guest.currentAI.Get());
    if (!mind || mind->exitNow || guest.currentStateEnum == PS_ExitHouse) return;
    std::vector<std::int64_t> numbers(At::Count);
    numbers[At::Vidstar] = guest.vidstarID;
    numbers[At::TimeInHouse] = std::llround(mind->timeInHouse * timeParts);
    numbers[At::HasGreeted] = mind->onceSalutation;
    numbers[At::IsInside] = guest.currentStateEnum != PS_EnterHouse;
    std::ranges::copy(Whereabouts::Of(guest), std::back_inserter(numbers));
    OnlyInSaves::Add(keptGuest, {std::string(platform::ComponentType::NameOf(*mind)), numbers});
}

void PutBack(PlayerStateManager& guest, std::span<const std::int64_t> numbers) {
    auto& mind = dynamic_cast<AI_HouseGuest&>(*guest.currentAI);
    mind.timeInHouse = float(numbers[At::TimeInHouse]) / timeParts;
    mind.onceSalutation = numbers[At::HasGreeted] == 1;
    if (numbers[At::IsInside] == 0) return;  // comes in through the door
    guest.ChangeState(PS_Idle);
    Whereabouts::PutBack(guest, numbers.subspan(At::Count));
}

}  // namespace

void GuestsInHouse::Note() {
    for (const Game::Character& guest : Game::instance->friends)
        if (guest) ::Note(*guest);
}

void GuestsInHouse::ComeBack() {
    Game& game = *Game::instance;
    for (const auto& [behaviour, numbers] : OnlyInSaves::Take(keptGuest)) {
        DAO::Vidstar* const vidstar =
            numbers.size() < At::Count ? nullptr : VidstarDAO::GetVidstar(numbers[At::Vidstar]);
        if (!vidstar || game.GetPlayerInSceneWithId(vidstar->Id)) continue;
        game.StartRoutine(game.SpawnPlayer(
            vidstar, behaviour, 0, 0, [numbers](const Game::Character& guest) { PutBack(*guest, numbers); }));
    }
}
