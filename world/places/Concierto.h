// A concert: the player is on stage and plays the rhythm game, or listens.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "data/OfThisGame.h"
#include "platform/core/Enum.h"
#include "world/places/PlaceEvent.h"

class ConciertoInstrumentosSpot;
class ConciertoPublicoSpot;
class MiniJuego;
class TGenericInstrument;
class VidstarController;
namespace DAO {
struct Concert_data;
struct Instrument_data;
struct Music_song;
}  // namespace DAO

class Concierto : public PlaceEvent {
public:
    ENUM_IN_CLASS(EConcertQuality, int, None, Bad, Good, Excellent)

    struct MusicBand {
        int concierto = 0;  // the kind of event
        DAO::Concert_data* data = nullptr;
        std::int64_t minPlayers = 0;
        std::vector<platform::Ref<VidstarController>> player;
        std::vector<const DAO::Instrument_data*> instruments;
        DAO::Music_song* song = nullptr;
        DAO::Event* evento = nullptr;
    };
    static DAO::OfThisGame<MusicBand>
        musicBand;  // of the concert being played; made before one leaves the house
    static void SetConcertData(DAO::Event& event, int kind);
    static bool IsPlayedByPlayer();

    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override;
    void Update() override;
    void ChangeConcertQuality(int level);
    void ActivarBoost();  // the player's combo is at its top
    void DesActivarBoost();
    int GetConcertQuality() const { return concertQuality; }
    void initConcertAnimations();
    void EndConcert();

    // ---- Set by its scene.
    Node peoplePublicContainer, instrumentSpotsContainer;
    Node crowd;  // the Extras behind those with a name
    platform::Ref<platform::Animator> camerasAnimator, stageLights;
    Node firstConcertCamera;
    std::string minigameMusica;  // template of the rhythm game

protected:
    void OnEventEnds() override { EndConcert(); }
    bool CountsAtItsEnd() const override { return IsPlayedByPlayer(); }

private:
    struct Musician {
        Character character;
        platform::Ref<TGenericInstrument> instrument;
    };

    platform::Routine SetUpBand();
    platform::Routine SetUpAudience();
    void PrepareGame();
    void ConcertPlayersPreparedToPlay();
    void StartConcert();
    void StartConcertCamera();
    void PlaySound(std::string_view name);

    std::vector<Musician> band_;
    std::vector<platform::Ref<ConciertoPublicoSpot>> positionDancers;
    platform::Ref<MiniJuego> minigame_;
    int concertQuality = 0;  // the crowd's mood, an EConcertQuality
    bool started = false, ended = false;
    float untilMoodChanges_ = 0;  // seconds; only where the player listens
};
