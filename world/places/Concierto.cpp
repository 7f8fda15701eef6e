#include "world/places/Concierto.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_ConcertPlay.h"
#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Story.h"
#include "minigames/concert/AudioCore2.h"
#include "minigames/concert/MiniJuego.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundSource.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/effects/BoostCamera.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/places/ConciertoInstrumentosSpot.h"
#include "world/places/ConciertoPublicoSpot.h"
#include "world/places/ConciertoSurroundings.h"
#include "world/places/Extras.h"

using namespace platform;

COMPONENT_FROM(Concierto, PlaceEvent, peoplePublicContainer, instrumentSpotsContainer, crowd, camerasAnimator,
               stageLights, firstConcertCamera, minigameMusica)

DAO::OfThisGame<Concierto::MusicBand> Concierto::musicBand;

namespace {

constexpr float showBeginsAfter = 5;  // seconds

void PutOn(PlayerStateManager& character, const SceneObject& spot) {
    character.chrMoveto->Disable();
    character.GetObject().SetPosition(spot.GetPosition());
    character.GetObject().SetTurn(spot.GetTurn());
    character.chrMoveto->MakeAgent();
}

AI_ConcertPlay* BehaviourOf(const PlayerStateManager& musician) {
    return musician.GetObject().GetComponent<AI_ConcertPlay>();
}

float DrawMoodSeconds() {
    return float(Random::Looks().Range(5, 15));
}

}  // namespace

void Concierto::SetConcertData(DAO::Event& event, int kind) {
    MusicBand& band = *musicBand = {.concierto = kind, .evento = &event};
    band.data = ConcertDAO::GetConcertData(event);
    if (!band.data) return LogError("Hemos perdido la entrada del concierto... no la encuentro en la BBDD");
    band.player = ConcertDAO::GetConcertPlayers(*band.data, event.Is_game == 1);
    band.minPlayers = std::max<std::int64_t>(band.data->Min_players, event.Is_game == 1);
    band.instruments = ConcertDAO::GetConcertInstruments(*band.data);
    band.song = ConcertDAO::GetConcertSong(*band.data);
}

bool Concierto::IsPlayedByPlayer() {
    return musicBand->evento && musicBand->evento->Is_game == 1;
}

std::optional<float> Concierto::SecondsPerDay() const {
    const auto& balance = *DAO::DAOExcel::Game_balance;
    return float((IsPlayedByPlayer() ? balance.time_seconds_per_day_concert_mine
                                     : balance.time_seconds_per_day_concert_public)
                     ->Value);
}

// ---- Setting up

Routine Concierto::cSetup() {
    co_await PlaceEvent::cSetup();
    if (auto* surroundings = GetObject().GetComponent<ConciertoSurroundings>()) surroundings->InitChanges();
    const MusicBand& band = *musicBand;
    co_await SetUpBand();
    co_await SetUpAudience();
    if (IsPlayedByPlayer()) {
        PrepareGame();
    } else if (band.song) {
        SoundManager::stopMusic();
        AudioCore2& songs = AudioCore2::OfScene();
        songs.CargarCancion(*band.song);
        // The song may end before the evening does, which waits for a video that the player records there.
        songs.GetObject().NeedComponent<SoundSource>().loop = true;
    }
    PlaySound("crowd");
    ConcertPlayersPreparedToPlay();
}

Routine Concierto::SetUpBand() {
    MusicBand& band = *musicBand;
    const auto spots = instrumentSpotsContainer->FindComponents<ConciertoInstrumentosSpot>();
    for (std::size_t i = 0; i < spots.size(); ++i) {
        Show(spots[i]->GetObject(), std::int64_t(i) < band.minPlayers);
        if (std::int64_t(i) >= band.minPlayers) continue;
        if (i >= band.instruments.size())
            band.instruments.push_back(InstrumentDAO::GetRandomInstrument(band.instruments));
        // A stranger takes the place of a member who is missing, because each instrument belongs to a place.
        const bool comes = i < band.player.size() &&
                           (!IsPlayedByPlayer() || EventBooking::StillComes(band.player[i]->GetID()));
        DAO::Vidstar* const member = comes ? band.player[i]->data : NextGuest();
        if (!member) continue;

        Character musician = Game::instance->player.front();
        if (member != Engine::Get()->vidstar->data) {
            co_await cSpawn(member, "AI_ConcertPlay");
            musician = newcomer;
        }
        if (!musician) continue;
        const DAO::Instrument_data& row = *band.instruments[i];
        const Node object = World::Get().Instantiate("Musica/Instruments/" + row.Name);
        TGenericInstrument& instrument = object->NeedComponent<TGenericInstrument>();
        instrument.instrument = Instrument(std::int64_t(row.Id));
        spots[i]->SetUp(instrument, row.Instrument_size);
        PutOn(*musician, *instrument.trStart);
        band_.push_back({musician, &instrument});
    }
}

Routine Concierto::SetUpAudience() {
    for (auto* spot : peoplePublicContainer->FindComponents<ConciertoPublicoSpot>())
        positionDancers.emplace_back(spot);
    const std::vector<DAO::Vidstar*> along = FriendsAlong();
    const std::size_t companySpot =
        companyNPC ? along.size() + Random::Shared().Index(positionDancers.size() - along.size())
                   : positionDancers.size();
    for (std::size_t i = 0; i < positionDancers.size(); ++i) {
        DAO::Vidstar* guest = NextGuest();
        if (i < along.size()) guest = along[i];
        if (i == companySpot) guest = companyNPC;
        if (!guest || std::ranges::find(people, guest) != people.end()) continue;  // that one is on stage
        co_await cSpawn(guest, "AI_PublicConcert");
        if (!newcomer) continue;
        PlayerStateManager& character = *newcomer;
        PutOn(character, positionDancers[i]->GetObject());
        character.concertPublicSpot = positionDancers[i];
        if (i != companySpot || !musicBand->data) continue;
        character.hasGamePresentation = true;
        character.gamePresentationID = int(musicBand->data->Song);
    }
    if (!musicBand->data || musicBand->data->Id_organizer != ConcertDAO::byThePlayer) co_return;
    for (Extras* extras : crowd->FindComponents<Extras>())
        extras->ShowOnly(std::max(.25f, ConcertDAO::GetShareOfSeatsTaken(*musicBand->data)));
}

