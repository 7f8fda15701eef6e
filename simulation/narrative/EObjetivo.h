// What a story line can ask of the player. The name with _title and _desc is the key of its texts.
#pragma once
#include "platform/core/Enum.h"

ENUM(EObjetivo, int, Casa1Congreso, Casa1CompartirPiso, Casa2_100KSubs, Casa3ContrataColaborador,
     CasaNuevoCanal, Casa3NuevoPC, Casa4_EntrarNetwork, Casa5NumeroUno, Casa5Espacio, Casa1Concierto,
     Casa1Guitarra, Casa3Colaborador_5videos, Casa3NuevoPC_10videos, Casa5_Festival, Casa6GrupoCompleto,
     Casa6ConciertoEspacial, Casa1Restaurante, Casa1Utensilio, Casa5_Restaurante, Casa6RestauranteEspacial,
     Casa2_AsistirPresentacion, Casa2_ComprarMovil, Casa2_PublicacionesMobil, Casa4_AsistirPresentacion,
     Casa4_ComprarMovil, Casa4_PublicacionesMobil, Casa4_EntrarNetworkTop, narrativa_preencargo_1,
     ModaCasa1PrimerEncargo, ModaCasa1RegistroPasarela, ModaCasa1AsistePasarela, ModaCasa1CambiarPiso,
     ModaCasa2Empresas, Casa5_Pasarela, Casa6PasarelaEspacial, ModaCasa2Loft, ModaCasa3ConjuntosColaborador,
     ModaCasa3OrganizarPasarelas, ModaCasa4EventoVIP, ModaCasa5Primero, ModaCasa5EstacionEspacial,
     ModaCasa6PasarelaFinal, ModaCasa2MejorarMesa, ModaCasa2Pasarela, TalkToVisitor, MoveOn, VisitorComes)

// The last three only point the way between two goals; nobody celebrates them.
constexpr bool IsHint(EObjetivo objective) {
    return objective >= EObjetivo::TalkToVisitor;
}
