#include "ui/widgets/UIColorBar.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIColorBar, title, value, bar, bounds, colors, buff, debuff, buffIcon, debuffIcon)

namespace {

void Fill(const Ref<ProgressBar>& part, float amount) {
    if (part) part->value = std::clamp(amount, 0.f, 1.f);
}

}  // namespace

bool UIColorBar::IsBuffered() const {
    return bool(buff);
}

void UIColorBar::InitializeText(std::string_view key) {
    GetObject().SetActive(!key.empty());
    if (title && !key.empty()) title->text = LocaleManager::getLiteral(key);
    if (value) value->text = "";
}
void UIColorBar::Init(std::string_view key) {
    InitializeText(key);
    Fill(bar, 0);
    ActiveBuff(EBuffType::NONE);
}

void UIColorBar::ShowValue(float finalValue) {
    GetObject().SetActive(true);
    const float shown = std::clamp(finalValue, 0.f, 1.f);
    if (value) value->text = LocaleManager::formatNumber(shown * 100, 0);
    Fill(bar, shown);
    if (colors.empty()) return;
    const auto range =
        std::find_if(bounds.begin(), bounds.end(), [shown](float bound) { return shown <= bound; });
    const std::size_t index = range == bounds.end() ? 0 : std::size_t(range - bounds.begin());
    bar->fill = colors[std::min(index, colors.size() - 1)];
}

void UIColorBar::ActiveBuff(EBuffType type) {
    Fill(buff, 0);
    Show(buffIcon, type == EBuffType::BUFF);
    Show(debuffIcon, type == EBuffType::DEBUFF);
    if (type != EBuffType::DEBUFF) Fill(debuff, 0);
}

void UIColorBar::ShowBuff(float finalValue) {
    Fill(buff, finalValue);
}
void UIColorBar::ShowDebuff(float finalValue) {
    Fill(debuff, finalValue);
}

// What is lost is the last part of what is there.
void UIColorBar::UpdateDebuffBarPosition(float finalValue) {
    if (!debuff) return;
    debuff->GetObject().SetActive(true);
    debuff->offset = vec2((std::clamp(finalValue, 0.f, 1.f) - 1) * debuff->GetSize().x, 0);
}

void UIColorBar::ShowValue(std::string_view key, float finalValue) {
    InitializeText(key);
    ShowValue(finalValue);
}
void UIColorBar::ShowBuff(std::string_view key, float finalValue) {
    InitializeText(key);
    ShowBuff(finalValue);
}
void UIColorBar::ShowDebuff(std::string_view key, float finalValue) {
    InitializeText(key);
    ShowDebuff(finalValue);
}
