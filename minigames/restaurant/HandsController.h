// A picture of what the cook holds follows the pointer.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CookedOrderData;
class UIBoxCursorPad;
namespace platform {
class Picture;
class SpriteRenderer;
}  // namespace platform

class HandsController : public platform::Component {
public:
    void Awake() override;
    void Update() override;
    void Reset();
    void SetOrderRef(CookedOrderData& cookedOrder) { m_cookedOrderData = &cookedOrder; }
    void Refresh(const CookedOrderData& cookedOrder, int mainSelected);

    Node m_cam;
    CookedOrderData* m_cookedOrderData = nullptr;
    std::vector<std::shared_ptr<platform::Picture>> foodSprites;
    std::string m_prefix = "food_iconos_", m_rawMains = "raw",
                m_overCookedMains = "burned";  // of their names
    platform::Ref<platform::SpriteRenderer> m_mainSprite;
    platform::Ref<UIBoxCursorPad> cursorPad;
};
