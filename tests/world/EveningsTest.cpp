// Kinds of evenings in the club and the cinema that have a look of their own.
#include <doctest/doctest.h>

#include <set>

#include "data/tables/Event_data.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Skeleton.h"
#include "platform/render/Ambience.h"
#include "platform/render/Camera.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/space/NavMesh.h"
#include "services/sound/SoundManager.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"
#include "simulation/video/studio/SelfieCamera.h"
#include "tests/world/GoingOut.h"
#include "world/objects/outside/TMovieSeat.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/places/CineMobile.h"
#include "world/places/Photocall.h"
#include "world/places/Place.h"
#include "world/places/PlaceEvent.h"

using namespace platform;

namespace {

bool CanWalk(vec3 from, vec3 to) {
    const NavPath path = NavMesh::FindPath(from, to);
    return path.status == NavPath::Status::Complete && glm::distance(path.corners.back(), to) < .6f;
}

std::vector<std::int64_t> KindsOf(EventDAO::EType type) {
    std::vector<std::int64_t> kinds;
    for (const DAO::Event_data* kind : EventDAO::GetAllEventDatas())
        if (kind->Type == int(type)) kinds.push_back(kind->Id);
    return kinds;
}

}  // namespace

TEST_SUITE_BEGIN("town");

TEST_CASE("each kind of disco has its name on the wall, its light and its music, and one gets everywhere") {
    std::vector<std::int64_t> kinds;
    std::set<std::string> music, skies;
    for (int i = 0; i == 0 || i < int(kinds.size()); ++i) {
        const std::string event = i == 0 ? "event=1" : Join("event=", kinds[std::size_t(i)]);
        CAPTURE(event);
        LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", event});
        if (kinds.empty()) kinds = KindsOf(EventDAO::EType::Disco);
        REQUIRE(LiveUntilScene(life, "discoteca"));
        life.LiveSeconds(1);
        CHECK(World::Get().Find("BackWall/Sign/Tonight")->NeedComponent<SpriteRenderer>().texture);
        music.insert(SoundManager::currentMusic);
        const Colour sky = Ambience::Current().bottom;
        skies.insert(Join(sky.r, " ", sky.g, " ", sky.b));
        for (const PlayerSpawn* spot : World::Get().FindComponents<PlayerSpawn>())
            if (!spot->sellsStuff)
                CHECK_MESSAGE(
                    CanWalk(life.player().GetObject().GetPosition(), spot->GetObject().GetPosition()),
                    spot->GetObject().name);
    }
    CHECK(kinds.size() == 7);
    CHECK(music.size() == kinds.size());
    CHECK(skies.size() == kinds.size());
}

TEST_CASE("in a selfie among dancers, the phone is in nobody's head") {
    LivingHouse life(ChannelType::Gaming, 5, {"phone=3", "event=1"});
    REQUIRE(LiveUntilScene(life, "discoteca"));
    PlayerStateManager& star = life.player();
    SceneObject& spot = World::Get().GetScene().AddChild("Spot");
    spot.SetPosition(World::Get().Find("Dancers")->GetChildren()[2]->GetPosition() + vec3(0, 0, -.78f));
    GameHelper::PutAt(star, spot);
    star.ChangeState(EPlayerStates::PS_Selfie);
    REQUIRE(life.LiveUntil([] { return SelfieCamera::instance->IsActive(); }, 5));
    const vec3 phone = SelfieCamera::instance->cam->GetObject().GetPosition();
    for (const Skeleton* body : World::Get().FindComponents<Skeleton>())
        CHECK(glm::distance(body->GetObject().GetPosition() * vec3(1, 0, 1), phone * vec3(1, 0, 1)) > .4f);
}

TEST_CASE("a selfie ends with the evening, and the next one can bring another invitation to a boat") {
    LivingHouse life(ChannelType::Gaming, 5, {"phone=3", "event=1"});
    REQUIRE(LiveUntilScene(life, "discoteca"));
    life.player().ChangeState(EPlayerStates::PS_Selfie);
    REQUIRE(life.LiveUntil([] { return SelfieCamera::instance->IsActive(); }, 5));
    PlaceEvent::AskedToGoToYatch = true;
    Place::GoHome();
    REQUIRE(life.LiveUntil(IsAtHome, 90));
    CHECK_FALSE(SelfieCamera::instance->IsActive());
    CHECK_FALSE(PlaceEvent::AskedToGoToYatch);
}

