// Checks that paid work at the workbenches isn't lost, and that clothes aren't worn if only tried on.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Food_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Moda_dirty_dyed_cloth_data.h"
#include "data/tables/Moda_dirty_hairstyle_data.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "services/interface/MenuData.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/ways/TDoor.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TModaDesk.h"

using DAO::DAOExcel;

static const DAO::Cloth_item& FirstOwned(ClothType type, int sex) {
    for (const DAO::Cloth_item* cloth : ClothDAO::GetClothPurchased(type, sex))
        if (!ClothDAO::IsBasicCloth(*cloth)) return *cloth;
    throw std::runtime_error("nothing owned there");
}

TEST_CASE("a dye and a haircut that were paid for are there when the game is opened again") {
    LivingHouse house(ChannelType::Moda, 5, {"house=2", "money=900"});
    const int sex = int(house.engine().vidstar->avatar->sex);
    const std::int64_t shirt = FirstOwned(ClothType::torso, sex).Id,
                       hair = ClothDAO::GetCloth(ClothType::hair, sex).back()->Id,
                       hairBefore = ClothDAO::GetCloth(ClothType::hair, sex).front()->Id;
    house.engine().vidstar->avatar->SetClothToPiece(ClothType::hair, &*ClothDAO::GetCloth(hairBefore));
    house.engine().vidstar->Save();
    WorkshopJobs::OrderDye(*ClothDAO::GetCloth(shirt), "color_tomato_hex", "");
    // A second order finishes the first one.
    WorkshopJobs::OrderHair(*ClothDAO::GetCloth(hair), &*ClothDAO::GetColor("color_pink_hair"));
    CHECK(DAOExcel::Moda_dirty_dyed_cloth_data->fill().empty());
    CHECK(DAOExcel::Moda_dirty_hairstyle_data->fill().size() == 1);

    house.GoOnFrom(house.Save());
    CHECK(DAOExcel::Moda_dirty_hairstyle_data->fill().empty());
    CHECK(ClothDAO::GetColor1_Owned(*ClothDAO::GetCloth(shirt)) == "color_tomato_hex");
    CHECK(ClothDAO::GetColor2_Owned(*ClothDAO::GetCloth(shirt)) == ClothDAO::GetCloth(shirt)->Color_2);
    const AvatarData& look = *house.engine().vidstar->avatar;
    CHECK(look.GetPiece(ClothType::hair)->Id_cloth == hair);
    CHECK(look.GetPiece(ClothType::hair)->Color_1 == "color_pink_hair");
    CHECK(ClothDAO::GetOwned(hairBefore));  // the old haircut can be chosen again
}

TEST_CASE("a beard grows like the hair, until it is dyed") {
    LivingHouse house(ChannelType::Moda, 5, {"house=2"});
    AvatarData look = house.engine().vidstar->avatar->GetCopy();
    const DAO::Cloth_item& beard = *ClothDAO::GetCloth(ClothType::beard, 0).front();
    look.GetPiece(ClothType::hair)->Color_1 = "color_black_hair";
    look.SetClothToPiece(ClothType::beard, &beard);
    CHECK(look.GetPiece(ClothType::beard)->Color_1 == "color_black_hair");
    ClothDAO::AddPurchaseCloth(beard.Id, "color_orange_hair");
    look.SetClothToPiece(ClothType::beard, &beard, ClothDAO::GetOwned(beard.Id));
    CHECK(look.GetPiece(ClothType::beard)->Color_1 == "color_orange_hair");
}

TEST_CASE("who orders a second dye while the first one takes gets both, and the star goes on with her rest") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900"});
    const int sex = int(house.engine().vidstar->avatar->sex);
    const DAO::Cloth_item &shirt = FirstOwned(ClothType::torso, sex),
                          &trousers = FirstOwned(ClothType::legs, sex);
    REQUIRE(house.Order(EOrderActions::OA_Rest, FindThing<TBed>()));
    house.LiveSeconds(2);
    const auto dye = [&](const DAO::Cloth_item& garment, const std::string& color) {
        GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
        WorkshopJobs::OrderDye(garment, color, "");
        CHECK(house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_DyeCloth; },
                              30));
    };
    dye(shirt, "color_tomato_hex");
    dye(trousers, "color_tram_hex");
    CHECK(ClothDAO::GetColor1_Owned(shirt) == "color_tomato_hex");
    CHECK(house.LiveUntil([&] { return house.player().currentOrder == EOrderActions::OA_Rest; }, 60));
    CHECK(ClothDAO::GetColor1_Owned(trousers) == "color_tram_hex");
    CHECK(DAOExcel::Moda_dirty_dyed_cloth_data->fill().empty());
}

