#include "ui/hud/UITopEventCounter.h"

#include <utility>

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/places/Place.h"

using namespace platform;

COMPONENT(UITopEventCounter, panel, clock, timeLeftBox, leave)

namespace {

std::string TwoDigits(int number) {
    return Join(number < 10 ? "0" : "", std::max(number, 0));
}

}  // namespace

void UITopEventCounter::Awake() {
    Listen(leave->clicked, [this] { ButtonIrseYa(); });
    panel->SetActive(false);
}

void UITopEventCounter::CheckHasToShow() {
    const Game* const game = Game::instance.Get();
    const bool shown = game && game->place && game->IsPartyOn();
    if (shown == active_) return;
    active_ = shown;
    shown_ = -1;
    panel->SetActive(active_);
}

void UITopEventCounter::Update() {
    CheckHasToShow();
    if (!active_) return;
    const auto engine = Engine::Get();
    if (!engine) return;
    clock->SetActive(!engine->isTimePaused);  // the time may start later, for example when the film does
    if (engine->seconds_per_day <= 0) return;
    const int seconds = int(engine->seconds_per_day * engine->vidstar->GetRemainingPartyTime());
    if (seconds == std::exchange(shown_, seconds)) return;
    timeLeftBox->text = Join(TwoDigits(seconds / 60 % 60), ":", TwoDigits(seconds % 60));
}

void UITopEventCounter::ButtonIrseYa() {
    if (active_ && Game::instance && Game::instance->place) Game::instance->quickDissmiss();
}
