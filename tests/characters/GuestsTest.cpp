// The guests at a fair and in a foyer.
#include <glm/geometric.hpp>

#include "characters/people/behaviours/AI_FollowPlayer.h"
#include "characters/people/guests/AI_Photocall.h"
#include "characters/people/guests/AI_ProVidstar.h"
#include "characters/people/guests/AI_Segurata.h"
#include "characters/people/guests/Seller.h"
#include "characters/people/visitors/AI_IntruderPlay.h"
#include "characters/states/social/EventMiniGameController.h"
#include "data/tables/Channel.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Video.h"
#include "platform/animation/Animator.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/Popup.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "tests/characters/Company.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "world/objects/ways/TFloor.h"
#include "world/places/PlaceEvent.h"

namespace {

template <class Role>
PlayerStateManager& FindGuest(Role PlayerStateManager::* role) {
    const auto& guests = Game::instance->friends;
    const auto found =
        std::ranges::find_if(guests, [&](const Game::Character& one) { return one && bool((*one).*role); });
    REQUIRE(found != guests.end());
    return **found;
}

// Hears the talk to its end, and says yes to everything.
Listener Hear(LivingHouse& house) {
    REQUIRE(house.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 30));
    Listener player(house);
    player.Listen();
    REQUIRE(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()); }, 15));
    return player;
}

Listener Talk(LivingHouse& house, PlayerStateManager& guest, ETalkSubject subject) {
    house.engine().npc->PerformAction(&house.player(), &guest, EFriendActions::Talk,
                                      guest.GetObject().FindComponent<TPlayer>(), nullptr, subject, 1);
    return Hear(house);
}

bool Offers(LivingHouse& house, PlayerStateManager& guest, std::string_view key) {
    UISpawner::RemoveMenu(-1);
    house.Frame();
    guest.GetObject().FindComponent<TPlayer>()->ClickedObject(guest.GetObject().GetPosition());
    house.LiveSeconds(.4f);
    const UICircularMenu* menu = UISpawner::GetActiveMenu();
    REQUIRE(menu);
    return std::ranges::any_of(
        menu->GetObject().FindComponents<MenuPill>(false), [&](const MenuPill* option) {
            return option->interactable && std::string_view(option->text) == LocaleManager::getLiteral(key);
        });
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
        return Talk(house, guest, subject);
    };

    PlayerStateManager& seller = FindGuest(&PlayerStateManager::seller);
    const platform::vec3 counter = seller.GetObject().GetPosition();
    CHECK(talkWith(seller, ETalkSubject::BlackMarketConsole)
              .HasHeard("_disco_blackmarket_offer_item_down_console"));
    CHECK(seller.GetObject().GetPosition() == counter);

    // Another seller offers the same console. After the sale, this offer must end, too.
    Seller& other = FindGuest(&PlayerStateManager::isVIP).GetObject().AddComponent<Seller>();
    other.consoleForSell = seller.seller->consoleForSell;
    other.eventMinigameController.push_back(std::make_unique<EventMiniGameController>());
    other.eventMinigameController.front()->subject = ETalkSubject::BlackMarketConsole;
    seller.maxMinigameScoreInScene = 1000;
    talkWith(seller, ETalkSubject::BlackMarketConsole);
    CHECK(seller.seller->completedQuest == 1);
    CHECK(other.eventMinigameController.empty());
    CHECK(
        talkWith(seller, ETalkSubject::BlackMarketGame).HasHeard("_disco_blackmarket_offer_item_down_game"));

    PlayerStateManager& star = FindGuest(&PlayerStateManager::isVIP);
    AI_Segurata& guard = FindGuest(&PlayerStateManager::isSegurata).GetObject().NeedComponent<AI_Segurata>();
    guard.objective = AI_Segurata::ObjectiveType::NumFollowers;
    guard.valueObjective = 300;
    ChannelDAO::getChannel()->Subscribers = 299;
    star.GetObject().FindComponent<TPlayer>()->RecordInterview();
    REQUIRE(house.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 30));
    Listener(house).Listen();
    CHECK_FALSE(house.engine().GetMyVidstarWorkingVideo());  // the guard hasn't allowed the interview
    CHECK_FALSE(house.engine().pendingWorkingVideoMaker);

    for (const int subscribers : {299, 300}) {
        ChannelDAO::getChannel()->Subscribers = subscribers;
        CHECK(bool(star.GetObject().NeedComponent<AI_ProVidstar>().WhyNotMeet()) == subscribers < 300);
        CHECK(
            talkWith(star, ETalkSubject::Fame).HasHeard(subscribers < 300 ? "segurata_no" : "segurata_yes"));
        CHECK(guard.hasAllowedTalk == (subscribers == 300));
    }
}

