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

enum class EInvention { Recipe, Outfit, Song };  // saves hold the numbers

constexpr std::string_view keptInvention = "invention";
constexpr float partsOfTime = 1'000'000;  // a save keeps times in these

void KeepTimes(EInvention kind, const VidstarController& who, float remaining, float duration) {
    OnlyInSaves::Add(keptInvention, {"",
                                     {int(kind), who.GetID(), std::int64_t(remaining * partsOfTime),
                                      std::int64_t(duration * partsOfTime)}});
}

// What nobody has begun to work on yet takes its whole time.
void KeepInvention(EInvention kind, const VidstarController& who, bool isReady, float remaining,
                   float duration, std::int64_t usual) {
    const bool isBegun = remaining > 0;
    KeepTimes(kind, who, isReady ? 0 : isBegun ? remaining : float(usual), isBegun ? duration : float(usual));
}

void NoteFor(const VidstarController& who) {
    if (who.isDiscoveringReceta || who.hasRecetaReady)
        KeepInvention(EInvention::Recipe, who, who.hasRecetaReady, who.createRecipeRemainingTime,
                      who.createRecipeTime, DAOExcel::Game_balance_channels->cooking_create_recipe->Value);
    if (who.createModaSetInfo)
        KeepInvention(EInvention::Outfit, who, who.hasModaSetReady, who.createModaSetThink_RemainingTime,
                      who.createModaSetThink_Time, DAOExcel::Game_balance->moda_collabs_time_creating->Value);
    if (who.createCompositionRemainingTime > 0)
        KeepTimes(EInvention::Song, who, who.createCompositionRemainingTime, who.createCompositionTime);
}

void TakeUp(EInvention kind, VidstarController& who, float remaining, float duration) {
    const bool isReady = remaining <= 0;
    switch (kind) {
        case EInvention::Recipe:
            who.hasRecetaReady = isReady;
            who.isDiscoveringReceta = !isReady;
            who.createRecipeRemainingTime = remaining;
            who.createRecipeTime = duration;
            break;
        case EInvention::Outfit:
            if (!who.createModaSetInfo) break;
            who.hasModaSetReady = isReady;
            who.isDiscoveringModaSet = !isReady;
            who.createModaSetThink_RemainingTime = remaining;
            who.createModaSetThink_Time = duration;
            break;
        case EInvention::Song:
            who.createCompositionRemainingTime = remaining;
            who.createCompositionTime = duration;
            break;
    }
}

}  // namespace

void Inventions::Note() {
    NoteFor(*Engine::Get()->vidstar);
    for (const auto& [id, other] : VidstarDAO::Vidstars()) NoteFor(*other);
}

void Inventions::TakeUp() {
    for (const OnlyInSaves::Kept& kept : OnlyInSaves::Take(keptInvention)) {
        if (kept.numbers.size() != 4) continue;
        const std::int64_t kind = kept.numbers[0], id = kept.numbers[1];
        const float remaining = float(kept.numbers[2]) / partsOfTime,
                    duration = float(kept.numbers[3]) / partsOfTime;
        if (const auto who = VidstarDAO::GetVidstarController(id))
            ::TakeUp(EInvention(kind), *who, remaining, duration);
    }
}
