#include "minigames/restaurant/HandsController.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"

COMPONENT(HandsController, m_cam, foodSprites, m_prefix, m_rawMains, m_overCookedMains, m_mainSprite)

void HandsController::Awake() {
    UNBUILT;
}
void HandsController::Update() {
    UNBUILT;
}
void HandsController::Reset() {
    UNBUILT;
}
void HandsController::Refresh(const CookedOrderData&, int) {
    UNBUILT;
}