TEST_CASE("at a fair, nobody waves at the player who has only a console to sell that the player owns") {
    LivingHouse house(ChannelType::Gaming, 5, {"event=10"});
    for (const auto* console : GamingPlatformDAO::GetRetroNotOwned())
        GamingPlatformDAO::PurchaseConsoleImmeadiate(console->Id, 0);
    REQUIRE(LiveUntilScene(house, "convenciones1"));
    for (const Game::Character& one : Game::instance->friends) {
        if (!one->seller) continue;
        const bool sells = !one->GetObject().FindComponent<TPlayer>()->OptionsNow().empty();
        CHECK(sells == (one->seller->sellType != 1));
        CHECK(bool(one->goAlertSign) == sells);
    }
}

TEST_CASE("while an order to talk to a seller waits, there can't be a second one") {
    LivingHouse house(ChannelType::Gaming, 5, {"money=500", "event=10"});
    REQUIRE(LiveUntilScene(house, "convenciones1"));
    TPlayer& seller = *FindGuest(&PlayerStateManager::seller).GetObject().FindComponent<TPlayer>();
    const auto canOrder = [&] { return seller.OptionsNow().at(0).interactable; };
    CHECK(canOrder());
    seller.OnActionClicked(seller.OptionsNow().at(0).id);
    CHECK_FALSE(canOrder());
    house.player().CancelAllOrders();
    CHECK(canOrder());
}

TEST_CASE("after an invitation to a boat, others still talk about boats") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "event=1"});
    REQUIRE(LiveUntilScene(house, "discoteca", 90));
    Listener(house).Listen();
    PlaceEvent::AskedToGoToYatch = true;
    const auto& guests = Game::instance->friends;
    const auto guest =
        std::ranges::find_if(guests, [](const Game::Character& one) { return one->vidstar && !one->seller; });
    REQUIRE(guest != guests.end());
    TPlayer& menu = *(*guest)->GetObject().FindComponent<TPlayer>();
    (*guest)->subs = {ETalkSubject::Yatch};
    menu.subjectValues = {{ETalkSubject::Yatch, 1}};
    const auto options = menu.OptionsNow();
    const auto boats = std::ranges::find(options, int(ETalkSubject::Yatch), &MenuData::talkSubject);
    REQUIRE(boats != options.end());
    menu.OnActionClicked(boats->id);
    CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_Talk));
}

TEST_CASE("who leaves the game at the launch of a console and comes again isn't given a second game") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "launch=0"});
    const auto gamesAfterAsking = [&] {
        REQUIRE(LiveUntilScene(house, "Photocall Eventos", 200));
        Listener(house).Listen();
        const auto& party = dynamic_cast<PlaceEvent&>(*Game::instance->place);
        Talk(house, *Game::instance->GetPlayerInSceneWithId(party.companyNPC->Id),
             ETalkSubject::GamePresentation);
        return GamingGamesOwnedDAO::GetGamesOwned().size();
    };
    const std::size_t before = GamingGamesOwnedDAO::GetGamesOwned().size();
    CHECK(gamesAfterAsking() == before + 1);
    house.GoOnFrom(house.Save());
    CHECK(gamesAfterAsking() == before + 1);
}

