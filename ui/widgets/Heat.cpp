#include "ui/widgets/Heat.h"

#include "platform/core/Text.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

void ShowHeat(Tag& tag, int trend, float heat) {
    const std::string_view way = trend < 0 ? "fall" : trend > 0 ? "rise" : "flat";
    tag.icon = std::string(way);
    tag.kind = trend < 0 ? TagKind::Bad : trend > 0 ? TagKind::Good : TagKind::Info;
    tag.text = Join(int(heat));
    tag.tooltip =
        Join(LocaleManager::getLiteral(Join("_heat_", way)), " ", LocaleManager::getLiteral("_heat_meaning"));
}
