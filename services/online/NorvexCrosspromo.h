// Asks once a run whether there is news of another game, and shows it: not too often, and none twice.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class SceneObject;
class Widget;
}  // namespace platform

class NorvexCrosspromo : public platform::Component {
public:
    static platform::Ref<NorvexCrosspromo> Instance;
    int gameID = 0;
    bool show_auto = true;
    int hour_cap = 1, first_session_hours_cap = 2;
    int test_only = 0;
    platform::Ref<platform::SceneObject> promoPanel, newInfo, playButton, okButton, cancelButton;
    platform::Ref<platform::Image> promoImage;
    platform::Ref<platform::Label> titleText, descriptionText;
    platform::Ref<platform::Widget> panelTransform;
    float height_with_desc = 0, height_without_desc = 0;

    void showPanel();
    void buttonOKClicked();
    void buttonCancelClicked();
    bool CanSeePromoTimeRestriction() const;
    bool FirstSessionCap() const;
    void RegisterPromoSeen();

    void Awake() override;
    void Start() override;
    void Update() override;
};
