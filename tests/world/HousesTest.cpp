// The houses: all that the player can own fits in, and can be reached and clicked; stairs; moving.
#include <doctest/doctest.h>

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/camera/FadeObject.h"
#include "data/tables/Channel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/NavMesh.h"
#include "platform/space/Space.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/market/HouseData.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/characters/Company.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/info/home/UIInfoHouse.h"
#include "ui/info/home/UIInfoHouseBox.h"
#include "world/atmosphere/ShownAtParty.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/furnishing/rooms/ObjectsLoaderMusic.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/furniture/TWhiteBoard.h"
#include "world/objects/ways/TFloor.h"
#include "world/objects/ways/TStairs.h"

using namespace platform;

namespace {

constexpr ChannelType channels[] = {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina,
                                    ChannelType::Moda};

SceneObject& Thing(std::string_view name) {
    return World::Get().GetScene().Need(name);
}

void CheckReached(const SceneObject& place) {
    const NavPath way = NavMesh::FindPath(Thing("PlayerStart").GetPosition(), place.GetPosition());
    const bool arrives =
        !way.corners.empty() && glm::distance(way.corners.back(), place.GetPosition()) < .25f;
    CHECK_MESSAGE(arrives, "no way to ", place.Path());
}

// Says if the thing can be clicked from the camera's first direction, or after the camera was turned.
bool CanBeClicked(const TObject& thing) {
    for (const Collider* collider : thing.GetObject().FindComponents<Collider>())
        for (const float heading : {213.f, 170.f, 256.f, 123.f, 303.f, 33.f})
            for (const float share : {.5f, .9f, .2f}) {
                const Box box = collider->GetBox();
                const vec3 point = {box.Centre().x, glm::mix(box.low.y, box.high.y, share), box.Centre().z};
                const vec3 ahead = TurnFromDegrees({35, heading, 0}) * vec3(0, 0, 1);
                const auto hit = Space::Cast({point - ahead * 20.f, ahead}, 21);
                const TObject* clicked = hit ? hit->object->FindComponentAbove<TObject>() : nullptr;
                if (clicked == &thing) return true;
            }
    return false;
}

void CheckEverythingIsUsable(int storeys) {
    NavMesh::Current()->Build();
    CheckReached(Thing("DoorOutside"));
    for (const auto& guest : Thing("DanceFloor").GetChildren()) CheckReached(*guest);
    for (const TComputer* computer : World::Get().FindComponents<TComputer>())
        CheckReached(*computer->trStartRepair);
    if (const auto* music = World::Get().FindComponent<ObjectsLoaderMusic>())
        for (const auto& seat : music->instrumentStartActions) CheckReached(seat->GetObject());
    for (const TActionObject* thing : World::Get().FindComponents<TActionObject>()) {
        if (!thing->IsActive() || dynamic_cast<const TFloor*>(thing)) continue;
        if (thing->trStart) CheckReached(*thing->trStart);
        const auto shapes = thing->GetObject().FindComponents<Collider>();
        if (shapes.empty() && thing->GetObject().FindComponent<ModelRenderer>())
            FAIL_CHECK(thing->GetObject().Path(), " needs a Collider: clicks go through it");
        if (std::ranges::none_of(shapes, [](const Collider* one) { return one->IsActive(); })) continue;
        Game::instance->SetCurrentFloor(storeys > 1 && thing->GetObject().GetPosition().y > 2.7f);
        CHECK_MESSAGE(CanBeClicked(*thing), thing->GetObject().Path(), " can't be clicked");
    }
}

bool ArrivesIn(LivingHouse& house, int number) {
    return house.LiveUntil(
        [&] { return Game::instance && Game::instance->loaded && Game::instance->num_house == number; }, 90);
}

std::string Replaced(std::string text, std::string_view old, std::string_view by) {
    const std::size_t at = text.find(old);
    REQUIRE(at != text.npos);
    return text.replace(at, old.size(), by);
}

UIInfoHouse& OpenHouses(LivingHouse& house) {
    Ui::ShowScreen(EPopup::InfoHouse);
    const auto shown = [] { return dynamic_cast<UIInfoHouse*>(UIController::instance->activePopup.Get()); };
    REQUIRE(house.LiveUntil([&] { return shown() && shown()->IsShown(); }, 5));
    return *shown();
}

}  // namespace

