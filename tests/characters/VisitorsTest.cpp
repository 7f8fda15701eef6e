// Visitors come into the house, do something with the player, and go again.
#include <doctest/doctest.h>

#include <glm/geometric.hpp>
#include <set>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/BipedBones.h"
#include "characters/camera/CameraControllers.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/guests/Seller.h"
#include "characters/people/relations/FriendCall.h"
#include "characters/people/visitors/AI_HouseGuest.h"
#include "characters/states/social/BasePlayerInteractionState.h"
#include "characters/states/social/EventMiniGameController.h"
#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Event.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Npc_proactive_actions.h"
#include "data/tables/Savegame.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Icon.h"
#include "services/interface/Bubble.h"
#include "services/interface/News.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/characters/Company.h"
#include "tests/simulation/Listener.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/people/UIBoxRelacioStatus.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/people/TalkInteraction.h"

using namespace platform;
using enum EFriendRelation;

TEST_SUITE_BEGIN("visitors");

TEST_CASE("what two do together ends for both, and moves them on the ladder only when it should") {
    using enum EFriendActions;
    struct Case {
        EFriendActions action;
        EFriendRelation from;
        float ofNextLevel;
        std::int64_t affinity;
        EFriendRelation to;
    };
    LivingHouse house(ChannelType::Gaming);
    house.engine().SetMoney(1000);
    DAO::Friend_data& row = MakeFriend(Friend);
    PlayerStateManager& guest = Invite(house, row);
    ForgetErrors();
    for (const Case& one : {Case{Talk, Friend, .5f, 100, Friend},
                            {Dance, Friend, .5f, 100, Friend},
                            {Dance, Friend, .5f, 0, Friend},
                            {Flirt, Friend, .5f, 100, Friend},
                            {Flirt, Friend, .5f, 0, Friend},
                            {Gift, Friend, .5f, 100, Friend},
                            {Gift, Friend, .5f, 0, Friend},
                            {Hug, Friend, .5f, 100, Friend},
                            {Hug, Friend, .5f, 0, Friend},
                            {Kiss, Dating, .5f, 100, Dating},
                            {Kiss, Dating, .5f, 0, Dating},
                            {SuperKiss, Dating, .5f, 100, Dating},
                            {SuperKiss, Dating, .5f, 0, Dating},
                            {AskDate, Friend, .5f, 100, Friend},
                            {AskDate, Friend, 1, 0, Friend},
                            {AskDate, Friend, .95f, 100, More_than_friends},
                            {AskSeriousRelation, More_than_friends, .95f, 100, Dating},
                            {AskEngage, Dating, .95f, 100, Dating},
                            {AskEngage, Dating, 1, 0, Dating},
                            {AskEngage, Dating, 1, 100, Engaged},
                            {StopRelation, Dating, .5f, 100, More_than_friends},
                            {StopRelation, Friend, .5f, 100, Friend},
                            {AskColaboration, Friend, .5f, 0, Colaborator}}) {
        INFO(NameOf(one.action), " from ", NameOf(one.from), ", affinity ", one.affinity);
        row.Relation = std::int64_t(one.from);
        row.Level = one.ofNextLevel * FriendData::GetNextLevel(row);
        row.Affinity = one.affinity;
        const float before = row.Level;
        house.engine().vidstar->SetEnergy(100);
        // The third house is the first one with a second desk, which a teammate needs.
        if (one.action == AskColaboration) house.engine().current_house = 2;
        Ask(house, guest, one.action);
        REQUIRE(house.LiveUntil([&] { return guest.currentStateEnum != EPlayerStates::PS_Idle; }, 20));
        REQUIRE(BothBecomeFree(house, guest));
        CHECK(NameOf(EFriendRelation(row.Relation)) == NameOf(one.to));
        const bool isTimely = one.ofNextLevel * 100 >= FriendData::PercentFor(one.action);
        if (one.to == one.from && one.action != StopRelation)
            CHECK((row.Level > before) == (one.affinity > 0 && isTimely));
        CHECK_FALSE(house.engine().vidstar->currentFriendInteraction);
        if (row.Level < before && one.to == one.from && one.action != StopRelation)
            CHECK(World::Get().FindComponent<UIBoxRelacioStatus>()->arrow->icon.Get() == "fall");
    }
    CHECK(ErrorCount() == 0);
}

TEST_CASE("a yes to the star counts, also if the story needs the same person at that moment") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=10"});
    DAO::Friend_data& row = MakeFriend(Dating);
    row.Level = FriendData::GetNextLevel(row);
    row.Affinity = 100;
    const Ref<PlayerStateManager> partner = Invite(house, row);
    Ask(house, *partner, EFriendActions::AskEngage);
    REQUIRE(house.LiveUntil([&] { return partner->currentStateEnum == EPlayerStates::PS_AskEngage; }, 10));
    house.LiveSeconds(1);
    house.engine().narrativa->StartNPCComeHome(*partner->vidstar, [] {});
    CHECK(LiveUndisturbedUntil(house, [&] { return row.Relation == std::int64_t(Engaged); }, 15));
    CHECK(LiveUndisturbedUntil(house, [&] { return dynamic_cast<AI_Talk*>(partner->currentAI.Get()); }, 15));
}

