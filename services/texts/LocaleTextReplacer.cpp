#include "services/texts/LocaleTextReplacer.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

COMPONENT(LocaleTextReplacer, format, prefix, sufix, key, value, truncate)

void LocaleTextReplacer::Start() {
    if (!std::exchange(parsed, true)) ReplaceLiteral();
}

void LocaleTextReplacer::ReplaceLiteral() {
    const auto replaced = [this](const std::string& text) {
        std::string shown =
            Formatted(platform::Join(prefix, LocaleManager::getLiteral(text, key, value), sufix), format);
        return truncate > 1 ? LocaleManager::Truncate(shown, truncate, ".") : shown;
    };
    if (auto* const label = GetObject().GetComponent<platform::Label>()) label->text = replaced(label->text);
    if (auto* const button = GetObject().GetComponent<platform::Button>())
        button->text = replaced(button->text);
}
