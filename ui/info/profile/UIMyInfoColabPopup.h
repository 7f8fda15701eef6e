// Contract of a collaborator: hire, renew, send on holiday, fire. It lies over the profile screen; what comes
// of its buttons: TeamDecisions.h.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Icon;
class Label;
class Portrait;
class ProgressBar;
class SceneObject;
class Slider;
class Tag;
}  // namespace platform
class UIMyInfoScreen;
class VidstarController;

class UIMyInfoColabPopup : public platform::Component {
public:
    void Init(UIMyInfoScreen& parent);
    void Show(VidstarController& vidstar);  // or says why they can't be hired
    void Close();

    void RefreshVidstarInfo();
    void RefreshbuttonStates();
    void OnDurationSliderChanged(float value);
    void OnButtonNuevoRenovar();
    void OnButtonVacaciones();
    void OnButtonDespedir();

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

    // ---- Set by its template.
    platform::Ref<platform::Portrait> vidstarAvatar;
    platform::Ref<platform::Label> vidstarName, currentMoodText, colabRelationNumber, maxWeekVideosText,
        salaryText, currentcontractDuration, textDynamicduration;
    platform::Ref<platform::Tag> vidstarLevel, channeltype;
    platform::Ref<platform::Icon> RelationImage;
    platform::Ref<platform::ProgressBar> colabRelationfillImage;
    platform::Ref<platform::Slider> sliderContractDuration;
    platform::Ref<platform::Button> buttonContrato, buttonVacaciones, buttonDespedir, closeButton;
    platform::Ref<platform::SceneObject> timeLeftRow;

private:
    bool IsHired() const;
    bool CanPress(const platform::Button& button) const;
    void LeaveProfile(bool isActionPending);

    platform::Ref<UIMyInfoScreen> parent_;
    platform::Ref<VidstarController> vidstar_;
};
