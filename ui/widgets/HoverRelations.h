// Explains what somebody is to the player.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "ui/widgets/NewHover.h"

namespace platform {
class SceneObject;
}  // namespace platform
enum class EFriendRelation : int;

class HoverRelations : public NewHover {
public:
    EFriendRelation relationVidstar{};
    std::vector<platform::Ref<platform::SceneObject>> relationTypes;
    void ActiveHover() override;
};
