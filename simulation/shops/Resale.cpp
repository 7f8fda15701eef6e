#include "simulation/shops/Resale.h"

#include <cmath>

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Video.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TGenericInstrument.h"

namespace {

using Offer = std::optional<Resale>;

constexpr std::string_view lent = "cannot_sell_lent_item";

// Returns why the player can't sell this game, song, recipe or outfit: it is lent, it is the last one, or an
// automatic video about it isn't over yet.
template <class Row>
std::string_view RefusalOfItem(std::int64_t Row::* item, std::int64_t id, const std::vector<Row*>& rows,
                               std::string_view lastOne) {
    if (ShelfRules::IsLent(item, id)) return lent;
    const bool isUsed = std::ranges::any_of(Engine::Get()->videoMaker, [id](const Engine::Video& video) {
        return video->data->Automatic > 0 && video->data->Extra_id == id &&
               video->status != VideoMaker::EState::Finish;
    });
    if (isUsed) return "cannot_sell_used_item";
    const auto own = std::ranges::count(rows, 0, &Row::Borrowed);  // what is lent will go back
    return own < 2 ? lastOne : "";
}

Offer OfConsole(std::int64_t id) {
    const auto console = GamingPlatformDAO::GetPlatformById(id);
    if (!console || !GamingPlatformDAO::GetPlatformOwned(id)) return {};
    return Resale{
        .question = LocaleManager::getLiteral("_desc_sell_console", "platform",
                                              GamingGameLibraryDAO::getConsoleFullName(console->Name)),
        .price = GamingGameLibraryDAO::GetConsolePrice(*console, Engine::Get()->current_day),
        .picture = GamingPlatformDAO::GetPlatformImage(*console),
        .logo = GamingPlatformDAO::GetConsoleLogo(id),
        .remove = [id] {
            GamingPlatformDAO::SellConsole(id);
            Engine::Get()->objectsLoader->ReUpdateConsoles();
        }};
}

// Whether the player has no console for any other own game, so that none would be left to make videos of.
bool IsLastToPlay(std::int64_t id) {
    std::vector<std::int64_t> playable;
    for (const DAO::Gaming_game_owned* owned : GamingGamesOwnedDAO::GetGamesOwned(PuchaseState::Purchased))
        if (const auto game = GamingGameLibraryDAO::GetGameForID(owned->Id_game);
            game && owned->Borrowed == 0 && GamingPlatformDAO::GetPlatformOwned(game->Id_platform))
            playable.push_back(owned->Id_game);
    return playable == std::vector{id};
}

Offer OfGame(std::int64_t id) {
    const auto game = GamingGameLibraryDAO::GetGameForID(id);
    if (!game || GamingGamesOwnedDAO::isGameOwned(id) == PuchaseState::NotOwned) return {};
    return Resale{.question = AskToPartWith(id, "_desc_sell_videogame", "gameName", game->Name),
                  .price = float(GamingGameLibraryDAO::GetEditionPrice(*game)),
                  .refusal =
                      [id] {
                          const std::string_view reason =
                              RefusalOfItem(&DAO::Gaming_game_owned::Id_game, id,
                                            GamingGamesOwnedDAO::GetGamesOwned(PuchaseState::Purchased),
                                            "cannot_sell_your_last_game");
                          return reason.empty() && IsLastToPlay(id) ? "cannot_sell_your_last_playable_game"
                                                                    : reason;
                      },
                  .remove = [id] { GamingGamesOwnedDAO::RemoveGame(id); }};
}

Offer OfInstrument(std::int64_t id) {
    const auto instrument = InstrumentDAO::GetInstrument(id);
    if (!instrument || !InstrumentDAO::IsInstrumentOwned(id)) return {};
    return Resale{.question = LocaleManager::getLiteral("_desc_sell_instrument", "instrumentName",
                                                        InstrumentDAO::GetInstrumentName(id)),
                  .price = float(instrument->Price),
                  .picture = InstrumentDAO::GetInstrumentImage(*instrument),
                  .refusal =
                      [instrument] {
                          const auto* thing =
                              FindThing<TGenericInstrument>([&](const TGenericInstrument& one) {
                                  return std::int64_t(one.instrument) == instrument->Id;
                              });
                          return !thing || thing->isBeingUsed                  ? "cannot_sell_used_instrument"
                                 : !InstrumentDAO::HasRoomWithout(*instrument) ? "cannot_sell_without_room"
                                                                               : "";
                      },
                  .remove =
                      [id] {
                          InstrumentDAO::SellInstrument(id);
                          Engine::Get()->objectsLoader->DeleteOldInstruments();
                      }};
}

Offer OfSong(std::int64_t id) {
    const auto song = MusicLibraryDAO::GetSongForID(id);
    if (!song || MusicSongsOwnedDAO::IsSongOwned(id) == PuchaseState::NotOwned) return {};
    return Resale{.question = AskToPartWith(id, "_desc_sell_song", "songName", song->Name),
                  .price = float(song->Price),
                  .refusal =
                      [id] {
                          return RefusalOfItem(&DAO::Music_song_owned::Id_song, id,
                                               MusicSongsOwnedDAO::GetSongsOwned(PuchaseState::Purchased),
                                               "cannot_sell_your_last_song");
                      },
                  .remove = [id] { MusicSongsOwnedDAO::RemoveSong(id); }};
}

// Only recipes that the player or the team invented have a price: the sum of their ingredients' prices.
Offer OfRecipe(std::int64_t id) {
    const auto recipe = CocinaLibraryDAO::GetRecetaForID(id);
    if (!recipe) return {};
    float price = 0;
    for (const std::int64_t part :
         {recipe->Id_ingrediente1, recipe->Id_ingrediente2, recipe->Id_ingrediente3, recipe->Id_ingrediente4})
        if (recipe->User_created && part > 0) price += float(IngredienteDAO::getById(part)->Precio);
    return Resale{.question = AskToPartWith(id, "cook_desk_sell_recipe", "recipe_name", recipe->Name),
                  .price = price,
                  .refusal =
                      [id] {
                          return RefusalOfItem(&DAO::Cocina_receta_owned::Id_receta, id,
                                               CocinaRecetaOwnedDAO::GetRecetasOwned(PuchaseState::Purchased),
                                               "cook_cannot_sell_your_last_recipe");
                      },
                  .remove = [id] { CocinaLibraryDAO::RemoveReceta(id); }};
}

Offer OfOutfit(std::int64_t id) {
    const auto outfit = ModaLibraryDAO::GetModaSetForId(id);
    if (!outfit) return {};
    return Resale{.question = AskToPartWith(id, "cook_desk_sell_recipe", "recipe_name", outfit->Name),
                  .refusal =
                      [id] {
                          return RefusalOfItem(&DAO::Moda_set_owned::Id_set, id,
                                               ModaSetOwnedDAO::GetSetsOwned(PuchaseState::Purchased),
                                               "cook_cannot_sell_your_last_moda_set");
                      },
                  .remove = [id] { ModaLibraryDAO::RemoveModaSet(id); }};
}

}  // namespace

