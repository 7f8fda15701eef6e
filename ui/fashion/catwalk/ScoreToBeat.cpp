#include "ui/fashion/catwalk/ScoreToBeat.h"

#include "data/tables/Moda_catwalk_data.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

void ShowScoreToBeat(platform::Label& text) {
    const std::int64_t score = ModaMinigameController::Catwalk().Score_to_beat;
    text.GetObject().SetActive(score > 0);
    text.text = LocaleManager::getLiteral("rhythm_to_beat", "points", LocaleManager::formatNumber(score));
}
