#include "ui/channel/UIBoxMember.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(UIBoxMember)

platform::Routine UIBoxMember::Fill(int num, DAO::Network_user* user) {
    return UNBUILT;
}
void UIBoxMember::ButtonVerPerfil() {
    UNBUILT;
}
