// One of those who could cook it.
#pragma once
#include "minigames/restaurant/data/BaseGameData.h"
#include "platform/scene/Component.h"

class UIDesafioCocinaColab;
class VidstarController;

class UIColabBox : public platform::Component {
public:
    void init(platform::Ref<VidstarController> colab, bool selected, const BaseGameData::ToolData& toolInfo,
              UIDesafioCocinaColab& uiParent);
    void onSelectColab();

    platform::Ref<VidstarController> colab;
    platform::Ref<UIDesafioCocinaColab> uiParent;
};
