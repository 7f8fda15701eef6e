#include "simulation/vidstar/Talent.h"

#include "data/tables/Talent_tree.h"
#include "simulation/vidstar/TalentTreeController.h"

Talent::Talent(const DAO::Talent_tree& row)
    : id(int(row.Id)),
      channel_id(int(row.Id_talenttree)),
      rank(int(row.Rank_initial)),
      rankMax(int(row.Num_ranks)),
      literal(row.Literal),
      picture(row.Picture),
      row(int(row.Row)),
      column(int(row.Column)),
      talentType(TalentType(row.Type)),
      initialRank(int(row.Rank_initial)),
      value1(int(row.Value_1)),
      value2(int(row.Value_2)) {
    conditions.requirementLevel = int(row.Req_level);
    if (row.Req_talents != "0")
        conditions.requirementTalents = TalentTreeController::getIdConditions(row.Req_talents);
}
