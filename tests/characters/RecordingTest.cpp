// Makes videos about games in every way, in the real house. The test answers the screens for the player.
#include <doctest/doctest.h>

#include "characters/camera/CameraControllers.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/behaviours/AI_WaitAndGo.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/people/visitors/AI_HouseGuest.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Vidstar.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/characters/Company.h"
#include "tests/characters/Studio.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "world/furnishing/BoxPresent.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/consoles/PlayedGame.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace Videos;
using namespace platform;
using enum EPlayerStates;
using Platform = GamingPlatformDAO::GamingPlatform;

namespace {

struct Device {
    Platform platform;
    EPlayerStates alone, automatic, inTwos;
    std::size_t screens = 0;  // televisions and monitors that show the game
};
constexpr Device devices[] = {
    {Platform::PC, PS_ComputerUse, PS_ComputerPlayAuto, PS_PlayComputerDuo, 1},
    {Platform::ConsoleB1G2, PS_ConsoleUse, PS_ConsolePlayAuto, PS_PlayConsoleDuo, 1},
    {Platform::PortableConsoleB1G1, PS_UsePortable, PS_PortablePlayAuto, PS_PlayPortableDuo},
    {Platform::TabletB1G1, PS_UseTablet, PS_TabletPlayAuto, PS_PlayTabletDuo}};

struct GameStudio : Studio {
    explicit GameStudio(Platform platform = Platform::PC, int house = 0)
        : Studio(ChannelType::Gaming,
                 {Join("house=", house), "learnt=1",
                  platform == Platform::PC ? "games=1" : Join("console=", int(platform))}) {}

    Engine::Video Begin(VideoType type, PlayerStateManager* partner = nullptr, bool automatic = false) {
        return Studio::Begin(OfNewestGame(type), partner, automatic);
    }
};

// The star gives a party, and the guests have begun to dance.
struct PartyStudio : Studio {
    PartyStudio()
        : Studio(ChannelType::Gaming,
                 {"house=2", "level=14", "good_friends=3", "day=.8", "event=9", "games=1", "learnt=1"}) {
        REQUIRE(Until([this] { return player().IsOrderEnqueued(EOrderActions::OA_PartyInvite); }, 10));
        HouseParty::Begin();
        player().CancelAllOrders();
        OpenTheDoor(*this);
        const auto& guests = Game::instance->friends;
        REQUIRE(Until([&] { return guests.size() > 2 && guests.front()->currentStateEnum == PS_Dance; }));
    }
};

}  // namespace

TEST_SUITE_BEGIN("videos");

TEST_CASE("a game is recorded alone on every device, in every kind of video") {
    std::size_t next = 0;
    for (const VideoKind& kind : videoKinds) {
        if (kind.channel != ChannelType::Gaming || !kind.shelfPlace || kind.isForTwo) continue;
        const Device& device = devices[next++ % std::size(devices)];
        CAPTURE(NameOf(kind.type));
        CAPTURE(NameOf(device.platform));
        GameStudio studio(device.platform);
        const auto video = studio.Begin(kind.type);
        studio.Record(*video, device.alone);
        studio.Edit(*video);
        studio.SeeOnline(*video);
    }
}

TEST_CASE("whoever only passes the time at the only computer makes room for a recording") {
    GameStudio studio;
    PlayerStateManager& guest = studio.Guest();
    TComputer& computer = *FindThing<TComputer>();
    guest.BeginNow({EOrderActions::OA_None, guest, Ref<TObject>(&computer)}, PS_ComputerUse,
                   EPlayerActions::PA_UseComputer);
    REQUIRE(studio.Until([&] { return computer.isBeingUsed; }, 20));
    const auto video = studio.Begin(VideoType::Gameplay);
    studio.Record(*video, PS_ComputerUse);
    CHECK(guest.currentStateEnum == PS_Idle);
}

