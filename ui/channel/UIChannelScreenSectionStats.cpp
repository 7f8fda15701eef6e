#include "ui/channel/UIChannelScreenSectionStats.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIChannelScreenSectionStats, UIChannelScreenSection)

void UIChannelScreenSectionStats::FillData(DAO::Channel& channel, bool findInfraction) {
    UNBUILT;
}
void UIChannelScreenSectionStats::SelectStatsType(int type) {
    UNBUILT;
}
void UIChannelScreenSectionStats::SelectStatsTypeVideo(int type) {
    UNBUILT;
}
void UIChannelScreenSectionStats::FillGraf(const std::vector<float>& progress_values,
                                           const std::vector<DAO::Video*>& videos, int type) {
    UNBUILT;
}
