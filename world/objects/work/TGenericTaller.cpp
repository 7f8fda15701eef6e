#include "world/objects/work/TGenericTaller.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/HouseRules.h"
#include "world/objects/work/ModaWorkShop_FX.h"
#include "world/objects/work/PieceHolder.h"

COMPONENT_FROM(TGenericTaller, TActionObject, taller, group, trDuoPassive)

void TGenericTaller::Awake() {
    TActionObject::Awake();
    for (auto* effect : GetObject().FindComponents<ModaWorkShop_FX>()) fx.push_back(effect);
    ShowEffects(false);
}
void TGenericTaller::Start() {
    TActionObject::Start();
    literalName = ModaShopDAO::GetProductName(platform::NameOf(taller));
}
void TGenericTaller::ShowEffects(bool shown) {
    for (const auto& effect : fx)
        if (effect) effect->GetObject().SetActive(shown);
}

int TGenericTaller::GetUniqueID() const {
    return std::stoi(std::to_string(group) + std::to_string(int(taller)));
}
platform::Ref<CameraWebCamRealtimeRT> TGenericTaller::GetCameraWebcamController() const {
    return cameraWebRT;
}

// A workbench has no menu, because it is used from the fashion desk. So it gets no outline.
bool TGenericTaller::CheckOutline() const {
    return false;
}

void TGenericTaller::SetParent(platform::SceneObject& parent) {
    PieceHolder::SetUp(GetObject(), parent);
}
void TGenericTaller::StartAnimation(Character) {
    GetObject().SetActive(true);
    ShowEffects(true);
}
void TGenericTaller::StopAnimation(Character character) {
    if (character) ShowEffects(false);
}