TEST_CASE("while the star films, a visitor's menu says to take a break, and after that a talk is open") {
    GameStudio studio;
    MakeFriend(EFriendRelation::Friend);
    PlayerStateManager& visitor = studio.Guest();
    Game::instance->StartRoutine(Game::instance->SpawnPlayer(visitor.vidstar->data, "AI_Talk", -1, -1, {}));
    studio.Begin(VideoType::Gameplay, nullptr, true);
    REQUIRE(studio.Until([&] { return studio.player().currentStateEnum == PS_ComputerPlayAuto; }));
    const auto talk = [&] { return visitor.GetObject().FindComponent<TPlayer>()->Offer().at(0); };
    CHECK(talk().note == "Take a break from your video first");
    studio.player().PauseCurrentAction();
    CHECK(talk().interactable);
}

TEST_CASE("who has just published can be spoken to, and gets up for it") {
    for (const bool isNarrativa : {false, true}) {
        CAPTURE(isNarrativa);
        Studio studio(ChannelType::Gaming, {"learnt=1", "games=1", "hour=10"});
        PlayerStateManager& visitor = studio.Guest();
        const auto video = studio.Begin(OfNewestGame(VideoType::Gameplay));
        studio.Record(*video, PS_ComputerUse);
        REQUIRE(studio.Opens(EPopup::CreateVideo));
        CHECK(HouseRules::IsPlayerFilming());
        Game::instance->StartRoutine(
            Game::instance->SpawnPlayer(visitor.vidstar->data, "AI_Talk", -1, -1, {}));
        AI_Talk& talk = visitor.GetObject().NeedComponent<AI_Talk>();
        talk.isNarrativa = isNarrativa;
        Ui::HideScreen(EPopup::CreateVideo);
        video->NextStep();
        REQUIRE(studio.Until([&] { return video->status == Step::Rendering; }, 5));
        REQUIRE(studio.player().currentOrder == EOrderActions::OA_CreateVideo);
        CHECK_FALSE(HouseRules::IsPlayerFilming());
        talk.StartTalk();
        CHECK(studio.Until(
            [&] {
                return Ui::HideScreen(EPopup::VideoComments), studio.player().currentStateEnum == PS_Talk;
            },
            30));
    }
}

TEST_CASE("the cut is offered again if another screen came in its way") {
    GameStudio studio(devices[0].platform);
    const auto video = studio.Begin(VideoType::Gameplay);
    studio.Record(*video, devices[0].alone);
    REQUIRE(studio.Until([] { return Errands::Get().openVideoEditor; }));
    Ui::ShowScreen(EPopup::Talents);
    studio.LiveSeconds(1);
    Ui::HideAllScreens();
    CHECK(studio.Opens(EPopup::CreateVideo));
}

TEST_CASE("every later house has a place to play at each kind of device") {
    for (int house = 1; house <= 5; ++house)
        for (const Device& device : devices) {
            INFO("house ", house, ", ", NameOf(device.platform));
            GameStudio studio(device.platform, house);
            studio.Record(*studio.Begin(VideoType::Gameplay), device.alone);
        }
}

TEST_CASE("a video makes itself on every device, and waits to be published") {
    for (const Device& device : devices) {
        CAPTURE(NameOf(device.platform));
        GameStudio studio(device.platform);
        const auto video = studio.Begin(VideoType::Gameplay, nullptr, true);
        CHECK(studio.Until([&] { return studio.player().currentStateEnum == device.automatic; }));
        REQUIRE(studio.Until([&] { return video->status == Step::Pending; }, 120));
        studio.LiveSeconds(3);
        CHECK(video->status == Step::Pending);
        video->data->Publish_asap = 1;
        Ui::HideAllScreens();
        studio.SeeOnline(*video);
    }
}

