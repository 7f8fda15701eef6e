// The HUD: what the player sees while the clock runs. This is its root: what shows where, the channel's three
// bars, the options menu, and the keys that lead there.
//     UIController::instance->uiGame->EnableHUD(false);
// Its parts are components beside it (assets/Prefabs/HUD.xml), so they go on while the HUD is hidden.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/hud/HUDOptions.h"

namespace platform {
class Alert;
class Control;
class SceneObject;
class Widget;
}  // namespace platform
class ChannelBar;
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
    void ShowNotifications(bool show);
    void ShowBar(bool shown);  // it would look out behind a box that stands on it

    // ---- The options menu. It stops the clock.
    void UpdateBoxOptionsAlerts();
    void ShowBoxOptions();
    void ReturnToMenu();                     // after a screen that was opened from it
    void HideBoxOptions(int nextopenindex);  // the entry that the gamepad begins on next time
    bool IsBoxOptionsOpen() const;
    bool canShowHudOptions() const;
    bool LetsScreenOpen() const;  // for a click: if the star's hands are busy, a bubble says so
    bool canShowMobileOptions() const;

    // ---- Keys
    void OnHUDMenu();
    void OnHUDOption(HUDOptions option);
    void OnShowMobilePhone();
    void OnCancelHUD();
    void LeavePanels();  // keys and gamepad are in the house again
    void OnFocusVideos();
    void OnFocusNews();
    void OnFocusActions();
    void OnShowControlsInfo();

    // ---- The arrow over something in the house that one should click.
    void ShowIconTutorialMobile();
    void HideIconTutorialMobile();

    // ---- The channel's status
    void UpdateChannelStatus(const EventChangeChannelStatus* message);
    void UpdateBuf(const EventBufChange& message);

    bool fromMenuHud = false;  // the open screen came from the options menu, which returns once
    platform::Ref<platform::SceneObject> targetIconTutorialMobile;

    // ---- Set by its template.
    platform::Ref<platform::Widget> signs;  // over things and people
    platform::Ref<platform::SceneObject> goBoxActions, goBoxVideos, goBoxMissions;
    platform::Ref<UIUserInfo> userInfo;
    platform::Ref<UIRec> uiRec;
    platform::Ref<UITopEventCounter> uiTopEvents;
    platform::Ref<UIGameBoxVideosControl> uiBoxVideos;
    platform::Ref<UIHUDMissions> uiBoxMissions;
    platform::Ref<platform::SceneObject> uiBoxOptions, uiControlsInfo, uiActionsPanel, uiVideosPanel;
    platform::Ref<platform::SceneObject> uiLevelBox, uiMoneyBox;  // where experience and money fly to
    platform::Ref<ChannelBar> contentslider, publicationslider, eventslider;
    platform::Ref<platform::SceneObject> BonusUp, BonusDown;
    platform::Ref<platform::Widget> iconTutorialMobile;
    // As HUDOptions, and last the phone: in the menu, and in the bar that is always there.
    std::vector<platform::Ref<platform::Control>> buttonBoxOptions, buttonBoxOptionsBar;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void HideForArrival(bool hidden);
    bool MayUseKeyNow();  // not twice within a fifth of a second
    bool CanShowHUDMenu();
    void Choose(int entry);
    void SetAlert(int entry, int count);
    void SetUsable(int entry, bool usable);
    void ShowWhatOpensHere();  // on the bar below

    int indexBox_ = 0;
    double lastKey_ = -1;
    std::vector<platform::Ref<platform::Alert>> alerts_;  // of the menu, then of the bar
    std::vector<platform::Subscription> heard_;
};