TEST_CASE("nobody keeps the flowers if the gift is called off just before a hand takes them") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1", "money=1000"});
    PlayerStateManager& guest = Invite(house, MakeFriend(Dating));
    for (const float moment : {.12f, .46f}) {  // the star's hand, the guest's
        CAPTURE(moment);
        Ask(house, guest, EFriendActions::Gift);
        const auto isSoon = [&] {
            const Animator::State shown = house.player().root_animator_player()->GetState();
            return shown.IsTagged("gift") && shown.time >= moment;
        };
        REQUIRE(house.LiveUntil(isSoon, 30));
        house.player().CancelAllOrders();
        REQUIRE(BothBecomeFree(house, guest));
        for (PlayerStateManager* one : {&house.player(), &guest})
            CHECK_FALSE(one->GetBipedbones()->handBoneR->FindComponent<ModelRenderer>());
    }
}

TEST_CASE("who has come closer sees the arrow rise, though the bar begins anew") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Friend_data& row = MakeFriend(Someone);
    PlayerStateManager& guest = Invite(house, row);
    row.Level = .8f * FriendData::GetNextLevel(row);
    Ask(house, guest, EFriendActions::Talk);
    const auto box = [] { return World::Get().FindComponent<UIBoxRelacioStatus>(); };
    REQUIRE(house.LiveUntil([&] { return box() && box()->content->GetObject().IsActive(); }, 20));
    for (const bool isCloser : {true, false, true}) {
        isCloser ? FriendData::IncreaseRelation(row, true) : FriendData::DecreaseRelation(row);
        house.LiveSeconds(.2f);
        CHECK(box()->arrow->icon.Get() == (isCloser ? "rise" : "fall"));
    }
}

TEST_CASE("the arrow lies flat while a friendship at 0 % can't fall any further") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Friend_data& row = MakeFriend(Someone);
    PlayerStateManager& guest = Invite(house, row);
    Ask(house, guest, EFriendActions::Talk);
    const auto box = [] { return World::Get().FindComponent<UIBoxRelacioStatus>(); };
    REQUIRE(house.LiveUntil([&] { return box() && box()->content->GetObject().IsActive(); }, 20));
    house.player().talkAdequation = -1;  // the guest dislikes the subject
    row.Level = 0;
    REQUIRE(LiveUndisturbedUntil(house, [&] { return row.Level < 0; }, 20));
    for (int frame = 0; frame < 60; ++frame) {
        house.Frame(LivingHouse::step * float(1 + frame % 3));  // frames of different lengths
        REQUIRE(row.Level < 0);
        CHECK(box()->arrow->icon.Get() == "flat");
    }
}

TEST_CASE("what two do together goes on when the game was left in the middle, and counts once") {
    using enum EFriendActions;
    LivingHouse house(ChannelType::Gaming, 5, {"money=1000", "quiet=1", "hour=9"});
    const std::int64_t id = MakeFriend(Friend).Vidstar;
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(id), "AI_IntruderPlay", -1, -1, {}));
    const auto guest = [&] { return Game::instance->GetPlayerInSceneWithId(id); };
    const auto row = [&]() -> DAO::Friend_data& { return *FriendData::GetByVidstar(id); };
    const auto isTogether = [&] { return IsInteraction(house.player().currentAction); };
    const auto isAtIt = [&] {
        const auto* const state =
            dynamic_cast<const BasePlayerInteractionState*>(house.player().currentState);
        return state && state->SecondsTogether() > .7f;
    };
    for (const EFriendActions action : {Talk, Gift, Hug, Dance, AskDate}) {
        CAPTURE(NameOf(action));
        float gained[2]{}, paid[2]{};
        for (const bool leaves : {false, true}) {
            REQUIRE(LiveUndisturbedUntil(house, [&] { return guest() && IsFree(*guest()); }, 60));
            row().Relation = std::int64_t(Friend);
            const float before = row().Level = action == AskDate ? 96 : 10;
            row().Affinity = 100;
            house.engine().vidstar->SetMaxStats();
            const float money = house.engine().Money();
            Ask(house, *guest(), action);
            REQUIRE(LiveUndisturbedUntil(house, isAtIt, 30));
            if (leaves) {
                house.GoOnFrom(house.Save());
                REQUIRE(guest());
                REQUIRE(LiveUndisturbedUntil(house, isTogether, 10));
            }
            REQUIRE(LiveUndisturbedUntil(house, [&] { return !isTogether(); }, 40));
            CHECK((row().Relation == std::int64_t(More_than_friends)) == (action == AskDate));
            gained[leaves] = row().Level - before;
            paid[leaves] = money - house.engine().Money();
        }
        CHECK(gained[0] != 0);
        CHECK(gained[1] == doctest::Approx(gained[0]).epsilon(.15));
        CHECK(paid[1] == paid[0]);
    }
}

TEST_CASE("a date counts for the dream once, and not if it is called off after the yes") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=9"});
    constexpr std::string_view dream = LifeObjectivesDAO::OBJ_ROMANTIC;
    house.engine().vidstar->SetPerks(
        VidstarDAO::Perks(house.engine().lifeObjectives->GetObjective(dream)->Rasgo));
    house.engine().lifeObjectives->Init();
    const std::int64_t id = MakeFriend(Friend).Vidstar;
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(id), "AI_IntruderPlay", -1, -1, {}));
    const auto guest = [&] { return Game::instance->GetPlayerInSceneWithId(id); };
    const auto yeses = [&] { return house.engine().lifeObjectives->GetBestProgressOfObjectiveCount(dream); };
    const auto askOut = [&] {
        REQUIRE(LiveUndisturbedUntil(house, [&] { return guest() && IsFree(*guest()); }, 60));
        DAO::Friend_data& row = *FriendData::GetByVidstar(id);
        row.Relation = std::int64_t(Friend);
        row.Level = .96f * FriendData::GetNextLevel(row);
        row.Affinity = 100;
        house.engine().vidstar->SetMaxStats();
        Ask(house, *guest(), EFriendActions::AskDate);
        const auto hasAgreed = [&] {
            const auto* const state =
                dynamic_cast<const BasePlayerInteractionState*>(house.player().currentState);
            return state && state->success && state->didEnter;
        };
        REQUIRE(LiveUndisturbedUntil(house, hasAgreed, 30));
    };
    const auto isOver = [&] { return !IsInteraction(house.player().currentAction); };
    askOut();
    house.player().CancelCurrentAction();
    REQUIRE(LiveUndisturbedUntil(house, isOver, 20));
    CHECK(yeses() == 0);
    for (const bool leaves : {false, true}) {
        const float before = yeses();
        askOut();
        if (leaves) house.GoOnFrom(house.Save());
        REQUIRE(LiveUndisturbedUntil(house, [&] { return yeses() > before; }, 40));
        REQUIRE(LiveUndisturbedUntil(house, isOver, 20));
        CHECK(yeses() == before + 1);
    }
}

