// The channel's own screen.
#include <doctest/doctest.h>

#include <algorithm>

#include "data/tables/Channel.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/play/ThingFinder.h"
#include "platform/ui/Interface.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "tests/simulation/LivingHouse.h"

using namespace platform;

static void Click(LivingHouse& house, std::string_view name) {
    house.LiveSeconds(1);
    std::string problem;
    const std::optional<vec2> spot = ThingFinder::FindSpot(name, problem);
    INFO(problem);
    REQUIRE(spot);
    Input::FeedPointer(*spot);
    for (const bool down : {true, false}) {
        Input::FeedMouseButton(Input::MouseButton::Left, down);
        house.Frame();
        Pointer::Update();
    }
}

TEST_CASE("the channel keeps the name that the player types, however the player leaves the field") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto name = [] { return std::string(ChannelDAO::getChannel()->Name); };
    Ui::ShowScreen(EPopup::Channel);
    const auto rename = [&](std::string_view typed) {
        Click(house, "Rename");
        house.LiveSeconds(.2f);
        Input::FeedText(typed);
        house.Frame();
    };
    rename("Socks");
    Click(house, "ToVideos");
    CHECK(name() == "Socks");
    rename("Boots");
    Click(house, "Back");
    CHECK(name() == "Boots");
    Ui::ShowScreen(EPopup::Channel);
    rename("Mittens");
    Ui::HideAllScreens();
    CHECK(name() == "Mittens");
}

TEST_CASE("if no famous rival has a channel, there is no heading for them either") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto famous = ChannelDAO::GetFamousRivals();
    std::erase_if(ChannelDAO::getRankingChannels(), [&](const DAO::Channel* channel) {
        return std::ranges::count(famous, channel->Id_vidstar) > 0;
    });
    Ui::ShowScreen(EPopup::Channel);
    Click(house, "ToRanking");
    house.LiveSeconds(1);
    CHECK(Interface::Find("AllChannels"));
    CHECK_FALSE(Interface::Find(LocaleManager::getLiteral("ranking_famous")));
}