TEST_SUITE_BEGIN("houses");

TEST_CASE("every house holds all that one can own there, and all of it can be reached and clicked") {
    for (std::size_t number = 0; number < 6; ++number)
        for (const ChannelType channel : channels) {
            INFO("house ", number, ", ", NameOf(channel));
            LivingHouse house(channel, 5, {Join("house=", number), "furnished=1"});
            house.LiveSeconds(2);
            const ObjectsLoader& loader = *house.engine().objectsLoader;
            for (const DAO::Decoration_item* item : DecorationDAO::GetAllItemsFromHouse()) {
                const Node place = loader.GetDecorationDestiny(*item);
                CHECK_MESSAGE((place && place->FindComponent<ModelRenderer>()), item->Prefab);
            }
            for (const char* award : {"silver_gull", "gold_gull", "diamond_gull"})
                CHECK(loader.anchorsDecorations.contains(award));
            CHECK(std::ssize(World::Get().FindComponents<TComputer>()) == HouseData::puestos[number]);
            CHECK(std::ssize(Thing("DanceFloor").GetChildren()) >= HouseData::guests[number]);
            CHECK(bool(FindThing<TWhiteBoard>()) == (number >= 3));
            if (number > 0)
                CHECK(std::ssize(house.engine().gamesShelf->boxesList) == HouseData::gamesSpace[number]);
            if (const auto* music = World::Get().FindComponent<ObjectsLoaderMusic>()) {
                CHECK(std::ssize(music->anchorsSmall) >= HouseData::smallInstrumentSpace[number]);
                CHECK(std::ssize(music->anchorsMedium) >= HouseData::mediumInstrumentSpace[number]);
                CHECK(std::ssize(music->anchorsBig) >= HouseData::largeInstrumentSpace[number]);
            }
            if (const auto* consoles = loader.GetConsoles())
                for (const auto& [platform, console] : *consoles)
                    CHECK_MESSAGE(console->FindComponent<ModelRenderer>()->GetNode(0)->IsActive(),
                                  console->name, " is hidden");
            CheckEverythingIsUsable(number >= 3 ? 2 : 1);
        }
}

TEST_CASE("the floor on show follows who takes the stairs, also on turning back halfway") {
    for (const std::string number : {"house=3", "house=4", "house=5"}) {
        INFO(number);
        LivingHouse house(ChannelType::Gaming, 5, {number});
        const auto height = [&] { return house.player().GetObject().GetPosition().y; };
        const auto isOn = [&](int floor) {
            return house.player().currentFloor == floor && Game::instance->currentActiveFloor == floor &&
                   Thing("Bed").FindComponent<ModelRenderer>()->IsEnabled() == (floor == 1);
        };
        const auto take = [&] {
            TStairs& stairs = *FindThing<TStairs>();
            stairs.ClickedObject(stairs.GetObject().GetPosition());
            stairs.OnActionClicked(0);
        };
        CHECK(isOn(0));
        take();
        const bool isUp = house.LiveUntil([&] { return height() > 2.75f; }, 30);
        REQUIRE_MESSAGE(isUp, "only at ", height(), " m; paused: ", house.engine().game_paused);
        house.LiveSeconds(2);
        CHECK(isOn(1));
        house.GoOnFrom(house.Save());
        CHECK(isOn(1));
        take();
        REQUIRE(house.LiveUntil([&] { return height() < .1f; }, 30));
        CHECK(isOn(0));

        house.LiveSeconds(2);
        house.engine().vidstar->SetEnergy(30);
        house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
        REQUIRE(house.LiveUntil([&] { return height() > 2.5f; }, 30));
        house.player().CancelAllOrders();
        house.player().EnqueueAction({EOrderActions::OA_WalkTo, house.player(), FindThing<TFloor>(),
                                      Thing("PlayerStart").GetPosition()});
        REQUIRE(house.LiveUntil([&] { return height() < .1f; }, 30));
        CHECK(isOn(0));
    }
}

