// One kind of channel.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "simulation/channel/ChannelType.h"

class UICCCanales;

class UICCCanalesBox : public platform::Component {
public:
    void Fill(UICCCanales* uIccc, bool available);
    void OnClick();
    void OnHover();
    std::string GetChannelDescription() const;
    void Select();
    void UnSelect();

    ChannelType channel = ChannelType::Undefined;
    platform::Ref<UICCCanales> UIccc;
    bool selectedByDefault = false;
    void Start() override;
};
