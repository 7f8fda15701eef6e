// Everything about one Vidstar: the player, a collaborator or a friend.
#pragma once
#include <string>

#include "ui/framework/UIGenericScreen.h"

class UIMyInfoMenuVidstar;
class UIMyInfoMenuVidstarItem;
class VidstarController;
enum class ChannelType : int;
enum class HUDOptions : int;

class UIMyInfoScreen : public UIGenericScreen {
public:
    VidstarController* vidstarToHire = nullptr;  // somebody who isn't in the team yet
    bool openFromBoxMenu = true;
    bool accionColaboradorPendiente = false;  // a contract changes once the screen is closed
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ReFillData();
    void FillUserInfo();
    void ResetData();
    void SetVidstar(VidstarController* vidstar);
    void VidstarClicked(VidstarController* vidstar, UIMyInfoMenuVidstarItem* item);
    void SelectScreen(int index);
    void RBClick();
    void LBClick();
    void OnButtonClose();
    void OnHUDOption(HUDOptions op);
    void OnButtonViewChannel();
    void OnButtonShowContract();
    void OnButtonPlay() {}
    void UpdatePadBox();
    bool IsCurrentVidstar(const VidstarController* vidstar) const;
    bool IsMainVidstar() const;
    void ActivateChangecontractLegend(bool on);
    std::string GetChannelDescription(ChannelType type) const;
    platform::Routine showSelectedWait(platform::Ref<UIMyInfoMenuVidstar> menu, int id);
};
