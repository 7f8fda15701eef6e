#include "minigames/concert/NoteInput.h"

#include "minigames/concert/RhythmTrack.h"
#include "platform/core/Time.h"
#include "platform/input/Stroke.h"

using namespace platform;
using Input::MouseButton;
using Input::Stroke;

static std::optional<NoteButton> ButtonOf(const Stroke::Source& source, const RhythmTrack& track) {
    using enum NoteButton;
    static const std::pair<Stroke::Source, NoteButton> buttons[] = {
        {Key::Space, Action},    {Key::Return, Action},
        {PadButton::A, Action},  {MouseButton::Left, Action},
        {Key::Left, Left},       {Key::A, Left},
        {PadButton::Left, Left}, {Key::Right, Right},
        {Key::D, Right},         {PadButton::Right, Right},
        {Key::Up, Up},           {Key::W, Up},
        {PadButton::Up, Up},     {Stroke::Wheel::Up, Up},
        {Key::Down, Down},       {Key::S, Down},
        {PadButton::Down, Down}, {Stroke::Wheel::Down, Down}};
    // The right mouse button plays Right if the next note is Right, and otherwise Left.
    if (source == Stroke::Source(MouseButton::Right))
        return !track.bolas.empty() && track.bolas.front().direccion == Right ? Right : Left;
    for (const auto& [from, button] : buttons)
        if (from == source) return button;
    return {};
}

void NoteInput::Play(RhythmTrack& track, float songTime) {
    for (const Stroke& stroke : Input::Strokes()) {
        if (!usesMouse && std::holds_alternative<MouseButton>(stroke.source)) continue;
        const float moment = songTime - stroke.secondsAgo;
        track.MoveTo(moment);
        if (const auto button = ButtonOf(stroke.source, track))
            track.EnviarPulsacion(*button, !stroke.isDown, moment);
    }
    OnNavigate(track, songTime - Time::RealDelta() / 2);
}

void NoteInput::OnNavigate(RhythmTrack& track, float songTime) {
    constexpr float dead = .3f;
    constexpr std::array buttons{NoteButton::Up, NoteButton::Down, NoteButton::Left, NoteButton::Right};
    const float x = Input::Value(PadAxis::LeftX), y = Input::Value(PadAxis::LeftY);
    const std::array pushes{y, -y, -x, x};
    const float strongest = std::ranges::max(pushes);  // only this one counts, as no push is quite straight
    for (std::size_t i = 0; i < pushes.size(); ++i) {
        const bool isPushed = pushes[i] > dead && (wasPushed_[i] || pushes[i] == strongest);
        if (isPushed != std::exchange(wasPushed_[i], isPushed))
            track.EnviarPulsacion(buttons[i], !isPushed, songTime);
    }
}