TEST_CASE("in a foyer there are presents and boats, and who was talked to mingles again") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "launch=1", "roles=1"});
    REQUIRE(LiveUntilScene(house, "Photocall Eventos", 200));
    house.LiveSeconds(5);
    Listener(house).Listen();

    PlayerStateManager& rex = FindGuest(&PlayerStateManager::hasGamePresentation);
    const auto askForGame = [&] { rex.GetObject().FindComponents<TPlayer>().back()->OnActionClicked(10000); };
    askForGame();
    CHECK_FALSE(Offers(house, rex, "_special_action_ask_game"));  // it is planned
    house.player().CancelAllOrders();
    CHECK(Offers(house, rex, "_special_action_ask_game"));
    UISpawner::RemoveMenu(-1);
    askForGame();
    CHECK(Hear(house).HasHeard("_special_action_ask_game_message"));
    CHECK_FALSE(Offers(house, rex, "_special_action_ask_game"));  // also if another part of Rex is clicked
    UISpawner::RemoveMenu(-1);
    CHECK(GamingGamesOwnedDAO::isGameOwned(rex.gamePresentationID) == PuchaseState::Delivering);

    Listener(house).Listen();  // Rex says goodbye

    // The player's `targetPlayer` is still Rex from the last talk. Rex must talk to others all the same.
    AI_Photocall& mind = rex.GetObject().NeedComponent<AI_Photocall>();
    const auto isTalking = [&] {
        if (mind.GetBuddyDoingNothing() && IsFree(rex))
            mind.GoTalkToSomeone();  // again, if all are in a heap
        return rex.root_animator_player()->GetState().IsTagged("talk");
    };
    CHECK(house.LiveUntil(isTalking, 50));

    PlayerStateManager& max =
        **std::ranges::find(Game::instance->friends, "Vidstar_Max",
                            [](const Game::Character& one) { return one->GetObject().name; });
    CHECK(Talk(house, max, ETalkSubject::Yatch).HasHeard("_npc_invite_to_yatch"));
    CHECK(EventDAO::GetAllEventsByType(EventDAO::EType::Yate).size() == 1);
    CHECK_FALSE(Talk(house, max, ETalkSubject::Yatch).HasHeard("_npc_invite_to_yatch"));

    // An unfinished video prevents an interview only if it is the player's own. Talks are always possible.
    const std::int64_t self = house.engine().vidstar->GetID();
    for (const std::int64_t maker : {max.vidstar->GetID(), self}) {
        const auto video =
            std::make_shared<VideoMakerGeneric>(VideoType::Vlog, ChannelDAO::getChannel()->Id, maker);
        video->CreateVideo(1, 1, -1, -1, -1, -1);
        video->status = VideoMaker::EState::Editing;
        house.engine().pendingWorkingVideoMaker = video;
        CHECK(Offers(house, max, "_record_interview") == (maker != self));
        CHECK(Offers(house, max, platform::Join("_talk_about_", platform::NameOf(max.subs.front()))));
    }

    // An unfinished video at home is replaced by the interview if the player agrees.
    const Engine::Video film = std::exchange(house.engine().pendingWorkingVideoMaker, nullptr);
    house.engine().videoMaker.push_back(film);
    Videos::AddClip(*film);
    CHECK(Offers(house, max, "_record_interview"));
    for (int planned = 0; planned < 4; ++planned) {
        OrderQueue talk(EOrderActions::OA_Talk, max);
        talk.isActive = false;
        REQUIRE(house.player().EnqueueAction(std::move(talk)));
    }
    CHECK_FALSE(Offers(house, max, "_record_interview"));  // the film would be lost for nothing
    house.player().CancelAllOrders();
    constexpr int interview = 995;
    for (const bool agrees : {false, true}) {
        CAPTURE(agrees);
        max.GetObject().FindComponent<TPlayer>()->OnActionClicked(interview);
        auto& question = *UIController::instance->globalAlertPopup;
        REQUIRE(house.LiveUntil([&] { return question.isVisible(); }, 5));
        CHECK(platform::Join(question.popup->title.Get(), question.popup->text.Get())
                  .starts_with("“" + VideoMaker::GetVideoTypeName(VideoType::Vlog)));
        house.LiveSeconds(1);
        agrees ? question.OnButtonAccept() : question.OnButtonCancel();
        house.LiveSeconds(.5f);
        CHECK((house.engine().GetMyVidstarWorkingVideo() == film) != agrees);
    }
    CHECK(house.engine().GetMyVidstarWorkingVideo()->videoType == VideoType::Interview);
}

TEST_CASE("a friend who came along rests beside the standing star") {
    LivingHouse house(ChannelType::Gaming, 4,
                      {"house=2", "level=20", "good_friends=1", "quiet=1", "event=2"});
    REQUIRE(LiveUntilScene(house, "Photocall", 150));
    house.LiveSeconds(3);
    PlayerStateManager& star = house.player();
    const PlayerStateManager& along = **std::ranges::find_if(Game::instance->friends, [](const auto& one) {
        return dynamic_cast<AI_FollowPlayer*>(one->currentAI.Get());
    });
    const auto place = [](const PlayerStateManager& one) { return one.GetObject().GetPosition(); };
    for (const float way : {-3.f, 3.f, -3.f}) {
        star.EnqueueAction({EOrderActions::OA_WalkTo, star, platform::Ref<TObject>(FindThing<TFloor>()),
                            place(star) + platform::vec3(way, 0, 0)});
        house.LiveSeconds(4);
        REQUIRE(house.LiveUntil(
            [&] { return IsFree(along) && glm::distance(place(along), place(star)) < 1.1f; }, 40));
        const platform::vec3 before = place(along);
        house.LiveSeconds(3);
        CHECK(glm::distance(place(along), before) < .1f);
    }
}

TEST_SUITE_END();

TEST_CASE("on a game night, guests who find no free computer dance, if need be beside the star") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=2", "level=14", "good_friends=5", "day=.8", "event=8", "quiet=1"});
    REQUIRE(house.LiveUntil([] { return AgreeToAll(), Game::instance->IsPartyOn(); }, 60));
    OpenTheDoor(house);
    const auto count = [](EPlayerStates state) {
        return std::ranges::count_if(Game::instance->friends, [state](const Game::Character& one) {
            return one && dynamic_cast<const AI_IntruderPlay*>(one->currentAI.Get()) &&
                   one->currentStateEnum == state;
        });
    };
    const auto isLively = [&] {
        for (const Game::Character& one :
             Game::instance->friends)  // the star stands where somebody wants to dance
            if (one && one->currentAction == EPlayerActions::PA_DanceFloor &&
                one->currentStateEnum == EPlayerStates::PS_Walk)
                house.player().GetObject().SetPosition(one->currentOrderQueue->targetPosition);
        return count(EPlayerStates::PS_ComputerUse) == 1 && count(EPlayerStates::PS_Dance) == 2;
    };
    CHECK(LiveUndisturbedUntil(house, isLively, 40));
    house.GoOnFrom(house.Save());
    CHECK(LiveUndisturbedUntil(house, isLively, 12));
}
