// The player's phone: social wall, friends, agenda, selfie, notifications. To open it on a page:
//     Errands::Get().screenToOpen = UIMobileDevice::ScreenType::Agenda;
//     UIController::instance->ShowScreen(EPopup::Mobile);
#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "platform/core/Enum.h"
#include "services/interface/Errands.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Picture;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Socialmedia_publish_data;
}  // namespace DAO
enum class EObjective : int;
class UIMobileAgenda;
class UIMobileFriendBox;
class UIMobileFriendBoxInfo;
class VideoMaker;

class UIMobileDevice : public UIGenericScreen {
public:
    using ScreenType = PhonePage;
    static bool upgradeLikeDislikesAsync;  // the next post box counts its likes up from zero
    bool isFromPipper = false;             // a profile was opened from the wall: back leads there
    platform::Ref<platform::SceneObject> friendListBox, friendInfoBox;
    platform::Ref<UIMobileFriendBoxInfo> uiFriendInfoBox;
    platform::Ref<UIMobileAgenda> agenda;
    std::shared_ptr<platform::Picture> avatar;  // the player's portrait, made once

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void ShowMobile(ScreenType where);
    void HideMobile();  // one page back, or closes the phone
    void ButtonMainScreen();
    void ButtonOpenWall();
    void ButtonOpenFriends();
    void ButtonOpenNotifications();
    void ButtonOpenAgenda();
    void ButtonOpenSelfie();
    void OnTutorialReady();
    void OnTutorialChange(EObjective objective);

    // ---- Social wall: tabs 0 to 5 are everything, own, fans, brands, networks, influencers.
    int tab = 0;
    void ShowWall(int tab);
    void leftTab();
    void rightTab();
    void loadTab();
    void LoadWallAll();
    void LoadWallOwn();
    void LoadWallFans();
    void LoadWallBrand();
    void LoadWallNetwork();
    void LoadWallInfluencers();
    void HideAllBoxes();
    void OpenDestacados();

    // ---- Writing on the wall.
    void OnClickOpenPostScreen();
    void FillPublishList();
    void FillNextPublishMessage();
    void CancelPost();
    void Publicar(const DAO::Socialmedia_publish_data& message, std::int64_t motivation);
    void PrepareNewMessage(std::string text, std::shared_ptr<platform::Picture> picture, bool is_selfie);
    void ButtonSendNewMessageWall();
    void ButtonCancelMessageWall();
    void resetScreen();
    void PreparePromoteMessage(std::string text, std::shared_ptr<platform::Picture> picture,
                               VideoMaker* video, int price);
    void ButtonSendPromotedMessagetoWall();

    // ---- Friends, agenda, notifications, selfie.
    void ShowFriends();
    UIMobileFriendBox* GetFriendBox(std::int64_t id);
    void ShowAgenda();
    void ShowNotifications();
    void LoadNotifications();
    void ShowSelfie();
    void LoadSelfie();
    void LoadPhone();     // into the player's hand
    void DestroyMovil();  // out of it again, a little later
};
