// Whoever is called away while sitting still gets up first: the body is carried to where it stands while it
// rises, whatever the mind does already.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class PlayerStateManager;

class GetsUp : public platform::Component {
public:
    // From where the body is now. `then` is called once it stands.
    static void Begin(PlayerStateManager& character, platform::vec3 stand, std::function<void()> then);
    void LateUpdate() override;
    void OnDisable() override;

private:
    void End();

    platform::Ref<PlayerStateManager> character_;
    platform::vec3 seat_{0}, stand_{0};
    std::string seated_;  // the movement in which it was called away
    float left_ = 0;      // of the way: from 1 to 0
    bool walks_ = false;  // once it stands
    std::function<void()> then_;
};