void Concierto::PrepareGame() {
    constexpr float daysMore = 5;
    minigame_ = World::Get().Instantiate(minigameMusica).FindComponent<MiniJuego>();
    minigame_->InicializarDatosDelConcierto();
    // Another opening act, which is still to come, keeps its day.
    const auto offer = StoryDAO::GetLastEndingStory(EStoryType::ConcertTelonero);
    if (offer && offer->Param3 == musicBand->evento->Id) {
        offer->Finish_date += daysMore;
        offer->Save();
    }
}

void Concierto::ConcertPlayersPreparedToPlay() {
    for (const auto& [musician, instrument] : band_)
        if (AI_ConcertPlay* behaviour = BehaviourOf(*musician))
            behaviour->SetInstrument(instrument.Get());
        else
            musician->BeginNow({EOrderActions::OA_None, musician, Ref<TObject>(instrument.Get())},
                               EPlayerStates::PS_PlayMusic, EPlayerActions::PA_PlayMusic);
}

void Concierto::PlaySound(std::string_view name) {  // sounds of the crowd, which come from all sides
    GetObject().NeedComponent<PlayerSoundManager>().playSoundDelay(name, 0, true);
}

// ---- The show

void Concierto::Update() {
    if (!Game::instance || Game::instance->loading || ended) return;
    if (!std::exchange(started, true)) {
        CallLater(showBeginsAfter, [this] { StartConcert(); });
        untilMoodChanges_ = DrawMoodSeconds();
        return StartConcertCamera();
    }
    if (IsPlayedByPlayer() || (untilMoodChanges_ -= Time::Delta()) > 0) return;
    untilMoodChanges_ = DrawMoodSeconds();
    ChangeConcertQuality(
        Random::Looks().Range(int(EConcertQuality::Bad), int(EConcertQuality::Excellent) + 1));
}

void Concierto::StartConcertCamera() {
    if (RunsOut()) return Game::instance->cameras->SetMainCamera();
    Show(camerasAnimator, true);
    Game::instance->cameras->SetCamera(firstConcertCamera->GetComponent<Camera>());
}

void Concierto::StartConcert() {
    if (!minigame_) {
        AudioCore2::OfScene().PlayMusic();
        return initConcertAnimations();
    }
    camerasAnimator->SetTrigger("Intro");
    minigame_->Intro(*this);
}

void Concierto::initConcertAnimations() {
    for (const auto& [musician, instrument] : band_)
        if (AI_ConcertPlay* behaviour = BehaviourOf(*musician))
            behaviour->StartPlaying();
        else
            musician->AnimatorSetTrigger("startConcert");
    GetObject().NeedComponent<PlayerSoundManager>().stopSound("crowd");
    ChangeConcertQuality(int(EConcertQuality::Good));
}

void Concierto::ChangeConcertQuality(int level) {
    static constexpr std::string_view moves[] = {"listen", "crowd_boo", "crowd_sway", "crowd_jump"};
    if (level == std::exchange(concertQuality, level)) return;
    for (const Ref<ConciertoPublicoSpot>& spot : positionDancers) spot->concertQuality = level;
    for (Extras* extras : crowd->FindComponents<Extras>()) extras->Do(moves[level]);
    stageLights->SetWhole("mood", level);
}

void Concierto::ActivarBoost() {
    firstConcertCamera->NeedComponent<BoostCamera>().ActivarBoost();
}
void Concierto::DesActivarBoost() {
    firstConcertCamera->NeedComponent<BoostCamera>().DesActivarBoost();
}

void Concierto::EndConcert() {
    using enum EConcertQuality;
    using Mark = ConcertDAO::ConcertMark;
    if (std::exchange(ended, true)) return;
    if (IsPlayedByPlayer()) {
        DesActivarBoost();
        camerasAnimator->SetTrigger("End");
        const Mark mark = ConcertDAO::GetMarkOf(float(minigame_->score.puntosTotales));
        ChangeConcertQuality(int(mark <= Mark::D ? Bad : mark <= Mark::A ? Good : Excellent));
        PlaySound(mark <= Mark::D ? "applause_boo" : "applause");
    } else {
        AudioCore2::OfScene().StopMusic(false);
    }
    SoundManager::playMusic();
    for (const auto& [musician, instrument] : band_)
        if (AI_ConcertPlay* behaviour = BehaviourOf(*musician)) {
            behaviour->StopPlaying();
            musician->AnimatorSetInteger("ConcertLike", concertQuality);
        } else {
            musician->BeginNow({EOrderActions::OA_None, musician, Ref<TObject>(instrument.Get())},
                               EPlayerStates::PS_EndConcertPlayer, EPlayerActions::PA_EndConcertPlayer);
        }
    // After the player's own concert, the concert's camera stays in use, and shows the musicians: they bow or
    // wave, or they look sorry if the concert was bad.
    if (!IsPlayedByPlayer()) Game::instance->cameras->SetMainCamera();
}
