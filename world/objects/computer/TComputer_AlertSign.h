// The sign above a computer: broken, rendering, or uploading.
#pragma once
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class TComputer;
namespace platform {
class Widget;
}

class TComputer_AlertSign : public platform::Component {
public:
    ENUM_IN_CLASS(SignType, int, None, Broken, rendering, Uploading)

    void Init(TComputer& computer);
    void OnEnable() override;
    void OnDisable() override;
    void UpdateSignVisibility();
    void Show(SignType sign);
    platform::Ref<platform::Widget> Find(SignType sign) const;

    platform::Ref<platform::Widget> animatorBroken, animatorRendering, animatorUploading;
    platform::Ref<TComputer> parentComputer;
    int lastVideoState = -1;
    bool isComputerBroken = false;
    SignType currentSign = SignType::None;
    bool isDoingchange = false;

private:
    std::vector<platform::Subscription> heard_;
};
