// The first house: everything fits into it, and its things react to what people do.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Jobs_data.h"
#include "platform/render/Model.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/World.h"
#include "platform/space/Space.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TLightSwitch.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

constexpr ChannelType channels[] = {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina,
                                    ChannelType::Moda};

SceneObject& Thing(std::string_view name) {
    return World::Get().GetScene().Need(name);
}

void BuyAllDecoration(LivingHouse& house) {
    for (const auto* row : DAOExcel::Decoration_item->fill())
        if (row->Num_house == 0) DecorationDAO::AddOwned(row->Id, PuchaseState::Purchased);
    house.engine().objectsLoader->ReUpdateDecoration();
    house.Frame();
}

// Allows 6 centimetres, because the boxes around turned things are a little too large.
bool Overlap(const Box& a, const Box& b) {
    const vec3 shared = glm::min(a.high, b.high) - glm::max(a.low, b.low);
    return std::min({shared.x, shared.y, shared.z}) > .06f;
}

// The box around `seen`, with its sides along the axes of `viewer`.
Box BoxSeenFrom(const ModelRenderer& viewer, const ModelRenderer& seen) {
    const mat4 toViewer =
        glm::mat4_cast(glm::inverse(viewer.GetObject().GetTurn())) * seen.GetObject().GetMatrix();
    const Box& own = seen.model->bounds;
    Box box{vec3(1e9f), vec3(-1e9f)};
    for (int corner = 0; corner < 8; ++corner) {
        const vec3 at =
            toViewer * vec4(glm::mix(own.low, own.high, glm::bvec3(corner & 1, corner & 2, corner & 4)), 1);
        box = {glm::min(box.low, at), glm::max(box.high, at)};
    }
    return box;
}

// Compares boxes along the axes of both models, because boxes along the world's axes are much too large for
// things beside a slanted wall.
bool Overlap(const ModelRenderer& a, const ModelRenderer& b) {
    return Overlap(BoxSeenFrom(a, a), BoxSeenFrom(a, b)) && Overlap(BoxSeenFrom(b, a), BoxSeenFrom(b, b));
}

bool IsHeld(const SceneObject& decoration) {
    const vec3 foot = decoration.GetPosition();
    if (foot.z < -2.49f || decoration.name == "lantern") return true;  // these things hang
    return std::ranges::any_of(Space::CastAll({foot + vec3(0, .03f, 0), {0, -1, 0}}, .06f),
                               [&](const RayHit& hit) { return hit.object != &decoration; });
}

}  // namespace

