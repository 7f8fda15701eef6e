#include "simulation/vidstar/Inventions.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_channels.h"
#include "data/tables/Moda_set.h"
#include "services/saving/OnlyInSaves.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

namespace {

constexpr std::string_view keptInvention = "invention";
constexpr float partsOfTime = 1'000'000;  // saves hold times as whole numbers of these parts

// How far a Vidstar is with inventing a recipe, an outfit or a song.
struct Invention {
    bool exists;
    float &remaining, &duration;
    // Null for a song, which is under way as long as time remains.
    bool *isUnderWay = nullptr, *isReady = nullptr;
    std::int64_t usualTime = 0;  // how long it takes if the work hasn't begun yet
};

enum EInvention : std::size_t { Recipe, Outfit, Song };  // saves hold the numbers

std::array<Invention, 3> InventionsOf(VidstarController& who) {
    return {{{who.isDiscoveringReceta || who.hasRecetaReady, who.createRecipeRemainingTime,
              who.createRecipeTime, &who.isDiscoveringReceta, &who.hasRecetaReady,
              DAOExcel::Game_balance_channels->cooking_create_recipe->Value},
             {bool(who.createModaSetInfo), who.createModaSetThink_RemainingTime, who.createModaSetThink_Time,
              &who.isDiscoveringModaSet, &who.hasModaSetReady,
              DAOExcel::Game_balance->moda_collabs_time_creating->Value},
             {who.createCompositionRemainingTime > 0, who.createCompositionRemainingTime,
              who.createCompositionTime}}};
}

void NoteFor(VidstarController& who) {
    const auto all = InventionsOf(who);
    for (std::size_t kind = 0; kind < all.size(); ++kind) {
        const Invention& one = all[kind];
        if (!one.exists) continue;
        const bool isReady = one.isReady && *one.isReady, isBegun = one.remaining > 0;
        const float usual = float(one.usualTime), remaining = isBegun ? one.remaining : usual;
        OnlyInSaves::Add(keptInvention, {"",
                                         {std::int64_t(kind), who.GetID(),
                                          isReady ? 0 : std::int64_t(remaining * partsOfTime),
                                          std::int64_t((isBegun ? one.duration : usual) * partsOfTime)}});
    }
}

}  // namespace

void Inventions::Note() {
    NoteFor(*Engine::Get()->vidstar);
    for (const auto& [id, other] : VidstarDAO::Vidstars()) NoteFor(*other);
}

void Inventions::TakeUp() {
    for (const OnlyInSaves::Kept& kept : OnlyInSaves::Take(keptInvention)) {
        const auto who =
            kept.numbers.size() == 4 ? VidstarDAO::GetVidstarController(kept.numbers[1]) : nullptr;
        if (!who) continue;
        const auto all = InventionsOf(*who);
        const auto kind = std::size_t(kept.numbers[0]);
        // Skip an unknown kind of work, and an outfit that this Vidstar isn't making.
        if (kind >= all.size() || (kind == Outfit && !all[Outfit].exists)) continue;
        const Invention& one = all[kind];
        one.remaining = float(kept.numbers[2]) / partsOfTime;
        one.duration = float(kept.numbers[3]) / partsOfTime;
        if (!one.isReady) continue;
        *one.isReady = one.remaining <= 0;
        *one.isUnderWay = !*one.isReady;
    }
}