TEST_CASE("seen from behind, a wall is gone with all that hangs on it, and lets clicks through") {
    for (const std::string number : {"house=0", "house=1"}) {
        INFO(number);
        LivingHouse house(ChannelType::Gaming, 5, {number, "furnished=1"});
        const auto isSeen = [](const char* name) {
            return Thing(name).FindComponent<ModelRenderer>()->GetSeenAlpha() > 0;
        };
        CHECK((isSeen("LightSwitch") && isSeen("Shelf")));
        CameraMove::instance->x = 33;
        house.LiveSeconds(1);
        CHECK_FALSE((isSeen("LightSwitch") || isSeen("Shelf")));
        CHECK_FALSE(Thing("LightSwitch").NeedComponent<Collider>().IsEnabled());
        const SceneObject& wardrobe = Thing("Wardrobe");
        CHECK(wardrobe.FindComponent<ModelRenderer>()->GetBounds().Size().y < .5f);
        const auto pointedAt = Space::Cast({wardrobe.GetPosition() + vec3(0, 2.5f, 0), {0, -1, 0}});
        REQUIRE(pointedAt);
        CHECK((pointedAt->object->FindComponentAbove<TClothCloset>() && pointedAt->point.y < .5f));
        const auto checkThatWallsAreGone = [] {
            int gone = 0;
            for (const FadeObject* wall : World::Get().FindComponents<FadeObject>())
                if (wall->isOverlapingPlayer && wall->fadeAlfa == 0 && ++gone)
                    for (const ModelRenderer* part : wall->GetObject().FindComponents<ModelRenderer>())
                        CHECK_MESSAGE(part->GetSeenAlpha() == 0, part->Path());
            CHECK(gone > 0);
        };
        checkThatWallsAreGone();
        CameraControllers& cameras = *Game::instance->cameras;
        cameras.SetCamera(cameras.closetCamera);
        house.LiveSeconds(1);
        cameras.SetMainCamera();
        house.LiveSeconds(.01f);
        checkThatWallsAreGone();  // already in the first frame
        CameraMove::instance->x = 213;
        house.LiveSeconds(1);
        CHECK(Thing("LightSwitch").NeedComponent<Collider>().IsEnabled());
    }
}

TEST_CASE("a wardrobe upstairs takes no clicks while only the ground floor is shown") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3"});
    const vec3 above = Thing("Wardrobe").GetPosition() + vec3(0, 2.5f, 0);
    const auto isPointedAt = [&] {
        const auto hit = Space::Cast({above, {0, -1, 0}});
        return hit && hit->object->FindComponentAbove<TClothCloset>();
    };
    for (const float heading : {33.f, 213.f, 33.f}) {  // the wardrobe sinks and rises while it is hidden
        CAPTURE(heading);
        CameraMove::instance->x = heading;
        Game::instance->SetCurrentFloor(0);
        house.LiveSeconds(1);
        CHECK_FALSE(isPointedAt());
        Game::instance->SetCurrentFloor(1);
        house.LiveSeconds(1);
        CHECK(isPointedAt());
    }
}

TEST_CASE("the screen of houses shows the page of one's own, and what is behind and ahead") {
    for (const int number : {2, 4, 5}) {
        CAPTURE(number);
        LivingHouse house(number == 2 ? ChannelType::Gaming : ChannelType::Music, 5,
                          {Join("house=", number)});
        UIInfoHouse& screen = OpenHouses(house);
        const int lastOpen = number + screen.move_button->IsActive();
        for (const auto& box : screen.housesBox) {
            CHECK(box->IsActive() == (box->idHouse / 3 == number / 3));
            CHECK(box->completedHouseGo->IsActiveSelf() == (box->idHouse < number));
            CHECK(box->houseAlpha->alpha == (box->idHouse < number ? .2f : 1.f));
            CHECK(box->blockedGo->IsActiveSelf() == (box->idHouse > lastOpen));
            CHECK(box->skillBoxGo->IsActiveSelf() == (number != 2));
        }
        CHECK(screen.housesBox[3]->rentText->text.Get() == "$950");
        if (number == 5) CHECK_FALSE(screen.move_button->IsActive());
    }
}