TEST_SUITE("the old room") {
    TEST_CASE("all decoration fits in at once") {
        for (const ChannelType channel : channels) {
            INFO(NameOf(channel));
            LivingHouse house(channel);
            BuyAllDecoration(house);

            auto decorations = Thing("Decoration").FindComponents<ModelRenderer>();
            for (ModelRenderer* hung : Thing("WallDecoration").FindComponents<ModelRenderer>())
                decorations.push_back(hung);
            CHECK(decorations.size() > 20);
            for (const ModelRenderer* decoration : decorations) {
                const std::string& name = decoration->GetObject().name;
                CHECK_MESSAGE(IsHeld(decoration->GetObject()), name, " floats");
                for (const char* group : {"Decoration", "WallDecoration", "Furniture", "ChannelCorner"})
                    for (const ModelRenderer* other : Thing(group).FindComponents<ModelRenderer>()) {
                        const std::string& otherName = other->GetObject().name;
                        if (other == decoration || (name == "indoor_parasol" && otherName == "Plant"))
                            continue;
                        CHECK_MESSAGE(!Overlap(decoration->GetBounds(), other->GetBounds()), name, " is in ",
                                      otherName);
                    }
            }
        }
    }

    TEST_CASE("no decoration stands in another in the later houses") {
        for (int number = 1; number < 6; ++number)
            for (const ChannelType channel : channels) {
                INFO("house ", number, ", ", NameOf(channel));
                LivingHouse house(channel, 5, {Join("house=", number), "furnished=1"});
                std::vector<const ModelRenderer*> placed;
                for (const auto& [name, thing] : house.engine().objectsLoader->objectsLoaded)
                    if (const auto* const model = thing->FindComponent<ModelRenderer>())
                        placed.push_back(model);
                CHECK(placed.size() > 20);
                for (std::size_t i = 0; i < placed.size(); ++i)
                    for (std::size_t j = 0; j < i; ++j)
                        if (Overlap(*placed[i], *placed[j]))
                            FAIL_CHECK(placed[i]->Path(), " is in ", placed[j]->Path());
            }
    }

    TEST_CASE("each lamp has its own switch, and all go out in the morning") {
        LivingHouse house(ChannelType::Gaming);  // a new game begins at midnight
        const auto shining = [] {
            return std::ranges::count_if(std::array{"CeilingGlow", "BedsideGlow", "FloorLampGlow"},
                                         [](const char* light) { return Thing(light).IsActive(); });
        };
        REQUIRE(shining() == 3);
        int left = 3;
        for (const char* name : {"LightSwitch", "BedsideLamp", "FloorLamp"}) {
            Thing(name).NeedComponent<TLightSwitch>().ClickedObject({});
            --left;
            CHECK(house.LiveUntil([&] { return shining() == left; }, 1));
        }
        Thing("FloorLamp").NeedComponent<TLightSwitch>().ClickedObject({});
        CHECK(house.LiveUntil([&] { return shining() == 1; }, 1));
        house.Live(.4f);
        CHECK(shining() == 0);
    }

    TEST_CASE("the duvet covers a sleeper, and is gone when the nap is cut short") {
        LivingHouse house(ChannelType::Gaming);
        house.engine().vidstar->Sleep(-80);
        house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
        CHECK(house.LiveUntil([] { return Thing("Duvet").IsActive(); }, 20));
        house.player().CancelCurrentAction();
        CHECK(house.LiveUntil([] { return !Thing("Duvet").IsActive(); }, 2));
    }

    TEST_CASE("the wardrobe stays open from one garment to the next, and closes afterwards") {
        LivingHouse house(ChannelType::Gaming);
        SceneObject& wardrobe = Thing("Wardrobe");
        const auto opening = [&] { return DegreesFromTurn(wardrobe.Need("door_right").GetLocalTurn()).y; };
        house.Order(EOrderActions::OA_ChangeAppearance, wardrobe.GetComponent<TObject>());
        REQUIRE(house.LiveUntil([&] { return opening() > 100; }, 20));
        house.player().AnimatorSetTrigger("changed_hair");
        CHECK_FALSE(house.LiveUntil([&] { return opening() < 100; }, 5));
        UIController::instance->HideAllScreens();
        CHECK(house.LiveUntil([&] { return std::abs(opening()) < 1; }, 3));
    }

    TEST_CASE("nobody walks through the closed door, and it is closed again afterwards") {
        LivingHouse house(ChannelType::Gaming);
        const SceneObject &door = Thing("FrontDoor"), &leaf = door.Need("leaf"),
                          &body = house.player().GetObject();
        const auto opening = [&] { return DegreesFromTurn(leaf.GetLocalTurn()).y; };
        OrderQueue order(EOrderActions::OA_Job, house.player(), Ref<TObject>(FindThing<TDoor>()));
        order.jobData = std::make_shared<OrderQueue::JobData>(DAOExcel::Jobs_data->fill().front(), .1f);
        house.player().EnqueueAction(std::move(order));

        for (const bool comesIn : {false, true}) {
            REQUIRE(house.LiveUntil(
                [&] { return body.IsActive() && (door.ToLocal(body.GetPosition()).z > 0) == comesIn; }, 30));
            CHECK(opening() > 80);
            CHECK(house.LiveUntil([&] { return std::abs(std::remainder(opening(), 360.f)) < .01f; }, 5));
        }
    }

    TEST_CASE("who is at work when the party at home ends comes back from there") {
        LivingHouse house(ChannelType::Gaming);
        const SceneObject& body = house.player().GetObject();
        OrderQueue order(EOrderActions::OA_Job, house.player(), Ref<TObject>(FindThing<TDoor>()));
        order.jobData = std::make_shared<OrderQueue::JobData>(DAOExcel::Jobs_data->fill().front(), .3f);
        house.player().EnqueueAction(std::move(order));
        REQUIRE(house.LiveUntil([&] { return !body.IsActive(); }, 30));

        BeginParty(house.engine(), .05f);
        REQUIRE(house.LiveUntil([] { return !Game::instance->IsPartyOn(); }, 30));
        CHECK_FALSE(body.IsActive());
        CHECK(house.LiveUntil([&] { return body.IsActive(); }, 60));
    }

    TEST_CASE("who sleeps when the party at home ends wakes up rested") {
        LivingHouse house(ChannelType::Gaming);
        VidstarController& me = *house.engine().vidstar;
        house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
        REQUIRE(house.LiveUntil([&] { return me.action() == VidstarAction::Resting; }, 30));
        BeginParty(house.engine(), .001f);
        REQUIRE(house.LiveUntil([] { return !Game::instance->IsPartyOn(); }, 30));
        CHECK(me.action() == VidstarAction::Resting);
        CHECK(house.LiveUntil([&] { return me.energy() > 99 && me.action() == VidstarAction::Idle; }, 60));
    }
}
