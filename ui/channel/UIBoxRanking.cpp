#include "ui/channel/UIBoxRanking.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(UIBoxRanking)

platform::Routine UIBoxRanking::Init(int num, platform::Ref<VidstarController> owner, DAO::Channel* channel) {
    return UNBUILT;
}
void UIBoxRanking::ButtonVerPerfil() {
    UNBUILT;
}
void UIBoxRanking::ButtonAddSocial() {
    UNBUILT;
}
