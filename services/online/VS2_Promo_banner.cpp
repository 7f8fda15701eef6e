#include "services/online/VS2_Promo_banner.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(VS2_Promo_banner, buttonLong, buttonShort)

void VS2_Promo_banner::OnClick() {
    UNBUILT;
}
void VS2_Promo_banner::OnOptionsShown(bool shown) {
    UNBUILT;
}
void VS2_Promo_banner::Start() {
    UNBUILT;
}
