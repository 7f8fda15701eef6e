#include "services/texts/LocaleTextReplacer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "services/texts/TextFormat.h"

COMPONENT(LocaleTextReplacer, format, prefix, sufix, key, value, truncate)

void LocaleTextReplacer::ReplaceLiteral() {
    UNBUILT;
}
void LocaleTextReplacer::Start() {
    UNBUILT;
}
