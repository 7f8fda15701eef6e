// One post on the social wall.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform
namespace DAO {
struct Social_network;
}  // namespace DAO

class UIMobileWallBox : public platform::Component {
public:
    DAO::Social_network* socialEntry = nullptr;
    void Init(DAO::Social_network& post, platform::Colour colour);
    void ButtonOpenProfile();
    platform::Routine UpgradeNumberAsync(platform::Ref<platform::Label> text, int start, int end,
                                         float spinTime);
    void UpgradeNumber(platform::Ref<platform::Label> text, int start, int end, float spinTime);
};
