#include "simulation/video/studio/GenerateReferenceModel.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(GenerateReferenceModel, player, extraLight, cam)

void GenerateReferenceModel::GetPhoto(VidstarController* vidstar, std::shared_ptr<AvatarData> avatar,
                                      OnComplete callback, const std::string& pose) {
    UNBUILT;
}
void GenerateReferenceModel::Start() {
    UNBUILT;
}
void GenerateReferenceModel::Update() {
    UNBUILT;
}
