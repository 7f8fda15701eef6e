#include "ui/channel/UIChannelScreenSectionInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIChannelScreenSectionInfo, UIChannelScreenSection)

void UIChannelScreenSectionInfo::FillData(DAO::Channel& channel, bool findInfraction) {
    UNBUILT;
}
void UIChannelScreenSectionInfo::ButtonResolveClicked(int index) {
    UNBUILT;
}
void UIChannelScreenSectionInfo::ButtonVerPerfil(int row) {
    UNBUILT;
}
void UIChannelScreenSectionInfo::UpdateResolveInfo() {
    UNBUILT;
}
void UIChannelScreenSectionInfo::UpdateSeeInfo() {
    UNBUILT;
}
