// Teaches the player. `tutorial` of Engine.
#pragma once
#include "platform/core/Enum.h"
#include "ui/tutorial/TutorialState.h"

enum class ChannelType : int;

class TutorialManager {
public:
    // Lessons that are given when their time has come, each once in a game.
    ENUM_IN_CLASS(PostTutorial, int, None, Dormir, ComerInicio, ComerNevera, Reparar, Decoracion, Social,
                  Motivacion, Trabajar, Cine, House, Casa2Inicio, Muro, Selfie, Fiesta, Dresscolor,
                  ColaboradorVideo, ColaboradorVideoEnd, PantallaCartas, CrearConcierto, CrearRestaurante,
                  Evento, ContratarColaborador, ModaCrearColaborador_Curso, ModaCrearColaborador_CrearStart,
                  ModaCrearColaborador_CrearEnd, ModaMaquillaje, ModaPasarela, ModaPeluqueria, ModaTintes,
                  ModaComprarMesa)

    void Init(ChannelType type);
    void Update();
    void CompleteObjective(TutorialState::EObjective objective);
    bool StartPostTutorial(PostTutorial key);   // false if it has to wait
    void CancelPostTutorial(PostTutorial key);  // the player knows it already
    bool IsPostTutorialfinished(PostTutorial key) const;

    bool istutorialActive = false, isPostTutorial = false;
};
