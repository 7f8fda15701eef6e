/*
 * Enables or disables a button according to a refusal and picks its tooltip: the refusal's title
 * first, else the translated usual text, else none.
 */
#include "ui/widgets/AllowUnless.h"

#include "platform/ui/Widget.h"
#include "services/texts/LocaleManager.h"

void AllowUnless(platform::Widget& button, const Refusal& refusal, std::string_view usualTooltip) {
    button.interactable = !refusal;
    button.tooltip = refusal                ? refusal.Title()
                     : usualTooltip.empty() ? std::string()
                                            : LocaleManager::getLiteral(usualTooltip);
}
