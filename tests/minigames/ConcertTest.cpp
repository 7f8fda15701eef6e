#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Music_song.h"
#include "platform/core/Log.h"
#include "platform/ui/widgets/Popup.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "tests/world/GoingOut.h"
#include "ui/popups/UIMenuConfirmation.h"

TEST_CASE("a concert without notes is called off: the player learns why, is paid back and gets home") {
    LivingHouse life(ChannelType::Music, 5, {"house=1", "concert=0"});
    MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0)->Core_data = "polka_1";
    const float paid = ConcertDAO::getMoneySpent(*DAO::DAOExcel::Concert_data->FillData().back());
    const float before = life.engine().money;

    REQUIRE(LiveUntilScene(life, "Sala_Conciertos_00"));
    UIMenuConfirmation& alert = *UIController::instance->globalAlertPopup;
    REQUIRE(life.LiveUntil([&] { return alert.isVisible(); }, 20));
    CHECK(alert.popup->text.Get().find("Midis/polka_1") != std::string::npos);
    life.LiveSeconds(2);
    alert.OnButtonAccept();

    REQUIRE(LiveUntilScene(life, "habitacio_tavo_house1"));
    CHECK(life.engine().money == doctest::Approx(before + paid));
    platform::ForgetErrors();
}
