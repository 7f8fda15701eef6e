/*
 * Adds pressing and an outline to a piece's view. Init builds the view through BaseView and stores
 * the callbacks; Click then runs the piece's own action before the kitchen's callback.
 */
#include "minigames/restaurant/views/InteractableView.h"

#include "characters/camera/OutlineObject.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"

using namespace platform;

void InteractableView::Init(const std::string& model3D, Node position, Callback clickedCallback,
                            Callback onOverAction) {
    BaseView::Init(model3D, position);
    // Comes after the base's Init, which has added the model by then. A piece without an
    // OutlineObject is allowed; the outline calls then do nothing.
    m_outLiner = GetObject().GetComponent<OutlineObject>();
    if (m_outLiner) m_outLiner->RefreshRenderers();
    ClickedCallback = std::move(clickedCallback);
    OnOverAction = std::move(onOverAction);
}

vec2 InteractableView::GetPointOnScreen(const Camera& camera) const {
    const Collider* body = GetObject().GetComponent<Collider>();
    // Aims at the middle of the collider's box, or at the object's origin if it has no collider.
    return camera.WorldToScreen(body ? body->GetBox().Centre() : GetObject().GetPosition());
}

void InteractableView::Click() {
    ClickedAction();
    if (ClickedCallback) ClickedCallback();
}

void InteractableView::SetOutline(Colour colour) {
    if (m_outLiner) m_outLiner->colorOutline = colour;
    SetOutLine(true);
}
void InteractableView::SetOutline(bool canUse) {
    SetOutline(canUse ? Colour{0, 1, 0, 1} : Colour{1, 0, 0, 1});
}
void InteractableView::SetOutLine(bool on) {
    if (m_outLiner) m_outLiner->isOutlined = on;
}
