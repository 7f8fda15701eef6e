#include "ui/tutorial/ObjectivePlaces.h"

std::span<const ObjectivePlace> ObjectivePlaces() {
    using enum EObjective;
    static const std::vector<std::string_view> shelves{"TCollectionGames", "TMusicShelf", "TReceiptShelf",
                                                       "TModaSetShelf"};
    static const std::vector<ObjectivePlace> places{
        {End, {"TFloor", "TStairs", "TPlayer"}, {}},  // always free; people know themselves what they offer

        {Estanteria, shelves, {"OA_Collection", "_open_music_collection"}},
        {EscogeJuego, shelves, {"Begin", "Facts/Buttons/Create", "OA_Collection", "_open_music_collection"}},
        {Creatividad, {}, {"StartVideo", "StartRecording", "RecordAutomatically"}},
        {Editar, {}, {"FinishVideo", "Clips/Clip 0"}},
        {Publicar, {}, {"Publish"}},
        {Estudiar, {"TDoor"}, {"OA_Study"}},
        {AbreTienda, {"TComputer"}, {"OA_Shop"}},

        {Dormir, {"TBed"}, {"OA_Rest"}},
        {ComePuerta1,
         {"TDoor"},
         {"_door_create_concert", "cook_minigame_create_restaurant", "_ui_moda_create_catwalk", "OA_Eat"}},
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
        {AbreMuro, {}, {"WallApp", "BarPhone"}},
        {AbreSelfie, {}, {"SelfieApp", "BarPhone"}},
        {CierraSelfie, {}, {"Shutter"}},
        {SeleccionarColaborador_Video, {}, {"_select_vidstar_click"}},
        {AbrirContratoColaborador, {}, {"SeeContract"}},
        {ContratarColaborador, {}, {"Sign", "SeeContract"}},

        {CrearConciertoSiguiente, {"TDoor"}, {"Next"}},
        {CrearConciertoFin, {"TDoor"}, {"Next"}},
        {AbreCrearReceta, {"TReceiptShelf"}, {"cook_create_recipe_title"}},
        {RecetaGuardaNueva, {"TReceiptShelf"}, {}},
        {AbreMesaModa, {"TModaDesk"}, {}},
        {ModaCrearPaso1, {"TModaDesk"}, {}},
        {ModaCambiaPeinado, {"TModaDesk"}, {}},
        {ModaTintarRopa, {"TModaDesk"}, {}},
        {CrearPasarela, {"TDoor"}, {}},
        {CompraCosmetico, {"TComputer"}, {"OA_Shop"}},
        {ModaComprarMesa, {"TComputer"}, {"OA_Shop"}},
    };
    return places;
}
