// Who cooks one of the dishes.
#pragma once
#include <vector>

#include "minigames/restaurant/data/BaseGameData.h"
#include "platform/scene/Component.h"

class UIDesafioCocina;
class VidstarController;

class UIDesafioCocinaColab : public platform::Component {
public:
    using Cook = platform::Ref<VidstarController>;

    void init(int platoSelected, const BaseGameData& gameData, std::vector<Cook> collaboratorsList,
              UIDesafioCocina& uiParent, int index);
    void initEmpty();
    void onSelectColab(Cook collab);
    void clearSelection();
    void onClickOpenColabs();
    void onCloseSelectColab();
    void onClickDeleteSelection();
    void refreshSelecteds(const std::vector<Cook>& selecteds) {}

    int platoSelected = -1, toolNum = -1, index = 0;
    BaseGameData::ToolData toolInfo;
    platform::Ref<UIDesafioCocina> uiParent;
    std::vector<Cook> collaboratorsList;
    Cook collabSelected;
    float skillSpeed = 0, quemandoSpeed = 0, baseSkillSpeed = 0, baseQuemandoSpeed = 0;
};
