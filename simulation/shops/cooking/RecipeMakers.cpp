// How recipes are invented, named and judged. See CocinaLibraryDAO.h.
#include <array>
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_ingrediente_adecuacion.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_gastronomia_adecuacion.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_default.h"
#include "data/tables/Cocina_receta_especial.h"
#include "data/tables/Cocina_receta_resultado_adecuacion.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Gaming_name_generation.h"
#include "platform/core/Letters.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CourseType.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Words.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Cocina_receta;
using DAO::DAOExcel;
using Library = CocinaLibraryDAO;
using platform::Random;

namespace {

// Marks an empty place on the board and an unknown family. It has to stay below 1, because the
// judging functions treat ids up to 0 as empty.
constexpr std::int64_t none = -1;
// Added to the launch date to get the day a recipe retires. The short time is for the recipes of
// `CreateRandomReceta`.
constexpr float staysFor = 20000, randomStaysFor = 300;  // days
constexpr int firstTools[] = {23, 1, 12};                // a desk, a knife, a microwave

using Slots = std::array<std::int64_t, 4>;

// Works for each row type with these four columns, so default recipes and real ones share the
// code. The order goes round the board: places 0 and 2 are opposite each other, and so are 1 and
// 3.
template <class Row>
Slots SlotsOf(const Row& recipe) {
    return {recipe.Id_ingrediente1, recipe.Id_ingrediente2, recipe.Id_ingrediente3, recipe.Id_ingrediente4};
}
void SetSlots(Cocina_receta& recipe, const Slots& slots) {
    recipe.Id_ingrediente1 = slots[0], recipe.Id_ingrediente2 = slots[1];
    recipe.Id_ingrediente3 = slots[2], recipe.Id_ingrediente4 = slots[3];
}

// Returns what two opposite places of the board hold, the smaller id first.
std::pair<std::int64_t, std::int64_t> PairOf(const Slots& slots, int first) {
    // `std::minmax` returns references into `slots`; the return type turns them into copies.
    // `first` has to be 0 or 1.
    return std::minmax(slots[first], slots[first + 2]);
}
// Whether two boards hold the same recipe, even if one of them is turned or mirrored.
bool IsSameBoard(const Slots& a, const Slots& b) {
    // The board 1, 2, 3, 4 has the pairs (1, 3) and (2, 4). Turned to 4, 1, 2, 3 it has them in
    // the other order, which the second line accepts. The board 1, 3, 2, 4 has (1, 2) and (3, 4),
    // so it is another recipe.
    return (PairOf(a, 0) == PairOf(b, 0) && PairOf(a, 1) == PairOf(b, 1)) ||
           (PairOf(a, 0) == PairOf(b, 1) && PairOf(a, 1) == PairOf(b, 0));
}
// Whether the ingredient families on the board make this special dish. Compares both pairs of opposite
// places: the dish's first pair with the first pair of the board that holds the dish's first family.
bool IsDish(const Slots& board, const Slots& dish) {
    // For the board 4, 2, 10, 8 and the dish 2, 10, 8, 4, family 2 isn't in the board's pair (4,
    // 10), so `first` is 1. Then (2, 8) is compared with (2, 8) and (4, 10) with (4, 10), and the
    // dish fits.
    const int first = dish[0] == board[0] || dish[0] == board[2] ? 0 : 1;
    return PairOf(dish, 0) == PairOf(board, first) && PairOf(dish, 1) == PairOf(board, 1 - first);
}

// Pairs the value with its colour: red below 0, yellow at 0, green above.
AdecuationResult Judged(std::int64_t value) {
    return {value, platform::Colour::FromHex(value < 0 ? "FF0000" : value == 0 ? "FFB900" : "00C91A")};
}
std::int64_t FamilyOf(std::int64_t ingredient) {
    const auto row = IngredienteDAO::getById(ingredient);
    return row ? row->Id_familia : none;
}
using Popularity::Today;

}  // namespace

// ---- What the player has when the game begins.