TEST_CASE("a dye that was broken off is done, and the star isn't dressed in it again later") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900"});
    const DAO::Cloth_item& shirt = FirstOwned(ClothType::torso, int(house.engine().vidstar->avatar->sex));
    GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
    WorkshopJobs::OrderDye(shirt, "color_tomato_hex", "");
    REQUIRE(
        house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_DyeCloth; }, 30));
    house.LiveSeconds(3);
    house.player().CancelAllOrders();
    house.LiveSeconds(3);
    CHECK(ClothDAO::GetColor1_Owned(shirt) == "color_tomato_hex");
    CHECK(DAOExcel::Moda_dirty_dyed_cloth_data->fill().empty());
}

TEST_CASE("a video that the player has paused doesn't go on by itself after a dye") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900"});
    PlayerStateManager& player = house.player();
    player.EnqueueAction(OrderQueue(EOrderActions::OA_CreateVideo, player));
    player.CheckQueue();
    player.PauseCurrentAction();
    GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
    WorkshopJobs::OrderDye(FirstOwned(ClothType::torso, int(player.vidstar->avatar->sex)), "color_tomato_hex",
                           "");
    CHECK(house.LiveUntil([&] { return player.currentOrder == EOrderActions::OA_None; }, 60));
    REQUIRE(player.QueueContainsAction(EOrderActions::OA_CreateVideo));
    CHECK_FALSE(player.actionQueue.front()->isActive);
}

TEST_CASE("a workbench that is sold while the star is on her way to it has still done what was paid for") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900"});
    const DAO::Cloth_item& shirt = FirstOwned(ClothType::torso, int(house.engine().vidstar->avatar->sex));
    GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
    WorkshopJobs::OrderDye(shirt, "color_tomato_hex", "");
    house.LiveSeconds(.3f);
    ModaShopDAO::SellProduct(ModaShopDAO::GetWorkshopOwned(ModaShopDAO::WorkshopType::dyeing)->Id);
    house.engine().objectsLoader->DeleteOldModaTools();
    CHECK(house.LiveUntil([&] { return house.player().currentOrder == EOrderActions::OA_None; }, 30));
    CHECK(ClothDAO::GetColor1_Owned(shirt) == "color_tomato_hex");
    CHECK(DAOExcel::Moda_dirty_dyed_cloth_data->fill().empty());
}

TEST_CASE("nobody is dyed or gets a haircut while the star is at work outside, and then she is there again") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900", "quiet=1"});
    PlayerStateManager& star = house.player();
    OrderQueue shift(EOrderActions::OA_Job, star, platform::Ref<TObject>(FindThing<TDoor>()));
    shift.jobData = std::make_shared<OrderQueue::JobData>(DAOExcel::Jobs_data->getByid(1), .1f);
    star.EnqueueAction(std::move(shift));
    const auto offered = [](std::string_view key) {
        const auto options = FindThing<TModaDesk>()->OptionsNow();
        const std::string title = LocaleManager::getLiteral(key);
        return std::ranges::any_of(
            options, [&](const MenuData& one) { return one.title == title && one.interactable; });
    };
    const auto dyes = [&] {
        return offered("_ui_moda_dyeing_compendium") && offered("_ui_moda_change_hair_color");
    };
    CHECK(dyes());
    REQUIRE(house.LiveUntil([&] { return star.vidstar->action() == VidstarAction::DoingJob; }, 30));
    house.LiveSeconds(1);
    CHECK_FALSE(dyes());
    REQUIRE(house.LiveUntil([&] { return star.IsActive() && dyes(); }, 60));
    REQUIRE(star.currentStateEnum == EPlayerStates::PS_EnterHouse);
    GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
    WorkshopJobs::OrderDye(FirstOwned(ClothType::torso, int(star.vidstar->avatar->sex)), "color_tomato_hex",
                           "");
    CHECK(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_DyeCloth; }, 30));
}

