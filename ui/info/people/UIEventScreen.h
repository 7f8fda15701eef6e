// Coming events: pay, and choose whom to take along.
#pragma once
#include <cstdint>

#include "ui/framework/UIGenericScreen.h"

class VidstarController;

class UIEventScreen : public UIGenericScreen {
public:
    int buttonFriend = 0;             // the companion to be chosen, 0 to 2
    std::int64_t idEventFriends = 0;  // and the event
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    platform::Routine fillDataNumerator();
    platform::Routine openFriendsPopup(std::int64_t idEvent, int posButton);
    void buttonAddFriendClicked(VidstarController& vidstar);
    void OnButtonClose();
};