TEST_CASE_FIXTURE(
    GameStudio,
    "a video that makes itself waits until its computer has uploaded the one before, saved or not") {
    const auto before = Begin(VideoType::Gameplay);
    Record(*before, PS_ComputerUse);
    Edit(*before);
    REQUIRE(Until([&] { return before->status == Step::Rendering; }, 20));
    before->data->Upload_time = 1;
    Begin(VideoType::Gameplay, nullptr, true);
    const auto seeWaiting = [this] {
        PlayerStateManager& star = player();
        REQUIRE(Until([&] { return star.GoesOnWith(EOrderActions::OA_CreateVideo); }, 20));
        CHECK(VideoOrder::WhatItWaitsFor(star, *star.actionQueue.front()) == "order_waits_upload");
        CHECK_FALSE(Until([&] { return star.currentOrder != EOrderActions::OA_None; }, 5));
    };
    seeWaiting();
    GoOnFrom(Save());
    seeWaiting();
    for (const Engine::Video& video : engine().videoMaker)
        if (VideoMaker::IsVideoPostProducing(video->status))
            video->data->Render_time = video->data->Upload_time = .001f;
    CHECK(Until([this] { return player().currentStateEnum == PS_ComputerPlayAuto; }));
}

TEST_CASE("two record together on every device, and the guest is free again afterwards") {
    for (const Device& device : devices) {
        CAPTURE(NameOf(device.platform));
        GameStudio studio(device.platform);
        PlayerStateManager& guest = studio.Guest();
        const auto video = studio.Begin(VideoType::Live_GamingWFriends, &guest);
        REQUIRE(studio.Opens(EPopup::VideoCardsGame));
        CHECK(guest.currentStateEnum == device.inTwos);
        CHECK(World::Get().FindComponents<PlayedGame>().size() == device.screens);
        studio.Record(*video, device.inTwos);
        studio.Edit(*video);
        studio.SeeOnline(*video);
        CHECK(guest.currentStateEnum != device.inTwos);
        CHECK(World::Get().FindComponents<PlayedGame>().empty());
        CHECK(video->data->Id_interviewed == guest.vidstar->GetID());
    }
}

TEST_CASE(
    "a guest with whom the star begins a video stays for it when the party is over, saved or not, and then "
    "leaves") {
    bool isSaved = false;
    SUBCASE("") {}
    SUBCASE("saved") {
        isSaved = true;
    }
    PartyStudio studio;
    const auto& guests = Game::instance->friends;
    auto video = studio.Begin(OfNewestGame(VideoType::Live_GamingWFriends), guests.front().Get());
    REQUIRE(studio.player().currentStateEnum == PS_StandThink);
    studio.engine().vidstar->SetPartyRemainingTime(0);
    if (isSaved) {  // by then, a friend has come who wasn't at the party, and who stays
        studio.LiveSeconds(.1f);
        Game& game = *Game::instance;
        const auto visitor = VidstarDAO::GetOtherVidstars().back();
        game.StartRoutine(game.SpawnPlayer(visitor, "AI_IntruderPlay", -1, -1, {}));
        REQUIRE(studio.LiveUntil([&] { return bool(game.GetPlayerInSceneWithId(visitor->Id)); }, 2));
        studio.GoOnFrom(studio.Save());
        video = studio.engine().GetMyVidstarWorkingVideo();
    }
    studio.Record(*video, PS_PlayComputerDuo);
    const std::size_t visitors = isSaved;
    CHECK(Game::instance->friends.size() == 1 + visitors);
    studio.Edit(*video);
    CHECK(studio.Until([&] { return Game::instance->friends.size() == visitors; }, 30));
}

TEST_CASE("no guest goes home while the player chooses the game for a video with them") {
    PartyStudio studio;
    const Game::Character partner = Game::instance->friends.at(1);
    studio.engine().vidstar->SetPartyRemainingTime(0);
    REQUIRE(studio.LiveUntil([] { return !Game::instance->IsPartyOn(); }, 5));
    Ui::ShowScreen(EPopup::CollectionGames);
    studio.LiveSeconds(6);
    Ui::HideAllScreens();
    const auto video = studio.Begin(OfNewestGame(VideoType::Live_GamingWFriends), partner.Get());
    studio.Record(*video, PS_PlayComputerDuo);
}

