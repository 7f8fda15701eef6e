#include "ui/video/comments/Termometer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(Termometer)

void Termometer::ShowValueInstant(std::string_view text, int finalValue) {
    UNBUILT;
}
