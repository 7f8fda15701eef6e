// The bubble over a head that tells how somebody feels: what they need stays up, what they do shows once.
#pragma once
#include <functional>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "services/interface/Bubble.h"

namespace platform {
class Icon;
class Widget;
}  // namespace platform
class EmoticonInOut;
class PlayerStateManager;

class UIBubble : public Bubble {
public:
    using OnComplete = std::function<void()>;

    void SetOnce(int id, float lifetime) override;
    void SetConstantOnStep(int id, float lifetime);  // stays up as long as its reason holds
    void Show(int id);
    void Hide(OnComplete callback);
    bool IsVisible(int id) const override;
    void CompleteIn() override { isAnimating_ = false; }
    void CompleteHide() override;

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
    bool IsInSight() const;

    platform::Ref<platform::Widget> bubble_, panel_;
    platform::Ref<platform::Icon> icon_;
    platform::Ref<EmoticonInOut> emoticon_;
    OnComplete callback_;
    int shown_ = -1, constant_ = -1, once_ = -1;         // numbers of pictures; -1: none
    float lifetime_ = -1, lifeLeft_ = 0, onceLeft_ = 0;  // seconds
    bool isAnimating_ = false;
};
