/*
 * Pushes the life objective that belongs to the player's perk, once the game has loaded. Start
 * waits in a routine and then hands the perk to Test, which either sets a value directly or
 * reports the objective many times over.
 */
#include "tools/debug/TestObjetivos.h"

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;
using Perks = VidstarDAO::Perks;

COMPONENT(TestObjetivos)

void TestObjetivos::Start() {
    // The component comes in as a parameter, not a capture: a coroutine copies its parameters into
    // its own frame, while captures would vanish with the temporary lambda at the first wait.
    StartRoutine([](Ref<TestObjetivos> me) -> Routine {
        co_await Until([] { return Game::instance && Game::instance->loaded && !Game::instance->loading; });
        me->Test(Engine::Get()->vidstar->perks());
    }(*this));
}

void TestObjetivos::Test(Perks perk) {
    LifeObjectivesDAO& life = *Engine::Get()->lifeObjectives;
    // Repeats single steps in place of setting a total: for Enrollado, CheckObjective is called 51
    // times with OBJ_SOCIABLE.
    const auto count = [&](std::string_view objective, int times) {
        for (int i = 0; i < times; ++i) life.CheckObjective(objective);
    };
    constexpr float million = 1000000;

    LogInfo("--------------TESTING PREK ", NameOf(perk), "----------------");
    if (perk != Perks::Undefined) LogInfo(int(perk));
    switch (perk) {
        // Without a perk, just the two framing lines are logged.
        case Perks::Undefined:
            break;
        case Perks::Superstar:
            life.SetValueObjective(LifeObjectivesDAO::OBJ_SUPERSTAR, million);
            break;
        case Perks::Ricachon:
            Engine::Get()->AddMoney(million);
            life.SetValueObjective(LifeObjectivesDAO::OBJ_LOADED, million);
            break;
        case Perks::Enrollado:
            count(LifeObjectivesDAO::OBJ_SOCIABLE, 51);
            break;
        case Perks::Lumbreras:
            count(LifeObjectivesDAO::OBJ_GENIUS, 25);
            break;
        case Perks::Juerguista:
            count(LifeObjectivesDAO::OBJ_PARTY, 101);
            break;
        case Perks::Romantico:
            count(LifeObjectivesDAO::OBJ_ROMANTIC, 21);
            break;
    }
    LogInfo("--------------END TESTING PREK ", NameOf(perk), "----------------");
}
