// Things that are bought come in a parcel and get to their places, whatever happens on the way.
#include <doctest/doctest.h>

#include <glm/geometric.hpp>
#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Log.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyOffers.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ObjectsLoaderCocina.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"
#include "world/objects/consoles/TGenericConsole.h"
#include "world/objects/ways/TFloor.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TGenericUtensilio.h"

using namespace platform;
using enum TechnologyDAO::PCParts;

namespace {

void WaitForParcel(LivingHouse& house) {
    REQUIRE(house.LiveUntil([&] { return house.engine().deliverySystem->isShowing; }, 30));
}

void Unpack(LivingHouse& house) {
    WaitForParcel(house);
    Game::instance->box->Open();
    REQUIRE(house.LiveUntil([] { return Game::instance->box->DidEnd(); }, 5));
    house.Frame();
}

void CheckStandsOnce(LivingHouse& house, const DAO::Decoration_item& item) {
    INFO(item.Prefab);
    const Node anchor = house.engine().objectsLoader->GetDecorationDestiny(item);
    REQUIRE(anchor);
    REQUIRE(anchor->GetChildren().size() == 1);
    const SceneObject& thing = *anchor->GetChildren().front();
    CHECK(thing.IsActive());
    CHECK(thing.GetLocalPosition() == vec3(0));
    CHECK(thing.GetLocalScale() == vec3(1));
}

const DAO::Technology_item& Part(TechnologyDAO::PCParts model, int level) {
    for (const DAO::Technology_item* item : TechnologyDAO::GetItemsByModelLevel(level))
        if (item->Model == int(model)) return *item;
    throw std::runtime_error("there is no such part");
}

std::vector<int> LevelsOnOffer(TechnologyDAO::PCParts model, int group = 0) {
    std::vector<int> levels;
    for (const DAO::Technology_item* item : TechnologyOffers::For(group))
        if (item->Model == int(model)) levels.push_back(int(item->Model_level));
    return levels;
}

}  // namespace

TEST_SUITE_BEGIN("deliveries");

TEST_CASE("all furniture of the first house has a picture, arrives, and is still there after loading") {
    LivingHouse house(ChannelType::Gaming);
    ForgetErrors();
    house.engine().AddMoney(5000);
    const DecorationDAO::Items all = DecorationDAO::GetAllItemsFromHouse();
    for (const DAO::Decoration_item* item : all) {
        CHECK_MESSAGE(AssetsLoader::Instance().GetImage(item->Image_path).sprite, item->Image_path,
                      ": art/photos.sh shop");
        REQUIRE(house.engine().PurchaseDecoration(*item, false));
    }
    for (std::size_t i = 0; i < all.size(); ++i) Unpack(house);
    for (const DAO::Decoration_item* item : all) CheckStandsOnce(house, *item);
    house.GoOnFrom(house.Save());
    for (const DAO::Decoration_item* item : DecorationDAO::GetAllItemsFromHouse())
        CheckStandsOnce(house, *item);
    CHECK(ErrorCount() == 0);
}

TEST_CASE("saved at any moment of a delivery, the thing comes once and is paid once") {
    struct Moment {
        const char* name;
        bool hasCome;
        float openFor;  // seconds; below 0: the parcel stays closed
    };
    for (const Moment moment : {Moment{"on its way", false, -1},
                                {"waiting", true, -1},
                                {"opening", true, .04f},
                                {"shown", true, 1},
                                {"flying", true, 2}}) {
        INFO(moment.name);
        LivingHouse house(ChannelType::Gaming);
        const std::int64_t id = DecorationDAO::GetItems().front()->Id;
        REQUIRE(house.engine().PurchaseDecoration(*DecorationDAO::GetItem(id), false));
        const float left = house.engine().Money();
        if (moment.hasCome) WaitForParcel(house);
        if (moment.openFor >= 0) {
            Game::instance->box->Open();
            house.LiveSeconds(moment.openFor);
        }
        house.GoOnFrom(house.Save());
        Unpack(house);
        house.Live(.3f);
        CheckStandsOnce(house, *DecorationDAO::GetItem(id));
        CHECK_FALSE(house.engine().deliverySystem->isShowing);
        CHECK(house.engine().Money() == left);
    }
}