TEST_CASE(
    "a haircut that is ordered during a meal begins at once, and the star eats one portion, all of it") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900", "quiet=1"});
    PlayerStateManager& star = house.player();
    const DAO::Food_data& sandwich = *FoodDAO::GetFood(FoodData::TYPE::SANDWICH);
    FoodDAO::AddPurchaseFood(sandwich, 3);
    const int before = FoodDAO::getNumOwned(sandwich.Id);
    star.vidstar->SetHunger(10);
    star.EnqueueAction(
        {EOrderActions::OA_Eat, star, platform::Ref<TObject>(FindThing<TFreezer>()), &sandwich});
    const auto eats = [&] {
        const auto* const meal = dynamic_cast<const PlayerUseFreezerState*>(star.currentState);
        return meal && meal->isEating;
    };
    REQUIRE(house.LiveUntil(eats, 30));
    GoToWorkbench(ModaShopDAO::WorkshopType::hairdress, EPlayerStates::PS_DyeHair);
    WorkshopJobs::OrderHair(*ClothDAO::GetCloth(ClothType::hair, int(star.vidstar->avatar->sex)).back(),
                            nullptr);
    CHECK(star.vidstar->hunger() > 9 + float(sandwich.Hunger_reward));
    CHECK(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_DyeHair; }, 30));
    REQUIRE(house.LiveUntil([&] { return !star.HasOrders(); }, 60));
    CHECK(FoodDAO::getNumOwned(sandwich.Id) == before - 1);
}

TEST_CASE("a visitor who comes up to the star doesn't keep her from a dye that she is on her way to") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900", "quiet=1"});
    const PlayerStateManager& star = house.player();
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_Talk", -1, -1, {}));
    const auto waits = [&] {
        return game.friends.size() == 1 && game.friends[0]->currentStateEnum == EPlayerStates::PS_Idle;
    };
    REQUIRE(house.LiveUntil(waits, 30));
    GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
    WorkshopJobs::OrderDye(FirstOwned(ClothType::torso, int(star.vidstar->avatar->sex)), "color_tomato_hex",
                           "");
    REQUIRE(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_Walk; }, 5));
    PlayerStateManager& visitor = *game.friends[0];
    visitor.chrMoveto->agent->Warp(star.currentOrderQueue->targetObject->GetObject().GetPosition());
    visitor.GetObject().NeedComponent<AI_Talk>().Ask();
    CHECK(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_DyeCloth; }, 30));
}

TEST_CASE("a workbench that was sold is remembered, but can't be used") {
    using Kind = ModaShopDAO::WorkshopType;
    DAOExcel::loadGame({});
    ModaShopDAO::createLibrary();
    CHECK(ModaShopDAO::GetWorkshopLevel(Kind::sewing) == 1);  // the player has it from the beginning
    CHECK_FALSE(ModaShopDAO::HasDiscoveredWorkshop(Kind::dyeing));
    const DAO::Moda_shop_data& tubs = *ModaShopDAO::GetProductByName("dyeing_slot_1");
    ModaShopDAO::PurchaseProduct(tubs, 1);
    CHECK(ModaShopDAO::IsOnItsWay(tubs));
    CHECK_FALSE(ModaShopDAO::HasDiscoveredWorkshop(Kind::dyeing));
    ModaShopDAO::SetProductCompleted(tubs.Id);
    ModaShopDAO::SellProduct(tubs.Id);
    CHECK(ModaShopDAO::HasDiscoveredWorkshop(Kind::dyeing));
    CHECK_FALSE(ModaShopDAO::GetWorkshopOwned(Kind::dyeing));
}

TEST_CASE("a workbench that came in a parcel stands there once, and one works in front of it") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "money=20000"});
    std::vector<MenuData> beforeUnpacking;  // what one can do at the desk
    const auto order = [&](std::string_view name) {
        REQUIRE(house.engine().PurchaseModaWorkshop(*ModaShopDAO::GetProductByName(name), true));
        REQUIRE(house.LiveUntil([&] { return house.engine().deliverySystem->isShowing; }, 60));
        beforeUnpacking = FindThing<TModaDesk>()->OptionsNow();
        REQUIRE(house.Order(EOrderActions::OA_BoxOpen, FindThing<TBoxGift>()));
        REQUIRE(house.LiveUntil([&] { return !house.engine().deliverySystem->isShowing; }, 60));
        house.LiveSeconds(1);
    };
    order("desk_slot_2");
    order("dyeing_slot_2");
    CHECK(std::ranges::count(beforeUnpacking,
                             "Open the parcel: " + ModaShopDAO::GetProductName("dyeing_slot_2"),
                             &MenuData::note) > 0);
    const auto tubs = FindThings<TGenericTaller>(
        [](const TGenericTaller& one) { return one.taller == ModaShopDAO::WorkshopName::dyeing_slot_2; });
    REQUIRE(tubs.size() == 1);
    CHECK(tubs.front()->trStart);
}
