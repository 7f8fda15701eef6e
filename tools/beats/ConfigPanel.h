// The settings of one FrequencyBall.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class FrequencyBall;

class ConfigPanel : public platform::Component {
public:
    void SetFreqBall(FrequencyBall& ball);
    void OnChannelChange();
    void OnLevelChange();
    void OnDownChange();
    void OnUpChange();
    void OnMaxChange();
    void OnChangeUseBuffer();
    void OnClose();
};
