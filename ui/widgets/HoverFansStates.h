// Shows the explanation of each state that the fans are in.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "ui/widgets/NewHover.h"

namespace platform {
class SceneObject;
}  // namespace platform

class HoverFansStates : public NewHover {
public:
    std::vector<platform::Ref<platform::SceneObject>> fanStates, fanStatesHovers;
    void ActiveHover() override;
};
