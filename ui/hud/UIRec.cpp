#include "ui/hud/UIRec.h"

#include <algorithm>
#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/effects/GainPulse.h"
#include "ui/hud/effects/RisingNumber.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIRec, textTime, textDate, subscribers, views, subscribers_status, moods, speeds, speedMarks,
          buttonPause)

namespace {

constexpr float fast = 3;  // times the normal speed

bool IsScreenOpen(EPopup kind) {
    return UIController::instance && UIController::instance->IsScreenActive(kind);
}

}  // namespace

void UIRec::Awake() {
    for (int i = 0; i < int(speeds.size()); ++i)
        Listen(speeds[std::size_t(i)]->clicked, [this, i] { ChangeSpeed(i); });
    if (buttonPause) Listen(buttonPause->clicked, [this] { TogglePause(); });
}

void UIRec::Start() {
    Listen(Game::eventLoadingCompleted, [this] {
        SetSpeed(1);
        for (const auto& button : speeds) button->interactable = Loader::IsInHouse();
        if (const auto engine = Engine::Get()) ShowSpeed(engine->speed_factor);
    });
}

void UIRec::OnEnable() {
    using Input = InputEventManager;
    // Show all numbers again, because another game may have been loaded.
    lastUpdate_ = shownSubs_ = shownViews_ = shownMinute_ = shownDay_ = -1;
    ListenWhileEnabled(Message<EventSpeedFactorChange>(),
                       [this](const EventSpeedFactorChange& e) { ShowSpeed(e.newSpeed); });
    ListenWhileEnabled(Message<EventChannelSubsChange>(),
                       [this](const EventChannelSubsChange& e) { onSubsChange(e); });
    ListenWhileEnabled(Message<EventChannelViewsChange>(),
                       [this](const EventChannelViewsChange& e) { onViewChange(e); });
    ListenWhileEnabled(Input::OnStart, [this] { ShowPause(); });
    ListenWhileEnabled(Input::OnSpeedToggle, [this] { ToggleSpeed(); });
    ListenWhileEnabled(Input::OnSpeedPauseToggle, [this] { SpeedPauseToggle(); });
    ListenWhileEnabled(Input::OnSpeedChange, [this](int index) { ChangeSpeed(index); });
}

// ---- Speed

void UIRec::SetSpeed(int index) {
    const auto engine = Engine::Get();
    if (!engine || engine->game_paused || index < 0 || index > 2) return;
    engine->SetSpeedFactor(index == 2 ? fast : float(index));
}

bool UIRec::UserCanChangeSpeed() const {
    const Engine* const engine = HudRules::RunningGame();
    return engine && Loader::IsInHouse() && !engine->vidstar->LetsTimePass() &&
           !IsScreenOpen(EPopup::CreateVideo) && !IsScreenOpen(EPopup::VideoCardsGame) &&
           !IsScreenOpen(EPopup::MiniGames) &&
           !MiniGameController::currentMiniGame;  // arcade games use the same keys
}

void UIRec::ToggleSpeed() {
    if (!UserCanChangeSpeed()) return;
    const float factor = Engine::Get()->speed_factor;
    if (factor >= fast)
        SetSpeed(0);
    else if (factor == 0)
        SetSpeed(1);
    else if (factor == 1)
        SetSpeed(2);
}

void UIRec::SpeedPauseToggle() {
    const auto engine = Engine::Get();
    if (engine && !engine->game_paused) ChangeSpeed(engine->speed_factor > 0 ? 0 : 1);
}

void UIRec::ChangeSpeed(int index) {
    if (!UserCanChangeSpeed()) return;
    speedAfterPause_ = Engine::Get()->game_paused ? index : -1;
    SetSpeed(index);
}

// Marks the current speed: in teal, or in a pale colour where the player can't change the speed.
void UIRec::ShowSpeed(float factor) {
    const int index = factor <= 0 ? 0 : factor == 1 ? 1 : factor >= fast ? 2 : -1;
    if (index < 0) return;
    for (std::size_t i = 0; i < speeds.size(); ++i) {
        const bool isUsable = speeds[i]->interactable;
        speedMarks[i]->alpha = int(i) == index ? 1 : 0;
        speedMarks[i]->fill = isUsable ? Style::teal : Style::line;
        speeds[i]->tone = int(i) == index && isUsable ? Style::white : Style::ink;
    }
}

// While an order waits because the clock stands still, the button for normal speed pulses.
void UIRec::RemindOfStop(const Engine& engine) {
    if (engine.speed_factor > 0) return;  // ShowSpeed has marked the speed
    constexpr float strongest = .6f;
    const PlayerStateManager* const player = HudRules::Player();
    const bool waits =
        !engine.game_paused && UserCanChangeSpeed() && player &&
        std::ranges::any_of(player->actionQueue, [](const auto& order) { return order->isActive; });
    const double part = std::fmod(Time::RealNow() / Style::lowNeedPulses, 1.);
    speedMarks[1]->alpha = waits ? strongest * (.5f - .5f * std::cos(float(part) * 6.2831853f)) : 0;
}

