#include "ui/phone/PhoneFriends.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/phone/UIMobileFriendBox.h"
#include "ui/phone/UIMobileFriendBoxInfo.h"

using namespace platform;

COMPONENT(PhoneFriends, friendListBox, noFriends, friendsContainer, friendInfoBox, allStars)

void PhoneFriends::Awake() {
    Listen(allStars->clicked, [] { Ui::ShowScreen(EPopup::Friends); });
}

void PhoneFriends::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnAlt1, [this] {
        if (!ShowsInfo() && GamepadGUIController::HasTheSay(UIMobileDevice::Of(*this).GetObject()))
            allStars->Click();
    });
}

void PhoneFriends::ShowFriends() {
    Show(friendInfoBox, false);
    Show(friendListBox, true);
    std::vector<SocialNetworkFriend> friends = Engine::Get()->socialNetworkDAO->friendList;
    std::erase_if(friends, [](const SocialNetworkFriend& one) { return !one.vidstar; });
    Show(noFriends, friends.empty());
    Show(allStars, !Tutorial::IsRunning(PostTutorial::Social));  // that lesson is about a friend's own page
    friendsContainer->Show(int(friends.size()), [this, friends](int index, SceneObject& row) {
        row.NeedComponent<UIMobileFriendBox>().Fill(*friends[std::size_t(index)].vidstar,
                                                    [this](VidstarController& chosen) {
                                                        Tutorial::CompleteObjective(EObjective::PerfilAmigo);
                                                        UIMobileDevice::Of(*this).ShowFriend(chosen);
                                                    });
    });
    GamepadGUIController::instance->ResetPanel();
}

void PhoneFriends::ShowInfo(VidstarController& vidstar) {
    Show(friendListBox, false);
    Show(friendInfoBox, true);
    friendInfoBox->FillData(vidstar);
}

bool PhoneFriends::ShowsInfo() const {
    return friendInfoBox->IsActive();
}
