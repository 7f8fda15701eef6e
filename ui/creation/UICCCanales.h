// The third step: what the channel is about.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Field;
}  // namespace platform
class UICCCanalesBox;
enum class ChannelType : int;

class UICCCanales : public platform::Component {
public:
    void onChannelTypeSelected();
    void SetFirstSelected();
    void SetInitialChannel();

    std::vector<platform::Ref<UICCCanalesBox>> boxes;
    platform::Ref<platform::Field> inputChannelName;
    platform::Ref<platform::Button> buttonNext;
    std::vector<ChannelType> available_channels;
    void Start() override;
    void OnEnable() override;
};