TEST_CASE("money that comes while the page of houses is open can pay for the move at once") {
    LivingHouse house(ChannelType::Gaming, 5, {"story=Casa2_Inicio"});
    house.engine().SetMoney(0);
    const UIInfoHouse& screen = OpenHouses(house);
    REQUIRE(screen.move_button->IsActive());
    CHECK_FALSE(screen.move_button->interactable);
    house.engine().AddMoney(900000);
    CHECK(screen.move_button->interactable);
}

TEST_CASE("a move that was called off on the way to the door is taken up again, and not paid twice") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "money=200000"});
    Game::instance->ChangeHouse(-1);
    house.LiveSeconds(.3f);
    house.player().CancelAllOrders();
    house.LiveSeconds(1);
    UIInfoHouse& screen = OpenHouses(house);
    REQUIRE(screen.move_button->IsActive());
    CHECK(screen.housesBox[5]->blockedGo->IsActiveSelf());  // the paid move leads to the house before it
    screen.move_button->Click();
    REQUIRE(ArrivesIn(house, 4));
    CHECK(house.engine().Money() == 200000);

    // The camera first shows the house closed. Once the roof is off, walls in the way are gone, too.
    CHECK(IntroStartHouseController::IsAnyPlaying());
    const auto isWallGone = [] {
        return std::ranges::any_of(World::Get().FindComponents<FadeObject>(),
                                   &FadeObject::isOverlapingPlayer);
    };
    house.LiveSeconds(.3f);
    CHECK_FALSE(isWallGone());
    REQUIRE(house.LiveUntil([] { return IntroStartHouseController::ViewIntoHouse() != nullptr; }, 7));
    house.LiveSeconds(.1f);
    CHECK(isWallGone());
    CHECK(house.LiveUntil([] { return !World::Get().FindComponent<IntroStartHouseController>(); }, 10));
    CHECK_FALSE(Thing("Bed").FindComponent<ModelRenderer>()->IsEnabled());
}

TEST_CASE("who leaves the game with a move paid for still arrives in the next house as by the door") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1", "energy=40", "good_friends=3"});
    const auto sleeps = [&] { return house.player().currentStateEnum == EPlayerStates::PS_BedUse; };
    REQUIRE(house.Order(EOrderActions::OA_Rest, FindThing<TBed>()));  // upstairs
    REQUIRE(house.LiveUntil(sleeps, 40));
    BeginParty(house.engine(), .5f);
    Game::instance->ChangeHouse(-1);
    house.GoOnFrom(house.Save());
    CHECK(IntroStartHouseController::IsAnyPlaying());
    house.player().CancelAllOrders();
    house.LiveSeconds(30);
    CHECK_FALSE(IntroStartHouseController::IsAnyPlaying());
    CHECK_FALSE(Game::instance->IsPartyOn());
    CHECK_FALSE(house.player().IsOrderEnqueued(EOrderActions::OA_PartyInvite));
    REQUIRE(house.Order(EOrderActions::OA_Rest, FindThing<TBed>()));
    CHECK(LiveUndisturbedUntil(house, sleeps, 60));  // people talk about the new house

    house.GoOnFrom(house.Save());
    CHECK_FALSE(IntroStartHouseController::IsAnyPlaying());
}

TEST_CASE("a save that holds a place in the air, because it was one in the last house, opens on the floor") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=4", "quiet=1"});
    house.GoOnFrom(Replaced(house.Save(), "in_hand place \t", "in_hand place \t3202 2800 -3103 1000 0 1 "));
    CHECK(NavMesh::Nearest(house.player().GetObject().GetPosition(), .3f));
    CHECK(house.player().currentFloor == 0);
}

