// A concert: the player is on stage and plays the rhythm game, or listens.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "world/places/PlaceEvent.h"

class ConciertoInstrumentosSpot;
class ConciertoPublicoSpot;
class TGenericInstrument;
class VidstarController;
namespace DAO {
struct Concert_data;
struct Instrument_data;
struct Music_song;
}  // namespace DAO

class Concierto : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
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
    static MusicBand musicBand;  // of the concert being played; made before one leaves the house
    static void SetConcertData(DAO::Event& event, int kind);
    static void SetdummyConcertData();

    platform::Routine cSetup() override;
    void Update() override;
    void StartConcert();
    void StartConcertCamera();
    void EndConcertCamera();
    void ChangeConcertQuality(int level);
    int GetConcertQuality() const { return concertQuality; }
    void ConcertPlayersPreparedToPlay();
    void initConcertAnimations();
    void EndConcert();
    void ActivarBoost() {}
    void DesActivarBoost() {}

    Node peoplePublicContainer, instrumentSpotsContainer;
    platform::Ref<platform::Animator> camerasAnimator;
    Node firstConcertCamera;
    std::string minigameMusica;  // template of the rhythm game
    std::vector<platform::Ref<ConciertoPublicoSpot>> positionDancers;
    std::vector<platform::Ref<ConciertoInstrumentosSpot>> instrumentSpots;
    std::vector<Character> managersMusics, managersDancers;
    std::vector<platform::Ref<TGenericInstrument>> instruments;
    int concertQuality = 0;  // the crowd's mood, an EConcertQuality
    bool started = false, ended = false;

private:
    float timeCounterNoGameDancers_ = 0, changeTimeNoGameDancers_ = 0;
};