TEST_CASE("a stranger becomes a fiance by nothing but what the player does") {
    using enum EFriendActions;
    LivingHouse house(ChannelType::Gaming, 5, {"money=1000"});
    DAO::Friend_data& row = MakeFriend(Unknown);
    PlayerStateManager& guest = Invite(house, row);
    int actions = 0;
    for (; row.Relation != std::int64_t(Engaged) && actions < 120; ++actions) {
        const auto relation = EFriendRelation(row.Relation);
        const EFriendActions question = relation == Friend   ? AskDate
                                        : relation == Dating ? AskEngage
                                                             : AskSeriousRelation;
        const bool isRipe =
            FriendData::GetPercent(row) >= FriendData::PercentFor(question) && row.Affinity > 90;
        house.engine().vidstar->SetMaxStats();
        Ask(house, guest,
            relation == Unknown             ? Talk
            : relation != Someone && isRipe ? question
            : relation == Dating            ? SuperKiss
                                            : Gift);
        house.LiveSeconds(1);
        REQUIRE(BothBecomeFree(house, guest));
    }
    CHECK(NameOf(EFriendRelation(row.Relation)) == "Engaged");
    CHECK(EventDAO::GetEventsByType(EventDAO::EType::Boda).size() == 1);
    const auto isWedding = [](const DAO::Agenda& line) {
        return line.Type == std::int64_t(AgendaDAORowType::wedding);
    };
    CHECK(DAO::DAOExcel::Agenda->FillData(isWedding).size() == 1);

    Ask(house, guest, StopRelation);
    house.LiveSeconds(1);
    REQUIRE(BothBecomeFree(house, guest));
    CHECK(NameOf(EFriendRelation(row.Relation)) == "Dating");
    CHECK(EventDAO::GetEventsByType(EventDAO::EType::Boda).empty());
    CHECK(DAO::DAOExcel::Agenda->FillData(isWedding).empty());
}

TEST_CASE("a friend's menu offers what the friendship, the house and the purse allow") {
    struct Case {
        EFriendRelation relation;
        float part, money;  // `part` of the way to the next relation
        std::string_view option;
        bool canBeChosen;
    };
    LivingHouse house(ChannelType::Gaming);
    DAO::Friend_data& row = MakeFriend(Friend);
    TPlayer& menu = *Invite(house, row).GetObject().FindComponent<TPlayer>();
    for (const Case& one : {Case{Friend, .95f, 0, "Ask out", true},
                            {Friend, .94f, 0, "Ask out", false},
                            {Friend, 1, 0, "Kiss", false},
                            {Friend, 1, 0, "Dance", false},             // no party
                            {Friend, 1, 0, "Offer a contract", false},  // no second desk
                            {Dating, 1, 0, "Propose", false},           // not in Mom's house
                            {Friend, -.03f, 2, "Give flowers", true},
                            {Friend, 0, 1.99f, "Give flowers", false},
                            {Dating, .5f, 0, "Break up", true},
                            {Dating, .6f, 0, "Break up", false},
                            {Dating, .6f, 0, "Send home", true},
                            {Married, .6f, 0, "Send home", false}}) {
        INFO(NameOf(one.relation), " ", one.part, " ", one.option);
        row.Relation = std::int64_t(one.relation);
        row.Level = std::round(one.part * FriendData::GetNextLevel(row));
        house.engine().SetMoney(one.money);
        menu.ClickedObject({});
        house.LiveSeconds(.6f);
        const Widget* option = Interface::Find(one.option);
        CHECK((option && option->IsUsable()) == one.canBeChosen);
    }
    row.Relation = std::int64_t(Friend);
    PlayerStateManager& guest = *menu.targetPlayer;
    guest.currentAI->exitNow = true;
    REQUIRE(house.LiveUntil([&] { return guest.currentAction == EPlayerActions::PA_ExitHouse; }, 5));
    menu.ClickedObject({});
    house.LiveSeconds(.6f);
    CHECK_FALSE(Interface::Find("Send home"));
    const Widget* const flowers = Interface::Find("Give flowers");
    REQUIRE(flowers);
    CHECK(dynamic_cast<const MenuPill&>(*flowers).note.Get() == guest.vidstar->name() + " is leaving");
}

