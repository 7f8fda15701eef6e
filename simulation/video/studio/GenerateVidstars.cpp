#include "simulation/video/studio/GenerateVidstars.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(GenerateVidstars, player, extraLight, camPortrait, camModaSetFull, camModaSetTop, camModaSetBottom)

void GenerateVidstars::GetPhoto(VidstarController* vidstar, OnComplete callback) {
    UNBUILT;
}
void GenerateVidstars::GetPhoto(DAO::Moda_set* modaSet, OnComplete callback) {
    UNBUILT;
}
void GenerateVidstars::UpdatePhoto(VidstarController* vidstar, OnComplete callback) {
    UNBUILT;
}
void GenerateVidstars::Init() {
    UNBUILT;
}
std::string GenerateVidstars::getVidstarUniqueId(const DAO::Vidstar& row) {
    return UNBUILT;
}
void GenerateVidstars::Start() {
    UNBUILT;
}
void GenerateVidstars::Update() {
    UNBUILT;
}
