#include "ui/channel/UIChannelScreenSectionVideos.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIChannelScreenSectionVideos, UIChannelScreenSection)

void UIChannelScreenSectionVideos::FillData(DAO::Channel& channel, bool findInfraction) {
    UNBUILT;
}
