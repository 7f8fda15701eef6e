#include "ui/channel/UIChannelScreenSectionRanking.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIChannelScreenSectionRanking, UIChannelScreenSection)

void UIChannelScreenSectionRanking::FillData(DAO::Channel& channel, bool findInfraction) {
    UNBUILT;
}
UIBoxRanking* UIChannelScreenSectionRanking::GetBox(std::int64_t id) {
    return UNBUILT;
}
UIBoxRanking* UIChannelScreenSectionRanking::CreateBoxRanking(std::int64_t id) {
    return UNBUILT;
}
void UIChannelScreenSectionRanking::AddBox(std::int64_t id, UIBoxRanking& box) {
    UNBUILT;
}
void UIChannelScreenSectionRanking::ClearAllBoxes() {
    UNBUILT;
}
