// One of those who could cook it, and how well.
#pragma once
#include "minigames/restaurant/data/BaseGameData.h"
#include "platform/ui/widgets/ListRow.h"

class VidstarController;
namespace platform {
class Image;
class Label;
class Portrait;
class ProgressBar;
}  // namespace platform

class UIColabBox : public platform::ListRow {
public:
    void init(VidstarController& colab, const BaseGameData::ToolData& toolInfo);

    // ---- Set by its template.
    platform::Ref<platform::Portrait> colabIcon;
    platform::Ref<platform::Image> skillIcon;
    platform::Ref<platform::Label> skillLevel;
    platform::Ref<platform::ProgressBar> skillBar;
};
