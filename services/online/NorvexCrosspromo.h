// Asks once a run whether there is news of another game, and shows it: not in the first hours, not too often,
// and nothing twice that the player took up.
#pragma once
#include <string>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class SceneObject;
}  // namespace platform

class NorvexCrosspromo : public platform::Component {
public:
    static platform::Ref<NorvexCrosspromo> Instance;
    int gameID = 0;
    bool show_auto = true;
    int hour_cap = 1, first_session_hours_cap = 2;
    int test_only = 0;
    platform::Ref<platform::SceneObject> promoPanel;
    platform::Ref<platform::Image> promoImage;
    platform::Ref<platform::Label> titleText, descriptionText;
    platform::Ref<platform::Button> okButton, cancelButton;

    void showPanel();
    void buttonOKClicked();
    void buttonCancelClicked();
    bool CanSeePromoTimeRestriction() const;
    bool FirstSessionCap() const;
    void RegisterPromoSeen();

    void Awake() override;
    void Start() override;

private:
    struct Banner {
        std::string id, title, description;
        bool hasImage = false, hasUrl = false;
    };
    platform::Routine Ask();
    bool Read(std::string_view reply);
    std::string Address(std::string_view action) const;
    void Close();
    Banner banner_;
    bool isReadyToShow = false;
};
