#include "tools/scenes/StandInMusician.h"

#include "data/OfThisGame.h"
#include "minigames/concert/MiniJuego.h"
#include "minigames/touch/MinigameConciertoHandler.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Widget.h"

using namespace platform;

static DAO::OfThisGame<std::optional<float>> lateness;
static DAO::OfThisGame<StandInMusician::Device> playedWith;

static void TouchSign(NoteButton note, bool down) {
    using enum HandlerButtonType;
    constexpr std::array types{HBT_RIGHT, HBT_LEFT, HBT_UP, HBT_DOWN, HBT_FIRE};
    for (const auto* sign : MiniJuego::instance->GetObject().FindComponents<MinigameConciertoHandler>())
        if (sign->buttonType == types[std::size_t(note) - 1])
            Input::FeedTouch(0, sign->GetObject().NeedComponent<Widget>().GetScreenRect().Centre(),
                             down ? Input::Touch::Phase::Began : Input::Touch::Phase::Ended);
}

static void Feed(NoteButton note, bool down) {
    using enum StandInMusician::Device;
    using Input::MouseButton;
    constexpr std::array keys{Key::Right, Key::Left, Key::Up, Key::Down, Key::Space};
    constexpr std::array buttons{PadButton::Right, PadButton::Left, PadButton::Up, PadButton::Down,
                                 PadButton::A};
    const std::size_t index = std::size_t(note) - 1;
    const bool isAction = note == NoteButton::Action,
               isSideways = note == NoteButton::Right || note == NoteButton::Left;
    const float push = !down ? 0.f : note == NoteButton::Right || note == NoteButton::Up ? 1.f : -1.f;
    if (*playedWith == Finger)
        TouchSign(note, down);
    else if (*playedWith == Keys)
        Input::FeedKey(keys[index], down);
    else if (*playedWith == Mouse && (isAction || isSideways))
        Input::FeedMouseButton(isAction ? MouseButton::Left : MouseButton::Right, down);
    else if (*playedWith == Mouse)
        Input::FeedScroll({0, push});
    else if (*playedWith == Gamepad || isAction)
        Input::FeedPadButton(buttons[index], down);
    else
        Input::FeedPadAxis(isSideways ? PadAxis::LeftX : PadAxis::LeftY, push);
}

void StandInMusician::Hand(Device device) {
    *playedWith = device;
}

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
    // Press one frame early, because the game sees the input in the next frame.
    const bool isDue = !track.bolas.empty() &&
                       game->GetSongTime() + Time::RealDelta() >= track.bolas.front().data.time + **lateness;
    if (held_) {
        if (isDue || !track.esBolaPulsada) Feed(*std::exchange(held_, std::nullopt), false);
    } else if (isDue) {
        Feed(held_.emplace(track.bolas.front().direccion), true);
    }
}