TEST_CASE("a sewing machine whose parcel was left half open stays the player's while it comes again") {
    LivingHouse house(ChannelType::Moda);
    house.engine().AddMoney(1000);
    const auto& better = *ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::sewing_slot_2);
    REQUIRE(house.engine().PurchaseModaWorkshop(better, false));
    WaitForParcel(house);
    Game::instance->box->Open();
    house.LiveSeconds(1);
    house.GoOnFrom(house.Save());
    WaitForParcel(house);
    CHECK(ModaShopDAO::GetWorkshopLevel(ModaShopDAO::WorkshopType::sewing) == 2);

    // In a save of an earlier version there is none meanwhile, but the desk's page opens.
    ModaShopDAO::SetProductOwnedState(better.Id, PuchaseState::Delivered);
    Ui::ShowScreen(EPopup::ManageWorkshopsDesk);
    house.LiveSeconds(1);
    CHECK(Ui::IsScreenActive(EPopup::ManageWorkshopsDesk));
}

TEST_CASE("a thing that flies to a floor that isn't shown is said to be upstairs") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1", "money=9000"});
    const auto items = DecorationDAO::GetAllItemsFromHouse();
    for (const auto& [isUpstairs, said] :
         {std::pair(false, "unpacked_in_place"), {true, "unpacked_upstairs"}}) {
        const auto item = std::ranges::find_if(items, [&, upstairs = isUpstairs](const auto* one) {
            const Node place = house.engine().objectsLoader->GetDecorationDestiny(*one);
            const auto* const floor = place ? place->FindComponentAbove<ObjectFloor>() : nullptr;
            return (floor && floor->floor > 0) == upstairs && one->Price < 4000;
        });
        REQUIRE(item != items.end());
        REQUIRE(house.engine().PurchaseDecoration(**item, false));
        Unpack(house);
        CHECK(std::ranges::count(DAO::DAOExcel::Notificaciones->fill(), LocaleManager::getLiteral(said),
                                 &DAO::Notificaciones::Des) == 1);
    }
}

TEST_CASE("a parcel that a damaged save no longer names doesn't hold up the next one") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Delivery_data& damaged = *DAO::DAOExcel::Delivery_data->New();
    damaged.Id_savegame = Engine::savegame;
    damaged.Type = 99;
    damaged.Save();
    const DAO::Decoration_item& item = *DecorationDAO::GetItems().front();
    REQUIRE(house.engine().PurchaseDecoration(item, true));
    Unpack(house);
    CheckStandsOnce(house, item);
}

TEST_CASE("what comes while a parcel lies unopened is told, once, until it goes back") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto items = DecorationDAO::GetItems();
    const auto newest = [] {
        return std::ranges::max(DAO::DAOExcel::Notificaciones->FillData(), {}, &DAO::Notificaciones::Id);
    };
    REQUIRE(house.engine().PurchaseDecoration(*items.at(0), true));
    WaitForParcel(house);
    REQUIRE(house.engine().PurchaseDecoration(*items.at(1), true));
    house.Live(.1f);
    const std::int64_t told = newest()->Id;
    CHECK(newest()->Des.ends_with("first one: " + DecorationDAO::GetItemName(*items.at(1))));
    house.Live(.1f);
    CHECK(newest()->Id == told);
    house.engine().deliverySystem->Withdraw(DeliverySystem::Item::TYPE::DECORATION, items.at(1)->Id);
    CHECK(DAO::DAOExcel::Notificaciones->fill().empty());
}

TEST_CASE("nobody wades through a parcel") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    REQUIRE(house.engine().PurchaseDecoration(*DecorationDAO::GetItems().front(), true));
    WaitForParcel(house);
    PlayerStateManager& star = house.player();
    const vec3 parcel = Game::instance->box->GetObject().GetPosition();
    const auto away = [&](vec3 place) { return glm::distance(star.GetObject().GetPosition(), place); };
    float nearest = 9;
    for (const vec3 side : {vec3(-1.1f, 0, 0), vec3(1.1f, 0, 0), vec3(-1.1f, 0, 0)}) {
        const vec3 goal = parcel + side;
        star.EnqueueAction({EOrderActions::OA_WalkTo, star, Ref<TObject>(FindThing<TFloor>()), goal});
        REQUIRE(
            house.LiveUntil([&] { return nearest = std::min(nearest, away(parcel)), away(goal) < .4f; }, 15));
    }
    CHECK(nearest > .4f);
}

