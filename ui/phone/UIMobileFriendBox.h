// One friend: in the list of friends, or to be taken along to an event.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Label;
class Portrait;
}  // namespace platform
class UIMyInfoRelation;
class VidstarController;

class UIMobileFriendBox : public platform::Component {
public:
    using Chosen = std::function<void(VidstarController&)>;

    void Awake() override;
    void Fill(VidstarController& vidstar, Chosen chosen);

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageFace;
    platform::Ref<platform::Label> textName;
    platform::Ref<UIMyInfoRelation> relation;

private:
    platform::Ref<VidstarController> vidstar;
    Chosen chosen_;
};
