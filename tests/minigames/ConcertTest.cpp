#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Vidstar.h"
#include "minigames/concert/AudioCore2.h"
#include "minigames/concert/MiniJuego.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/SoundSource.h"
#include "platform/ui/widgets/Popup.h"
#include "services/sound/SoundManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/cards/RandomVideoCreator.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/recording/UIVideoCardsGame.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

static void GoOnStage(LivingHouse& life) {
    REQUIRE(LiveUntilScene(life, "Sala_Conciertos_00"));
    const auto begins = [] {
        SoundOutput::Update(LivingHouse::step);
        if (MiniJuego::instance) MiniJuego::instance->SkipTutorial();
        return MiniJuego::instance && MiniJuego::instance->juegoIniciado;
    };
    REQUIRE(life.LiveUntil(begins, 60));
}

TEST_CASE("a concert has no pointer, but the pause over it does") {
    SoundOutput::Open(true);
    {
        LivingHouse life(ChannelType::Music, 5, {"house=1", "concert=0"});
        GoOnStage(life);
        life.LiveSeconds(1);
        CHECK_FALSE(Input::IsCursorShown());
        UIController::instance->ShowPause();
        life.LiveSeconds(1);
        CHECK(Input::IsCursorShown());
    }
    SoundOutput::Close();
}

TEST_CASE("a concert is paid as soon as it is over, also if the game is closed before the result opens") {
    SoundOutput::Open(true);
    {
        LivingHouse life(ChannelType::Music, 5, {"house=1", "level=8", "subs=12000", "song=1", "concert=0"});
        GoOnStage(life);
        const float money = life.engine().Money();
        const std::int64_t fans = ChannelDAO::getChannel()->Subscribers;
        MiniJuego::instance->score.puntosTotales = RhythmScore::maxScore;
        MiniJuego::instance->track.bolas.clear();  // that was the last note
        REQUIRE(life.LiveUntil([&] { return life.engine().eventController->IsOver(); }, 20));
        life.GoOnFrom(life.Save());
        CHECK(life.engine().Money() > money);
        CHECK(ChannelDAO::getChannel()->Subscribers > fans);
    }
    SoundOutput::Close();
}

TEST_CASE("a concert without notes is called off: the player learns why, is paid back and gets home") {
    static std::string errors;
    [[maybe_unused]] static const bool listens = (AddLogListener([](LogLevel level, const std::string& line) {
                                                      if (level == LogLevel::Error) errors += line;
                                                  }),
                                                  true);
    LivingHouse life(ChannelType::Music, 5, {"house=1", "concert=0"});
    std::string clip = "polka_1", complaint = "polka_1_1.txt: the song or its notes are missing";
    SUBCASE("there is no such song") {}
    SUBCASE("its chart is broken") {
        REQUIRE(Files::Write(Files::Data() / "polka_1.notes",
                             "tempo 120\npart tune: Piano\nsection all\ntune: C4:4\nplay all\n"));
        REQUIRE(Files::Write(Files::Data() / "polka_1_1.txt", "3#0|\n4#0|\nsoon#0|"));
        clip = (std::filesystem::relative(Files::Data(), Files::Assets() / "Midis") / clip).string();
        complaint = "polka_1_1.txt: line 3";
    }
    MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0)->Core_data = clip;
    errors.clear();
    const float paid = ConcertDAO::getMoneySpent(*DAO::DAOExcel::Concert_data->FillData().back());
    const float before = life.engine().Money();

    REQUIRE(LiveUntilScene(life, "Sala_Conciertos_00"));
    UIMenuConfirmation& alert = *UIController::instance->globalAlertPopup;
    REQUIRE(life.LiveUntil([&] { return alert.isVisible(); }, 20));
    CHECK(alert.popup->text.Get().find("polka_1_1.txt") != std::string::npos);
    CHECK_MESSAGE(errors.find(complaint) != std::string::npos, errors);
    life.LiveSeconds(2);
    alert.OnButtonAccept();

    REQUIRE(LiveUntilScene(life, "habitacio_tavo_house1"));
    CHECK(life.engine().Money() == doctest::Approx(before + paid));
    platform::ForgetErrors();
}

TEST_CASE("the film of a concert is kept once the concert is over: until then, both begin again") {
    for (const bool isOver : {false, true}) {
        CAPTURE(isOver);
        LivingHouse life(ChannelType::Music, 5,
                         {"house=1", "level=8", "subs=12000", "song=1", "concert=0", "filmed=1"});
        REQUIRE(LiveUntilScene(life, "Sala_Conciertos_00"));
        DAO::Music_song* const song = MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
        const auto film = std::make_shared<VideoMakerMusic>(
            VideoType::Concert, ChannelDAO::getChannel()->Id, life.engine().vidstar->GetID(), song,
            InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased).at(0), int(song->Id_genre));
        RandomVideoCreator::Record(film);
        Videos::AddClip(*film);
        std::string saved = life.Save();
        if (isOver) {
            life.engine().eventController->End();
            saved = life.Save();
        }
        life.GoOnFrom(saved);
        CHECK(life.engine().videoMaker.size() == std::size_t(isOver));
    }
}

TEST_CASE("a band plays on after somebody in the crowd has filmed a vlog") {
    SoundOutput::Open(true, true);
    {
        LivingHouse life(ChannelType::Music, 5,
                         {"house=2", "level=14", "money=3000", "listens=1", "learnt=1"});
        REQUIRE(LiveUntilScene(life, "Sala_Conciertos_01"));
        while (!AudioCore2::OfScene().IsReady()) life.Frame();  // making the music takes a few seconds
        const auto plays = [] {
            Ui::HideAllPopups();  // they stop the music
            return AudioCore2::OfScene().IsPlaying();
        };
        REQUIRE(life.LiveUntil(plays, 20));
        life.player().GetObject().FindComponent<TPlayer>()->RecordVLog();
        REQUIRE(life.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame); }, 60));
        Videos::AddClip(*life.engine().GetMyVidstarWorkingVideo());
        World::Get().FindComponent<UIVideoCardsGame>()->ButtonNext();
        life.LiveSeconds(1);
        CHECK(life.LiveUntil(plays, 5));
        CHECK_FALSE(SoundManager::isMusicPlaying());

        AudioCore2& songs = AudioCore2::OfScene();
        songs.GetObject().NeedComponent<SoundSource>().SetSeconds(songs.GetLength() - .5f);
        const auto beginsAgain = [&] {
            SoundOutput::Update(LivingHouse::step);
            return plays() && songs.GetPosition() < 1;
        };
        CHECK(life.LiveUntil(beginsAgain, 5));
    }
    SoundOutput::Close();
}
