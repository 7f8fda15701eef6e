// Somebody who could come to the party at home.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Label;
class Portrait;
}  // namespace platform
class UIPartyScreen;

class UIPartyGuest : public platform::Component {
public:
    void Awake() override;
    void Fill(UIPartyScreen& screen, std::int64_t vidstar, bool isChosen, bool isInvited, bool isFull);

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageFace;
    platform::Ref<platform::Label> textName, textRelation;

private:
    platform::Ref<UIPartyScreen> screen_;
    std::int64_t vidstar_ = 0;
};
