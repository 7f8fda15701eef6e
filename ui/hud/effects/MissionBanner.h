// A mission is done, or failed: a banner over the player's head. It waits while a menu, a message or a screen
// is open, and while the star is away.
#pragma once
#include <functional>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class Widget;
}  // namespace platform
class PlayerStateManager;

class MissionBanner : public platform::Component {
public:
    void SetTexts(std::string_view titleKey, std::string_view textKey);
    void Play(PlayerStateManager& over, std::function<void()> done);
    void Forget();  // hides it at once, and calls nothing
    void Update() override;

    // ---- Set by its template.
    platform::Ref<platform::Widget> panel;
    platform::Ref<platform::Label> title, text;

private:
    void End();
    std::function<void()> done_;
    float left_ = 0;  // seconds
    bool isAside_ = false;
};
