#include "ui/framework/ScreenTemplates.h"

#include "platform/core/Unbuilt.h"

std::string_view ScreenTemplateOf(EPopup kind) {
    return UNBUILT;
}
