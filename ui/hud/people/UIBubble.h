// The bubble over a head that tells how somebody feels: what they need stays up, what they do shows once.
#pragma once
#include <functional>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Widget;
}  // namespace platform
class PlayerStateManager;

class UIBubble : public platform::Component {
public:
    using OnComplete = std::function<void()>;
    static constexpr int SPRITE_BOOSTED = 0, SPRITE_COURSE = 1, SPRITE_HAPPY = 2, SPRITE_SAD = 8,
                         SPRITE_ENERGY_LOW = 9, SPRITE_ENERGY_ZERO = 10, SPRITE_SLEEPING = 11,
                         SPRITE_YAWN = 12, SPRITE_VIDEO_PREPROD_POSTPROD = 13, SPRITE_HUNGRY = 14,
                         SPRITE_FURIOUS = 15, SPRITE_WHISTLE = 16, SPRITE_SHAME = 17,
                         SPRITE_VIDEO_WORKING = 18, SPRITE_VIDEO_FINISH = 19, SPRITE_HEART = 20,
                         SPRITE_FLIRT = 21, SPRITE_HEART_BREAK = 22, SPRITE_SHOPPING = 23;

    void SetOnce(int id, float lifetime);            // seconds; what stands there goes first
    void SetConstantOnStep(int id, float lifetime);  // stays up as long as its reason holds
    void Show(int id);
    void Hide(OnComplete callback);
    bool IsVisible(int id) const;  // -1: whatever it shows
    void CompleteIn() { isAnimating_ = false; }
    void CompleteHide();  // at once
    void SetRenderers(bool visible);

    // ---- Set by its template.
    platform::Ref<PlayerStateManager> manager;  // none: whoever it stands on

    void Update() override;
    void OnDisable() override;

private:
    struct Situation;  // what keeps a bubble up
    static Situation SituationOf(const PlayerStateManager& who);
    void StepConstant(float seconds);
    void StepOnce(float seconds);
    bool HasBubble();  // makes it at the first use
    bool IsOnShownFloor() const;

    platform::Ref<platform::Widget> bubble_, panel_;
    platform::Ref<platform::Icon> icon_;
    OnComplete callback_;
    int shown_ = -1, constant_ = -1, once_ = -1;         // numbers of pictures; -1: none
    float lifetime_ = -1, lifeLeft_ = 0, onceLeft_ = 0;  // seconds
    bool isAnimating_ = false;
};
