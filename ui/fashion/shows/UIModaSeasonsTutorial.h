// Explains seasons once, after the tutorial; then comes the news of the current one.
#pragma once
#include "ui/fashion/shows/UnhurriedScreen.h"

class UIModaSeasonsTutorial : public UnhurriedScreen {
public:
    static void Explain();
    static void ExplainAgain();  // to who left before it was closed
    void Out(delegate_OutFinished callback) override;
};
