// The channel in short: figures, rank, strikes, the best video, the video network.
#pragma once
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

class UIChannelScreenSectionInfo : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel, bool findInfraction) override;
    void ButtonResolveClicked(int index);
    void ButtonVerPerfil(int row);
    void UpdateResolveInfo();
    void UpdateSeeInfo();

private:
    DAO::Link<DAO::Channel> channel;
    std::vector<std::int64_t> video_ids_strike;
};
