// How far somebody is with a course, a song, a recipe, an outfit or a dye, over their head.
#pragma once
#include <cstdint>
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class ProgressBar;
class Widget;
}  // namespace platform
class PlayerStateManager;

class UIBoxCourseStatus : public platform::Component {
public:
    void Show(std::int64_t vidstarId);
    void Hide();

    // ---- Set by its template.
    platform::Ref<platform::Widget> content;
    platform::Ref<platform::Label> nameText, progressText;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Icon> courseImage;

    void Start() override;
    void Update() override;

private:
    struct Work {
        float part = -1;  // 0 to 1; below 0: nothing that is shown
        std::string name, icon;
    };
    static Work WorkOf(const PlayerStateManager& who);
    static PlayerStateManager* FindBusyOne();

    platform::Ref<PlayerStateManager> playerStudying_;
    float checkIn_ = 0;
};