TEST_CASE("the last film comes once on the way to the Moon, whatever comes between") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=4", "quiet=1", "level=20"});
    int films = 0;
    const Subscription counted =
        Loader::eventLoadScene.Subscribe([&] { films += World::Get().GetSceneName() == "Final Cinematic"; });
    Game::instance->ChangeHouse(-1);
    SUBCASE("nothing") {
        REQUIRE(ArrivesIn(house, 5));
    }
    SUBCASE("the game is left") {
        house.GoOnFrom(house.Save());
    }
    SUBCASE("version 2.1 was left") {
        house.GoOnFrom(Replaced(house.Save(), "house_to_reach", "unknown"));
    }
    SUBCASE("an evening out") {
        house.player().CancelAllOrders();
        Evening(1);
        REQUIRE(LiveUntilScene(house, "discoteca"));
        house.LiveSeconds(3);
        CHECK(films == 0);
        Game::instance->OnPartyOutsideFinished();
        REQUIRE(LiveUntilScene(house, "habitacio_tavo_house5"));
    }
    CHECK(films == 1);
    CHECK(IntroStartHouseController::IsAnyPlaying());
    house.GoOnFrom(house.Save());
    CHECK(films == 1);
}

TEST_CASE("garlands hang on the walls of every home, but only during a party") {
    for (const char* const home : {"house=0", "house=1", "house=2", "house=3", "house=4", "house=5"}) {
        CAPTURE(home);
        LivingHouse house(ChannelType::Gaming, 5, {home, "quiet=1"});
        const auto walls = World::Get().FindComponents<ShownAtParty>();
        CHECK(walls.size() >= 4);
        for (const bool isParty : {false, true, false}) {
            isParty ? BeginParty(house.engine(), 1) : house.engine().eventController->End();
            house.LiveSeconds(1);
            for (const ShownAtParty* wall : walls)
                for (const auto& thing : wall->GetObject().GetChildren()) CHECK(thing->IsActive() == isParty);
        }
    }
}

TEST_CASE("moving loses neither a video, a parcel nor a teammate, whoever is in the house") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "furnished=1", "team=1", "guests=3", "money=5000"});
    house.LiveSeconds(3);
    Engine& engine = house.engine();
    const Engine::Video video = std::make_shared<VideoMakerGaming>(
        VideoType::Gameplay, ChannelDAO::getChannel()->Id, engine.vidstar->GetID(),
        &*GamingGameLibraryDAO::GetOwnedGames(0).front());
    engine.videoMaker.push_back(video);
    video->CreateVideo(1, 0, 1, 1, 1, -1);
    while (video->status != VideoMaker::EState::Editing) video->NextStep();
    const DAO::Decoration_item& parcel = *DecorationDAO::GetOnlyItemsFromHouse(3).front();
    REQUIRE(engine.PurchaseDecoration(parcel, false));
    const std::int64_t teammate = Game::instance->player.at(1)->vidstarID;
    const std::size_t things = DecorationDAO::GetItemsOwned().size();

    Game::instance->ChangeHouse(-1);
    REQUIRE(ArrivesIn(house, 3));
    CHECK(Game::instance->IsInPlayers(teammate));
    const auto readsUntilItComes = [&] {
        AgreeToAll();  // the clock stands while people talk about the new house
        return engine.deliverySystem->isShowing;
    };
    REQUIRE(house.LiveUntil(readsUntilItComes, 60));
    Game::instance->box->Open();
    REQUIRE(house.LiveUntil([] { return Game::instance->box->DidEnd(); }, 10));
    house.Frame();
    CHECK(engine.objectsLoader->objectsLoaded.size() == things + 1);
    CHECK(engine.GetMyVidstarWorkingVideo() == video);
    CHECK(video->status == VideoMaker::EState::Editing);
}

TEST_SUITE_END();