TEST_CASE("a seller sets a task first, and sells once, to who can pay") {
    LivingHouse house(ChannelType::Gaming);
    PlayerStateManager& guest = Invite(house, MakeFriend(Unknown));
    Seller& seller = guest.GetObject().AddComponent<Seller>();
    seller.questNumber = 1;
    seller.rewardDeco = DecorationDAO::GetRandomDecorationItemNotOwned();
    const auto price = float(seller.rewardDeco->Price);
    const std::size_t owned = DecorationDAO::GetOwned().size();
    const auto hears = [&](std::string_view key) {
        Listener player(house);
        seller.Talk(ETalkSubject::BlackMarket);
        player.Listen();
        return player.HasHeard(key);
    };
    house.engine().SetMoney(price + 1);
    CHECK(hears("_disco_blackmarket_intro_title"));
    REQUIRE(seller.eventMinigameController.size() == 1);
    hears("_disco_blackmarket_hurry");
    CHECK(DecorationDAO::GetOwned().size() == owned);

    for (int id = 1; id <= 5; ++id) seller.eventMinigameController.front()->InteractedWith(id);
    house.engine().SetMoney(price - 1);
    CHECK(hears("_no_money_black_market_desc"));
    house.engine().SetMoney(2 * price + 1);
    for (int talk = 0; talk < 2; ++talk) hears("_disco_blackmarket_offer_complete");
    CHECK(DecorationDAO::GetOwned().size() == owned + 1);
    CHECK(house.engine().Money() == price + 1);
    CHECK(seller.eventMinigameController.empty());
}

TEST_CASE("a seller of games sets no task for a player whose shelf is full") {
    const std::pair<std::string, std::string_view> shelves[] = {{"games=15", "Sell a game to make room."},
                                                                {"games=17", "Sell 3 games to make room."}};
    for (const auto& [games, advice] : shelves) {
        LivingHouse house(ChannelType::Gaming, 5, {games});
        Seller& seller = Invite(house, MakeFriend(Unknown)).GetObject().AddComponent<Seller>();
        seller.sellType = 2;
        seller.consoleForSell = GamingPlatformDAO::GetRetroNotOwned().at(0);
        Listener player(house);
        seller.Talk(ETalkSubject::BlackMarketGame);
        player.Listen();
        REQUIRE(!player.heard.empty());
        CHECK_MESSAGE(player.heard.back().ends_with(advice), player.heard.back());
        CHECK(seller.eventMinigameController.empty());
    }
}

TEST_CASE("the stall shows and sells garments that no shop has") {
    LivingHouse house(ChannelType::Gaming);
    Seller& seller = Invite(house, MakeFriend(Unknown)).GetObject().AddComponent<Seller>();
    seller.questNumber = 1;
    seller.rewardCloth = ClothDAO::GetAllWithLocation(1, int(house.engine().vidstar->avatar->sex)).at(0);
    Listener player(house);
    seller.Talk(ETalkSubject::BlackMarket);
    player.Listen();
    CHECK(player.HasHeard("_disco_blackmarket_offer_item_down_cloth"));
    const std::string price = LocaleManager::formatMoney(ClothDAO::GetClothPrice(*seller.rewardCloth), 0);
    CHECK(std::ranges::any_of(
        player.heard, [&](const std::string& said) { return said.find(price) != std::string::npos; }));
    CHECK(seller.photoOfCloth);
    for (int id = 1; id <= 5; ++id) seller.eventMinigameController.front()->InteractedWith(id);
    seller.Talk(ETalkSubject::BlackMarket);
    player.Listen();
    CHECK(ClothDAO::GetOwned(seller.rewardCloth->Id));
}

TEST_CASE("a hug can be given up at any moment, and by a guest who vanishes") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Friend_data& row = MakeFriend(Friend);
    PlayerStateManager& guest = Invite(house, row);
    for (float seconds = 0; seconds < 4; seconds += .3f) {
        CAPTURE(seconds);
        row.Affinity = 100;
        Ask(house, guest, EFriendActions::Hug);
        house.LiveSeconds(seconds);
        house.player().CancelAllOrders();
        REQUIRE(BothBecomeFree(house, guest));
    }
    ForgetErrors();
    Ask(house, guest, EFriendActions::Hug);
    REQUIRE(house.LiveUntil([&] { return guest.currentStateEnum == EPlayerStates::PS_Hug; }, 20));
    guest.GetObject().Destroy();
    CHECK(house.LiveUntil([&] { return IsFree(house.player()); }, 10));
    CHECK(ErrorCount() == 0);
}

TEST_CASE("if a present is given up, another one that waits behind it is still given") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "quiet=1", "money=100"});
    PlayerStateManager &star = house.player(), &guest = Invite(house, MakeFriend(EFriendRelation::Friend));
    for (int presents = 0; presents < 2; ++presents) Ask(house, guest, EFriendActions::Gift);
    const auto gives = [&] { return guest.currentStateEnum == EPlayerStates::PS_Gift; };
    REQUIRE(house.LiveUntil(gives, 20));
    house.LiveSeconds(1);
    star.CancelCurrentAction();
    star.ChangeState(EPlayerStates::PS_Idle);
    house.LiveSeconds(.5f);
    CHECK(star.currentOrder == EOrderActions::OA_Gift);
    CHECK(house.LiveUntil(gives, 20));
}

