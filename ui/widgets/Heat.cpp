/*
 * Fills a tag from a heat and its direction: the icon tells the direction, the kind how high the
 * heat is, and the text the number.
 */
#include "ui/widgets/Heat.h"

#include "platform/core/Text.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

void ShowHeat(Tag& tag, int direction, float heat) {
    const std::string_view way = direction < 0 ? "fall" : direction > 0 ? "rise" : "flat";
    tag.icon = std::string(way);
    tag.kind = heat >= 70 ? TagKind::Good : heat >= 40 ? TagKind::Info : TagKind::Bad;
    // The conversion cuts off the fraction: 69.9 reads 69 and is still Info, as Good starts at 70.
    tag.text = Join(int(heat));
    std::string meaning = LocaleManager::getLiteral(Join("_heat_", way));
    LocaleManager::AddSentence(meaning, LocaleManager::getLiteral("_heat_meaning"));
    tag.tooltip = std::move(meaning);
}
