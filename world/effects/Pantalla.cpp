#include "world/effects/Pantalla.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "world/effects/EmissionCustomizer.h"

COMPONENT(Pantalla, pantallaType, ec)

void Pantalla::Start() {
    UNBUILT;
}
void Pantalla::OpenTV() {
    UNBUILT;
}
void Pantalla::CloseTV() {
    UNBUILT;
}
bool Pantalla::isOn() const {
    return UNBUILT;
}
