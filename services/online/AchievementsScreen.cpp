/*
 * Fills a list with the player's achievements and those still to be reached, and shows how many of
 * them are done. Unlocked names come from GooglePlayGamesManager, the rest from Logros, and both
 * are keys of the texts. Closing by button or by gamepad takes the same way out.
 */
#include "services/online/AchievementsScreen.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/online/GooglePlayGamesManager.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(AchievementsScreen, list, count, close)

void AchievementsScreen::Start() {
    std::vector<std::string> all = GooglePlayGamesManager::Instance().GetUnlocked();
    const int reached = int(all.size());
    // Only missing names are added, behind the unlocked ones, so the index alone tells them apart:
    // with 3 reached, rows 0 to 2 get the award and row 3 the first lock.
    for (const auto& [id, key] : Logros::LogrosKeys())
        if (std::find(all.begin(), all.end(), key) == all.end()) all.push_back(key);

    count->text = LocaleManager::getLiteral("achievements_count", "n", ToText(std::int64_t(reached)), "all",
                                            ToText(std::int64_t(all.size())));
    list->Show(int(all.size()), [all, reached](int index, SceneObject& object) {
        const bool isReached = index < reached;
        const std::string key = Join("ach_", all[std::size_t(index)]);
        auto& row = object.NeedComponent<ListRow>();
        row.icon = isReached ? "award" : "lock";
        row.iconBacking = isReached ? Style::sunTint : Style::flat;
        row.title = LocaleManager::getLiteral(key);
        row.text = LocaleManager::getLiteral(key + "_how");
    });
    const auto leave = [this] {
        // Close still needs this component, so the object goes last.
        GamepadGUIController::Close(*this);
        GetObject().Destroy();
    };
    GamepadGUIController::Open(*this, leave);
    Listen(close->clicked, leave);
    GetObject().NeedComponent<Widget>().Appear();
}
