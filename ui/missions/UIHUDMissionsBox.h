// One box of the HUD's missions: title, how far it is, and what it brought once it is done.
#pragma once
#include "platform/scene/Component.h"
#include "platform/scene/SceneObject.h"
#include "ui/missions/BoxMissionData.h"

namespace platform {
class Control;
class Icon;
class Label;
class ProgressBar;
class Widget;
}  // namespace platform
class UIHUDMissionsBoxRewards;

class UIHUDMissionsBox : public platform::Component {
public:
    void Init();                            // empty and hidden
    void Show(const BoxMissionData& item);  // at once
    void Show(std::string title, const BoxMissionData::Progress& progress, std::string pay = {});
    void Refresh();

    void DoAnimationIn_New();
    void DoAnimationOut_Success(const Reward& reward);
    void DoAnimationOut_Fail();
    void DoAnimationOut_Normal();
    void Leave();  // at the end of its rewards

    bool IsFree() const { return !GetObject().IsActiveSelf(); }
    bool IsPaying() const;                          // it is done, and shows its reward
    bool EndsWithWeek() const;                      // what is to be done by Thursday night
    void PutAt(platform::vec2 place, bool asChip);  // a chip shows only its icon and bar
    bool IsChip() const;

    bool isActive = false;  // it shows something that still goes on
    int rank = 0;           // among those of its type
    BoxMissionData data;
    BoxType type = BoxType::None;

    // ---- Set by its template.
    platform::Ref<platform::Control> button;
    platform::Ref<platform::Icon> icon, chipIcon;
    platform::Ref<platform::Label> descriptionText, progressText, payText;
    platform::Ref<platform::ProgressBar> bar, chipBar;
    platform::Ref<platform::Widget> content, whole, chip;
    platform::Ref<UIHUDMissionsBoxRewards> rewards;

    void Awake() override;

private:
    void OnClicked();
    platform::Widget& Box() const;
};
