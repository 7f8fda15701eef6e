// One tab of the channel screen.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Channel;
}

class UIChannelScreenSection : public platform::Component {
public:
    virtual void FillData(DAO::Channel& channel) = 0;

    bool force_update = false;  // what it keeps is out of date
};
