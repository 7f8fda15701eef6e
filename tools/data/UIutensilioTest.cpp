/*
 * Tries out a recipe in three steps, one button each. Buying replaces the pantry by random
 * purchases, cooking makes a recipe from the first ingredients owned and scores it, and keeping
 * stores a copy with a row that marks it as owned. nuevaReceta and estrellasConseguidas carry the
 * result from cooking to keeping, so keeping before cooking stores an empty recipe with zero
 * stars.
 */
#include "tools/data/UIutensilioTest.h"

#include <algorithm>
#include <array>
#include <limits>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Gaming_genre.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(UIutensilioTest, buy, cook, keep, result)

void UIutensilioTest::Awake() {
    // Gives keep a row to copy even when nothing has been cooked.
    nuevaReceta = DAOExcel::Cocina_receta->New();
    Listen(buy->clicked, [this] {
        CromprasDefault();
        result->text = Join(IngredienteDAO::getOwnedIngredients().size(), " kinds of ingredients are there");
    });
    Listen(cook->clicked, [this] { CookWhatIsThere(); });
    Listen(keep->clicked, [this] {
        SaveReceta();
        result->text = Join(nuevaReceta->Name.empty() ? "An empty recipe" : nuevaReceta->Name, " is kept");
    });
}

void UIutensilioTest::CromprasDefault() {
    constexpr int purchases = 10, kinds = 38;
    ownedIngredients = IngredienteDAO::getOwnedIngredients();
    // Rows with nothing left are skipped, as there is no amount to remove. The member keeps this
    // list from before the purchases; cooking asks for a fresh one.
    std::erase_if(ownedIngredients, [](const auto* owned) { return owned->Cantidad <= 0; });
    for (const DAO::Cocina_ingrediente_owned* owned : ownedIngredients)
        IngredienteDAO::RemoveOwnedIngredientAmount(owned->Id_ingrediente, int(owned->Cantidad));
    // The draws are independent, so one ingredient can come up more than once and the pantry may
    // end with fewer than ten kinds.
    for (int i = 0; i < purchases; ++i)
        IngredienteDAO::PurchaseIngredient(Random::Shared().Range(1, kinds + 1), 1);
}

void UIutensilioTest::CookWhatIsThere() {
    // -1 marks an empty slot. With two ingredients owned, the slots are their two ids, -1, -1.
    std::array<std::int64_t, 4> ids{-1, -1, -1, -1};
    const auto owned = IngredienteDAO::getOwnedIngredients();
    for (std::size_t i = 0; i < std::min(ids.size(), owned.size()); ++i) ids[i] = owned[i]->Id_ingrediente;
    CrearReceta("Trial Soup", CocinaLibraryDAO::Gastronomias().at(0)->Id, ids[0], ids[1], ids[2], ids[3]);
    result->text = Join(nuevaReceta->Name, ": ", estrellasConseguidas, " stars");
}

void UIutensilioTest::CrearReceta(std::string_view name, std::int64_t id_gastronomia,
                                  std::int64_t ingrediente_1, std::int64_t ingrediente_2,
                                  std::int64_t ingrediente_3, std::int64_t ingrediente_4) {
    nuevaReceta = DAOExcel::Cocina_receta->New();
    nuevaReceta->Name = name;
    nuevaReceta->Id_gastronomia = id_gastronomia;
    nuevaReceta->Id_ingrediente1 = ingrediente_1;
    nuevaReceta->Id_ingrediente2 = ingrediente_2;
    nuevaReceta->Id_ingrediente3 = ingrediente_3;
    nuevaReceta->Id_ingrediente4 = ingrediente_4;
    // Comes last, because the score is worked out from the fields filled above.
    ResultadoReceta(*nuevaReceta);
}

void UIutensilioTest::ResultadoReceta(const DAO::Cocina_receta& receta) {
    const std::array ids{receta.Id_ingrediente1, receta.Id_ingrediente2, receta.Id_ingrediente3,
                         receta.Id_ingrediente4};
    LogInfo("Ingredientes: ", IngredienteDAO::getById(ids[0])->Nombre);
    float quality = 0;
    int count = 0, suits = 0;
    for (std::size_t i = 0; i < ids.size(); ++i) {
        // The slots form a ring, so the last is paired with the first. Four ingredients give the
        // pairs 0-1, 1-2, 2-3 and 3-0; two in the first slots give only 0-1.
        const std::int64_t next = ids[(i + 1) % ids.size()];
        if (ids[i] == -1) continue;
        ++count;
        // An ingredient without a row adds no quality but has been counted, so it lowers the
        // average.
        if (const auto row = IngredienteDAO::getById(ids[i])) quality += float(row->Calidad);
        if (next != -1) suits += int(CocinaLibraryDAO::GetIngredientsAdecuation(ids[i], next).adecuation);
        suits += int(
            CocinaLibraryDAO::GetGastronomiaIngredientAdecuation(ids[i], receta.Id_gastronomia).adecuation);
    }
    // Average quality times half the sum of the suitabilities. Qualities 4 and 2 with a sum of 5
    // give 3 * 2.5 = 7.5, which is four stars. A score exactly on a limit gets the higher number:
    // 3 gives two stars.
    const float score = quality / float(count) * (float(suits) * .5f);
    estrellasConseguidas = score < 3 ? 1 : score < 5 ? 2 : score < 7 ? 3 : score < 9 ? 4 : 5;
    LogInfo("Valoracion: ", estrellasConseguidas);
}

void UIutensilioTest::SaveReceta() {
    const auto channel = ChannelDAO::getChannel();
    const float mood = float(channel->Status) / 100, stars = float(estrellasConseguidas);
    // Keeps a copy, so nuevaReceta remains a draft, and each further click stores another recipe.
    DAO::Cocina_receta& kept = *DAOExcel::Cocina_receta->Copy(*nuevaReceta);
    kept.Valoracion = stars;
    // 50000 subscribers at Status 80 give 5 * 0.8 = 4. The result is held between 0 and 100.
    kept.Trending_start = kept.Trending_current =
        std::clamp(float(channel->Subscribers) / 10000 * mood, 0.f, 100.f);
    // More stars mean faster growth and a smaller decrease. Status 50 with four stars gives a
    // growth of 0.65 * 8 = 5.2, a decrease of 10 and a date change of 22.5.
    kept.Trending_grow = (mood * .7f + .3f) * (2 * stars);
    kept.Trending_decrease = 30 - 5 * stars;
    kept.Trending_date_change = mood * 15 + 15;
    kept.Launch_date = Engine::Get()->current_day;
    // Later than any finite day, so no day reaches it.
    kept.Retire_date = std::numeric_limits<float>::infinity();
    // The recipe is saved before the owned row that refers to it by Id.
    kept.Save();
    DAO::Cocina_receta_owned& owned = *DAOExcel::Cocina_receta_owned->New();
    owned.Id_receta = kept.Id;
    owned.Purchase_state = int(PuchaseState::Purchased);
    owned.Save();
}
