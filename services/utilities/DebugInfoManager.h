// The hidden button that opens the developers' menu. It shows in a house if the player and the channel bear
// the names that two settings hold, and is gone again when another game begins.
#pragma once
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class DebugInfoManager : public platform::Component {
public:
    static constexpr std::string_view playerSetting = "DEVELOPERS_NAME",
                                      channelSetting = "DEVELOPERS_CHANNEL";
    static bool AreDevelopersNames(std::string_view player, std::string_view channel);

    platform::Ref<platform::SceneObject> CanvasObject;
    void ShowDebugButton();
    void HideDebugButton();
    void ButtonDebug();
    void Awake() override;
};
