// The courses that a Vidstar can take.
#pragma once
#include "platform/core/Enum.h"

ENUM(CourseType, int, None = -1, NarrationScript_bas = 0, NarrationScript_med = 1, NarrationScript_adv = 2,
     VideoEdition_bas = 3, VideoEdition_med = 4, VideoEdition_adv = 5, Photografy_bas = 6, Photografy_med = 7,
     Photografy_adv = 8, Interpret_bas = 9, Interpret_med = 10, Interpret_adv = 11, TechPc_bas = 12,
     TechPc_med = 13, TechPc_adv = 14, SoundEdition_bas = 15, SoundEdition_med = 16, SoundEdition_adv = 17,
     Mkt_bas = 18, Mkt_med = 19, Mkt_adv = 20, VideoCamera_bas = 21, VideoCamera_med = 22,
     VideoCamera_adv = 23, CrearReceta_bas = 24, CrearReceta_med = 25, CrearReceta_adv = 26,
     Gastronomia_Pastalovers = 27, Gastronomia_Healthies = 28, Gastronomia_PasionCupcake = 29,
     Gastronomia_Molecular = 30, CrearModaSet_bas = 31, CrearModaSet_med = 32, CrearModaSet_adv = 33)
