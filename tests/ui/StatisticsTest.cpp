// The channel's page of statistics.
#include <doctest/doctest.h>

#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Chart.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/EPopup.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/video/makers/VideoMaker.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/channel/UIChannelScreen.h"
#include "ui/channel/UIChannelScreenSectionStats.h"
#include "ui/channel/UIGraphicBar.h"
#include "ui/framework/UIController.h"

TEST_CASE("the statistics show today's new figures, and keep the chosen video while there are none") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=3", "level=25", "quiet=1", "later=20", "games=3", "history=10"});
    Ui::ShowScreen(ChannelPage{});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::Channel); }, 5));
    const auto& screen = dynamic_cast<UIChannelScreen&>(*UIController::instance->GetScreen(EPopup::Channel));
    const auto& page = *screen.GetObject().FindComponent<UIChannelScreenSectionStats>();
    const auto comeBack = [&] {
        for (const int tab : {3, 2}) {
            screen.ButtonsTabs->Pick(tab);
            house.LiveSeconds(1);
        }
    };
    comeBack();
    page.graph->Choose(1);
    comeBack();
    CHECK(page.graph->GetChosen() == 1);

    DAO::Video& newest = *VideoMaker::GetVideosDone(ChannelDAO::getChannel()->Id, 1).front();
    newest.Views += 1000;
    comeBack();
    CHECK(page.chosenBar->videoData->text.Get() == LocaleManager::formatNumber(newest.Views));
}
