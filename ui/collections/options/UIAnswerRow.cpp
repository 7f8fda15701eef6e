#include "ui/collections/options/UIAnswerRow.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT_FROM(UIAnswerRow, ListRow, calidad, textRandomObj, encargoSign)

void UIAnswerRow::ShowFit(std::optional<std::int64_t> fit, std::string_view key) {
    calidad->SetActive(fit.has_value());
    textRandomObj->SetActive(!fit);
    calidad->NeedComponent<Widget>().tooltip = LocaleManager::getLiteral(key);
    textRandomObj->NeedComponent<Widget>().tooltip = LocaleManager::getLiteral(Join(key, "_unknown"));
    const Tone lit = fit >= 4 ? Style::goodFill : fit >= 2 ? Style::warnFill : Style::badFill;
    for (std::int64_t i = 0; Panel * bar : calidad->FindComponents<Panel>())
        bar->fill = i++ < fit.value_or(0) ? lit : Style::track;
}

void UIAnswerRow::HideFit() {
    for (const Node& part : {calidad, textRandomObj, encargoSign}) part->SetActive(false);
}