TEST_CASE("a present is paid for once, and only if it is given") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    const DAO::Friend_data& row = MakeFriend(Friend);
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(row.Vidstar), "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    const float price = PlayerStateManager::giftPrice;
    const auto give = [&](float money) {
        house.engine().SetMoney(money);
        Ask(house, *Game::instance->friends.front(), EFriendActions::Gift);
        const auto begins = [&] { return house.player().currentOrder == EOrderActions::OA_Gift; };
        REQUIRE(LiveUndisturbedUntil(house, begins, 10));
    };
    const auto isOver = [&] { return IsFree(house.player()); };

    give(100);
    const auto isGiven = [&] { return house.engine().Money() < 100; };
    REQUIRE(LiveUndisturbedUntil(house, isGiven, 30));
    house.GoOnFrom(house.Save());
    CHECK(LiveUndisturbedUntil(house, isOver, 30));
    CHECK(house.engine().Money() == 100 - price);

    give(price);
    house.engine().SetMoney(price / 2);  // the rest was spent on the way
    bool isShown = false;
    CHECK(LiveUndisturbedUntil(
        house,
        [&] {
            isShown |= house.player().root_animator_player()->GetState().IsTagged("gift");
            return isOver();
        },
        30));
    CHECK_FALSE(isShown);
    CHECK(house.engine().Money() == price / 2);

    give(100);
    Game::instance->friends.front()->currentAI->exitNow = true;
    CHECK(LiveUndisturbedUntil(house, isOver, 30));
    CHECK(house.engine().Money() == 100);
}

TEST_CASE("what the star still wanted to do with a guest waits on when the game is left") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    DAO::Friend_data& row = MakeFriend(Friend);
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(row.Vidstar), "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    for (const EFriendActions wish : {EFriendActions::Talk, EFriendActions::Hug, EFriendActions::Dance})
        Ask(house, *game.friends.front(), wish);
    house.LiveSeconds(.5f);
    house.GoOnFrom(house.Save());
    house.LiveSeconds(.5f);
    for (const EOrderActions wish : {EOrderActions::OA_Talk, EOrderActions::OA_Hug, EOrderActions::OA_Dance})
        CHECK(house.player().IsOrderEnqueued(wish));
    const auto hugs = [&] { return house.player().currentStateEnum == EPlayerStates::PS_Hug; };
    CHECK(LiveUndisturbedUntil(house, hugs, 60));
}

TEST_CASE("a no hurts the friendship once, also if the game is left before it is seen") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    const std::int64_t id = MakeFriend(Friend).Vidstar;
    const auto friendship = [id]() -> DAO::Friend_data& { return *FriendData::GetByVidstar(id); };
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(id), "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    friendship().Level = 50;
    friendship().Affinity = 0;
    Ask(house, *game.friends.front(), EFriendActions::Hug);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return friendship().Level < 50; }, 30));
    const float hurt = friendship().Level;
    house.GoOnFrom(house.Save());
    house.LiveSeconds(10);
    CHECK(friendship().Level == hurt);
}

TEST_CASE("who applied for the team stays for a day, also if the game is left meanwhile") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1", "hour=10"});
    const std::int64_t id = MakeFriend(Friend).Vidstar;
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(id), "AI_WaitAndGo", -1, -1, {}));
    const auto isHere = [id] {
        const Game::Character guest = Game::instance->GetPlayerInSceneWithId(id);
        return guest && guest->currentStateEnum == EPlayerStates::PS_Idle;
    };
    REQUIRE(house.LiveUntil(isHere, 30));
    house.Live(.6f);
    house.GoOnFrom(house.Save());
    CHECK(isHere());
    house.Live(.6f);
    CHECK_FALSE(isHere());
}

TEST_CASE("a talk that goes on after the game was left ends, and the guest stays") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    DAO::Friend_data& row = MakeFriend(Friend);
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(row.Vidstar), "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    Ask(house, *game.friends.front(), EFriendActions::Talk);
    const auto hasBegun = [&] { return house.player().uiBubble->IsVisible(Bubble::SPRITE_HAPPY); };
    REQUIRE(LiveUndisturbedUntil(house, hasBegun, 30));
    house.GoOnFrom(house.Save());
    const auto talks = [&] { return house.player().IsOrderEnqueued(EOrderActions::OA_Talk); };
    REQUIRE(LiveUndisturbedUntil(house, talks, 10));
    CHECK(LiveUndisturbedUntil(house, [&] { return !talks(); }, 40));
    CHECK(Game::instance->friends.size() == 1);
}

TEST_CASE("two who get on well look angry neither after a talk nor while its words are read") {
    LivingHouse house(ChannelType::Gaming);
    PlayerStateManager& guest = Invite(house, MakeFriend(Friend));
    const auto isAngry = [&] {
        return std::ranges::any_of(std::array{&house.player(), &guest}, [](const PlayerStateManager* one) {
            return one->uiBubble->IsVisible(Bubble::SPRITE_BOOSTED) ||
                   one->uiBubble->IsVisible(Bubble::SPRITE_FURIOUS);
        });
    };
    Ask(house, guest, EFriendActions::Talk);
    REQUIRE(house.LiveUntil([&] { return house.player().uiBubble->IsVisible(Bubble::SPRITE_HAPPY); }, 20));
    Ui::Say({.title = "Chat", .text = "Long words."});
    CHECK_FALSE(house.LiveUntil(isAngry, 20));
    CHECK(guest.currentStateEnum == EPlayerStates::PS_Talk);
    UIController::instance->Reset();
    CHECK_FALSE(house.LiveUntil(isAngry, 10));
}

TEST_CASE("a spouse drops in, goes home, and comes again") {
    LivingHouse house(ChannelType::Gaming);
    MakeFriend(Married);
    house.engine().unexpectedIntruders->Init();
    ForgetErrors();
    for (const bool isHere : {true, false, true}) {
        CAPTURE(isHere);
        REQUIRE(
            LiveUndisturbedUntil(house, [&] { return bool(Game::instance->loverReference) == isHere; }, 500));
    }
    CHECK(ErrorCount() == 0);
}

