// One kind of channel: a row with its name and what one does there.
#pragma once
#include <string>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "simulation/channel/ChannelType.h"

namespace platform {
class ListRow;
}  // namespace platform
class UICCCanales;

class UICCCanalesBox : public platform::Component {
public:
    void Fill(UICCCanales* uIccc, bool available);
    void OnClick();
    static std::string GetChannelDescription(ChannelType channel);
    void Select();
    void UnSelect();

    ChannelType channel = ChannelType::Undefined;
    bool selectedByDefault = false;

private:
    platform::Ref<UICCCanales> UIccc;
    platform::Ref<platform::ListRow> row_;
    platform::Subscription click_;
};