void Library::createLibrary(Engine& engine) {
    // Turns each default row into a real recipe. They are saved before the loop below, which reads
    // the recipe table to choose the first one to own.
    for (const DAO::Cocina_receta_default* from : DAOExcel::Cocina_receta_default->fill()) {
        Cocina_receta* recipe = DAOExcel::Cocina_receta->New();
        recipe->Id_gastronomia = from->Id_gastronomia;
        SetSlots(*recipe, SlotsOf(*from));
        recipe->Peso = from->Peso;
        recipe->Adecuacion = from->Adecuacion;
        recipe->Valoracion = from->Valoracion;
        Popularity::SetCurve(*recipe, {from->Trending_start, from->Trending_grow, from->Trending_decrease,
                                       from->Trending_date_change});
        recipe->Hype = from->Hype;
        recipe->Launch_date = from->Launch_date;
        recipe->Retire_date = from->Launch_date + staysFor;
        // With an empty list the name is made from the recipe's own slots and cuisine, so both
        // must be set by now.
        recipe->Name = GetRandomName(*recipe, {});
        recipe->Save();
    }
    // Gives the player only the first recipe that is out on the current day, hence the `break`; if
    // none is out, the player starts without one.
    for (const Cocina_receta* recipe : DAOExcel::Cocina_receta->fill())
        if (Popularity::IsOut(*recipe, engine.current_day)) {
            CocinaRecetaOwnedDAO::AddPurchasedReceta(std::int64_t(recipe->Id), PuchaseState::Purchased);
            break;
        }
    IngredienteDAO::CreateIngredientLibrary(Engine::savegame);
    for (const int id : firstTools)
        if (const auto tool = UtensilioDAO::GetUtensilio(id)) {
            // A starting tool is bought and then marked as completed at once, so both calls are
            // needed. Ids without a tool are skipped.
            UtensilioDAO::PurchaseUtensilio(*tool);
            UtensilioDAO::SetUtensilioCompleted(id);
        }
}

// ---- Inventing recipes.

// Random recipes never belong to this cuisine.
static constexpr auto onlyByPlayer = Library::Gastronomia::Creativos;

// A random recipe that isn't saved yet; null if the player's level has no ingredients.
static Cocina_receta* Invent() {
    const platform::Ref<Engine> engine = Engine::Get();
    const std::int64_t level = engine ? engine->vidstar->GetLevel() : 1;
    // A copy, because the shared list must stay whole while this one is filtered and used up.
    Library::Ingredients reached = IngredienteDAO::Ingredients();
    std::erase_if(reached, [&](auto* ingredient) { return ingredient->Nivel_minimo > level; });
    // Checked before `New`, so no row is made when there is nothing to put in it.
    if (reached.empty()) return nullptr;
    Cocina_receta* recipe = DAOExcel::Cocina_receta->New();
    recipe->Id_gastronomia = Random::Shared().Range(int(Library::Gastronomia::Carnivoros), int(onlyByPlayer));
    Slots slots{none, none, none, none};
    // `Range` leaves out its upper bound: 2 to 4 ingredients are drawn, which fit the four slots,
    // and the cuisine above stays below `onlyByPlayer`.
    for (int i = 0, count = Random::Shared().Range(2, 5); i < count; ++i) {
        const auto ingredient = reached.begin() + std::ptrdiff_t(Random::Shared().Index(reached.size()));
        slots[std::size_t(i)] = (*ingredient)->Id;
        recipe->Peso += (*ingredient)->Peso;
        // The last one is kept so that there is always something to draw. If only two ingredients
        // A and B are within reach and four are drawn, the board may become A, B, B, B.
        if (reached.size() > 1) reached.erase(ingredient);  // each ingredient only once
    }
    SetSlots(*recipe, slots);
    // Needs the slots and the cuisine, and sets the rating by which `CreateColabReceta` compares
    // the drafts.
    Library::CalcularResultadoReceta(*recipe);
    recipe->Name = Library::GetRandomName(*recipe, {});
    return recipe;
}

Library::Recipe Library::CreateRandomReceta() {
    Cocina_receta* recipe = Invent();
    if (!recipe) return nullptr;
    // A random recipe starts at a fixed popularity instead of a drawn curve. It is saved, but not
    // added to what the player owns.
    recipe->Trending_start = recipe->Trending_current = 50;
    recipe->Launch_date = Today();
    recipe->Retire_date = Today() + randomStaysFor;
    recipe->Save();
    return recipe;
}

// Invents a recipe for a teammate. The higher the teammate's course in inventing recipes, the more random
// recipes are drawn, and the best one is returned. It isn't saved, because the player may refuse it.
Library::Recipe Library::CreateColabReceta(int courseType) {
    // The basic course gives 1 draw, the next 1 + 2 * 1 = 3, the one after it 5. The first draw
    // happens in any case, even with a lower course number.
    int tries = 1 + 2 * (courseType - int(CourseType::CrearReceta_bas));
    Cocina_receta* best = Invent();
    // `tries` is lowered before the test, because the first draw is already done. If that one
    // succeeded, there are ingredients within reach, so the later draws aren't checked for null.
    // On a tie the earlier recipe stays.
    while (best && --tries > 0)
        if (Cocina_receta* next = Invent(); next->Valoracion > best->Valoracion) best = next;
    // `CreateRecetaFromData` copies this mark. It makes the recipe count in `CheckExistReceta` and
    // keeps `FreeBorrowedReceta` from taking it back.
    if (best) best->User_created = 1;
    return best;
}

