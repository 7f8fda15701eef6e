// The people of a fair.
#include "characters/people/guests/AI_Segurata.h"
#include "characters/states/social/EventMiniGameController.h"
#include "data/tables/Channel.h"
#include "simulation/channel/ChannelDAO.h"
#include "tests/characters/Company.h"
#include "tests/simulation/Listener.h"
#include "tests/world/GoingOut.h"

namespace {

PlayerStateManager& FindGuest(bool PlayerStateManager::* role) {
    const auto& guests = Game::instance->friends;
    const auto found =
        std::ranges::find_if(guests, [&](const Game::Character& one) { return one && (*one).*role; });
    REQUIRE(found != guests.end());
    return **found;
}

}  // namespace

TEST_SUITE_BEGIN("guests");

TEST_CASE("at a fair, a seller is talked to over the counter, and the guard lets only the famous through") {
    LivingHouse house(ChannelType::Gaming, 5, {"money=500", "event=10"});
    REQUIRE(LiveUntilScene(house, "convenciones1"));
    house.LiveSeconds(5);
    Listener(house).Listen();
    const auto talkWith = [&](PlayerStateManager& guest, ETalkSubject subject) {
        house.engine().vidstar->SetPartyRemainingTime(1);
        house.engine().npc->PerformAction(&house.player(), &guest, EFriendActions::Talk,
                                          guest.GetObject().FindComponent<TPlayer>(), nullptr, subject, 1);
        REQUIRE(house.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 30));
        Listener player(house);
        player.Listen();
        REQUIRE(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()); }, 15));
        return player;
    };

    PlayerStateManager& seller = FindGuest(&PlayerStateManager::sellsStuff);
    const platform::vec3 counter = seller.GetObject().GetPosition();
    CHECK(talkWith(seller, ETalkSubject::BlackMarketConsole)
              .HasHeard("_disco_blackmarket_offer_item_down_console"));
    CHECK(seller.GetObject().GetPosition() == counter);
    seller.maxMinigameScoreInScene = 1000;
    talkWith(seller, ETalkSubject::BlackMarketConsole);
    CHECK(seller.completedQuest == 1);
    CHECK(
        talkWith(seller, ETalkSubject::BlackMarketGame).HasHeard("_disco_blackmarket_offer_item_down_game"));

    PlayerStateManager& star = FindGuest(&PlayerStateManager::isVIP);
    AI_Segurata& guard = FindGuest(&PlayerStateManager::isSegurata).GetObject().NeedComponent<AI_Segurata>();
    guard.objective = AI_Segurata::ObjectiveType::NumFollowers;
    guard.valueObjective = 300;
    for (const int subscribers : {299, 300}) {
        ChannelDAO::getChannel()->Subscribers = subscribers;
        CHECK(
            talkWith(star, ETalkSubject::Fame).HasHeard(subscribers < 300 ? "segurata_no" : "segurata_yes"));
        CHECK(guard.hasAllowedTalk == (subscribers == 300));
    }
}

TEST_SUITE_END();
