// What one can put up in the house, and what the player has of it.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Decoration_item;
struct Decoration_owned;
}  // namespace DAO
enum class PuchaseState : int;

class DecorationDAO {
public:
    // The ids of the decorations.
    ENUM_IN_CLASS(TYPE, int, TRASH_BIN = 1, FAN, LAVA_LAMP, ALARM_CLOCK, CARPET_2, POSTER_1, CLOTH_CAN,
                  POSTER_2, CARPET_1, PHOTO_FRAMES, MARIO_SHELVES, SWIPE_PUPPET, WHITEBOARD_CONTENT,
                  FIGURE_DRAGON, FIGURE_RUNNER, FIGURE_ZORPIK, FIGURE_MAGE, FIGURE_PURSUER, FIGURE_KRESMO,
                  FIGURE_DUNAVEL, SHOES, BOOKS_2, BOOKS_1, PLANTA, FLOR, CACTUS, PLANTA2, BEANBAG, CARPET_BIG,
                  CARPET_SMALL, DECAL_SKYLINE, DECAL_NAVES, DECAL_LOADING, DECAL_ROOM, DECAL_ROOM2,
                  DECAL_ARBOL, COLGADOR, SILLA_R2, ARMCHAIR, BEANBAG_R4, CARPET_R4, COFFETABLE, GAMESEATS,
                  SILLA_R4, BOX, POSTERTIPO_2, POSTERTIPO_3, POSTERTIPO_4, AIRCOND, AIRPLANE, KATANA,
                  MATRYOSHKA, MONOPOLY, TROFEU, JUMANJI, D_AND_D, TWISTER, EMPIRESTATE, BASKET_BALL, MONKEY,
                  SCRABBLE, MINECRAFT, EIFFEL, TROFEO_PRO_GAMER, PULPO, FOOTBALL, CREEPER, AJEDREZ, MAGIC,
                  PELUCHE_OSO, CAMIO, CAMERA, CASCO_NOI, CASCO_NOIA, CERDO, HELLO, ESTATUA_LINK,
                  ESTATUA_CAVALL, GLOBO_TERRA, JARRON_3, JARRON, MALETA_0, MALETA_1, STEREO, ESPASA_GOT,
                  ESPELMES, HOUSELITTLE, SPACESHIP, TREEPURPLE, AIGUAOFICINA, BARCO_00, BARCO_01,
                  DISCOS_VINILO, ESTANTERIA_00, ESTANTERIA_01, FIGURA_00, FIGURA_01, JARDIN_ZEN, PORTA_CDS,
                  SKATE_00, SKATE_01, SKATE_02, TOCADISCOS, XAPES_POSTU, BILLAR, COFFE, EAT, FUTBOLIN,
                  POSTER_4, POSTER_5, POSTER_6, POSTER_7, POSTER_8, POSTER_9, POSTER_10, POSTER_11, POSTER_12,
                  POSTER_13, POSTER_14, POSTER_15, POSTER_BEDROOM, TELESCOPI, VINILO_CUINA_00,
                  VINILO_CUINA_01, VINILO_CUINA_02, DARDOS, GYM_BANCO, GYM_BARRA, GYM_BOXING, GYM_POSTER,
                  JUKEBOX, MAQUINA_ARCADE_00, MAQUINA_ARCADE_01, PESAS, PINBALL, PREMIO_PLATA, PREMIO_ORO,
                  PREMIO_DIAMANTE)
    using Items = std::vector<const DAO::Decoration_item*>;
    using Owned = std::vector<DAO::Decoration_owned*>;

    static DAO::Link<const DAO::Decoration_item> GetItem(std::int64_t id);
    static std::string GetItemName(const DAO::Decoration_item& item);
    static Items GetItems();              // that the shop offers now
    static Items GetAllItemsFromHouse();  // up to the current house
    static Items GetOnlyItemsFromHouse(int house);
    static Items GetAllWithLocation(int buyLocation, int house);
    static Items GetAllNonSeasonNonOwnedItems();
    static DAO::Link<const DAO::Decoration_item> GetRandomDecorationItemNotOwned();

    static Owned GetOwned();
    static Owned GetOwnedPurchased();
    static Items GetItemsOwned();  // those that stand in a house
    static void AddOwned(std::int64_t id, PuchaseState state);
    static void SetDecoState(std::int64_t id, PuchaseState state);
    static void RemoveDecoration(std::int64_t id);
};
