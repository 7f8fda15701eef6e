// What the player can do that a tutorial waits for.
#pragma once
#include "platform/core/Enum.h"

ENUM(EObjective, int, None, RotaCamara, HazZoom, DesplazaCamara, MuevePersonaje, Dormir, AbreTienda,
     AbreAmazingon, JuegoEnCarrito, ConfirmaCompra, Estanteria, EscogeJuego, Creatividad, Bombillas,
     MiniJuego, ArrastraClip1, Arrastraclip2, CombinaClips, GastaBombillas, Publicar, AbreNevera,
     ComeSandwich, RedSocial, CierraRedSocial, Estudiar, End, CierraTienda, Dormir2, Estudiar2, ComePuerta1,
     ComePuerta2, Reparar, Reparar2, DecoracionSelecionar, AbrirMobil, PerfilAmigo, ChatMobil, FinChat,
     MejorarPC, Trabajar, AbreFiestas, ComprarEvento, AbreHouse, AbreTiendaComida, AbreMuro, AbreSelfie,
     SenyalarArmario, CambiarRopa, RopaSelecionar, Reparar3, Editar, SeleccionarColaborador_Video,
     CierraSelfie, CrearConciertoSiguiente, CrearConciertoFin, AbreCrearReceta, RecetaEligeGastronomia,
     RecetaEligeIngredientes, RecetaGuardaNueva, CalendarioSeleccionar, AbreEvento, CerraraMobil,
     AbrirContratoColaborador, ContratarColaborador, RecetaFinalizaCreacion, AbreMesaModa, ModaCrearPaso1,
     ModaCrearPaso2, CrearPasarela, CompraCosmetico, ModaCambiaPeinado, ModaTintarRopa, SeleccionarCurso,
     SeleccionarColaborador_ModaCurso, SeleccionarColaborador_ModaCreate, SeleccionarColaborador_ModaResult,
     ModaComprarMesa, Comer)
