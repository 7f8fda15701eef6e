// Lessons about the people who work for the channel.
#pragma once
#include "ui/tutorial/TutorialState.h"

class TutorialStateColaborador : public TutorialState {  // makes a video
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateColaboradorVideoEnd : public TutorialState {  // the video is ready to publish
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateColaboradorContratar : public TutorialState {  // the contract
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateModaCrearColaborador_Curso : public TutorialState {  // learns to design
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateModaCrearColaborador_CrearStart : public TutorialState {
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateModaCrearColaborador_CrearEnd : public TutorialState {
public:
    bool IsNeeded() const override;
    void Init() override;
};