// How much the fans help a new recipe. A bad mood harms it, and their number counts only above 1,000.
static float PullOfChannel() {
    const auto channel = ChannelDAO::getChannel();
    if (!channel) return 0;
    // 100,000 subscribers give log10(100) = 2. The lower bound of 1,000 gives 0 and keeps the
    // logarithm away from 0, and the cap of 3 is reached at a million.
    const float fame = std::log10(std::max(float(channel->Subscribers), 1000.f) / 1000);
    // A status of 50 is neutral. A status of 75 adds 0.5, so with 100,000 subscribers the result
    // is 2.5.
    return (float(channel->Status) - 50) / 50 + std::min(fame, 3.f);
}

Library::Recipe Library::CreateRecetaFromData(const Cocina_receta& receta) {
    // Writes the draft into a new row instead of saving the draft itself, so `receta` stays
    // unchanged.
    Cocina_receta* recipe = DAOExcel::Cocina_receta->New();
    recipe->Name = receta.Name;
    recipe->Id_gastronomia = receta.Id_gastronomia;
    SetSlots(*recipe, SlotsOf(receta));
    recipe->Peso = receta.Peso;
    recipe->Adecuacion = receta.Adecuacion;
    recipe->Valoracion = receta.Valoracion;
    recipe->User_created = receta.User_created;
    // The rating pulls up from 3 stars and down below that: 3 stars give 1 and 1 star gives -3
    // before the channel's pull. With a pull of 2.5, the 3 stars end at 3.5.
    Popularity::SetCurve(*recipe, Popularity::DrawCurve(2 * receta.Valoracion - 5 + PullOfChannel()));
    recipe->Launch_date = Today();
    recipe->Retire_date = Today() + staysFor;
    // Stores the dish found, so that `GetSpecialRecetaImage` can return it by id later without
    // comparing the families again.
    if (const auto special = GetSpecialRecetaImage(receta)) recipe->Special_image_id = special->Id;
    // Save before adding it to the owned recipes, so that the ownership row refers to a stored
    // recipe.
    recipe->Save();
    CocinaRecetaOwnedDAO::AddPurchasedReceta(std::int64_t(recipe->Id), PuchaseState::Purchased);
    return recipe;
}

bool Library::CheckExistReceta(const Cocina_receta& receta) {
    // Compares only with the player's own inventions, so an equal recipe that was bought doesn't
    // count. The name doesn't matter either.
    return std::ranges::any_of(GetOwnedRecetas(0, -1, -1), [&](const Cocina_receta* own) {
        return own->User_created == 1 && own->Id_gastronomia == receta.Id_gastronomia &&
               own->Valoracion == receta.Valoracion && IsSameBoard(SlotsOf(*own), SlotsOf(receta));
    });
}

// ---- Judging recipes.

void Library::CalcularResultadoReceta(Cocina_receta& receta) {
    const Slots slots = SlotsOf(receta);
    int count = 0, quality = 0;
    std::int64_t together = 0;
    for (std::size_t i = 0; i < slots.size(); ++i) {
        // Judges each place with the next one round the board; the remainder joins the last place
        // to the first. Opposite places aren't judged against each other. Empty places add an
        // empty result, so three ingredients in places 0 to 2 give two pairs.
        together += GetIngredientsAdecuation(slots[i], slots[(i + 1) % slots.size()]).adecuation +
                    GetGastronomiaIngredientAdecuation(slots[i], receta.Id_gastronomia).adecuation;
        const auto ingredient = IngredienteDAO::getById(slots[i]);
        if (!ingredient) continue;
        ++count;
        quality += int(ingredient->Calidad);
    }
    // The average is rounded down: qualities 3 and 2 give 5 / 2 = 2. Without ingredients it is 1,
    // which avoids a division by zero.
    quality = count ? quality / count : 1;
    receta.Adecuacion = float(together);
    // The lowest rating is set first and stays if the return below is taken, such as for a single
    // ingredient or a sum that has no row.
    receta.Valoracion = 1;
    const auto row = DAOExcel::Cocina_receta_resultado_adecuacion->getByAdecuacion(together);
    if (!row || count < 2 || count > 4 || quality < 1 || quality > 3) return;
    const std::int64_t stars[3][3] = {{row->Ing2cal1, row->Ing2cal2, row->Ing2cal3},
                                      {row->Ing3cal1, row->Ing3cal2, row->Ing3cal3},
                                      {row->Ing4cal1, row->Ing4cal2, row->Ing4cal3}};
    // The number of ingredients picks the row and the average quality the column: three
    // ingredients of quality 2 read `stars[1][1]`, which is `Ing3cal2`. The test above keeps both
    // indices from 0 to 2.
    receta.Valoracion = float(stars[count - 2][quality - 1]);
}

