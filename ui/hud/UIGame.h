// The HUD: what the player sees while the clock runs. It holds the HUD's boxes, the three bars of the
// channel's status, the options menu and the keys that lead there.
//     UIController::instance->uiGame->EnableHUD(false);
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/hud/HUDOptions.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UIGameActions;
class UIGameBoxVideosControl;
class UIHUDMissions;
class UIRec;
class UITopEventCounter;
class UIUserInfo;
struct EventBufChange;
struct EventChangeChannelStatus;

class UIGame : public platform::Component {
public:
    using HUDOptions = ::HUDOptions;

    void Init();  // once a scene is set up: shows what this place allows
    void EnableHUD(bool enable);
    void HideVideos();
    void ShowVideos();
    void ShowNotifications(bool show);

    // ---- The options menu. It stops the clock.
    void UpdateBoxOptionsAlerts();
    void ShowBoxOptions();
    void HideBoxOptions(int nextopenindex);  // the entry that the gamepad begins on next time
    bool IsBoxOptionsOpen() const;
    bool canShowHudOptions() const;
    bool canShowMobileOptions() const;

    // ---- Keys
    void OnHUDMenu();
    void OnHUDOption(HUDOptions option);
    void OnShowMobilePhone();
    void OnCancelHUD();
    void OnFocusVideos();
    void OnFocusActions();
    void OnShowControlsInfo();

    // ---- The arrow over something in the house that one should click.
    void SetTargetIconTutorialMobile(platform::Ref<platform::SceneObject> target);
    void ShowIconTutorialMobile();
    void HideIconTutorialMobile();

    // ---- The channel's status
    void UpdateChannelStatus(const EventChangeChannelStatus* message);
    void UpdateBuf(const EventBufChange& message);

    bool fromMenuHud = false;  // the open screen came from the options menu, which returns after it
    platform::Ref<platform::SceneObject> targetIconTutorialMobile;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> goBoxActions, goBoxVideos;
    platform::Ref<UIUserInfo> userInfo;
    platform::Ref<UIRec> uiRec;
    platform::Ref<UITopEventCounter> uiTopEvents;
    platform::Ref<UIGameBoxVideosControl> uiBoxVideos;
    platform::Ref<UIHUDMissions> uiBoxMissions;
    platform::Ref<platform::SceneObject> uiBoxOptions, uiControlsInfo, uiActionsPanel, uiVideosPanel;
    platform::Ref<platform::SceneObject> uiLevelBox, uiMoneyBox;  // where experience and money fly to
    platform::Ref<platform::SceneObject> contentslider, publicationslider, eventslider;
    platform::Ref<platform::SceneObject> iconTutorialMobile;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;
};
