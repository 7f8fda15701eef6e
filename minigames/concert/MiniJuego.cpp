#include "minigames/concert/MiniJuego.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "minigames/concert/AudioCore2.h"
#include "minigames/concert/RhythmPanel.h"
#include "minigames/touch/MinigameConciertoHandler.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/input/Stroke.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertTakings.h"
#include "simulation/narrative/FestivalLine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaMusic.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EveningPay.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/cards/RandomVideoCreator.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/input/UIBoxCursorPad.h"
#include "world/places/Concierto.h"

using namespace platform;

COMPONENT(MiniJuego, cancionNarrativa, gameOverTime, panel, soundConcert)

static Concierto::MusicBand& Band() {
    return *Concierto::musicBand;
}

void MiniJuego::Awake() {
    instance = this;
    Listen(track.judged, [this](const Judgement& judgement) { CheckPuntuacion(judgement); });
}

void MiniJuego::OnDestroy() {
    if (stopsTime_) Time::SetScale(1);
}

float MiniJuego::GetSongTime() const {
    return audioCore->GetPosition();
}
float MiniJuego::GetTotalTime() const {
    return std::min(audioCore->GetLength(), BeatChart::latest);
}

// ---- Before the song.

void MiniJuego::InicializarDatosDelConcierto() {
    audioCore = &AudioCore2::OfScene();
    const Ref<Engine> engine = Engine::Get();
    const auto firstConcert = std::int64_t(NarrativaMusic::EPaso::Casa1_ConciertoFin);
    playsFirstSong_ = !engine || !engine->narrativa->IsPasoCompleted(firstConcert) || !Band().song;
    dificultad = playsFirstSong_ ? 0 : int(Band().data->Difficulty);
    playsFirstSong_ ? audioCore->CargarCancion(cancionNarrativa) : audioCore->CargarCancion(*Band().song);
    for (auto* handler : GetObject().FindComponents<MinigameConciertoHandler>())
        handler->SetMiniJuegoConcierto(this);
    StartRoutine(CrearNotas() ? Perform() : CallOff());
}

std::string MiniJuego::SongName() const {
    return playsFirstSong_ ? LocaleManager::getLiteral("concert_first_song") : Band().song->Name;
}

bool MiniJuego::CrearNotas() {
    try {
        const std::optional<std::string> chart = audioCore->GetCurrentSongData();
        if (!chart) throw std::runtime_error("the song or its notes are missing");
        track.CrearNotas(BeatChart::Read(*chart), dificultad, Random::Shared());
        if (track.bolas.empty()) throw std::runtime_error("there is no note between 2 and 120 seconds");
        return true;
    } catch (const std::runtime_error& error) {
        LogError(audioCore->GetChartFile(), ": ", error.what());
        return false;
    }
}

// Called if the song or its notes can't be used: the player gets the money back, and goes home.
Routine MiniJuego::CallOff() {
    co_await Until([] { return !UILoading::instance().IsShowing(); });
    if (!Engine::Get()) co_return;
    if (Band().evento) Place::MarkAttended(*Band().evento);
    // End the evening. Otherwise, loading a save would open the concert and pay the money back again.
    Engine::Get()->eventController->End({.money = Band().data ? ConcertDAO::getMoneySpent(*Band().data) : 0});
    Ui::ShowAlertPopup(LocaleManager::getLiteral("concert_called_off", "file", audioCore->GetChartFile()),
                       [](bool) { Concierto::GoHome(); });
}

Routine MiniJuego::Perform() {
    co_await Explain();
    co_await TellScoreToBeat();
    const std::size_t hall = Band().evento ? ConcertDAO::GetHall(*Band().evento) : std::size_t(dificultad);
    soundConcert->playSoundDelay(Join("aplauso_entrada_nivel", hall + 1), 0, true);
    co_await Until([this] { return audioCore->IsReady() && (concertDats || !Game::instance); });
    panel->Begin(SongName(), Band().data ? Band().data->Score_to_beat : 0);
    panel->ShowTime(track, 0, GetTotalTime());
    SoundManager::stopMusic();
    co_await Seconds(1);
    co_await CountIn();
    Inicializar();
    co_await Play();
    co_await GameOver();
}

Routine MiniJuego::Explain() {
    UIBoxCursorPad::ShowInScene(false);  // the gamepad's cursor has nothing to point at
    panel->ShowTutorial(dificultad);
    co_await Until([] { return !UILoading::instance().IsShowing(); });
    co_await Seconds(1);
    stopsTime_ = true;
    while (!anyButtonDown) {
        if (!Ui::IsPauseActive()) Time::SetScale(0);  // time stands still until the card has been read
        if (std::ranges::any_of(Input::Strokes(), &Input::Stroke::isDown)) SkipTutorial();
        NoticeFingers();
        co_await NextFrame();
    }
    stopsTime_ = false;
    Time::SetScale(1);
    panel->HideTutorial();
}

// After the first touch, mouse clicks no longer count, and the touch buttons are shown during the song.
void MiniJuego::NoticeFingers() {
    if (Input::Touches().empty() || !std::exchange(input_.usesMouse, false)) return;
    Show(panel->touchButtons, juegoIniciado);
}

void MiniJuego::Intro(Concierto& place) {
    concertDats = &place;
}

void MiniJuego::SkipTutorial() {
    if (!Ui::IsScreenLoadedAndActive(EPopup::Options) && !Ui::IsPauseActive()) anyButtonDown = true;
}

