#include "world/effects/Pantalla.h"

#include "platform/scene/ComponentType.h"
#include "world/effects/EmissionCustomizer.h"

using namespace platform;

COMPONENT(Pantalla, pantallaType, ec)

void Pantalla::Start() {
    CloseTV();
}
void Pantalla::OpenTV() {
    ec->SetEnabled(true);
}
void Pantalla::CloseTV() {
    ec->SetEnabled(false);
}
bool Pantalla::isOn() const {
    return ec->IsEnabled();
}
