// Lessons of one kind of channel only.
#pragma once
#include "ui/tutorial/TutorialState.h"

class EveningLesson : public TutorialState {  // an evening of one's own, planned at the door in two pages
protected:
    void Teach(const std::string& key, LocaleManager::Labels labels = {});
};

class WorkshopLesson : public TutorialState {  // a new tool of the fashion desk, used once
protected:
    void Teach(const std::string& key, EObjective use);
};

class TutorialStateCrearConcierto : public EveningLesson {
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateCrearRestaurante : public EveningLesson {
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateModaMaquillaje : public TutorialState {  // make-up
public:
    void Init() override;
};

class TutorialStateModaPasarela : public TutorialState {  // a fashion show
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateModaPeluqueria : public WorkshopLesson {  // hairdressing
public:
    void Init() override;
};

class TutorialStateModaTintes : public WorkshopLesson {  // dyeing
public:
    void Init() override;
};

class TutorialStateModaComprarMesa : public TutorialState {  // a better desk
public:
    void Init() override;
};
