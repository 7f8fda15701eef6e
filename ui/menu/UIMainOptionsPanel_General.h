// Sound, language, cursor speed.
#pragma once
#include "platform/scene/Component.h"

class UIMainGameOptions;

class UIMainOptionsPanel_General : public platform::Component {
public:
    void Init(UIMainGameOptions& parent);
    void OnSliderGeneralChanged();
    void OnSliderMusicChanged();
    void OnSliderEffectChanged();
    void OnSliderSpeedCursorChanged();
    void OnLanguageChanged(int index);
    void OnReloadGame();
};
