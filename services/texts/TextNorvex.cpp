/*
 * Looks its text up on the first Awake; a key changed later shows only after another
 * ReplaceLiteral.
 */
#include "services/texts/TextNorvex.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "services/texts/LocaleManager.h"

COMPONENT_FROM(TextNorvex, Label, format, localizeText, prefix, sufix, key, value, key_label)

void TextNorvex::Awake() {
    Label::Awake();
    if (!std::exchange(parsed, true) && localizeText) ReplaceLiteral();
}

void TextNorvex::ReplaceLiteral() {
    // The format covers the prefix and sufix too.
    text = Formatted(platform::Join(prefix, LocaleManager::getLiteral(key_label, key, value), sufix), format);
}
