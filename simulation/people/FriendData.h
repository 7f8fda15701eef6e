// How everybody stands towards the player: one row for each Vidstar. Steps up the ladder, steps down, what
// each of them brings, and the daily forgetting.
#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/people/EFriendRelation.h"

namespace DAO {
struct Friend_data;
}  // namespace DAO

class FriendData {
public:
    using EFriendRelation = ::EFriendRelation;
    using EFriendActions = ::EFriendActions;
    ENUM_IN_CLASS(EFriendContactVia, int, Distance, House, Party)
    ENUM_IN_CLASS(EFriendScene, int, Home, Cinema, Disco, Yatch, PublicEvent, Presentation)
    using Friends = std::vector<DAO::Friend_data*>;

    static void InitFriendsAll();  // a new or loaded game
    static DAO::Friend_data* NewFriendData(std::int64_t id);
    static void CreateInitialRelations();
    static void CreateRandomRelations(int numNewRelations, EFriendRelation relationType);

    static float GetNextLevel(const DAO::Friend_data& fd);  // points that the next step takes
    static float GetPercent(const DAO::Friend_data& fd);    // of them; who was long forgotten has 0
    // How much of the way a question for the next step takes (to go out, to be a couple, to marry), in
    // percent; 0 for all else that two can do.
    static float PercentFor(EFriendActions question);
    static bool IncreaseLevel(DAO::Friend_data& fd, float deltaInc,
                              bool autoSave);  // true when they are full
    static void IncreaseRelation(DAO::Friend_data& fd, bool dating);
    static void DecreaseRelation(DAO::Friend_data& fd);
    // Where that leads. Only a sad teammate hates the player instead.
    static EFriendRelation StepDown(EFriendRelation from);
    static void DecrementRelationLevel(DAO::Friend_data* fd, float percentage);
    static void PlanWedding(const DAO::Friend_data& engaged);  // once: in the calendar and the agenda
    static void CallOffWedding(const DAO::Friend_data& partner);
    static void BreakRelation(DAO::Friend_data& fd, EFriendRelation newRelation);
    static void BreakMarriedBecauseAlreadyMarriedOther(DAO::Friend_data& fd);
    static void DailyDecreaseRelation();

    static Friends FindFriends();
    static Friends FindFriends(EFriendRelation onlyRelation);
    static Friends FindPartners();
    static Friends FindEqualOrBetterThan(EFriendRelation relation);
    static DAO::Friend_data* GetByVidstar(std::int64_t yId);
    static DAO::Friend_data* GetRandomKnown(std::int64_t idExclude);
    static DAO::Friend_data* GetRandomKnownOrders();  // who could bring a commission
    static DAO::Friend_data* GetRandomGoodFriend();
    static std::string GetName(const DAO::Friend_data& fd);
    static const Friends& FriendsALL();  // everybody in this game
    static const Friends& GetAll() { return FriendsALL(); }

private:
    static std::int64_t GetRival();  // of the story line; -1 without one

public:
    static constexpr std::array<std::string_view, 9> SFriendRelationDescriptions = {
        "_info_icon_indiferente",  "_info_icon_conocido",    "_info_icon_amigo",
        "_info_icon_enamorado",    "_info_icon_colaborador", "_info_icon_novio",
        "_info_icon_comprometido", "_info_icon_enfadado",    "_info_icon_casado"};
};
