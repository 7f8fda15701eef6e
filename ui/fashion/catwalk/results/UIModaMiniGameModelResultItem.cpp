#include "ui/fashion/catwalk/results/UIModaMiniGameModelResultItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIModaMiniGameModelResultItem, icon, mark, text, points)

void UIModaMiniGameModelResultItem::ShowScore(const std::string& sign, const std::string& name, bool isGood,
                                              std::int64_t score) {
    icon->icon = sign;
    text->text = name;
    mark->icon = isGood ? "check" : "close";
    mark->backing = isGood ? Style::goodFill : Style::badFill;
    points->text = LocaleManager::formatNumber(score);
    points->tone = isGood ? Style::good : Style::dim;
    GetObject().NeedComponent<Widget>().Appear();
}
