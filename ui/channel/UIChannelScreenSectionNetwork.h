// Video networks: to join one, see how it goes there, or leave.
#pragma once
#include <vector>

#include "ui/channel/UIChannelScreenSection.h"

namespace platform {
class Button;
class Label;
class VirtualList;
}  // namespace platform
namespace DAO {
struct Network_user;
}
class NetworkFacts;

class UIChannelScreenSectionNetwork : public UIChannelScreenSection {
public:
    void Awake() override;
    void OnEnable() override;
    void FillData(DAO::Channel& channel) override;
    void FillPanel(bool list_panel);  // the list, too, if the channel is in no network
    void ButtonBackToList();
    void ButtonAbandonarNetwork();

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panelList, panelNetwork, panelNoNetworksUnlocked;
    platform::Ref<platform::VirtualList> networksContainer, membersContainer;
    platform::Ref<platform::Button> panelListButton, panelAbandonNetworkButton;
    platform::Ref<NetworkFacts> facts;
    platform::Ref<platform::Label> stats_views, stats_subs, stats_videos, stats_money;

private:
    void FillListPanel();
    void FillNetworkPanel(const DAO::Network_user& netuser);
    std::function<void()> ThenFill(bool list_panel);

    std::vector<DAO::Network_user*> members_;
};
