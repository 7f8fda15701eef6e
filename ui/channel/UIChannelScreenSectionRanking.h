// All channels there are, by their subscribers; whom to overtake next; where famous rivals stand.
#pragma once
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

namespace platform {
class Label;
class VirtualList;
}  // namespace platform
class UIBoxRanking;

class UIChannelScreenSectionRanking : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel) override;

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> rankingContainer;
    platform::Ref<platform::Label> ownPlace, ofAll, nextName, nextLead;
    std::vector<platform::Ref<UIBoxRanking>> famous;

private:
    struct Place {
        DAO::Link<DAO::Channel> channel;
        int before = 0;  // when the player looked on an earlier day
    };
    void Rank();
    void ShowOwnPlace(int index);
    void ShowFamous();

    std::vector<Place> places_;
    std::int64_t _dayOfUpdatedBoxes = -1;
};
