// The player's phone: its case, its clock, its dock, and which page is open. Each page is a component of its
// own. It opens with a FriendOnPhone, a PreparedPost, or on a page:
//     Errands::Get().screenToOpen = PhonePage::Agenda;
//     Ui::ShowScreen(EPopup::Mobile);
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "services/interface/Errands.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
class Panel;
}  // namespace platform
class PhoneApp;
class PhoneBody;
class PhoneComposer;
class PhoneFriends;
class PhoneHome;
class PhoneNewPost;
class PhoneNotifications;
class PhoneWall;
class UIMobileAgenda;
class VidstarController;

class UIMobileDevice : public UIWindowScreen {
public:
    using ScreenType = PhonePage;
    static UIMobileDevice& Of(const platform::Component& part);  // that a page or row lies in

    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Update() override;
    void OnCancel() override { HideMobile(); }
    void OnButtonClose() override;
    bool WaitsForPlayer() const override { return true; }

    void ShowMobile(ScreenType where);
    void HideMobile();  // one page back; from the home screen, out
    void ShowWall(int tab);
    void OpenDestacados();
    void OnClickOpenPostScreen();
    void LeavePost(std::function<void()> leave);  // asks first if a selfie would be lost
    void ShowFriend(VidstarController& vidstar);  // one of the team on a screen of its own

    bool isFromPipper = false;  // the wall led to somewhere else: back leads to it

    // ---- Set by its template.
    std::vector<platform::Ref<PhoneBody>> frames;  // by TechnologyDAO::EMobiles
    std::vector<platform::Ref<PhoneApp>> apps;     // by PhonePage
    platform::Ref<platform::Panel> glass;
    platform::Ref<platform::Label> textDate, textTime;
    platform::Ref<platform::Button> backButton;
    platform::Ref<PhoneHome> home;
    platform::Ref<PhoneWall> wall;
    platform::Ref<PhoneComposer> composer;
    platform::Ref<PhoneNewPost> newPost;
    platform::Ref<PhoneFriends> friends;
    platform::Ref<UIMobileAgenda> agenda;
    platform::Ref<PhoneNotifications> notifications;

protected:
    std::string Work() const override;

private:
    void TurnTo(const platform::Component& page, ScreenType app);
    void SetAllButtonsActive();
    void ShowSelfie();
    void UpdateClock();
    void OnPost(std::int64_t postId);

    bool isOpenForPerson_ = false;  // another screen led to this page: back leads there
    int shownMinute_ = -1;          // since the calendar began
};
