#include "tools/scenes/StandInMusician.h"

#include "data/OfThisGame.h"
#include "minigames/concert/MiniJuego.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

static DAO::OfThisGame<std::optional<float>> lateness;

void StandInMusician::Hire(float secondsLate) {
    *lateness = secondsLate < 0 ? std::nullopt : std::optional(secondsLate);
    static const Subscription follows = World::Get().sceneLoaded.Subscribe([](const std::string&) {
        if (*lateness)
            World::Get().Add(std::make_unique<SceneObject>("StandIn")).AddComponent<StandInMusician>();
    });
}

void StandInMusician::LateUpdate() {
    const Ref<MiniJuego> game = MiniJuego::instance;
    if (!game || !game->IsRunning()) return;
    const RhythmTrack& track = game->track;
    // What is fed now is seen in the next frame.
    const bool isDue = !track.bolas.empty() &&
                       game->GetSongTime() + Time::RealDelta() >= track.bolas.front().data.time + **lateness;
    if (held_ != Key::None) {
        if (isDue || !track.esBolaPulsada) Input::FeedKey(std::exchange(held_, Key::None), false);
    } else if (isDue) {
        constexpr std::array keys{Key::Right, Key::Left, Key::Up, Key::Down, Key::Space};
        Input::FeedKey(held_ = keys[std::size_t(track.bolas.front().direccion) - 1], true);
    }
}
