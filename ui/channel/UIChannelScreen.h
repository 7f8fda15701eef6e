// The player's channel, tab by tab. Another template of it has only video networks and companies.
// It opens with a ChannelPage or a NetworksPage.
#pragma once
#include <vector>

#include "ui/framework/UIMenuScreen.h"

namespace platform {
class Counter;
class Field;
class Label;
class Tabs;
}  // namespace platform
class UIChannelScreenSection;

class UIChannelScreen : public UIMenuScreen {
public:
    void Awake() override;
    void In(delegate_InFinished callback) override;
    void FillData() override;
    void ForceUpdate();  // a name changed, or a video is gone

    int current_tab = 0;

    // ---- Set by its template.
    HUDOptions channelType = HUDOptions::Channel;  // the key that closes it again
    std::vector<platform::Ref<UIChannelScreenSection>> tabs;
    platform::Ref<platform::Tabs> ButtonsTabs;
    platform::Ref<platform::Counter> subscribers, money;
    platform::Ref<platform::Label> channelName;  // these three only where the channel can be renamed
    platform::Ref<platform::Field> nameField;
    platform::Ref<platform::Button> renameButton;

private:
    void TakeGiven();
    void FillHeader();
    void BeginIn(const UIChannelScreenSection& section);
    void OnButtonTabClicked(int tab);
    void BeginRenaming();
    void ChannelNameChangedEnd();
    platform::Routine Renaming();
};
