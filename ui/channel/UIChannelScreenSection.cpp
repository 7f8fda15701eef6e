#include "ui/channel/UIChannelScreenSection.h"

#include "platform/scene/ComponentType.h"

COMPONENT(UIChannelScreenSection)
