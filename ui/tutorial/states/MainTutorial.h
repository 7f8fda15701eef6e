// The tutorials of a new game, in the order in which they come.
#pragma once
#include "ui/tutorial/TutorialState.h"

class TutorialStateMove : public TutorialState {  // walk and look around
public:
    void Init() override;
};

class TutorialStateModaCrear : public TutorialState {  // fashion: the first outfit
public:
    void Init() override;
};

class TutorialStateCrearReceta : public TutorialState {  // cooking: the first recipe
public:
    void Init() override;
};

class TutorialStateVideo : public TutorialState {  // the first video
public:
    void Init() override;
};

class TutorialStateEstudiar : public TutorialState {  // go to school
public:
    void Init() override;
};

class TutorialStateTienda : public TutorialState {  // shop at the computer
public:
    void Init() override;
};
