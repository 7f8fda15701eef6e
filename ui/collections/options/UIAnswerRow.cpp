/*
 * Gives an answer's row its bars or question mark through the shared ShowFit, and hides both, with
 * the request sign, when there is nothing to rate.
 */
#include "ui/collections/options/UIAnswerRow.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/widgets/Fit.h"

using namespace platform;

COMPONENT_FROM(UIAnswerRow, ListRow, calidad, textRandomObj, encargoSign)

void UIAnswerRow::ShowFit(std::optional<std::int64_t> fit, std::string_view key) {
    ::ShowFit(*calidad, *textRandomObj, fit, key);
}

void UIAnswerRow::HideFit() {
    for (const Node& part : {calidad, textRandomObj, encargoSign}) part->SetActive(false);
}