TEST_CASE("two guests in a row greet the star in other words") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_IntruderPlay", -1, -1, {}));
    std::vector<std::string> before;
    for (int guests = 0; guests < 20; ++guests) {
        Listener player(house);
        REQUIRE(house.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 60));
        player.Listen();
        CHECK(player.heard != before);
        before = player.heard;
        dynamic_cast<AI_HouseGuest&>(*game.friends.at(0)->currentAI).onceSalutation = false;
    }
}

TEST_CASE("of the guests, only who doesn't come along goes home when the player goes out") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Game& game = *Game::instance;
    const auto others = VidstarDAO::GetOtherVidstars();
    for (int i = 0; i < 2; ++i)
        game.StartRoutine(game.SpawnPlayer(others[std::size_t(i)], "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 2; }, 20));
    house.engine().vidstar->currentFriendsParty = {FriendData::GetByVidstar(others[0]->Id)};
    game.CleanSceneBeforeLeavingHouse(*house.engine().vidstar);
    CHECK_FALSE(Ui::IsTold(News::EType::NEWS, others[0]->Id));
    CHECK(Ui::IsTold(News::EType::NEWS, others[1]->Id));
}

TEST_CASE("who comes with a question gives up after half a day, and waits longer for who can't answer") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Game& game = *Game::instance;
    DAO::Vidstar* const asker = VidstarDAO::GetOtherVidstars()[0];
    for (const bool isAtSchool : {true, false}) {
        CAPTURE(isAtSchool);
        game.StartRoutine(game.SpawnPlayer(asker, "AI_Talk", -1, -1, {}));
        REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
        const float came = house.engine().current_day;
        house.player().GetObject().SetActive(!isAtSchool);
        const PlayerStateManager& visitor = *game.friends[0];
        CHECK(visitor.goAlertSign);
        REQUIRE(house.LiveUntil([&] { return visitor.currentAction == EPlayerActions::PA_ExitHouse; }, 600));
        CHECK_FALSE(visitor.goAlertSign);
        CHECK((house.engine().current_day - came > 1) == isAtSchool);
        CHECK(house.LiveUntil([&] { return !game.GetPlayerInSceneWithId(asker->Id); }, 300));
    }
    CHECK(Ui::IsTold(News::EType::NEWS, asker->Id));
}

TEST_CASE("nobody goes home while the player chooses what to say") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=8", "quiet=1"});
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_Talk", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    Ui::CreateMenu({}, {MenuData("Talk", 1, true)}, [](int) {}, nullptr);
    REQUIRE(house.LiveUntil([&] { return house.engine().current_day > 1; }, 100));
    CHECK(game.friends.size() == 1);
    Ui::CloseMenus();
    CHECK(house.LiveUntil([&] { return game.friends.empty(); }, 60));
}

TEST_CASE("whoever is left standing on the way to the player shows the sign again, until there is time") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=10", "quiet=1"});
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_Talk", -1, -1, {}));
    REQUIRE(house.LiveUntil(
        [&] {
            return game.friends.size() == 1 && game.friends[0]->currentStateEnum == EPlayerStates::PS_Idle;
        },
        20));
    PlayerStateManager& visitor = *game.friends[0];
    visitor.GetObject().NeedComponent<AI_Talk>().StartTalk();
    CHECK_FALSE(visitor.goAlertSign);
    house.player().BeginNow({EOrderActions::OA_None, house.player()}, EPlayerStates::PS_Idle,
                            EPlayerActions::PA_Hug_Interaction);
    house.Frame();
    CHECK(visitor.goAlertSign);
    house.player().EndAction();
    house.Frame();
    CHECK_FALSE(visitor.goAlertSign);
}

TEST_CASE("whoever is asked while still coming in walks up to the player") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=10", "quiet=1"});
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_Talk", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    PlayerStateManager& visitor = *game.friends[0];
    REQUIRE(visitor.currentStateEnum == EPlayerStates::PS_EnterHouse);
    visitor.GetObject().NeedComponent<AI_Talk>().StartTalk();
    CHECK(house.LiveUntil([&] { return visitor.currentStateEnum == EPlayerStates::PS_Talk; }, 30));
}

TEST_CASE("visitors who wait don't hide each other, nor stand in the way of the next one or of a talk") {
    for (const std::string home : {"house=1", "house=2", "house=3", "house=4", "house=5"}) {
        CAPTURE(home);
        LivingHouse house(ChannelType::Gaming, 5, {home, "hour=10", "quiet=1"});
        Game& game = *Game::instance;
        const auto others = VidstarDAO::GetOtherVidstars();
        const auto apart = [&] {
            return game.friends[1]->GetObject().GetPosition() - game.friends[0]->GetObject().GetPosition();
        };
        float least = 10;
        for (std::size_t i = 0; i < 2; ++i) {
            game.StartRoutine(game.SpawnPlayer(others[i], "AI_Talk", -1, -1, {}));
            const auto waits = [&] {
                if (game.friends.size() > 1) least = std::min(least, glm::length(apart()));
                return game.friends.size() == i + 1 &&
                       game.friends[i]->currentStateEnum == EPlayerStates::PS_Idle;
            };
            REQUIRE(house.LiveUntil(waits, 30));
        }
        CHECK(least > .7f);
        const vec3 view = game.friends[0]->GetObject().GetPosition() -
                          game.cameras->GetActiveCamera()->GetObject().GetPosition();
        CHECK(std::abs(glm::dot(apart(), glm::normalize(vec3(view.z, 0, -view.x)))) > .4f);

        const SceneObject& star = house.player().GetObject();
        game.friends[1]->chrMoveto->agent->Warp(star.GetPosition() - .4f * star.GetForward());
        game.friends[0]->GetObject().NeedComponent<AI_Talk>().StartTalk();
        const auto talks = [&] { return house.player().currentStateEnum == EPlayerStates::PS_Talk; };
        REQUIRE(house.LiveUntil(talks, 30));
        CHECK(glm::distance(game.friends[1]->GetObject().GetPosition(), star.GetPosition()) > .7f);
    }
}

