// Keeps the guide's tip and the button that skips it where the open screen has room for them.
#pragma once
#include <optional>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}
enum class EPopup : int;

class TutorialLayout : public platform::Component {
public:
    std::vector<platform::Ref<platform::Widget>> tips;
    platform::Ref<platform::Widget> skip, arrow, guide;

    bool HasRoomForHint() const { return hasRoomForHint_; }
    void Update() override;

private:
    void KeepOffContent();
    std::optional<EPopup> laidFor_;
    bool hasRoomForHint_ = true;
    double looked_ = 0;
};
