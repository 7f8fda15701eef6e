// Everything about one Vidstar: the player, a teammate, or somebody to hire.
// It opens with a ProfileToShow; without one, on the player.
#pragma once
#include "ui/framework/UIMenuScreen.h"

namespace platform {
class Icon;
class Image;
class Label;
class Portrait;
class Tabs;
}  // namespace platform
class ProfileContract;
class ProfileDreams;
class SkillBars;
class UIMyInfoColabPopup;
class UIMyInfoInventary;
class UIMyInfoMenuVidstar;
class UIMyInfoPerk;
class UIMyInfoScreenSpecific;
class VidstarController;

class UIMyInfoScreen : public UIMenuScreen {
public:
    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ReFillData() { FillData(); }
    void SelectScreen(int index);  // 0 the profile, 1 the skills of this kind of channel
    void OnButtonViewChannel();
    void OnButtonShowContract();
    bool IsMainVidstar() const;

    platform::Ref<VidstarController> vidstar;
    bool accionColaboradorPendiente = false;  // a contract changes once the screen is closed

    // ---- Set by its template.
    platform::Ref<platform::Tabs> tabs;
    platform::Ref<UIMyInfoMenuVidstar> menuMyTeam;
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<platform::Label> title, labelName, labelLevel, tChannelName, tChannelDescription;
    platform::Ref<platform::Image> channelImage;
    platform::Ref<platform::Button> buttonViewChannel;
    platform::Ref<platform::Icon> balanceIcon;
    platform::Ref<platform::Label> labelBalance;
    platform::Ref<platform::SceneObject> topMenu, boxProfile, boxChannel, boxOwn;
    platform::Ref<UIMyInfoPerk> personalidad;
    platform::Ref<SkillBars> skills;
    platform::Ref<UIMyInfoScreenSpecific> screenSpecific;
    platform::Ref<UIMyInfoInventary> inventary;
    platform::Ref<ProfileDreams> dreams;
    platform::Ref<ProfileContract> contract;
    platform::Ref<UIMyInfoColabPopup> collabPopup;

private:
    void FillTeam();
    void FillUserInfo();
    void FillChannel();
    void FillOwn();

    platform::Ref<VidstarController> vidstarToHire;  // stands below the team
};