TEST_CASE("who comes home doesn't stand in somebody who waits there") {
    for (const char* const home : {"house=1", "house=2", "house=3", "house=4", "house=5"}) {
        CAPTURE(home);
        LivingHouse house(ChannelType::Gaming, 5, {home, "quiet=1"});
        Game& game = *Game::instance;
        const auto comeHome = [&] {
            game.OnJobFinished(0);
            REQUIRE(house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_Idle; },
                                    30));
            return house.player().GetObject().GetPosition();
        };
        const vec3 usualPlace = comeHome();
        house.player().GetObject().SetActive(false);
        game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_Talk", -1, -1, {}));
        REQUIRE(house.LiveUntil(
            [&] {
                return game.friends.size() == 1 &&
                       game.friends[0]->currentStateEnum == EPlayerStates::PS_Idle;
            },
            30));
        SceneObject& visitor = game.friends[0]->GetObject();
        game.friends[0]->chrMoveto->agent->Warp(usualPlace);
        CHECK(glm::distance(comeHome(), visitor.GetPosition()) > .5f);
    }
}

TEST_CASE("an invited friend eats something, and stays overnight, until sent away") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1", "hour=9"});
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    const Game::Character guest = game.friends.front();
    CHECK(LiveUndisturbedUntil(
        house, [&] { return guest && guest->currentStateEnum == EPlayerStates::PS_UseFreezer; }, 160));
    const float eaten = house.engine().current_day;
    CHECK(LiveUndisturbedUntil(house, [&] { return house.engine().current_day > eaten + 2; }, 300));
    REQUIRE(guest);
    guest->currentAI->exitNow = true;
    CHECK(LiveUndisturbedUntil(house, [&] { return !guest; }, 30));
}

TEST_CASE("the flatmate comes for the computer, and goes again") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "level=6"});
    const auto flatmate = [] { return Game::instance->companionReference; };
    REQUIRE(LiveUndisturbedUntil(house, [&] { return flatmate() && flatmate()->currentObject; }, 300));
    CHECK(LiveUndisturbedUntil(house, [&] { return !flatmate(); }, 90));
    CHECK_FALSE(FindThing<TComputer>()->isBeingUsed);
}

TEST_CASE("a flatmate or spouse who waits with a question isn't made an ordinary guest before it is heard") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "level=6", "quiet=1"});
    Game& game = *Game::instance;
    const std::array askers{Narrativa::GetVidstarController()->GetID(),
                            std::int64_t(MakeFriend(Married).Vidstar)};
    for (const std::int64_t id : askers)
        game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(id), "AI_Talk", -1, -1, {}));
    UnexpectedIntruders& visits = *house.engine().unexpectedIntruders;
    visits.Init();
    visits.companionInit = true;
    visits.nextCompanionentrance = visits.nextLoverentrance = -1;  // the usual visits of both are due
    visits.lastCompanionEntrance = house.engine().current_day;
    visits.Update();
    for (const std::int64_t id : askers)
        CHECK(dynamic_cast<AI_Talk*>(game.GetPlayerInSceneWithId(id)->currentAI.Get()));
}

namespace {

struct Caller {
    LivingHouse house{ChannelType::Gaming, 5, {"house=3", "level=20", "quiet=1", "furnished=1"}};
    DAO::Friend_data& row = MakeFriend(Friend);

    bool Calls(EFriendActions wish, EFriendRelation relation, float hour, float ofNextLevel = .5f) {
        Engine& engine = house.engine();
        NPCController& npc = *engine.npc;
        row.Relation = std::int64_t(relation);
        row.Level = (wish == EFriendActions::Talk ? ofNextLevel : .97f) * FriendData::GetNextLevel(row);
        const auto idea = std::ranges::find_if(npc.proactivesALL, [&](const auto* one) {
            return one->Npc_action == NameOf(wish) && one->Relation == NameOf(relation);
        });
        REQUIRE(idea != npc.proactivesALL.end());
        npc.pendingPack = std::make_unique<NPCActionPack>(row, **idea);
        const float now = std::exchange(engine.current_day, std::floor(engine.current_day) + hour / 24);
        npc.HourlyUpdate();
        engine.current_day = now;
        return !npc.pendingPack;
    }
    static void AllowNextCall() { FriendCall::next.Plan(.001f); }
};

}  // namespace

TEST_CASE_FIXTURE(Caller, "what a friend suggests on the phone happens after a yes, and a no costs nothing") {
    using enum EFriendActions;
    for (const bool saysYes : {false, true})
        for (const auto& [wish, relation] : {std::pair(AskDate, Friend),
                                             {AskSeriousRelation, More_than_friends},
                                             {Talk, Friend},
                                             {InviteParty, Friend}}) {
            CAPTURE(saysYes);
            CAPTURE(NameOf(wish));
            AllowNextCall();
            row.Affinity = 80;
            REQUIRE(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()); }, 60));
            const float money = house.engine().Money();
            REQUIRE(Calls(wish, relation, 18));
            Listener player(house);
            player.saysYes = saysYes;
            player.Listen();
            CHECK(player.HasHeard(Join("friend_call_", NameOf(wish))));
            CHECK(house.engine().Money() == money);
            CHECK((row.Affinity > 80) == saysYes);
            const bool isCloser = row.Relation != std::int64_t(relation);
            CHECK(isCloser == (saysYes && (wish == AskDate || wish == AskSeriousRelation)));
            CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_ChatWithFriend) ==
                  (saysYes && wish == Talk));
            if (saysYes && wish == Talk) house.player().CancelAllOrders();
            if (saysYes && wish == InviteParty)
                CHECK(house.LiveUntil(
                    [&] { return house.player().IsOrderEnqueued(EOrderActions::OA_GoParty); }, 10));
            if (wish == AskSeriousRelation) row.Relation = std::int64_t(Friend);
        }
}

