// The rhythm game of concerts, from the card that explains it to the result. RhythmTrack judges, RhythmScore
// counts, RhythmPanel shows; this keeps them in step with the song, and tells the hall.
#pragma once
#include <memory>
#include <string>

#include "minigames/concert/NoteInput.h"
#include "minigames/concert/RhythmScore.h"
#include "minigames/concert/RhythmTrack.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class AudioCore2;
class Concierto;
class PlayerSoundManager;
class RandomVideoCreator;
class RhythmPanel;
class VideoMakerMusic;

class MiniJuego : public platform::Component {
public:
    static inline platform::Ref<MiniJuego> instance;

    void Awake() override;
    void OnDestroy() override;

    void InicializarDatosDelConcierto();
    void SkipTutorial();
    void Intro(Concierto& place);                 // the hall is ready
    void Press(NoteButton code, bool isRelease);  // a button on the screen
    bool IsRunning() const { return juegoIniciado && !isWaiting_; }
    // At the story's first concert it is the same for everybody, whatever the band chose.
    bool PlaysFirstSong() const { return playsFirstSong_; }
    std::string SongName() const;
    float GetSongTime() const;
    float GetTotalTime() const;

    RhythmTrack track;
    RhythmScore score;
    bool juegoIniciado = false;
    int dificultad = 0;  // to 2

    // ---- Set by its template.
    std::string cancionNarrativa = "blues_1";  // of the first concert
    float gameOverTime = 1;                    // seconds
    platform::Ref<RhythmPanel> panel;
    platform::Ref<PlayerSoundManager> soundConcert;

private:
    platform::Routine Perform();
    platform::Routine CallOff();
    void NoticeFingers();
    platform::Routine Explain();
    platform::Routine TellScoreToBeat();
    platform::Routine CountIn();
    platform::Routine Play();
    platform::Routine WaitOutPause();
    platform::Routine GameOver();
    bool CrearNotas();
    void Inicializar();
    void StartRecording();
    void CheckPuntuacion(const Judgement& judgement);
    bool IsInterrupted() const;

    platform::Ref<AudioCore2> audioCore;
    platform::Ref<Concierto> concertDats;
    Character stateManager;
    NoteInput input_;
    std::shared_ptr<VideoMakerMusic> videoMaker;
    std::shared_ptr<RandomVideoCreator> randomVideoCreator;
    bool anyButtonDown = false, iniciarPopUp = false;
    bool playsFirstSong_ = false;
    bool isWaiting_ = false, stopsTime_ = false;
};
