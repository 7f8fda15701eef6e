// What the cook holds follows the pointer, instead of the pointer's own picture.
#pragma once
#include "platform/scene/Component.h"

class CookedOrderData;
namespace platform {
class Image;
}

class HandsController : public platform::Component {
public:
    void Awake() override;
    void LateUpdate() override;
    void Reset();  // nothing is held
    void Refresh(const CookedOrderData& cookedOrder, int mainSelected);

    platform::Ref<platform::Image> m_mainSprite;
};
