#include "ui/phone/PhoneFriends.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/phone/UIMobileFriendBox.h"
#include "ui/phone/UIMobileFriendBoxInfo.h"

using namespace platform;

COMPONENT(PhoneFriends, friendListBox, noFriends, friendsContainer, friendInfoBox)

void PhoneFriends::ShowFriends() {
    Show(friendInfoBox, false);
    Show(friendListBox, true);
    std::vector<SocialNetworkFriend> friends = Engine::Get()->socialNetworkDAO->friendList;
    std::erase_if(friends, [](const SocialNetworkFriend& one) { return !one.vidstar; });
    Show(noFriends, friends.empty());
    friendsContainer->Show(int(friends.size()), [this, friends](int index, SceneObject& row) {
        row.NeedComponent<UIMobileFriendBox>().Fill(
            *friends[std::size_t(index)].vidstar, [this](VidstarController& chosen) {
                Tutorial::CompleteObjective(EObjective::PerfilAmigo);
                Errands::Get().screenToOpen = PhonePage::Friends;  // to return from a teammate's screen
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
