// All channels there are, by their subscribers. Its rows are made once a day.
#pragma once
#include <cstdint>

#include "ui/channel/UIChannelScreenSection.h"

class UIBoxRanking;

class UIChannelScreenSectionRanking : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel, bool findInfraction) override;
    UIBoxRanking* GetBox(std::int64_t id);
    UIBoxRanking* CreateBoxRanking(std::int64_t id);
    void AddBox(std::int64_t id, UIBoxRanking& box);
    void ClearAllBoxes();
};
