#include "services/online/VS2_Promo_popup.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(VS2_Promo_popup, buttonLong, buttonShort, bannerObject)

void VS2_Promo_popup::OnClick() {
    UNBUILT;
}
void VS2_Promo_popup::OnClose() {
    UNBUILT;
}
void VS2_Promo_popup::Awake() {
    UNBUILT;
}
void VS2_Promo_popup::Start() {
    UNBUILT;
}
