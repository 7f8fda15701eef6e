#include "ui/channel/UIChannelSectionCompanies.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIChannelSectionCompanies, UIChannelScreenSection)

void UIChannelSectionCompanies::FillData(DAO::Channel& channel, bool findInfraction) {
    UNBUILT;
}
void UIChannelSectionCompanies::SelectCompany(int index, const DAO::Company_data& company) {
    UNBUILT;
}
void UIChannelSectionCompanies::OnClickCollectReward() {
    UNBUILT;
}