TEST_CASE("a parcel that is opened twice gives one thing, and a pause holds it in the air") {
    LivingHouse house(ChannelType::Gaming);
    const DAO::Decoration_item& item = *DecorationDAO::GetItems().front();
    REQUIRE(house.engine().PurchaseDecoration(item, true));
    WaitForParcel(house);
    BoxPresent& box = *Game::instance->box;
    box.Open();
    house.LiveSeconds(1);
    const Node thing = box.goItem;
    box.Open();
    house.LiveSeconds(1);
    REQUIRE(box.goItem == thing);
    Ui::Answer({.text = "A pause"});
    const vec3 inTheAir = thing->GetPosition();
    house.LiveSeconds(3);
    CHECK(thing->GetPosition() == inTheAir);
    Ui::ClosePopupForced();
    house.LiveSeconds(1);
    CheckStandsOnce(house, item);
}

TEST_CASE("better parts take the place of the old ones, even of headphones that are being worn") {
    LivingHouse house(ChannelType::Gaming);
    ForgetErrors();
    house.engine().AddMoney(5000);
    const Ref<THeadphone> worn = FindThing<THeadphone>();
    worn->PutOnPlayer(house.player());
    for (const auto model : {PC, Keyboard, Monitor, Mouse, Webcam, Micro, Headset, Software, Mobile}) {
        INFO(NameOf(model));
        const DAO::Technology_item& better = Part(model, 1);
        house.engine().PurchaseTech(better, 0);
        Unpack(house);
        const auto active = TechnologyDAO::GetItemsOwneds(0);
        CHECK(std::ranges::count(active, &better) == 1);
        if (const Node anchor = house.engine().objectsLoader->GetTechDestiny(0, better)) {
            REQUIRE(anchor->GetChildren().size() == 1);
            CHECK(anchor->FindComponent<TComputerPart>()->id == better.Id);
        }
    }
    CHECK_FALSE(worn);
    const TComputer& computer = *FindThing<TComputer>();
    CHECK(computer.IsComplete());
    CHECK(computer.GetRemainingLifetime() == Part(PC, 1).Life_time);
    CHECK(ErrorCount() == 0);
}

TEST_CASE("a kitchen tool lies at its place once, big or small, and the one that it replaces is gone") {
    using enum UtensilioDAO::Utensilio;
    LivingHouse house(ChannelType::Cocina, 5, {"house=1"});
    house.engine().AddMoney(5000);
    const auto find = [](std::int64_t id) {
        std::vector<Node> found;
        FindThing<TGenericUtensilio>([&](const TGenericUtensilio& tool) {
            if (tool.utensilio == id && tool.IsActive()) found.emplace_back(tool.GetObject());
            return false;
        });
        return found;
    };
    for (const auto id : {Knife1, Pan1, Pan3, Microwave2}) {
        INFO(NameOf(id));
        const DAO::Cocina_utensilio_data& tool = *UtensilioDAO::GetById(int(id));
        house.engine().purchaseUtensilio(tool, 1);
        Unpack(house);
        const std::vector<Node> there = find(tool.Id);
        REQUIRE(there.size() == 1);
        CHECK(there.front()->GetParent() == house.engine().objectsLoader->GetUtensilioDestiny(tool).Get());
        if (tool.Previous_utensilio) CHECK(find(tool.Previous_utensilio).empty());
    }
    CHECK(find(int(Pan1)).empty());  // replaced by Pan3, although Pan2 never came
    house.engine().purchaseUtensilio(*UtensilioDAO::GetById(int(Pan2)), 1);
    Unpack(house);
    CHECK(find(int(Pan2)).empty());  // the plainer pan isn't put up, and the better one stays
    CHECK(find(int(Pan3)).size() == 1);
}

TEST_CASE("an oven takes the place of the kitchen's stove, and a better one that of the oven") {
    using enum UtensilioDAO::Utensilio;
    for (const char* home : {"house=1", "house=2", "house=4"}) {
        LivingHouse house(ChannelType::Cocina, 20, {home});
        house.engine().AddMoney(5000);
        std::vector<int> before;  // no oven: pots and pans stand on the stove
        for (const auto id : {Oven1, Oven2}) {
            INFO(home, ", ", NameOf(id));
            const DAO::Cocina_utensilio_data& row = *UtensilioDAO::GetById(int(id));
            const auto ovens = [&] {
                std::vector<int> ids;
                for (const auto* oven : house.engine()
                                            .objectsLoader->GetUtensilioDestiny(row)
                                            ->FindComponents<TGenericUtensilio>())
                    ids.push_back(oven->utensilio);
                CHECK(World::Get().FindComponent<ObjectsLoaderCocina>()->stove->IsActive() == ids.empty());
                return ids;
            };
            house.engine().purchaseUtensilio(row, 1);
            WaitForParcel(house);
            Game::instance->box->Open();
            house.LiveSeconds(.2f);
            CHECK(ovens() == before);  // until the new one has flown to its place
            REQUIRE(house.LiveUntil([] { return Game::instance->box->DidEnd(); }, 5));
            house.Frame();
            before = {int(id)};
            CHECK(ovens() == before);
        }
    }
}

