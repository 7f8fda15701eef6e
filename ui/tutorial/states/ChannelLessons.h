// Lessons of one kind of channel only.
#pragma once
#include "ui/tutorial/TutorialState.h"

class TutorialStateCrearConcierto : public TutorialState {
public:
    void Init() override;
};

class TutorialStateCrearRestaurante : public TutorialState {
public:
    void Init() override;
};

class TutorialStateModaMaquillaje : public TutorialState {
public:
    void Init() override;
    void NextStepHighlightModaDesk();
};

class TutorialStateModaPasarela : public TutorialState {
public:
    void Init() override;
};

class TutorialStateModaPeluqueria : public TutorialState {  // hairdressing
public:
    void Init() override;
};

class TutorialStateModaTintes : public TutorialState {  // dyeing
public:
    void Init() override;
};

class TutorialStateModaComprarMesa : public TutorialState {  // a better desk
public:
    void Init() override;
};
