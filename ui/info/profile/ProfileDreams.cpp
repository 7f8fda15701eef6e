#include "ui/info/profile/ProfileDreams.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/LifeObjectivesDAO.h"

using namespace platform;

COMPONENT(ProfileDreams, rowTemplate, list, noDreams)

void ProfileDreams::Fill() {
    const LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    Show(noDreams, dreams.myObjectives.empty());
    std::size_t index = 0;
    for (const auto& [key, dream] : dreams.myObjectives) {
        if (list->GetChildren().size() == index) World::Get().Instantiate(rowTemplate, list.Get());
        const SceneObject& row = *list->GetChildren()[index++];
        const int step = std::min(dreams.GetObjectiveTier(key) + 1, LifeObjectivesDAO::AMOUNT);
        row.Need("Dream").NeedComponent<Label>().text = LocaleManager::getLiteral(key + "_title");
        row.Need("Counts").NeedComponent<Label>().text = LocaleManager::getLiteral(key + "_progress");
        row.FindComponent<Tag>()->text = LocaleManager::getLiteral("profile_dream_step", "n", Join(step),
                                                                   "all", Join(LifeObjectivesDAO::AMOUNT));
        row.FindComponent<ProgressBar>()->value =
            dreams.areAllTiersCompleted(key) ? 1 : dreams.GetObjectivePercentage(key);
    }
}
