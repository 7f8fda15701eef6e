#include "ui/shops/music/UIViewerShop.h"

#include "data/tables/Music_song.h"
#include "data/tables/Radio_station_data.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/RadioDAO.h"

using namespace platform;

COMPONENT_FROM(UIViewerShop, UISongFacts, previous, playPause, next, slider)

void UIViewerShop::Awake() {
    UISongFacts::Awake();
    Listen(previous->clicked, [this] { Skip(-1); });
    Listen(next->clicked, [this] { Skip(1); });
    Listen(playPause->clicked, [this] { SetPlaying(!playing_); });
}

void UIViewerShop::initialize(const DAO::Radio_station_data& station) {
    songs_ = RadioDAO::getSongsFromRadio(station.Id);
    if (songs_.empty()) return ClearViewer();
    for (std::size_t i = 1; i < songs_.size(); ++i)
        std::swap(songs_[i], songs_[Random::Looks().Index(i + 1)]);
    GetObject().SetActive(true);
    radio = &station;
    PlaySong(*songs_.front());
}

void UIViewerShop::PlaySong(DAO::Music_song& wanted) {
    Show(wanted);
    SoundManager::stopMusic();
    AudioCore2& player = AudioCore2::OfScene();
    player.CargarCancion(wanted);
    player.PlayMusic();
    timeCounter_ = 0;
    SetPlaying(true);
    songChanged.Raise();
}

void UIViewerShop::Skip(int by) {
    const auto count = std::ssize(songs_), at = std::ranges::find(songs_, &*song) - songs_.begin();
    PlaySong(*songs_[std::size_t((at + by + count) % count)]);
}

void UIViewerShop::SetPlaying(bool playing) {
    playing_ = playing;
    playPause->icon = playing ? "pause" : "play";
    if (playing)
        AudioCore2::OfScene().UnPauseMusic();
    else
        AudioCore2::OfScene().PauseMusic();
}

void UIViewerShop::Update() {
    if (!playing_ || !AudioCore2::OfScene().IsReady()) return;
    timeCounter_ += Time::RealDelta();
    if (timeCounter_ >= song->Duration) return Skip(1);
    slider->value = timeCounter_ / song->Duration;
}

void UIViewerShop::ClearViewer() {
    GetObject().SetActive(false);
    songChanged.Raise();
}

// When the viewer closes, its song stops and the game's own music plays again.
void UIViewerShop::OnDisable() {
    playing_ = false;
    song = nullptr;
    if (!std::exchange(radio, nullptr) || !Engine::Get() || !Engine::Get()->audioCore) return;
    Engine::Get()->audioCore->StopMusic(false);
    SoundManager::playMusic();
}
