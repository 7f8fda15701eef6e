// Lessons that are given when their time has come, each once in a game.
#pragma once
#include "platform/core/Enum.h"

ENUM(PostTutorial, int, None, Dormir, ComerInicio, ComerNevera, Reparar, Decoracion, Social, Motivacion,
     Trabajar, Cine, House, Casa2Inicio, Muro, Selfie, Fiesta, Dresscolor, ColaboradorVideo,
     ColaboradorVideoEnd, PantallaCartas, CrearConcierto, CrearRestaurante, Evento, ContratarColaborador,
     ModaCrearColaborador_Curso, ModaCrearColaborador_CrearStart, ModaCrearColaborador_CrearEnd,
     ModaMaquillaje, ModaPasarela, ModaPeluqueria, ModaTintes, ModaComprarMesa)
