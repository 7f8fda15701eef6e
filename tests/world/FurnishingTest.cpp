// Checks that things find their model and their place in the house, and get into a hand and back.
#include <doctest/doctest.h>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Time.h"
#include "platform/render/Picture.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "tests/RunFrames.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/furnishing/rooms/ObjectsLoaderConsoles.h"
#include "world/furnishing/rooms/ObjectsLoaderMusic.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/work/PieceHolder.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

struct Room {
    Room() { World::Get().Clear(); }
    ~Room() { World::Get().Clear(); }
    SceneObject& Add(std::string name) { return World::Get().GetScene().AddChild(std::move(name)); }
    // A person who does nothing, but can hold things and take seats.
    PlayerStateManager& AddPerson(std::int64_t id) {
        SceneObject& object = Add("Person");
        object.SetActive(false);
        auto& person = object.AddComponent<PlayerStateManager>();
        person.vidstarID = id;
        return person;
    }
};

class TestShelf : public GameShelf {
public:
    int owned = 0;
    mutable int asked = 0;
    std::vector<Cover> GetCovers() const override {
        std::vector<Cover> covers;
        for (int id = 1; id <= owned; ++id)
            covers.push_back({id, [this, id](const Receiver& box) {
                                  ++asked;
                                  if (id == 2) throw std::runtime_error("a cover that can't be drawn");
                                  box(Picture::StandIn());
                              }});
        return covers;
    }
    int CountShown() const {
        return int(std::ranges::count_if(boxesList, [](const Node& box) { return box->IsActiveSelf(); }));
    }
};

TestShelf& AddShelf(Room& room) {
    SceneObject& object = room.Add("Shelf");
    SceneObject& boxes = object.AddChild("Boxes");
    for (int i = 0; i < 5; ++i) boxes.AddChild("Box");
    auto& shelf = object.AddComponent<TestShelf>();
    shelf.boxesShelfParent = boxes;
    return shelf;
}

void CheckTemplate(const std::string& path) {
    INFO(path);
    CHECK(Resources::Exists(path, {".xml"}));
}

}  // namespace

