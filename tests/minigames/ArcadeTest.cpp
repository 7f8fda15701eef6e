#include <doctest/doctest.h>

#include "minigames/arcade/invaders/MiniGameInvaders.h"
#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"
#include "minigames/arcade/puzzle/MiniGamePuzzle.h"
#include "minigames/touch/MinigameSpaceInvadersHandler.h"
#include "platform/scene/Template.h"
#include "platform/ui/Widget.h"
#include "tests/RunFrames.h"

using namespace platform;

TEST_CASE("two thumbs steer and fire at once") {
    World::Get().Clear();
    World::Get().Add(ReadTemplate(
        R"(<Object name="CameraMiniGames"><Camera height="6"/><CameraAspectFixer/></Object>)", "test.xml"));
    SceneObject& field = World::Get().Instantiate("New_GUI/UIMiniGame/MiniGameSpaceInvaders");
    auto& game = field.NeedComponent<MiniGameInvaders>();
    game.countdownTime = 0;
    game.Init(1, {});
    game.StartNextRound();
    const auto touch = [](int finger, vec2 at, Input::Touch::Phase phase) {
        Input::FeedTouch(finger, at, phase);
        RunScreenFrames(20);
    };
    using enum Input::Touch::Phase;
    touch(1, {1, 1}, Began);  // the first touch makes the buttons appear
    touch(1, {1, 1}, Ended);
    const auto placeOf = [&](HandlerButtonType type) {
        const auto buttons = field.FindComponents<MinigameSpaceInvadersHandler>();
        return (*std::ranges::find(buttons, type, &MinigameBaseHandler::buttonType))
            ->GetObject()
            .NeedComponent<Widget>()
            .GetScreenRect()
            .Centre();
    };
    const float began = game.player->GetObject().GetLocalPosition().x;
    touch(1, placeOf(HandlerButtonType::HBT_LEFT), Began);
    touch(2, placeOf(HandlerButtonType::HBT_FIRE), Began);
    const float fired = game.player->GetObject().GetLocalPosition().x;
    CHECK(fired < began);
    CHECK(std::ranges::any_of(field.GetChildren(),
                              [](const auto& thing) { return thing->tag == "playerFire"; }));
    touch(2, {1, 1}, Ended);
    CHECK(game.player->GetObject().GetLocalPosition().x < fired);  // the first thumb still holds its button
    touch(1, {1, 1}, Ended);
    World::Get().Clear();
}

TEST_CASE("who leaves between two puzzles gets no further one behind the result") {
    World::Get().Clear();
    World::Get().Add(ReadTemplate(
        R"(<Object name="CameraMiniGames"><Camera height="6"/><CameraAspectFixer/></Object>)", "test.xml"));
    auto& game =
        World::Get().Instantiate("New_GUI/UIMiniGame/MiniGamePuzzle").NeedComponent<MiniGamePuzzle>();
    int results = 0;
    game.Init(1, [&results](float) { ++results; });
    game.StartMiniGame(1);
    RunScreenFrames(1);
    game.CompletedLevel();
    game.EndGame();
    RunScreenFrames(300);
    CHECK_FALSE(game.HasStarted());
    CHECK(results == 1);
    World::Get().Clear();
}