// ---- Pause

void UIRec::ShowPause() {
    const auto& screens = UIController::instance;
    const PlayerStateManager* const player = HudRules::Player();
    if (toggledThisFrame_ || !screens || !player || !HudRules::OpenGame()) return;
    if (UILoading::Exists() && UILoading::instance().IsShowing()) return;
    if (screens->IsPauseActive() || screens->IsTherePopupVisible() ||
        (screens->IsThereScreenVisible() && !screens->IsScreenActive(EPopup::TimeWait)) ||
        HudRules::DoesMinigameRefusePause())
        return;
    if (screens->uiGame && screens->uiGame->IsBoxOptionsOpen()) return;
    if (player->currentStateEnum == EPlayerStates::PS_HouseModa) return;
    screens->ShowPause();
    toggledThisFrame_ = true;
    lastPauseToggle_ = Time::RealNow();
}

void UIRec::HidePause() {
    if (toggledThisFrame_) return;
    if (UIController::instance) UIController::instance->HidePause();
    toggledThisFrame_ = true;
    lastPauseToggle_ = Time::RealNow();
}

void UIRec::TogglePause() {
    if (const auto engine = Engine::Get()) engine->game_paused ? HidePause() : ShowPause();
}

// ---- Subscribers, views, mood and clock

void UIRec::Update() {
    const Engine* const engine = HudRules::RunningGame();
    if (!engine) return;
    toggledThisFrame_ = false;
    if (speedAfterPause_ >= 0 && !engine->game_paused) ChangeSpeed(std::exchange(speedAfterPause_, -1));
    RemindOfStop(*engine);
    UpdateTotals();
    UpdateClock();
}

void UIRec::UpdateTotals() {
    const auto second = std::int64_t(Time::RealNow());
    if (second == lastUpdate_) return;
    lastUpdate_ = second;
    UpdateMood();
    const auto show = [](Counter& counter, std::int64_t& shown, std::int64_t now) {
        if (shown == now) return;
        counter.text = LocaleManager::formatNumber(now);
        if (shown >= 0)
            if (auto* const pulse = counter.GetObject().GetComponent<GainPulse>()) pulse->Play(now > shown);
        shown = now;
    };
    show(*subscribers, shownSubs_, ChannelDAO::total_subscribers);
    show(*views, shownViews_, ChannelDAO::total_views);
    FitTotals();
    if (UIController::instance && UIController::instance->uiGame)
        UIController::instance->uiGame->UpdateBoxOptionsAlerts();
}

// If the numbers of subscribers and views are long, shows them in smaller digits.
void UIRec::FitTotals() {
    // `room` and `icons` are widths, counted in digits.
    constexpr float largest = 18, room = 22.5f, icons = 5;
    const float length = float(subscribers->text->size() + views->text->size()) + icons;
    subscribers->size = views->size = std::min(largest, largest * room / length);
}

// The five moods of the fans have only three texts: the worst mood has its own, the next two share one,
// and so do the best two.
void UIRec::UpdateMood() {
    const int count = int(moods.size());
    const bool hasFans = ChannelDAO::total_subscribers >= 1 && count > 0;
    subscribers_status->alpha = hasFans ? 1 : 0;
    if (!hasFans) return HudRules::SetTooltip(*subscribers_status, {});
    const int mood = std::clamp(int(ChannelDAO::average_status / 100 * float(count)), 0, count - 1);
    subscribers_status->icon = moods[std::size_t(mood)];
    const int text = 5 - mood == 3 ? 4 : 5 - mood == 1 ? 2 : 5 - mood;
    HudRules::SetTooltip(*subscribers_status, Join("_fans_state_", text));
}

void UIRec::UpdateClock() {
    const auto engine = Engine::Get();
    constexpr int paused = 24 * 60;
    const float day = std::floor(engine->current_day);
    const int minute = engine->game_paused ? paused : Clock::Minutes(engine->current_day);
    if (minute != shownMinute_)
        textTime->text = minute == paused ? LocaleManager::getLiteral("pause_short") : Clock::Text(minute);
    shownMinute_ = minute;
    if (int(day) != shownDay_)
        textDate->text = Join(Clock::Weekday(engine->current_day), " ",
                              LocaleManager::formatDate(engine->current_day, "default", true));
    shownDay_ = int(day);
}

void UIRec::onViewChange(const EventChannelViewsChange& message) {
    if (message.deltaViews != 0) RisingNumber::Show(*views, message.deltaViews);
}
void UIRec::onSubsChange(const EventChannelSubsChange& message) {
    if (message.deltaSubs != 0) RisingNumber::Show(*subscribers, message.deltaSubs);
}