TEST_CASE("each photo day has its name on the board, some a look of their own, and one gets everywhere") {
    std::set<std::string> boards, looks;
    for (int day = 1; day <= 9; ++day) {
        const std::string studio = Join("studio=", day);
        CAPTURE(studio);
        LivingHouse life(ChannelType::Moda, 5, {"good_friends=2", studio});
        REQUIRE(LiveUntilScene(life, "Moda_EstudioFotografia"));
        CHECK(World::Get().Find("DaysName/Words")->NeedComponent<SpriteRenderer>().texture);
        boards.insert(EventDAO::GetName(*Tonight::GetEvent()));
        looks.insert(World::Get().Find("PhotoDay")->GetChildren().front()->name);
        for (const PlayerSpawn* spot : World::Get().FindComponents<PlayerSpawn>())
            CHECK_MESSAGE(CanWalk(life.player().GetObject().GetPosition(), spot->GetObject().GetPosition()),
                          spot->GetObject().name);
    }
    CHECK(boards.size() == 9);
    CHECK(looks.size() == 7);
}

TEST_CASE("each kind of film night has its own film") {
    std::set<std::string> films;
    std::vector<std::int64_t> kinds;
    for (int i = 0; i == 0 || i < int(kinds.size()); ++i) {
        const std::string event = i == 0 ? "event=2" : Join("event=", kinds[std::size_t(i)]);
        CAPTURE(event);
        LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", event});
        if (kinds.empty()) kinds = KindsOf(EventDAO::EType::Cine);
        REQUIRE(LiveUntilScene(life, "Photocall"));
        dynamic_cast<Photocall&>(*Game::instance->place).OnPlayerExitPhotocall();
        REQUIRE(LiveUntilScene(life, "cinema"));
        SceneObject* const film = World::Get().GetScene().Find("Film");
        REQUIRE(film);
        film->SetActive(true);
        life.LiveSeconds(25);  // once through, so that everything the film moves is looked for
        films.insert(film->NeedComponent<Animator>().controller->path);
    }
    CHECK(kinds.size() == 5);
    CHECK(films.size() == kinds.size());
}

TEST_CASE("the travelling cinema has its seats at the quay, and who leaves the game there is back at once") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "event=4"});
    REQUIRE(LiveUntilScene(life, "Photocall"));
    CHECK(World::Get().Find("Notice"));
    dynamic_cast<Photocall&>(*Game::instance->place).OnPlayerExitPhotocall();
    REQUIRE(LiveUntilScene(life, "cinema"));
    life.GoOnFrom(life.Save());
    REQUIRE(LiveUntilScene(life, "cinema"));

    auto& cinema = dynamic_cast<CineMobile&>(*Game::instance->place);
    for (const Cinema::Seat& seat : cinema.allSeats)
        CHECK_MESSAGE(CanWalk(life.player().GetObject().GetPosition(), seat->trStart->GetPosition()),
                      seat->Path());
    const auto isOn = [](const char* thing) { return World::Get().GetScene().Need(thing).IsActive(); };
    CHECK((isOn("Lanterns") && !isOn("LanternsOut") && !isOn("Film")));
    SUBCASE("the film begins") {
        World::Get().Find("SeatC4")->NeedComponent<TMovieSeat>().OnActionClicked(0);
        REQUIRE(life.LiveUntil([&] { return AgreeToAll(), !life.engine().isTimePaused; }, 45));
        CHECK((!isOn("Lanterns") && isOn("LanternsOut") && isOn("Film")));
    }
    SUBCASE("who goes home before the film leaves the lanterns on") {
        Game::instance->OnPartyOutsideFinished();
        life.LiveSeconds(.5f);
        CHECK((isOn("Lanterns") && isOn("Blank")));
    }
}

TEST_SUITE_END();
