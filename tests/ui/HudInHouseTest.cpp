// The HUD over the real house: what it shows is true, and every click gets an answer.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Notificaciones.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/notifications/UINotificationsManager.h"

using namespace platform;

namespace {

bool IsTold(UINotification::EType news) {
    return UIController::instance->uiNotificationsManager->notification->IsNotificationActive(news);
}

}  // namespace

TEST_SUITE_BEGIN("hud");

TEST_CASE("a screen that isn't in the game says so, for a moment, and life goes on") {
    LivingHouse house(ChannelType::Gaming);
    const std::size_t kept = DAO::DAOExcel::Notificaciones->size();
    UIController::instance->ShowScreen(EPopup::MiniGames);
    house.LiveSeconds(1);
    CHECK(IsTold(UINotification::EType::NOT_YET));
    CHECK_FALSE(house.engine().game_paused);
    house.LiveSeconds(5);
    CHECK_FALSE(IsTold(UINotification::EType::NOT_YET));
    CHECK(DAO::DAOExcel::Notificaciones->size() == kept);
}