TEST_CASE("a visitor whose time is over stays until the video with the star is filmed") {
    for (const std::string behaviour : {"AI_Companion", "AI_Lover", "AI_WaitAndGo"}) {
        CAPTURE(behaviour);
        GameStudio studio(Platform::PC, 1);
        DAO::Friend_data& partner = MakeFriend(EFriendRelation::Married);
        Game& game = *Game::instance;
        const auto find = [&] { return game.GetPlayerInSceneWithId(partner.Vidstar); };
        game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(partner.Vidstar), behaviour, -1, -1, {}));
        REQUIRE(studio.Until([&] { return find() && find()->currentStateEnum != PS_EnterHouse; }, 20));
        const auto video = studio.Begin(VideoType::Live_GamingWFriends, find().Get());
        const auto endTheirTime = [&] {
            AI_Base* const mind = find() ? find()->currentAI.Get() : nullptr;
            if (auto* const visit = dynamic_cast<AI_HouseGuest*>(mind)) visit->timeInHouse = visit->timeExit;
            if (auto* const wait = dynamic_cast<AI_WaitAndGo*>(mind)) wait->timePassed = 1;
        };
        endTheirTime();
        studio.Record(*video, PS_PlayComputerDuo);
        CHECK(find());
        studio.Edit(*video);
        endTheirTime();  // a candidate waits for another day
        CHECK(studio.Until([&] { return Ui::HideScreen(EPopup::VideoComments), !find(); }, 30));
    }
}

TEST_CASE("a guest whom the story needs as a visitor first finishes the video with the star") {
    Studio studio(ChannelType::Gaming, {"house=1", "learnt=1", "games=1", "hour=10"});
    PlayerStateManager& guest = studio.Guest();
    const auto video = studio.Begin(OfNewestGame(VideoType::Live_GamingWFriends), &guest);
    REQUIRE(studio.Opens(EPopup::VideoCardsGame));
    studio.engine().narrativa->StartNPCComeHome(*guest.vidstar, [] {});
    studio.LiveSeconds(3);
    studio.Record(*video, PS_PlayComputerDuo);
    CHECK(studio.Until([&] { return dynamic_cast<AI_Talk*>(guest.currentAI.Get()); }, 20));
}

TEST_CASE("a vlog and an interview are filmed on the spot, and finished at the desk") {
    for (const bool isVlog : {true, false}) {
        CAPTURE(isVlog);
        GameStudio studio;
        TPlayer& filmed = *(isVlog ? studio.player() : studio.Guest()).GetObject().FindComponent<TPlayer>();
        isVlog ? filmed.RecordVLog() : filmed.RecordInterview();
        const auto video = studio.engine().GetMyVidstarWorkingVideo();
        REQUIRE(video);
        studio.Record(*video, isVlog ? PS_RecordVlog : PS_RecordInterview);
        studio.ThinkOut(*video);
        studio.Edit(*video);
        studio.SeeOnline(*video);
    }
}

TEST_CASE_FIXTURE(GameStudio, "an interview brings the two no closer, also after a chat by phone") {
    PlayerStateManager& guest = Guest();
    DAO::Friend_data& row = MakeFriend(EFriendRelation::Someone);
    row.Affinity = 100;
    engine().npc->WillAcceptAction(EFriendActions::Chat, row.Vidstar);
    const float before = row.Level;
    guest.GetObject().FindComponent<TPlayer>()->RecordInterview();
    REQUIRE(Opens(EPopup::VideoCardsGame));
    LiveSeconds(3);
    CHECK(row.Level == before);
}

TEST_CASE_FIXTURE(GameStudio, "who is made to rise at the desk sits down again and finishes the video") {
    const auto video = Begin(VideoType::Gameplay);
    REQUIRE(Until([&] { return player().currentStateEnum == PS_ComputerUse; }));
    player().AnimatorSetTrigger("idle");
    Record(*video, PS_ComputerUse);
    LiveSeconds(1);
    player().AnimatorSetTrigger("idle");
    Edit(*video);
    SeeOnline(*video);
}

