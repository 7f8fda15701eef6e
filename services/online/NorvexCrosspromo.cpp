#include "services/online/NorvexCrosspromo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(NorvexCrosspromo, gameID, show_auto, hour_cap, first_session_hours_cap, test_only, promoPanel,
          promoImage, titleText, descriptionText, newInfo, playButton, okButton, cancelButton, panelTransform,
          height_with_desc, height_without_desc)

platform::Ref<NorvexCrosspromo> NorvexCrosspromo::Instance;

void NorvexCrosspromo::showPanel() {
    UNBUILT;
}
void NorvexCrosspromo::buttonOKClicked() {
    UNBUILT;
}
void NorvexCrosspromo::buttonCancelClicked() {
    UNBUILT;
}
bool NorvexCrosspromo::CanSeePromoTimeRestriction() const {
    return UNBUILT;
}
bool NorvexCrosspromo::FirstSessionCap() const {
    return UNBUILT;
}
void NorvexCrosspromo::RegisterPromoSeen() {
    UNBUILT;
}
void NorvexCrosspromo::Awake() {
    UNBUILT;
}
void NorvexCrosspromo::Start() {
    UNBUILT;
}
void NorvexCrosspromo::Update() {
    UNBUILT;
}
