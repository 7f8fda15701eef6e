// A computer needs all its parts to work, and each repair shortens its life.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Technology_item.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/ui/Widget.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/TechnologyDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "world/furnishing/ObjectsLoaderComputer.h"
#include "world/furnishing/Placing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TComputer_AlertSign.h"

using namespace platform;

namespace {

struct Desk {
    TComputer* computer;
    Node monitor;
    Desk() {
        World::Get().Clear();
        DAO::DAOExcel::loadGame({});
        Engine::SetSavegame(1);
        TechnologyDAO::AddPurchaseBasicPC(0);
        SceneObject& object = World::Get().GetScene().AddChild("Computer");
        computer = &object.AddComponent<TComputer>();
        computer->pc_repair_value = 30;  // in a game, it is read when the scene starts
        for (const char* part : {"CASE", "MONITOR", "KEYBOARD", "MOUSE", "WEBCAM", "MICRO"}) {
            const std::string name = part;
            const Node made = Placing::Create("PC_PARTS/" + name + "/" + name + "_0");
            REQUIRE(made);
            Placing::PutAt(*made, object);
            if (name == "MONITOR") monitor = made;
        }
        computer->UpdateIsComplete();
    }
    ~Desk() { World::Get().Clear(); }
};

}  // namespace

TEST_SUITE("computers") {
    TEST_CASE("a computer works with all its parts only") {
        Desk desk;
        CHECK(desk.computer->IsComplete());
        desk.monitor->SetActive(false);
        desk.computer->UpdateIsComplete();
        CHECK_FALSE(desk.computer->IsComplete());
    }

    TEST_CASE("each repair leaves it a tenth less; a new one begins anew") {
        Desk desk;
        TComputer& computer = *desk.computer;
        REQUIRE(computer.GetComputerTechnologyItem());
        const float full = float(computer.GetComputerTechnologyItem()->Life_time);
        REQUIRE(full > 0);
        computer.ResetRemainingLifetime();
        CHECK(computer.GetRemainingLifetime() == full);
        for (int repairs = 1; repairs <= 3; ++repairs) {
            computer.SetRemainingLifetime(-5);
            CHECK(computer.GetRemainingLifetime() == 0);
            computer.Repair();
            CHECK(computer.GetRemainingLifetime() == doctest::Approx(full * float(10 - repairs) / 10));
        }
        computer.NewDeliveryPC();
        CHECK(computer.GetNumReparations() == 0);
        CHECK(computer.GetRemainingLifetime() == full);
    }

    TEST_CASE("one that is bought while the clock stands still can be clicked at once") {
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "money=5000"});
        TBasicPCBuyer* const offer = FindThing<TBasicPCBuyer>();
        REQUIRE(offer);
        const TComputer& computer = *ComputerAt(offer->group);
        REQUIRE_FALSE(computer.myCollider->IsEnabled());
        house.engine().isTimePaused = true;
        offer->OnActionClicked(0);
        house.LiveSeconds(.2f);
        CHECK(computer.myCollider->IsEnabled());
    }

    TEST_CASE("that it is worn is told once, however often its floor is left") {
        LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "furnished=1", "quiet=1"});
        TComputer& upstairs =
            *FindThing<TComputer>([](TComputer& one) { return one.myObjectLoader->floor == 1; });
        Game::instance->SetCurrentFloor(1);
        upstairs.SetRemainingLifetime(upstairs.GetLifeTimeRepair() / 3);
        REQUIRE(house.LiveUntil([] { return Ui::IsTold(News::EType::PC_HEALTH); }, 5));
        Ui::Withdraw(News::EType::PC_HEALTH);
        Game::instance->SetCurrentFloor(0);
        house.LiveSeconds(1);
        Game::instance->SetCurrentFloor(1);
        house.LiveSeconds(1);
        CHECK(upstairs.IsShowingSmoke());
        CHECK_FALSE(Ui::IsTold(News::EType::PC_HEALTH));

        upstairs.ResetRemainingLifetime();
        house.LiveSeconds(1);
        upstairs.SetRemainingLifetime(upstairs.GetLifeTimeRepair() / 3);
        CHECK(house.LiveUntil([] { return Ui::IsTold(News::EType::PC_HEALTH); }, 5));
    }

    TEST_CASE("the phone lists once that it is worn, however often one comes home") {
        LivingHouse house(ChannelType::Gaming, 5, {"worn=1", "quiet=1"});
        const auto isTold = [] { return Ui::IsTold(News::EType::PC_HEALTH); };
        REQUIRE(house.LiveUntil(isTold, 5));
        for (int time = 0; time < 2; ++time) {
            house.GoOnFrom(house.Save());
            REQUIRE(house.LiveUntil(isTold, 5));
        }
        const auto isOfWear = [](const DAO::Notificaciones* row) {
            return row->Type == int(News::EType::PC_HEALTH);
        };
        CHECK(std::ranges::count_if(DAO::DAOExcel::Notificaciones->fill(), isOfWear) == 1);
    }

    TEST_CASE("its sign is seen on its own floor only, and is up to date there") {
        LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "quiet=1"});
        const Engine::Video video = Videos::Sent(Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay)));
        video->data->Upload_time = 1;
        const TComputer_AlertSign& sign = *ComputerAt(0)->workingAlertsign;
        const auto isSeen = [&](TComputer_AlertSign::SignType type) {
            const auto widget = sign.Find(type);
            return widget->IsActive() && widget->scale == 1;
        };
        house.LiveSeconds(1);
        CHECK(isSeen(TComputer_AlertSign::SignType::rendering));
        Game::instance->SetCurrentFloor(1);
        REQUIRE(house.LiveUntil([&] { return video->status == VideoMaker::EState::Uploading; }, 60));
        house.LiveSeconds(1);
        CHECK_FALSE(sign.IsActive());
        Game::instance->SetCurrentFloor(0);
        house.LiveSeconds(1);
        CHECK(isSeen(TComputer_AlertSign::SignType::Uploading));
    }
}
