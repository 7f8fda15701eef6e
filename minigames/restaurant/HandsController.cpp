#include "minigames/restaurant/HandsController.h"

#include "characters/camera/MousePick.h"
#include "minigames/restaurant/FoodPictures.h"
#include "minigames/restaurant/model/CookedOrderData.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Image.h"

using namespace platform;

COMPONENT(HandsController, m_mainSprite)

void HandsController::Awake() {
    Reset();
}

void HandsController::LateUpdate() {
    if (m_mainSprite->IsActive())
        m_mainSprite->offset =
            MousePick::CursorPosition() / Interface::GetScale() - m_mainSprite->GetSize() / 2.f;
}

void HandsController::Reset() {
    Show(m_mainSprite, false);
}

void HandsController::Refresh(const CookedOrderData& cookedOrder, int mainSelected) {
    const bool hasRaw = mainSelected >= 0;
    if (!hasRaw && cookedOrder.areHandsFree()) return Reset();
    m_mainSprite->picture = hasRaw ? FoodPictures::Raw(mainSelected) : FoodPictures::Held(cookedOrder);
    Show(m_mainSprite, true);
}
