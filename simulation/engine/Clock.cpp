// The clock: how long a day lasts, and when the ticks of an hour, a day, a week and a month begin.
#include <cmath>

#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Savegame.h"
#include "data/tables/SavegameQueries.h"
#include "data/tables/Video.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Time.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/saving/GameSaver.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/music/RadioDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"
#include "world/places/Place.h"

using DAO::DAOExcel;

float Engine::seconds_per_day_default() {
    return float(DAOExcel::Game_balance->time_seconds_per_day_default->Value);
}

// ---- The clock is a double, because a frame is too short to change a float after some years.

void Engine::SetClock(double day) {
    clock_ = day;
    current_day = float(day);
}
int Engine::HourIndex() const {
    return int(std::floor(clock_ * 100));
}
int Engine::WeekNumber() const {
    return int(clock_ + 1) / 7;
}

void Engine::Update() {
    if (!Game::instance || Game::instance->loading) return;
    ticks_.Update();  // even while the clock stands still
    Tutorial::Update(*tutorial);
    StandOrGoOn();
    if (!game_paused && !isTimePaused && SpeedFactor() > 0) {
        UpdateTimeValues();
        previous_day = current_day;
        SetClock(clock_ + double(platform::Time::RealDelta()) / seconds_per_day);
        StartTicks();
        ChannelDAO::updateBufsDuration(delta_time);
        LookForNewRadios();
        RealTimeUpdate();
        StandOrGoOn();  // again, because people must not move on behind a screen that this step has opened
    } else {
        seconds_per_day = delta_time = 0;
    }
    moraleExposure();
}

// Starts the ticks that are due. Their first steps still see the old `last_hour`, `last_day` and so on.
void Engine::StartTicks() {
    const int hour = HourIndex(), day = int(clock_), week = WeekNumber();
    if (hour != last_hour && last_hour != -1) HourlyUpdate();
    if (day != last_day) {
        const int month = LocaleManager::getDateTime(current_day).Month;
        if (last_day != -1) DailyUpdate(day);
        if (week != last_week && last_week != -1) WeeklyUpdate(week);
        if (month != last_month && last_month != -1) MonthlyUpdate(month);
        CheckShowGameOver();
        last_month = month;
    }
    last_hour = hour;
    last_day = day;
    last_week = week;
}

std::uint64_t Engine::LuckOf(std::string_view what, int number) const {
    const std::hash<std::string_view> hash;
    return hash(savegameData->Random_hash) ^ (hash(what) + std::uint64_t(number));
}

void Engine::HourlyUpdate() {
    // Seed the shared random numbers every hour, so that a loaded game goes on like one
    // that was never closed.
    platform::Random::Shared().Seed(LuckOf("life", HourIndex()));
    ticks_.Start(HourlyUpdateAsync(), LuckOf("hour", HourIndex()));
}
void Engine::DailyUpdate(int day) {
    ticks_.Start(DailyUpdateAsync(day), LuckOf("day", day));
}
void Engine::WeeklyUpdate(int week) {
    ticks_.Start(WeeklyUpdateAsync(week), LuckOf("week", week));
}
void Engine::MonthlyUpdate(int month) {
    ticks_.Start(MonthlyUpdateAsync(month), LuckOf("month", int(clock_)));
}

void Engine::LookForNewRadios() {
    if (GetChannelType() != ChannelType::Music) return;
    const bool isRadioDay = int(clock_) % 5 == 0;
    if (isRadioDay && !heMiradoNuevasRadios) RadioDAO::CheckNewRadios(current_day);
    heMiradoNuevasRadios = isRadioDay;
}

// ---- How long a day lasts.

static bool IsFilmingByHand(const Engine& engine) {
    const Engine::Video video = engine.GetMyVidstarWorkingVideo();
    return video && !video->data->Automatic &&
           (video->status == VideoMaker::EState::Recording || video->status == VideoMaker::EState::Editing);
}

// True while the star is at something that takes the player only seconds. Before an event, these seconds
// shouldn't be hours of the game.
static bool TakesSeconds(const PlayerStateManager& star) {
    const EPlayerStates wanted =
        star.currentOrderQueue ? star.currentOrderQueue->wantedState : EPlayerStates::PS_None;
    return OrderKind::Of(star.currentOrder).whenCalled == OrderKind::SlowsClock ||
           IsInteraction(star.currentAction) || IsDyeing(wanted);
}

// True while the star gets ready for an event or leaves for it, or first finishes something short or a video
// by hand. Automatic videos don't count, because they take hours of the game, which would pass too slowly.
static bool IsCalledOut(const Engine& engine) {
    using enum EOrderActions;
    const Game::Character me = PlayersBody();
    if (!me) return false;
    if (TakesSeconds(*me) || (me->currentOrder == OA_CreateVideo && IsFilmingByHand(engine)))
        return IsCalledToEvening(*me);
    if (me->currentOrder != OA_None) return LeadsToEvening(me->currentOrder);
    const PlayerStateManager::Order next = me->NextOrder();
    return next && LeadsToEvening(next->order);
}

