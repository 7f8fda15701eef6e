// Composes a song: style, melody, rhythm; and the result once the Vidstar has thought.
#pragma once
#include "simulation/vidstar/CreationPlans.h"
#include "ui/framework/UIGenericScreen.h"

class UIComposition : public UIGenericScreen {
public:
    using CreateMusicInfo = ::CreateMusicInfo;
    struct tabla {  // what suits a style best
        int genero = 0, melodia = 0, ritmo = 0;
    };
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void DefaultSettings();
    void Init();
    void GenerarTabla();
    void Check();
    void OnClickGenerateRandomName();
    void StartThinking();
    void ShowResult();
    void CalculateResult(CreateMusicInfo info);
    float CalcularEstrellas(float melodia, float ritmo, int generoDrop) const;
    const tabla* DameTablaDeGenero(int gen) const;
    platform::Routine AnimStars(int ratingStar);
    void SaveSong();
    void DiscardSong();
    void Salir();
    void ButtonClose();
};
