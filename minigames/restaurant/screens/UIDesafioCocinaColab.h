// One of the dishes: on which tool it is made, who makes it, and how fast.
#pragma once
#include "minigames/restaurant/data/BaseGameData.h"
#include "platform/ui/widgets/ListRow.h"

class VidstarController;
namespace platform {
class Image;
class Label;
class Portrait;
}  // namespace platform

class UIDesafioCocinaColab : public platform::ListRow {
public:
    void init(int dish, const BaseGameData& gameData, bool isContest);
    void onSelectColab(VidstarController* collab);  // none: nobody

    BaseGameData::ToolData toolInfo;

    // ---- Set by its template.
    platform::Ref<platform::Image> utensilioIcon;
    platform::Ref<platform::Portrait> playerIcon;
    platform::Ref<platform::Label> skillValue, utensilioQuemandoValue;

private:
    void ShowTimes(float skill);

    bool isContest_ = false;  // the player cooks alone, and so the dishes without a cook, too
};
