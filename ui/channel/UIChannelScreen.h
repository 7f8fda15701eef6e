// One of the player's channels, tab by tab. Another template of it shows video networks and companies.
#pragma once
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/hud/HUDOptions.h"

namespace DAO {
struct Channel;
}
class UIChannelScreenSection;

class UIChannelScreen : public UIGenericScreen {
public:
    static int current_section;  // which channel of the player; kept for the next time
    static int current_tab;

    void LBClick();
    void RBClick();
    void LateRBCLick();
    void OnButtonTabClicked(int tab);
    void OnButtonSectionClicked(int channel);
    void OnHUDOption(HUDOptions option);
    void OnButtonClose();
    void ChannelNameChangedEnd();
    virtual void ScrollDown() {}
    virtual void ScrollUp() {}

    DAO::Link<DAO::Channel> channel;
    bool findInfraction = false;  // for the sections, at the next fill
    bool lateChange = false;      // one tab on, soon after it opens

    // ---- Set by its template.
    HUDOptions channelType = HUDOptions::Channel;  // the key that closes it again
    std::vector<platform::Ref<UIChannelScreenSection>> tabs;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnEnable() override;
    void OnDisable() override;
};