Routine MiniJuego::TellScoreToBeat() {
    if (!Band().data || Band().data->Score_to_beat <= 0) co_return;
    const Ref<VidstarController> rival = FestivalLine::GetRival();
    const std::string text =
        LocaleManager::getLiteral("narrativa_superar_puntuacion_festival", "puntos_concierto",
                                  LocaleManager::formatNumber(Band().data->Score_to_beat), "name_vidstar_2",
                                  rival ? rival->name() : "");
    const auto seen = [self = Ref<MiniJuego>(this)](bool) {
        if (self) self->iniciarPopUp = true;
        UIController::instance->resetEnMinijuego();
    };
    const Ref<VidstarController> speaker = Narrativa::GetVidstarController();
    Ui::Say({.title = speaker ? speaker->name() : "",
             .text = text,
             .face = speaker.Get(),
             .answered = seen,
             .isForContest = true});
    co_await Until([this] { return iniciarPopUp; });
}

// The drumsticks click four times, in the tempo of the song.
Routine MiniJuego::CountIn() {
    const float beat = audioCore->GetBeat();
    for (int count = 3; count >= 0; --count) {
        SoundManager::playSound("drumsticks");
        panel->Announce(count > 0 ? std::to_string(count) : LocaleManager::getLiteral("rhythm_go"));
        co_await Seconds(beat);
    }
}

void MiniJuego::Inicializar() {
    if (Game::instance)
        stateManager = Game::instance->GetPlayerFromId(Engine::Get()->vidstarSelected(), true);
    score.initScore(int(track.bolas.size()));
    Show(panel->touchButtons, !input_.usesMouse);
    audioCore->PlayMusic();
    juegoIniciado = true;
    if (concertDats) concertDats->initConcertAnimations();
    if (Band().data && Band().data->Recorded == 1) StartRecording();
}

void MiniJuego::StartRecording() {
    if (!Band().song || Band().instruments.empty()) return;
    videoMaker = std::make_shared<VideoMakerMusic>(VideoType::Concert, ChannelDAO::getChannel()->Id,
                                                   Engine::Get()->vidstar->GetID(), Band().song,
                                                   Band().instruments.front(), int(Band().song->Id_genre));
    randomVideoCreator = RandomVideoCreator::Record(videoMaker);
}

// ---- The song.

bool MiniJuego::IsInterrupted() const {
    const Ref<Engine> engine = Engine::Get();
    return !Devices::HasFocus() || Time::Scale() == 0 || Ui::IsPauseActive() ||
           (engine && engine->game_paused);
}

Routine MiniJuego::Play() {
    while (!track.bolas.empty()) {
        co_await NextFrame();
        if (Input::WasPressed(Key::Escape) || Input::WasPressed(PadButton::Start)) {
            audioCore->PauseMusic();
            co_await NextFrame();  // else the same key press would close the pause again
            UIController::instance->ShowPause();
        }
        while (IsInterrupted() || audioCore->isMusicPaused) co_await WaitOutPause();
        const float songTime = GetSongTime();
        if (!audioCore->IsPlaying() || songTime >= BeatChart::latest) break;
        NoticeFingers();
        input_.Play(track, songTime);
        track.MoveTo(songTime);
        panel->ShowTime(track, songTime, GetTotalTime());
    }
}

// Stops the song until the pause is over, and shows the countdown again before the song goes on.
Routine MiniJuego::WaitOutPause() {
    isWaiting_ = true;
    audioCore->PauseMusic();
    co_await Until([this] { return !IsInterrupted(); });
    audioCore->PauseMusic();  // again, because the end of the pause has resumed it
    co_await CountIn();
    if (!IsInterrupted()) audioCore->UnPauseMusic();
    isWaiting_ = false;
}

void MiniJuego::Press(NoteButton code, bool isRelease) {
    if (IsRunning()) track.EnviarPulsacion(code, isRelease, GetSongTime() - Time::RealDelta() / 2);
}

void MiniJuego::CheckPuntuacion(const Judgement& judgement) {
    constexpr int streakToShowOff = 10;
    if (!judgement.IsHit()) SoundManager::playSound("carta_ko");
    const RhythmScore::Crowd crowd = score.CheckPuntuacion(judgement);
    if (!crowd.sound.empty()) soundConcert->playSound(crowd.sound);
    panel->ShowJudgement(judgement, track, score);
    if (stateManager && judgement.streak > streakToShowOff)
        stateManager->AnimatorSetTrigger("boost");
    else if (stateManager)
        stateManager->AnimatorResetTrigger("boost");
    if (concertDats) {
        if (crowd.mood) concertDats->ChangeConcertQuality(*crowd.mood);
        if (track.estadoDelCombo == RhythmTrack::topComboLevel)
            concertDats->ActivarBoost();
        else
            concertDats->DesActivarBoost();
    }
    if (randomVideoCreator) randomVideoCreator->addNewRandomClipMusic(score.Share());
}

// ---- After the song.

Routine MiniJuego::GameOver() {
    juegoIniciado = false;
    panel->End();
    audioCore->FadeOut();
    audioCore->StopMusic(true);
    if (concertDats) concertDats->EndConcert();
    if (Band().data) {
        Band().data->Score = float(score.puntosTotales);
        Band().data->Save();
    } else {
        LogError("hemos perdido la entrada y no podemos guardar la puntuacion.");
    }
    if (videoMaker && videoMaker->clips.empty())
        Engine::Get()->pendingWorkingVideoMaker = nullptr;
    else if (videoMaker)
        videoMaker->data->Live_interest = score.Share() * 100;
    co_await Seconds(gameOverTime);
    const ConcertTakings takings = Band().data ? ConcertDAO::GetTakings(*Band().data) : ConcertTakings();
    if (concertDats) concertDats->CountAsDone(takings.Pay());
    Ui::ShowScreen(takings);
}
