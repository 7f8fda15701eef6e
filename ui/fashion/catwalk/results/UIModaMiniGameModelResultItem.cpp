#include "ui/fashion/catwalk/results/UIModaMiniGameModelResultItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIModaMiniGameModelResultItem, mark, points)

void UIModaMiniGameModelResultItem::ShowScore(bool isGood, std::int64_t score) {
    mark->icon = isGood ? "check" : "close";
    mark->backing = isGood ? Style::goodFill : Style::badFill;
    points->text = LocaleManager::formatNumber(score);
    points->tone = isGood ? Style::good : Style::dim;
    GetObject().SetActive(true);
    GetObject().NeedComponent<Widget>().Appear();
}
