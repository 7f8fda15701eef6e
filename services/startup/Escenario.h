// The kinds of scenes.
#pragma once

#include "platform/core/Enum.h"

// clang-format off
ENUM(Escenario, int, Unknown, Casa1, Casa2, Casa3, Casa4, Casa5, Casa6, cine, Feria1, Feria2, Feria3, Presentacion, Disco,
    Boda, Barco, Photocall_Cine, Photocall_Present, Descarga, Premis, Conciertos1, Conciertos2, Conciertos3,
    Concierto3Cinematica, Restaurante1, Restaurante2, Restaurante3, CharacterCreation, IntroCinematic, Camerino, Pasarela1,
    Pasarela2, Pasarela3, ModaStudio)
// clang-format on