float Engine::DayLength() const {
    // While the star gets ready for an event or leaves for it, a day lasts this many seconds at any speed of
    // the game, so that hardly any game time passes before the event.
    constexpr float calledOut = 7200;
    if (IsCalledOut(*this)) return calledOut * speed_factor;
    const auto& balance = *DAOExcel::Game_balance;
    const Place* place = Game::instance->place.Get();
    if (vidstar->action() == VidstarAction::Thinking) return seconds_per_day_thinking;
    if (vidstar->action() == VidstarAction::Resting)
        return float(balance.time_seconds_per_day_resting->Value);
    if (const std::optional<float> ofPlace = place ? place->SecondsPerDay() : std::nullopt) return *ofPlace;
    if (Game::instance->IsPartyOn())  // a party at home is slow, unless the host is at work, for example
        return vidstar->LetsTimePass() ? seconds_per_day_default()
                                       : float(balance.time_seconds_per_day_party_disco->Value);
    switch (vidstar->action()) {
        case VidstarAction::DoingJob:
        case VidstarAction::Exam:
        case VidstarAction::VideoOutside:
            return float(balance.time_seconds_per_day_outside_house->Value);
        case VidstarAction::Studying:
            return float(balance.time_seconds_per_day_studying_house->Value);
        case VidstarAction::WaitingForPC:  // the same at any speed
            return float(balance.time_seconds_per_day_waiting_for_pc->Value) * speed_factor;
        default:
            break;
    }
    switch (current_house) {
        case 2:
            return float(balance.time_seconds_per_day_default_house3->Value);
        case 3:
            return float(balance.time_seconds_per_day_default_house4->Value);
        case 4:
            return float(balance.time_seconds_per_day_default_house5->Value);
        case 5:
            return float(balance.time_seconds_per_day_default_house6->Value);
        default:
            return seconds_per_day_default();
    }
}

void Engine::UpdateTimeValues() {
    seconds_per_day = DayLength() / speed_factor;
    delta_time = platform::Time::RealDelta() / seconds_per_day;
}

// ---- Every frame.

void Engine::RealTimeUpdate() {
    const auto game = Game::instance;
    for (std::size_t i = 0; i < game->player.size(); ++i)
        if (const auto& character = game->player[i]; character && character->vidstar)
            character->vidstar->UpdateStatus(current_day, delta_time);
    for (std::size_t i = 0; i < game->tObjects.size(); ++i)
        if (const auto& object = game->tObjects[i]; object && object->hasUpdate) object->MyUpdate();
    for (std::size_t i = 0; i < videoMaker.size(); ++i)
        if (videoMaker[i]) videoMaker[i]->UpdateHealthPC();
}

// While the open scene is a place outside the house, raises the mood of the fans twice a second.
void Engine::moraleExposure() {
    if (Loader::IsInHouse()) return;
    constexpr float often = 0.5f;
    secondsOutside_ += platform::Time::RealDelta();
    const DAO::Link<DAO::Channel> channel = secondsOutside_ >= often ? ChannelDAO::getChannel() : nullptr;
    if (!channel) return;
    const float days = std::exchange(secondsOutside_, 0.0f) / seconds_per_day_default();
    const auto row = MoralSystemDAO::GetMoralAction(MoralSystemDAO::Type::expose,
                                                    MoralSystemDAO::Action::evento, channel->Subscribers);
    if (row) ChannelDAO::UpdateMoral(*channel, 0, 0, float(row->Add) * days, 0);
}

// ---- Pause and speed.

void Engine::StandOrGoOn() {
    const bool stands = !Ui::canResumeTime();
    if (stands != game_paused) stands ? pause() : resume();
}

void Engine::pause() {
    if (GetChannelType() == ChannelType::Music && audioCore) audioCore->PauseMusic();
    game_paused = true;
    if (Game::instance) Game::instance->Pause();
    eventGamePaused.Raise();
    EventMessagingManager::TriggerEvent(EventSpeedFactorChange(0));
}

void Engine::resume() {
    if (GetChannelType() == ChannelType::Music && audioCore) audioCore->UnPauseMusic();
    game_paused = false;
    if (Game::instance) Game::instance->Resum();
    eventGameResumed.Raise();
    EventMessagingManager::TriggerEvent(EventSpeedFactorChange(speed_factor));
}

void Engine::SetSpeedFactor(float newVal) {
    speed_factor = newVal;
    EventMessagingManager::TriggerEvent(EventSpeedFactorChange(newVal));
}

float Engine::SpeedFactor() const {
    return Ui::WaitsForPlayer() ? 0 : speed_factor;
}

// Returns false for the three screens behind which people go on moving.
bool Engine::is_animation_pausable_screen(EPopup screen) {
    return screen != EPopup::Closet && screen != EPopup::VideoCardsGame && screen != EPopup::MissionPopup;
}

// ---- Game over.

void Engine::CheckShowGameOver() {
    if (!savegameData || !Ui::Exists()) return;
    // Work on a video by hand isn't interrupted. This is checked again after it, and every day.
    const Game::Character me = PlayersBody();
    if (me && me->currentOrder == EOrderActions::OA_CreateVideo && IsFilmingByHand(*this)) return;
    if (DAO::IsLost(*savegameData)) SaveGameDataManager::Instance().PutFirst(GameSaver::GetSaveGameName());
    if (DAO::IsBankrupt(*savegameData)) Ui::ShowGameOver_Money();
    if (DAO::IsExpelled(*savegameData)) Ui::ShowGameOver_Exam();
}
