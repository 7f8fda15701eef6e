// The channel's latest videos; those with a strike first.
#pragma once
#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

class UIChannelScreenSectionVideos : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel, bool findInfraction) override;

private:
    DAO::Link<DAO::Channel> channel;
};