std::string AskToPartWith(std::int64_t thing, std::string_view question, std::string_view label,
                          const std::string& name) {
    const std::string asked = LocaleManager::getLiteral(question, label, name);
    const bool isAwaited = !Engine::Get()->storyFactory->GetActiveStoiesyWithEntity(thing).empty();
    return isAwaited ? platform::Join(asked, '\n', LocaleManager::getLiteral("sell_is_awaited")) : asked;
}

Offer Resale::Of(const ThingToSell& thing) {
    constexpr Offer (*byType[])(std::int64_t){OfConsole, OfGame, OfInstrument, OfSong, OfRecipe, OfOutfit};
    static_assert(std::size(byType) == platform::EnumCount<SellType>() - std::size_t(SellType::Platform));
    if (thing.wantToSellType == SellType::None) return {};
    Offer offer = byType[int(thing.wantToSellType) - int(SellType::Platform)](thing.sellId);
    if (offer && !offer->picture) offer->picture = thing.gameImage;
    return offer;
}

float Resale::Reward() const {
    return std::nearbyint(price / 4);
}

bool Resale::IsLent() const {
    return refusal && refusal() == lent;
}

std::string_view Resale::Sell() const {
    if (const std::string_view reason = refusal ? refusal() : ""; !reason.empty()) return reason;
    remove();
    Engine::Get()->AddMoney(Reward());
    return {};
}