AdecuationResult Library::GetIngredientsAdecuation(std::int64_t ingredient1, std::int64_t ingredient2) {
    // An empty place is normal and gives an empty result without a log entry.
    if (ingredient1 <= 0 || ingredient2 <= 0) return {};
    const std::int64_t one = FamilyOf(ingredient1), other = FamilyOf(ingredient2);
    // The order of the two families doesn't matter: a row for 4 and 10 also serves 10 and 4, so
    // the table needs each pair only once.
    for (const auto* row : DAOExcel::Cocina_ingrediente_adecuacion->fill())
        if (std::minmax(row->Id_familia1, row->Id_familia2) == std::minmax(one, other))
            return Judged(row->Adecuacion);
    platform::LogError("Cocina_ingrediente_adecuacion doesn't know the families ", one, " and ", other);
    return {};
}
AdecuationResult Library::GetGastronomiaIngredientAdecuation(std::int64_t ingredient,
                                                             std::int64_t gastronomy) {
    if (ingredient <= 0) return {};
    const std::int64_t family = FamilyOf(ingredient);
    for (const auto* row : DAOExcel::Cocina_ingrediente_gastronomia_adecuacion->fill())
        if (row->Id_familia == family && row->Id_gastronomia == gastronomy) return Judged(row->Adecuacion);
    // Unlike a missing pair of families, a missing row for a cuisine isn't logged.
    return {};
}

DAO::Link<const DAO::Cocina_receta_especial> Library::GetSpecialRecetaImage(const Cocina_receta& receta) {
    // An image that was already stored wins over comparing the board.
    if (receta.Special_image_id > 0)
        return DAOExcel::Cocina_receta_especial->getByid(receta.Special_image_id);
    Slots families = SlotsOf(receta);
    // Special dishes are described by families, not by single ingredients. An empty place becomes
    // -1, so a dish with an empty place fits only if its row holds -1 there.
    for (std::int64_t& slot : families) slot = slot > 0 ? FamilyOf(slot) : none;
    // The first matching row wins, so the order of the table decides if several dishes fit.
    for (const DAO::Cocina_receta_especial* dish : DAOExcel::Cocina_receta_especial->fill())
        if (IsDish(families,
                   {dish->Ingrediente1, dish->Ingrediente2, dish->Ingrediente3, dish->Ingrediente4}))
            return dish;
    return nullptr;
}

// ---- Naming recipes.

std::string Library::GetRandomName(const Cocina_receta& receta, const Ingredients& ingredients) {
    // Say "Tomato", not "Shy Tomato", because the recipe's name adds its own adjectives.
    const auto plainName = [](const DAO::Cocina_ingrediente_data& ingredient) {
        return LocaleManager::getLiteral(ingredient.Imagen + "_plain");
    };
    std::vector<std::string> names;
    for (const auto* ingredient : ingredients) names.push_back(plainName(*ingredient));
    // The recipe's own slots are used only if the caller passed no ingredients. Empty and unknown
    // ones are skipped, so `names` can still be empty.
    if (names.empty())
        for (const std::int64_t id : SlotsOf(receta))
            if (const auto ingredient = IngredienteDAO::getById(id)) names.push_back(plainName(*ingredient));
    const auto fits = [&](const DAO::Gaming_name_generation& word) {
        // Words with genre 0 suit every cuisine; the others suit only their own.
        return word.Genre == 0 || word.Genre == receta.Id_gastronomia;
    };
    const auto draw = [&] {
        std::array<std::string, 3> parts;
        // At most three ingredients appear in the name, so a fourth is never mentioned.
        const std::size_t count = std::min(names.size(), parts.size());
        for (std::size_t i = 0; i < count; ++i) {
            const std::string pattern =
                i == 2 ? "cook_name_generation_and" : Words::Pick(ChannelType::Cocina, int(i), fits);
            // The first two parts get a randomly picked pattern each, which is why drawing again
            // can give a shorter name. The third always uses the same one.
            parts[i] = LocaleManager::getLiteral(pattern, "ingredient_name", names[i]);
        }
        // With a single ingredient its part is the whole name; with none the name is empty.
        if (count < 2) return parts[0];
        return LocaleManager::getLiteral(count == 2 ? "cook_name_of_two" : "cook_name_of_three",
                                         {{"first", parts[0]}, {"second", parts[1]}, {"third", parts[2]}});
    };
    std::string name = draw();
    // Draw again if the name is too long for its card. After ten tries, leave out the third ingredient. That
    // many tries are allowed because few words are short enough for two ingredients with long names.
    for (int tries = 0; tries < 200 && platform::Letters::Count(name) > std::size_t(longestName); ++tries) {
        // Happens once, and the shorter list stays for all later tries. `min` keeps a list with
        // one name from being filled up with an empty second one.
        if (tries == 10) names.resize(std::min<std::size_t>(names.size(), 2));
        name = draw();
    }
    // Can still be longer than `longestName` if all 200 further tries failed, so callers can't
    // rely on the limit.
    return name;
}
