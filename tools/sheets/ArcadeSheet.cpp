#include "tools/sheets/ArcadeSheet.h"

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Toggle.h"
#include "tools/scenes/StandInGamer.h"

using namespace platform;

COMPONENT(ArcadeSheet, stage, menu, result, robot)

void ArcadeSheet::Awake() {
    Listen(robot->switched,
           [this](bool plays) { GetObject().NeedComponent<StandInGamer>().SetEnabled(plays); });
    for (const auto& [name, pointsToWin] :
         {std::pair("MiniGameSpaceInvaders", 1000.f), std::pair("MiniGameLunar", 1000.f),
          std::pair("MiniGameFlappy", 5.f), std::pair("MiniGamePuzzle", 500.f)})
        Listen(menu->Need(name).NeedComponent<Button>().clicked,
               [this, name, pointsToWin] { Play(name, pointsToWin); });
}

void ArcadeSheet::Play(std::string_view name, float pointsToWin) {
    SceneObject& field = World::Get().Instantiate(Join("New_GUI/UIMiniGame/", name), stage.Get());
    auto& game = field.NeedComponent<MiniGameAbstract>();
    menu->SetActive(false);
    game.TOTAL_TIME = name == "MiniGamePuzzle" || name == "MiniGameFlappy" ? 30 : 60;
    game.Init(1, [this, &field, pointsToWin](float points) {
        result->text = Join(points >= pointsToWin ? "Won" : "Lost", " with ", int(points), " points");
        field.SetActive(false);
        field.Destroy();
        menu->SetActive(true);
    });
}