TEST_CASE_FIXTURE(GameStudio, "a new game is unboxed for the camera, and is on the shelf afterwards") {
    DAO::Gaming_game& game = *GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles().front();
    engine().purchaseGame(game);
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    LiveSeconds(3);
    constexpr int filmIt = 115;
    FindThing<TBoxGift>()->OnActionClicked(filmIt);
    const auto video = engine().GetMyVidstarWorkingVideo();
    ThinkOut(*video);
    Record(*video, PS_ComputerUse);
    Edit(*video);
    SeeOnline(*video);
    CHECK(&NewestGame() == &game);
    CHECK_FALSE(Game::instance->box->goUnboxing);
}

TEST_CASE_FIXTURE(GameStudio,
                  "once an unboxing has made itself, the star holds no game, and plans no cutting") {
    engine().vidstar->SetMaxStats();
    engine().purchaseGame(*GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles().front());
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    LiveSeconds(3);
    constexpr int filmIt = 115;
    FindThing<TBoxGift>()->OnActionClicked(filmIt);
    const auto video = engine().GetMyVidstarWorkingVideo();
    ThinkOut(*video, true);
    const Ref<SceneObject>& held = Game::instance->box->goUnboxing;
    REQUIRE(Until([&] { return video->data->Rendered_time > 0; }));
    player().PauseCurrentAction();
    LiveSeconds(3);
    player().ResumAction(player().actionQueue.front());
    REQUIRE(Until([&] { return bool(held); }));
    REQUIRE(Until([&] { return video->status == Step::Pending; }, 200));
    video->data->Publish_asap = 1;  // the player publishes it before the star has got up
    LiveSeconds(5);
    CHECK_FALSE(held);
    CHECK(player().vidstar->nextAction == VidstarAction::Idle);
}

TEST_CASE_FIXTURE(GameStudio, "an unboxing takes the place of a video that waits only after a question") {
    engine().purchaseGame(*GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles().front());
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    LiveSeconds(3);
    const auto waiting = Begin(VideoType::Gameplay);
    waiting->status = Step::Pending;
    constexpr int filmIt = 115;
    FindThing<TBoxGift>()->OnActionClicked(filmIt);
    CHECK(engine().GetMyVidstarWorkingVideo() == waiting);
}

TEST_CASE_FIXTURE(GameStudio, "with four orders on the list, no other video begins, and the old one stays") {
    engine().purchaseGame(*GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles().front());
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    for (int meals = 0; meals < 4; ++meals) REQUIRE(Order(EOrderActions::OA_Eat, FindThing<TFreezer>()));
    const auto waiting = Videos::Edited(OfNewestGame(VideoType::Gameplay));
    constexpr int filmIt = 115;
    FindThing<TBoxGift>()->OnActionClicked(filmIt);
    LiveSeconds(.5f);
    CHECK(UIController::instance->popBi->textTitle->text.Get() == "Four things are planned");
    CHECK(engine().videoMaker == std::vector{waiting});
}

TEST_CASE_FIXTURE(GameStudio, "furniture that comes before the unboxing goes on isn't held into the camera") {
    engine().AddMoney(5000);
    engine().purchaseGame(*GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles().front());
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    constexpr int filmIt = 115;
    FindThing<TBoxGift>()->OnActionClicked(filmIt);
    const auto video = engine().GetMyVidstarWorkingVideo();
    ThinkOut(*video);
    player().CancelCurrentAction();
    REQUIRE(Until([this] { return player().currentStateEnum == PS_Idle; }));
    Game::instance->box->Open();
    REQUIRE(Until([] { return Game::instance->box->DidEnd(); }));

    const DAO::Decoration_item& chair = *DecorationDAO::GetItems().front();
    REQUIRE(engine().PurchaseDecoration(chair, true));
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    player().EnqueueAction({EOrderActions::OA_CreateVideo, player()});
    Record(*video, PS_ComputerUse);
    Edit(*video);
    SeeOnline(*video);
    const auto& parcel = engine().deliverySystem->currentItem;
    REQUIRE(parcel);
    CHECK(parcel->reference == chair.Id);
}

