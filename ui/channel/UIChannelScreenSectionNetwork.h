// Video networks: to join one, see how it goes there, or leave.
#pragma once
#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

namespace DAO {
struct Network_user;
}

class UIChannelScreenSectionNetwork : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel, bool findInfraction) override;
    void FillPanel(bool list_panel);
    void FillListPanel();
    void FillNetworkPanel();
    void networkJoined();
    void ButtonBackToList();
    void ButtonAbandonarNetwork();

    void OnEnable() override;
    void OnDisable() override;

private:
    DAO::Link<DAO::Channel> channel;
    DAO::Link<DAO::Network_user> netuser;
};
