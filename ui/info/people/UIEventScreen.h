// Coming events: pay, and choose whom to take along.
#pragma once
#include <cstdint>
#include <string>

#include "ui/framework/UIWindowScreen.h"

class UIEventBox;

class UIEventScreen : public UIWindowScreen {
public:
    void FillData() override;
    void OnCancel() override;
    void openFriendsPopup(UIEventBox& box, int posButton);  // the same button again closes it
    void buttonAddFriendClicked(std::int64_t vidstar);
    void OnBooked();

    // ---- Set by its template.
    std::string boxTemplateFiesta, friendTemplate;
    platform::Ref<platform::SceneObject> contentScroll, textNoEvents, friendsBox, friendsParent,
        textNoFriends;

private:
    void CloseFriendsPopup();

    platform::Ref<UIEventBox> choosingFor_;
    int buttonFriend_ = 0;  // the companion to be chosen, 0 to 2
};
