#include <doctest/doctest.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/film/Film.h"
#include "platform/scene/World.h"

using namespace platform;

TEST_SUITE_BEGIN("film");

TEST_CASE("a film moves its things on time, and ends") {
    World::Get().Clear();
    Film& film = World::Get().GetScene().AddChild("film").AddComponent<Film>();
    film.playAtStart = false;
    SceneObject& boat = film.GetObject().AddChild("Boat");
    int endings = 0;
    const Subscription ending = film.finished.Subscribe([&] { ++endings; });
    film.Begin(FilmScript::Read(
        "1 move Boat 2 0 0\n1..3 move Boat 4 0 0 Linear\n4 hide Boat\n# the harbor is empty\n5 end\n"));

    const auto run = [](float seconds) {
        for (; seconds > .05f; seconds -= .1f) {
            Time::Advance(.1f);
            World::Get().Update();
            World::Get().LateUpdate();
        }
    };
    run(2);
    CHECK(boat.GetPosition().x == doctest::Approx(3));
    run(1.5f);
    CHECK(boat.GetPosition().x == doctest::Approx(4));
    run(1);
    CHECK_FALSE(boat.IsActive());
    const Ref<Film> held = film;
    run(1);
    CHECK(endings == 1);
    CHECK_FALSE(held);
}

TEST_CASE("a mistake in a film names its line, and the film goes on") {
    World::Get().Clear();
    Film& film = World::Get().GetScene().AddChild("film").AddComponent<Film>();
    film.playAtStart = false;
    film.Begin(FilmScript::Read("0 move Nobody 1 1 1\n9 end"));
    Time::Advance(.1f);
    World::Get().Update();
    CHECK(ErrorCount() == 1);
    ForgetErrors();
    CHECK(film.IsPlaying());
    World::Get().Clear();

    const std::pair<std::string_view, std::string_view> mistakes[] = {
        {"0 jump Boat", "line 1: there is no \"jump\""},
        {"\n3..2 hide Boat", "line 2: a line begins with its seconds"},
        {"0 move Boat 1 2", "line 1: a place or an angle is missing"},
        {"0 hide Boat now", "line 1: \"now\" is too much"},
    };
    for (const auto& [text, reason] : mistakes) {
        std::string said;
        try {
            FilmScript::Read(text);
        } catch (const std::runtime_error& error) {
            said = error.what();
        }
        CHECK(said.starts_with(reason));
    }
}

TEST_SUITE_END();