TEST_SUITE("furnishing") {
    TEST_CASE("everything on sale for the channels' corners has a model") {
        DAOExcel::loadGame({});
        for (const auto* row : DAOExcel::Gaming_platform->fill())
            if (row->Name != "PC") CheckTemplate("Gaming/GamingPlatforms/" + row->Name);
        for (const auto* row : DAOExcel::Instrument_data->fill())
            CheckTemplate("Musica/Instruments/" + row->Name);
        for (const auto* row : DAOExcel::Cocina_utensilio_data->fill()) {
            const std::string path = "Cocina/Cocina_kitsUtils/kitUtils_" + row->Name;
            if (row->Size >= 1) {
                CheckTemplate(path);
            } else {
                CheckTemplate(path + "_ENREPOSO");
                CheckTemplate(path + "_ENACCION");
            }
        }
        for (const auto* row : DAOExcel::Moda_shop_data->fill())
            if (row->Type == "workshop") CheckTemplate("Moda/Moda_utils/fashion_" + row->Product);
    }

    TEST_CASE("the first kitchen has a place for each tool that one can buy there") {
        DAOExcel::loadGame({});
        Room room;
        const Node kitchen = Placing::Create("Cocina/Cocina_setsRooms/COOKING_SET_HOUSE0");
        REQUIRE(kitchen);
        const SceneObject& tools = kitchen->Need("Tools");
        for (const auto* row : DAOExcel::Cocina_utensilio_data->fill()) {
            INFO(row->Name);
            CHECK(tools.Find(NameOf(UtensilioDAO::UtensilioFamilyType(int(row->Id_family)))));
        }
    }

    TEST_CASE("a console goes to the place with its name, or to that of its kind") {
        Room room;
        SceneObject& corner = room.Add("Corner");
        SceneObject& any = corner.AddChild("Console");
        SceneObject& own = corner.AddChild("ConsoleB1G3");
        auto& loader = corner.AddComponent<ObjectsLoaderConsoles>();
        loader.GetSceneReferences();
        using enum GamingPlatformDAO::GamingPlatform;
        const auto placeOf = [&](GamingPlatformDAO::GamingPlatform platform) {
            DAO::Gaming_platforms_owned owned;
            owned.Id_platform = std::int64_t(platform);
            owned.Active = 1;
            return loader.GetConsoleDestiny(owned).Get();
        };
        CHECK(placeOf(ConsoleB1G3) == &own);
        CHECK(placeOf(ConsoleB1G4) == &any);
        CHECK(placeOf(ConsoleB3G1) == &any);
    }

    TEST_CASE("a shelf shows a box for each thing, also after some are gone, and in spite of bad covers") {
        Room room;
        TestShelf& shelf = AddShelf(room);
        for (const auto [owned, shown] : {std::pair(3, 3), {9, 5}, {0, 0}, {1, 1}}) {
            shelf.owned = owned;
            shelf.InitShelves();
            RunFrames(12);
            CHECK(shelf.CountShown() == shown);
        }
    }

    TEST_CASE("a shelf asks once for each cover, and a thing that comes back has its box again") {
        Room room;
        TestShelf& shelf = AddShelf(room);
        shelf.owned = 1;
        for (int i = 0; i < 3; ++i) shelf.InitShelves();
        RunFrames(12);
        for (const int owned : {0, 1}) {
            shelf.owned = owned;
            shelf.InitShelves();
            RunFrames(12);
            CHECK(shelf.CountShown() == owned);
        }
        CHECK(shelf.asked == 1);
    }

    TEST_CASE("two seats for music: the third player waits until one is free") {
        Room room;
        SceneObject& corner = room.Add("Corner");
        auto& loader = corner.AddComponent<ObjectsLoaderMusic>();
        for (int i = 0; i < 2; ++i)
            loader.instrumentStartActions.push_back(
                corner.AddChild("Seat").AddComponent<ObjectsLoaderMusic_SeatDefinition>());
        SceneObject& thing = room.Add("Guitar");
        thing.SetActive(false);
        auto& guitar = thing.AddComponent<TGenericInstrument>();
        PlayerStateManager &ann = room.AddPerson(1), &ben = room.AddPerson(2), &cleo = room.AddPerson(3);

        for (PlayerStateManager* one : {&ann, &ben})
            one->BeginNow({EOrderActions::OA_None, *one, Ref<TObject>(guitar)}, EPlayerStates::PS_PlayMusic,
                          EPlayerActions::PA_PlayMusic);

        const auto first = loader.CheckFreeMusicSeat(ann);
        ben.isCollaborator = true;
        // Teammates leave the first seat free, because the player's guest stands beside it.
        CHECK(loader.CheckFreeMusicSeat(ben) != first);
        first->isBeingUsed = ann;
        const auto second = loader.CheckFreeMusicSeat(ben);
        REQUIRE(second);
        CHECK(second != first);
        second->isBeingUsed = ben;
        CHECK_FALSE(loader.CheckFreeMusicSeat(cleo));
        CHECK(loader.CheckFreeMusicSeat(ann) == first);  // Ann keeps her seat
        loader.ReturnAndSetFreeMusicSeat(ben, second);
        CHECK(loader.CheckFreeMusicSeat(cleo) == second);

        guitar.AddToUseQueue(ann);
        guitar.AddToUseQueue(ann);
        guitar.AddToUseQueue(ben);
        CHECK(guitar.IsNextUser(ann));
        guitar.RemoveFromQueue(ann);
        CHECK(guitar.IsNextUser(ben));
        guitar.RemoveFromQueue(ben);
        CHECK_FALSE(guitar.IsNextUser(ben));
    }

    TEST_CASE("an instrument's pieces go to the hands and come back as they were") {
        Room room;
        PlayerStateManager& person = room.AddPerson(1);
        SceneObject &right = room.Add("Right"), &left = room.Add("Left");
        person.HookExtern1 = right;
        person.HookExtern2 = left;
        SceneObject& violin = room.Add("Violin");
        SceneObject& body = violin.AddChild("Hook_Extern1_body");
        SceneObject& string = body.AddChild("string");
        SceneObject& bow = violin.AddChild("hook_extern2");
        violin.AddChild("stand");
        body.SetLocalPosition({0, 1, 0});
        bow.SetLocalPosition({.2f, 1, 0});

        PieceHolder pieces;
        CHECK(pieces.GiveToHands(violin, person));
        CHECK(body.GetParent() == &right);
        CHECK(bow.GetParent() == &left);
        CHECK(string.GetParent() == &body);
        CHECK(body.GetLocalPosition() == vec3(0));
        pieces.TakeBack();
        CHECK(body.GetParent() == &violin);
        CHECK(body.GetIndex() == 0);
        CHECK(bow.GetIndex() == 1);
        CHECK(bow.GetLocalPosition() == vec3(.2f, 1, 0));

        SceneObject& flute = room.Add("Flute");
        flute.AddChild("tube");
        CHECK_FALSE(pieces.GiveToHands(flute, person));
    }
}
