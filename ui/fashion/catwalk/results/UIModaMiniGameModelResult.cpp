#include "ui/fashion/catwalk/results/UIModaMiniGameModelResult.h"

#include "data/DAOExcel.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Widget.h"
#include "services/texts/LocaleManager.h"
#include "ui/fashion/catwalk/GarmentSigns.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameModelResultItem.h"

using namespace platform;

COMPONENT(UIModaMiniGameModelResult, lines, lineTemplate)

static constexpr float timeWaiting = .3f, timeToRead = 5;  // seconds

void UIModaMiniGameModelResult::OnEnable() {
    for (const auto& line : lines->GetChildren()) line->Destroy();
    GetObject().NeedComponent<Widget>().Appear();
    StartRoutine(ShowResults());
}

void UIModaMiniGameModelResult::AddLine(const std::string& sign, const std::string& name, bool isGood,
                                        std::int64_t points) {
    World::Get()
        .Instantiate(lineTemplate, lines.Get())
        .NeedComponent<UIModaMiniGameModelResultItem>()
        .ShowScore(sign, name, isGood, isGood ? points : 0);
}

// Adds a line for each pose and for each garment that the player has chosen, whether right or wrong.
Routine UIModaMiniGameModelResult::ShowResults() {
    const auto& balance = *DAO::DAOExcel::Moda_minigame_game_balance;
    for (const EQTEResult result : qteResults) {
        AddLine("_pose_photocall", LocaleManager::getLiteral("catwalk_pose"), result == EQTEResult::Success,
                balance.points_per_qte->Value);
        co_await Seconds(timeWaiting);
    }
    for (const auto& [kind, isGood] : ModaMinigameController::instance->getCurentRoundData()->clothesResult) {
        AddLine(SignOfGarment(kind), NameOfGarment(kind), isGood, balance.points_per_clothing->Value);
        co_await Seconds(timeWaiting);
    }
    co_await Seconds(timeToRead);
    ModaMinigameController::instance->GoToCamerino();
}
