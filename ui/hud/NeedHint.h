// While the player is hungry or tired, a sign stands over the thing that helps: the fridge, the bed. A click
// on it sends the player there to eat or to sleep.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/hud/UIStatInfo.h"

namespace platform {
class Control;
class Widget;
}  // namespace platform
class TActionObject;

class NeedHint : public platform::Component {
public:
    // ---- Set by its template. It stands beside a Follower.
    UIStatInfo::EStat stat = UIStatInfo::EStat::ENERGY;
    platform::Ref<platform::Widget> sign;
    platform::Ref<platform::Control> button;

    void Awake() override;
    void Update() override;

private:
    bool IsForFood() const;
    bool IsWanted() const;
    TActionObject* FindRemedy() const;

    platform::Ref<TActionObject> remedy_;
};