TEST_CASE("every instrument that comes has a place of its own") {
    using enum Instrument;
    LivingHouse house(ChannelType::Music, 5, {"house=3"});
    house.engine().AddMoney(50000);
    std::set<const SceneObject*> taken;
    for (const Instrument id : {Trumpet1, Piano1, Bass1, Drums1, Djembe1}) {
        INFO(NameOf(id));
        house.engine().purchaseInstrument(*InstrumentDAO::GetInstrument(int(id)));
        Unpack(house);
        const auto* thing = FindThing<TGenericInstrument>(
            [id](const TGenericInstrument& one) { return one.instrument == id; });
        REQUIRE(thing);
        const SceneObject* place = thing->GetObject().GetParent();
        REQUIRE(place);
        CHECK(place->GetChildren().size() == 1);
        CHECK(place != &Game::instance->GetObject());
        CHECK(taken.insert(place).second);
    }
}

TEST_CASE("a plainer instrument than the one that stands there can be unpacked, also in a full room") {
    using enum Instrument;
    LivingHouse house(ChannelType::Music, 5, {"house=3"});
    house.engine().AddMoney(50000);
    for (const Instrument id : {Bass2, Bass1, Piano1, SynthAnalog1, Djembe2, Djembe1}) {
        house.engine().purchaseInstrument(*InstrumentDAO::GetInstrument(int(id)));
        Unpack(house);
        CHECK_FALSE(house.engine().deliverySystem->isShowing);
    }
}

TEST_CASE("a console stands in the house once it has been unpacked, and the next leaves it to who plays") {
    using enum GamingPlatformDAO::GamingPlatform;
    LivingHouse house(ChannelType::Gaming);
    house.engine().AddMoney(5000);
    const auto find = [] {
        return FindThing<TGenericConsole>(
            [](const TGenericConsole& one) { return one.platform == PortableConsoleB1G1; });
    };
    REQUIRE_FALSE(find());
    house.engine().purchaseConsole(int(PortableConsoleB1G1), 0);
    house.GoOnFrom(house.Save());
    CHECK_FALSE(find());
    Unpack(house);
    TGenericConsole* const handheld = find();
    REQUIRE(handheld);
    SceneObject& hand = *house.player().HookExtern1;
    handheld->GetObject().SetParent(hand);
    handheld->isBeingUsed = true;
    house.engine().purchaseConsole(int(ConsoleB1G1), 0);
    Unpack(house);
    CHECK(handheld->IsActive());
    CHECK(handheld->GetObject().GetParent() == &hand);
}

TEST_CASE("every part that one can touch has a model and a picture") {
    LivingHouse house(ChannelType::Gaming);
    for (const DAO::Technology_item* item : TechnologyDAO::GetAll()) {
        if (item->Model == int(Software)) continue;
        INFO(item->Image_path);
        CHECK(Resources::Exists(ObjectsLoader::GetTechPath(*item), {".xml"}));
        CHECK(TechnologyDAO::GetItemSprite(*item));
    }
    CHECK(World::Get().Instantiate("PC_PARTS/GHOST").FindComponent<TBasicPCBuyer>());
}

TEST_CASE(
    "of each part the next better one is offered, once the last has come, for each computer by itself") {
    LivingHouse house(ChannelType::Gaming);
    CHECK(LevelsOnOffer(Monitor) == std::vector{0, 1});
    TechnologyDAO::AddPurchaseTech(Part(Monitor, 1), 0, true);
    CHECK(LevelsOnOffer(Monitor) == std::vector{0, 1});  // the next level isn't sold before a later house
    house.engine().current_house = 5;
    TechnologyDAO::AddPurchaseTech(Part(Monitor, 2), 0, false);
    CHECK(LevelsOnOffer(Monitor) == std::vector{0, 1, 2});
    TechnologyDAO::AddPurchaseTech(Part(Monitor, 6), 0, true);
    CHECK(LevelsOnOffer(Monitor) == std::vector{0, 1, 2, 6, 8});
    CHECK(LevelsOnOffer(Monitor, 1) == std::vector{1});
    CHECK(LevelsOnOffer(Croma).empty());  // green screens are only for music channels
}

TEST_SUITE_END();
