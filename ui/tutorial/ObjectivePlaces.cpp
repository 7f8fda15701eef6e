#include "ui/tutorial/ObjectivePlaces.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"

static PlayerStateManager* OneselfWithResult() {
    const VidstarController& me = *Engine::Get()->vidstar;
    return me.hasRecetaReady || me.hasModaSetReady ? HudRules::Player() : nullptr;
}

// A teammate at home, or else a candidate to hire. Candidates who still want to talk have a sign of their
// own, and need no arrow.
static PlayerStateManager* TeammateOrCandidate() {
    if (PlayerStateManager* const teammate = HudRules::TeammateAtHome()) return teammate;
    PlayerStateManager* const candidate = TeamDecisions::CandidateAtHome();
    return candidate && !candidate->GetObject().GetComponent<AI_Talk>() ? candidate : nullptr;
}

std::span<const ObjectivePlace> ObjectivePlaces() {
    using enum EObjective;
    static const std::vector<std::string_view> shelves{"TCollectionGames", "TMusicShelf", "TReceiptShelf",
                                                       "TModaSetShelf"};
    static const std::vector<ObjectivePlace> places{
        {End, {"TFloor", "TStairs", "TPlayer"}, {}},  // never locked; people decide what they offer

        {Estanteria,
         shelves,
         {"OA_Collection", "_open_music_collection", "create_video_moda", "create_video_cocina"}},
        {EscogeJuego, {}, {"Begin", "Facts/Buttons/Create"}},
        {Creatividad, {}, {"StartVideo", "StartRecording", "RecordAutomatically"}},
        // The arrow points at the first clip that can be used, or else at the finish button.
        {Editar, {}, {"Clips/Clip 0", "Clips/Clip 1", "Clips/Clip 2", "FinishVideo", "Clips/Silence 0"}},
        {Publicar, {}, {"Publish"}},
        {Estudiar, {"TDoor"}, {"OA_Study"}},
        {AbreTienda, {"TComputer"}, {"OA_Shop"}},
        {CierraTienda, {}, {"MonitorGlass/Panel/Close"}, nullptr, true},

        {Dormir, {"TBed"}, {"OA_Rest"}},
        {ComePuerta1,
         {"TDoor"},
         {"_door_create_concert", "cook_minigame_create_restaurant", "_ui_moda_create_catwalk"}},
        {Comer, {"TDoor", "TFreezer"}, {"OA_Eat"}},
        {AbreNevera, {"TFreezer"}, {"OA_Eat"}},
        {ComeSandwich, {"TFreezer"}, {"food_name_sandwich/Eat", "OA_Eat"}},
        {AbreTiendaComida, {"TFreezer"}, {"buy_food"}},
        {Reparar, {"TComputer"}, {"_info"}},
        {Reparar2, {"TComputer"}, {"Repair", "_info"}},
        {MejorarPC, {"TComputer"}, {"update_pc"}},
        {DecoracionSelecionar, {"TComputer"}, {"_shop_name_Decoration", "OA_Shop"}},
        {RopaSelecionar, {"TComputer"}, {"company_nice_cardigan", "_shop_name_Clothing", "OA_Shop"}},
        {Trabajar, {"TDoor"}, {"OA_Job"}},
        {AbreHouse, {"TDoor"}, {"_info_house_title"}},

        {AbrirMobil, {}, {"BarPhone"}},
        {CalendarioSeleccionar, {}, {"AgendaApp", "BarPhone"}},
        {AbreEvento, {}, {"_new_event", "_assist_event", "_not_assist_event", "AgendaApp", "BarPhone"}},
        {CerraraMobil, {}, {"PutAway"}},
        {AbreMuro, {}, {"WallApp", "BarPhone"}},
        {AbreSelfie, {}, {"SelfieApp", "BarPhone"}},
        {CierraSelfie, {}, {"Shutter"}},
        {SeleccionarColaborador_Video,
         {},
         {"_player_pending_video_to_publish", "_select_vidstar_click", "_ver_perfil"},
         TeammateOrCandidate},
        {AbrirContratoColaborador, {}, {"SeeContract"}},
        {ContratarColaborador, {}, {"Sign", "SeeContract"}},

        {CrearConciertoSiguiente, {"TDoor"}, {"Next"}},
        {CrearConciertoFin, {"TDoor"}, {"Next"}},
        {AbreCrearReceta, {"TReceiptShelf"}, {"cook_create_recipe_title"}},
        {RecetaEligeGastronomia, {}, {"Carnivoros"}},
        {RecetaGuardaNueva, {"TReceiptShelf"}, {"Save", "AnyName"}},
        {RecetaFinalizaCreacion,
         {},
         {"Keep", "cook_colab_recipe_result", "Profile/Widget/Back"},
         OneselfWithResult},

        {AbreMesaModa,
         {"TModaDesk"},
         {"_ui_moda_set_creation_title", "_ui_moda_change_hair_color", "_ui_moda_dyeing_compendium",
          "_ui_moda_makeup_compendium"}},
        {ModaCrearPaso1, {"TModaDesk"}, {"Make"}},
        {ModaCrearPaso2,
         {},
         {"Keep", "AnyName", "moda_colab_moda_set_result", "Profile/Widget/Back"},
         OneselfWithResult},
        {ModaCambiaPeinado, {"TModaDesk"}, {"Cut"}},
        {ModaTintarRopa, {"TModaDesk"}, {"Dye"}},
        {CrearPasarela, {"TDoor"}, {"Next", "_ui_moda_create_catwalk"}},
        {CompraCosmetico, {"TComputer"}, {"ModaConsumables", "OA_Shop"}},
        {ModaComprarMesa, {"TComputer"}, {"ModaProducts", "OA_Shop"}},

        {SeleccionarColaborador_ModaCurso, {}, {"_select_vidstar_course"}, HudRules::TeammateAtHome},
        {SeleccionarColaborador_ModaCreate, {}, {"moda_colab_discover_moda_set"}, HudRules::TeammateAtHome},
        {SeleccionarColaborador_ModaResult,
         {},
         {"Keep", "AnyName", "moda_colab_moda_set_result"},
         HudRules::TeammateAtHome},
    };
    return places;
}
