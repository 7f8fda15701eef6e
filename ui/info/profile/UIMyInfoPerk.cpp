/*
 * Turns a perk's enum name into its icon, its title and two hover texts.
 */
#include "ui/info/profile/UIMyInfoPerk.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/vidstar/VidstarDAO.h"

using namespace platform;

COMPONENT(UIMyInfoPerk, icon, labelPerk, labelHoverLeft, labelHoverRight)

void UIMyInfoPerk::SetPerk(int perk) {
    const std::string_view name = NameOf(VidstarDAO::Perks(perk));
    icon->icon = Join("perk_", name);
    labelPerk->text = VidstarDAO::GetPerkName(VidstarDAO::Perks(perk));
    // The hover labels are null in templates without them. Their text keys use the name in lower
    // case, whereas the icon keeps its capitals.
    if (labelHoverLeft) labelHoverLeft->text = LocaleManager::getLiteral(Lower(name) + "_hover_good");
    if (labelHoverRight) labelHoverRight->text = LocaleManager::getLiteral(Lower(name) + "_hover_bad");
}
