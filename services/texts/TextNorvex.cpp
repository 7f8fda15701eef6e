#include "services/texts/TextNorvex.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "services/texts/TextFormat.h"

COMPONENT_FROM(TextNorvex, Label, format, localizeText, prefix, sufix, key, value, key_label)

void TextNorvex::ReplaceLiteral() {
    UNBUILT;
}
void TextNorvex::Awake() {
    UNBUILT;
}
