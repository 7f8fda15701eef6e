// Lessons about the people who work for the channel.
#pragma once
#include "ui/tutorial/TutorialState.h"

class TeammateLesson : public TutorialState {  // somebody of the team is to be clicked
public:
    bool CanBegin() const override;
    bool CanGoOn() const override;  // not while they are out
};

class TutorialStateColaborador : public TeammateLesson {  // makes a video
public:
    bool IsNeeded() const override;
    bool CanBegin() const override;  // not about an empty shelf, nor before their video is out
    bool CanGoOn() const override;   // not when the video was dropped, or begun without the player
    void Init() override;
};

class TutorialStateColaboradorVideoEnd : public TeammateLesson {  // the video is ready to publish
public:
    bool IsNeeded() const override;
    bool CanGoOn() const override;  // not when its result was closed, or it is published
    void Init() override;
};

class TutorialStateColaboradorContratar : public TutorialState {  // the contract
public:
    bool IsNeeded() const override;
    bool CanBegin() const override;
    void Init() override;
};

class TutorialStateModaCrearColaborador_Curso : public TeammateLesson {  // learns to design
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateModaCrearColaborador_CrearStart : public TeammateLesson {
public:
    bool IsNeeded() const override;
    bool CanBegin() const override;  // not while the shelf has no room for another outfit
    bool CanGoOn() const override;
    void Init() override;
};

class TutorialStateModaCrearColaborador_CrearEnd : public TeammateLesson {
public:
    bool IsNeeded() const override;
    void Init() override;
};