TEST_CASE_FIXTURE(Caller, "nobody asks for a chat that would soon end for want of a meeting") {
    REQUIRE(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()); }, 60));
    for (const auto& [relation, part, calls] :
         {std::tuple(Friend, .95f, false), {Friend, .5f, true}, {Someone, .95f, true}}) {
        CAPTURE(NameOf(relation));
        AllowNextCall();
        CHECK(Calls(EFriendActions::Talk, relation, 12, part) == calls);
        UIController::instance->Reset();
    }
}

TEST_CASE_FIXTURE(
    Caller, "a friend calls neither at night, nor again soon, nor when the star is busy or has a guest") {
    using enum EFriendActions;
    AllowNextCall();
    REQUIRE(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()); }, 60));
    CHECK_FALSE(Calls(Talk, Friend, 23));
    CHECK_FALSE(Calls(InviteParty, Friend, 10));
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    CHECK_FALSE(Calls(Talk, Friend, 12));
    house.player().CancelAllOrders();
    REQUIRE(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()); }, 20));
    const auto nearest = Game::instance->GetCloser(house.player(), "TComputer", [](TObject& thing) {
        return dynamic_cast<TComputer&>(thing).IsComplete();
    });
    auto& computer = dynamic_cast<TComputer&>(*nearest);
    REQUIRE(FindThing<TComputer>([&](TComputer& one) { return one.IsComplete() && &one != &computer; }));
    computer.SetRemainingLifetime(0);
    CHECK_FALSE(Calls(Talk, Friend, 12));
    computer.SetRemainingLifetime(100);
    CHECK(Calls(Talk, Friend, 12));
    UIController::instance->Reset();
    CHECK_FALSE(Calls(Talk, Friend, 12));

    AllowNextCall();
    const std::int64_t guest = VidstarDAO::GetOtherVidstars().back()->Id;
    house.engine().unexpectedIntruders->MakeAppearence(int(guest));
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return Game::instance->GetPlayerInSceneWithId(guest) && IsFree(house.player()); }, 20));
    CHECK_FALSE(Calls(Talk, Friend, 12));
}

TEST_CASE("the archery club's arrow wears the computer, and leaves the house as it was") {
    LivingHouse house(ChannelType::Gaming);
    SUBCASE("at any time") {}
    SUBCASE("between paying for a move and moving") {
        house.engine().current_house = 1;
    }
    UnexpectedIntruders& visitors = *house.engine().unexpectedIntruders;
    const TComputer& computer = *FindThing<TComputer>();
    ForgetErrors();
    REQUIRE(visitors.MakeArrowAppearence());
    CHECK_FALSE(visitors.MakeArrowAppearence());
    REQUIRE(house.LiveUntil([&] { return !visitors.IsThereIntruder(); }, 10));
    CHECK(computer.GetRemainingLifetime() == computer.GetLifeTimeRepair());
    CHECK(house.engine().savegameData->Arrow_times == 1);
    CHECK(ErrorCount() == 0);
}

TEST_CASE("the archery club comes again if the house was left while its arrow flew") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1"});
    REQUIRE(house.engine().unexpectedIntruders->MakeArrowAppearence());
    Game::currentEngine = Game::instance->engine;
    Loader::LoadRoom();
    REQUIRE(
        house.LiveUntil([] { return !Game::currentEngine && Game::instance && Game::instance->loaded; }, 60));
    CHECK(house.engine().unexpectedIntruders->MakeArrowAppearence());
}

TEST_CASE("the archery club doesn't come while the star is about to move, which would be forgotten") {
    LivingHouse house(ChannelType::Gaming);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    Game::instance->ChangeHouse(-1);
    CHECK_FALSE(house.engine().unexpectedIntruders->MakeArrowAppearence());
    CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_Move));
}

TEST_CASE("there are always three subjects to talk about: one pleases, one doesn't") {
    LivingHouse house(ChannelType::Gaming);
    VidstarController& partner = *VidstarDAO::GetVidstarController(MakeFriend(Dating).Vidstar);
    for (int draw = 0; draw < 200; ++draw) {
        const std::vector<ETalkSubject> subjects = TalkInteraction::GetPossibleTalkSubjects(partner);
        REQUIRE(std::set(subjects.begin(), subjects.end()).size() == 3);
        const auto pleases = [](ETalkSubject subject) {
            return TalkInteraction::subjectValues.at(subject) > 0;
        };
        CHECK(std::ranges::any_of(subjects, pleases));
        CHECK_FALSE(std::ranges::all_of(subjects, pleases));
    }
    for (const ETalkSubject never :
         {ETalkSubject::Dating, ETalkSubject::People, ETalkSubject::Party, ETalkSubject::Movies})
        CHECK_FALSE(TalkInteraction::subjectValues.contains(never));
}

TEST_SUITE_END();
