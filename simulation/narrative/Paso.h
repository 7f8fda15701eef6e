// Every step that a story line can have, in the order in which they are told. Saves hold the number that the
// step of the same name has in the EPaso of its story line.
#pragma once
#include "platform/core/Enum.h"

// clang-format off
ENUM(Paso, int,
     Casa1_Inicio, Casa1_FinTutorial, Casa1_Trabajar, Casa1_Examen, Casa1_ConsigueSubs, Casa1_Encargo, Casa1_EncargoFin,
     Casa1_Congreso, Casa1_CongresoFin,
     Casa1_Concierto, Casa1_GuitarraComprada, Casa1_ConciertoFin,
     Casa1_Restaurante, Casa1_UtensilioComprado, Casa1_RestauranteFin,
     Casa1_Pasarela, Casa1_PasarelaRegistro, Casa1_PasarelaFin,
     Casa1_Cambiar,

     Casa2_Inicio, Casa2_EventoblackBerry, Casa2_EventoblackBerryFin, Casa2_EventoblackBerryBuy,
     Casa2_BlackberryPublicaciones, Casa2_CrearConcierto, Casa2_CrearRestaurante,
     Casa2_ComprarMesa, Casa2_CrearPasarela, Casa2_ModaStudio, Casa2_ModaStudioFin,
     Casa2_MasEspacio, Casa2_Cambiar,

     Casa3_ContrataColaborador, Casa3_ColaboradorContratado, Casa3_ColaboradorVideos, Casa3_ColaboradorConjuntos,
     Casa3_NuevoPC, Casa3_NuevoPCComprado, Casa3_Pasarelas, Casa3_Cambiar,

     Casa4_Inicio, Casa4_AlgunaNetwork, Casa4_Presentacion, Casa4_PresentacionFin, Casa4_IPhoneBuy, Casa4_IPhoneSelfies,
     Casa4_NetworkTop, Casa4_ModaStudio, Casa4_ModaStudioFin, Casa4_Cambiar,

     Casa5_Inicio, Casa5_Presentacion, Casa5_PresentacionFin, Casa5_NumeroUno, Casa5_Festival, Casa5_FestivalFin,
     Casa5_SuperaZelvi, Casa5_Pasarela, Casa5_PasarelaFin, Casa5_Cambiar,

     Casa6_Inicio, Casa6_GrupoCompleto, Casa6_ConciertoEspacial, Casa6_RestauranteEspacial, Casa6_PasarelaEspacial)
// clang-format on
