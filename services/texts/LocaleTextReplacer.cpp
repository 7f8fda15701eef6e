#include "services/texts/LocaleTextReplacer.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tag.h"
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
    const auto replaceIn = [&]<class Kind>(Kind* widget) {
        if (!widget) return;
        if (written_.empty()) written_ = widget->text;
        widget->text = replaced(written_);
    };
    replaceIn(GetObject().GetComponent<platform::Label>());
    replaceIn(GetObject().GetComponent<platform::Button>());
    replaceIn(GetObject().GetComponent<platform::Tab>());
    replaceIn(GetObject().GetComponent<platform::Tag>());
}
