#include "tools/scenes/TestVisitor.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "world/objects/FindThing.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

COMPONENT(TestMom)
COMPONENT(TestChacha)

void TestVisitor::Start() {
    StartRoutine(cStart());
}

Routine TestVisitor::cStart() {
    co_await Until([] { return Game::instance && Game::instance->loaded && !Game::instance->loading; });
    Game& game = *Game::instance;
    const SceneObject& entrance = *game.actionPositions->trDoorEntrance;
    auto& visitor = World::Get().Instantiate(Template()).NeedComponent<PlayerStateManager>();
    GameHelper::PutAt(visitor, entrance);
    co_await NextFrame();
    visitor.Initialize(-1);
    visitor.vidstarID = Kind();
    visitor.isFriend = true;
    LogInfo("A visitor is there: ", Template());
    UnexpectedIntruders& visits = *game.engine->unexpectedIntruders;
    visits.isThereIntruder = visits.willShow = true;
    visits.isGeneratingIntruder = false;
    visits.currentIntruder = Kind();
    Greet(visitor);
}

int TestMom::Kind() const {
    return UnexpectedIntruders::Mom;
}
int TestChacha::Kind() const {
    return UnexpectedIntruders::Xaxa;
}

void TestMom::Greet(PlayerStateManager& mom) {
    mom.BeginNow({EOrderActions::OA_None, mom, Ref<TObject>(FindThing<TFloor>())}, EPlayerStates::PS_Dance,
                 EPlayerActions::PA_DanceFloor);
}
