// How people stand and lie.
#include "characters/avatar/AvatarData.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/tables/Cloth_item.h"
#include "platform/animation/Animator.h"
#include "platform/render/Model.h"
#include "platform/render/ModelRenderer.h"
#include "platform/render/SkinnedModel.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "tests/characters/Company.h"
#include "ui/framework/UIController.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TFreezer.h"

using namespace platform;

TEST_CASE("a hat comes off in bed, and on again afterwards") {
    LivingHouse house(ChannelType::Gaming);
    PlayerCustomizer& body = *house.player().customizer;
    const auto look = body.GetCurrentAvatar();
    for (const DAO::Cloth_item* hat : ClothDAO::GetCloth(ClothType::hat))
        if (!hat->Path_prefab.empty() && hat->Sex == std::int64_t(look->sex))
            look->SetClothToPiece(ClothType::hat, hat);
    body.Customize(look);
    house.engine().vidstar->SetEnergy(50);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    REQUIRE(house.LiveUntil([&] { return house.player().currentState->IsBodyAtRest("sleep"); }, 20));
    CHECK_FALSE(body.GetPiece(ClothType::hat));
    house.player().CancelAllOrders();
    REQUIRE(house.LiveUntil([&] { return IsFree(house.player()); }, 20));
    CHECK(body.GetPiece(ClothType::hat));
}

TEST_CASE("who eats holds the food that was chosen, and has closed the fridge") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "quiet=1"});
    PlayerStateManager& player = house.player();
    TFreezer* const fridge = FindThing<TFreezer>();
    const DAO::Food_data* const bread = FoodDAO::GetFood(FoodData::TYPE::BREAD);
    player.EnqueueAction({EOrderActions::OA_Eat, player, Ref<TObject>(fridge), bread});
    REQUIRE(house.LiveUntil([&] { return player.currentState->IsBodyAtRest("freezer_eat"); }, 30));
    const auto* const held = player.GetBipedbones()->handBoneR->FindComponent<ModelRenderer>();
    REQUIRE(held);
    CHECK(held->model == Model::Load(FoodDAO::GetFoodModel(*bread)));
    CHECK(std::abs(DegreesFromTurn(fridge->GetObject().Need("door").GetLocalTurn()).y) < 1);
}

TEST_CASE("who drinks holds no plate") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "quiet=1"});
    PlayerStateManager& player = house.player();
    player.EnqueueAction({EOrderActions::OA_Eat, player, Ref<TObject>(FindThing<TFreezer>()),
                          FoodDAO::GetFood(FoodData::TYPE::WATER)});
    const SceneObject& hand = *player.GetBipedbones()->handBoneR;
    REQUIRE(house.LiveUntil([&] { return bool(hand.FindComponent<ModelRenderer>()); }, 30));
    bool hasPlate = false;
    CHECK(house.LiveUntil(
        [&] {
            for (const ModelRenderer* held : hand.FindComponents<ModelRenderer>())
                hasPlate = hasPlate || held->model == Model::Load("house/prop_plate");
            return IsFree(player);
        },
        30));
    CHECK_FALSE(hasPlate);
}

TEST_CASE("who gains a level on the way into bed sleeps all the same") {
    LivingHouse house(ChannelType::Cocina);
    PlayerStateManager& player = house.player();
    house.engine().vidstar->SetEnergy(30);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    const Animator& body = *player.root_animator_player();
    REQUIRE(house.LiveUntil([&] { return body.GetNextState().IsTagged("gosleep"); }, 20));
    player.TriggerLevel();
    CHECK(house.LiveUntil([&] { return player.currentState->IsBodyAtRest("sleep"); }, 10));
}

TEST_CASE("who is left before a cupboard turns to the room") {
    LivingHouse house(ChannelType::Gaming);
    const SceneObject& spot = *FindThing<TFreezer>()->trStart;
    SceneObject& body = house.player().GetObject();
    GameHelper::PutAt(house.player(), spot);
    house.player().ChangeState(EPlayerStates::PS_Idle);
    house.LiveSeconds(6);
    CHECK(glm::dot(body.GetForward(), spot.GetForward()) < .3f);
}
TEST_CASE("who chooses nothing at the fridge does what is ordered next, however quickly they came") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14"});
    PlayerStateManager& player = house.player();
    TFreezer* const fridge = FindThing<TFreezer>();
    const auto liveFastUntil = [&](const std::function<bool()>& isSo) {
        for (int frame = 0; frame < 200 && !isSo(); ++frame) {
            house.engine().SetSpeedFactor(3);
            house.Frame(1 / 20.f);
        }
        return isSo();
    };
    const SceneObject& spot = *fridge->trStart;
    // Only few ways end while the feet are between a step and a turn.
    for (int way = 0; way < 100; ++way) {
        const int degrees = 40 + way / 10 * 5;
        const float away = .2f + float(way % 10) * .01f;
        CAPTURE(degrees);
        CAPTURE(away);
        player.GetObject().SetPosition(spot.GetPosition() + spot.GetTurn() * vec3(.1f, 0, -away));
        player.GetObject().SetDegrees({0, float(degrees), 0});
        REQUIRE(liveFastUntil([&] { return IsFree(player); }));
        house.Order(EOrderActions::OA_Eat, fridge);
        REQUIRE(liveFastUntil([] { return UIController::instance->IsScreenActive(EPopup::Food); }));
        UIController::instance->HideAllScreens();
        CHECK(liveFastUntil([&] { return IsFree(player); }));
    }
}
TEST_CASE("who is on a hidden floor is hidden with all that they hold") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3"});
    PlayerStateManager& player = house.player();
    player.GiveDrink();
    REQUIRE(player.goDrink);
    const SceneObject& guitar = player.bipedBones->HoldAt("chest").AddChild("Guitar");
    player.currentFloor = 1;
    for (const int shown : {0, 1}) {
        CAPTURE(shown);
        Game::instance->SetCurrentFloor(shown);
        house.Frame();
        CHECK(player.goDrink->IsActive() == (shown == 1));
        CHECK(guitar.IsActive() == (shown == 1));
        CHECK(player.allRenderers.front()->IsEnabled() == (shown == 1));
    }
}
