// The third step: what the channel is about. The interface takes its colours.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Widget;
}  // namespace platform
class UICCCanalesBox;
enum class ChannelType : int;

class UICCCanales : public platform::Component {
public:
    void OnEnter();
    void onChannelTypeSelected();
    void SetFirstSelected();

    std::vector<platform::Ref<UICCCanalesBox>> boxes;
    platform::Ref<platform::Button> buttonNext;
    platform::Ref<platform::Widget> coloured;
    std::vector<ChannelType> available_channels;
};