TEST_CASE("whatever comes between, a video goes on afterwards or is gone, and nobody is stuck") {
    using Mishap = void (*)(GameStudio&);
    const struct {
        const char* name;
        Mishap happens;
        bool survives;
    } mishaps[] = {
        {"its order is cancelled", [](GameStudio& studio) { studio.player().CancelCurrentAction(); }, true},
        {"the computer breaks down",
         [](GameStudio& studio) {
             FindThing<TComputer>()->SetRemainingLifetime(0);
             studio.Until([&] { return studio.player().currentStateEnum == PS_Idle; }, 10);
             FindThing<TComputer>()->ResetRemainingLifetime();
             studio.player().CancelAllOrders();
         },
         true},
        {"it is thrown away", [](GameStudio& studio) { VideoOrder::DropVideo(studio.player()); }, false},
        {"the game is saved and loaded",
         [](GameStudio& studio) {
             studio.GoOnFrom(studio.Save());
             UIController::instance->Reset();    // the game may ask what to do without the partner
             studio.player().CancelAllOrders();  // otherwise the star goes on at once
             studio.Guest();                     // the partner comes again
         },
         true},
    };
    for (const auto& mishap : mishaps)
        for (const bool inTwos : {false, true})
            for (const bool whileEditing : {false, true}) {
                CAPTURE(std::string(mishap.name));
                CAPTURE(inTwos);
                CAPTURE(whileEditing);
                GameStudio studio;
                const EPlayerStates state = inTwos ? PS_PlayComputerDuo : PS_ComputerUse;
                const auto begun = inTwos ? studio.Begin(VideoType::Live_GamingWFriends, &studio.Guest())
                                          : studio.Begin(VideoType::Gameplay);
                if (whileEditing) studio.Record(*begun, state);
                REQUIRE(studio.Opens(whileEditing ? EPopup::CreateVideo : EPopup::VideoCardsGame));
                mishap.happens(studio);
                studio.SeeAllAtRest();
                const auto video = studio.engine().GetMyVidstarWorkingVideo();
                REQUIRE(bool(video) == mishap.survives);
                if (!mishap.survives) continue;
                studio.player().EnqueueAction({EOrderActions::OA_CreateVideo, studio.player()});
                if (!whileEditing) studio.Record(*video, state);
                studio.Edit(*video);
                studio.SeeOnline(*video);
            }
}

TEST_CASE("a video gets made by somebody who is starving, and while Mom looks in") {
    for (const bool automatic : {false, true}) {
        GameStudio studio;
        const auto video = studio.Begin(VideoType::Gameplay, nullptr, automatic);
        REQUIRE(studio.Until(
            [&] { return studio.player().vidstar->action() == VidstarAction::Recording || automatic; }));
        studio.engine().vidstar->SetHunger(0);
        studio.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::WEEKLY_PAY);
        // Orders the video again whenever the star has been called away from it.
        const auto goesOn = [&](auto until) {
            return studio.Until(
                [&] {
                    if (studio.player().currentStateEnum == PS_Idle &&
                        studio.player().currentAction == EPlayerActions::PA_None && !until()) {
                        studio.player().CancelAllOrders();
                        studio.player().EnqueueAction({EOrderActions::OA_CreateVideo, studio.player()});
                        studio.LiveSeconds(1);
                    }
                    return until();
                },
                200);
        };
        if (automatic) {
            CHECK(goesOn([&] { return video->status == Step::Pending; }));
            continue;
        }
        studio.Record(*video, PS_ComputerUse);
        REQUIRE(goesOn([] { return Ui::IsScreenLoadedAndActive(EPopup::CreateVideo); }));
        studio.Edit(*video);
        CHECK(studio.Until([&] { return video->status == Step::Published; }));
    }
}

TEST_SUITE_END();
