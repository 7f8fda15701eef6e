// One face of the team.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

class UIMyInfoScreen;
class VidstarController;

class UIMyInfoMenuVidstarItem : public platform::Component {
public:
    using Delegate_OnPointerEnter = std::function<void(VidstarController*, UIMyInfoMenuVidstarItem*)>;
    int yid = -1;
    void Fill(VidstarController& vidstar, Delegate_OnPointerEnter callback, bool odd, UIMyInfoScreen& screen,
              bool hire);
    void EnableTriggerenter();
    void OnSelect();
    void OnDismiss();
    void SetActive();
    void SetInactive();
};
