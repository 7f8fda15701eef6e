#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Music_song.h"
#include "minigames/concert/MiniJuego.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/sound/SoundOutput.h"
#include "platform/ui/widgets/Popup.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "tests/world/GoingOut.h"
#include "ui/popups/UIMenuConfirmation.h"

using namespace platform;

TEST_CASE("a concert has no pointer, but the pause over it does") {
    SoundOutput::Open(true);
    {
        LivingHouse life(ChannelType::Music, 5, {"house=1", "concert=0"});
        REQUIRE(LiveUntilScene(life, "Sala_Conciertos_00"));
        const auto begins = [] {
            SoundOutput::Update(LivingHouse::step);
            if (MiniJuego::instance) MiniJuego::instance->SkipTutorial();
            return MiniJuego::instance && MiniJuego::instance->juegoIniciado;
        };
        REQUIRE(life.LiveUntil(begins, 60));
        life.LiveSeconds(1);
        CHECK_FALSE(Input::IsCursorShown());
        UIController::instance->ShowPause();
        life.LiveSeconds(1);
        CHECK(Input::IsCursorShown());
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
