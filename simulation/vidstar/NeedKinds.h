// What a star needs: where it is kept, how it changes, and what the player is told of it. The HUD has a bar
// for each.
#pragma once
#include <string_view>

#include "data/tables/Game_balance.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Vidstar;
}
class TActionObject;
class VidstarController;
enum class EOrderActions : int;

ENUM(Need, int, ENERGY, FOOD)

struct NeedKind {
    Need need;
    float DAO::Vidstar::* percent;                              // 100 is good
    float (VidstarController::*speed)() const;                  // for the arrow beside the bar
    DAO::Game_balanceDAO::Found DAO::Game_balanceDAO::* limit;  // below it the star complains
    std::string_view icon, tooltip;
    std::string_view complaint;  // a text with "_title" and "_desc" behind it
    EOrderActions remedy;        // nobody complains while that is ordered; OA_None: no order helps
    // A click on the complaint chooses the action at this thing. Nobody complains while it may not be used.
    TActionObject* (*findThing)();
    int action;

    bool IsLow(const VidstarController& star) const;
    static bool IsAnyLow(const VidstarController& star);
    static bool IsAnyRising(const VidstarController& star);  // not those that are full already
    static const NeedKind& Of(Need need);
};
