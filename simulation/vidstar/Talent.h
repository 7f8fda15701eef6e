// One talent with the rank that the player has reached in it.
#pragma once
#include <string>

#include "simulation/vidstar/TalentConditions.h"
#include "simulation/vidstar/TalentType.h"

namespace DAO {
struct Talent_tree;
}

class Talent {
public:
    explicit Talent(const DAO::Talent_tree& row);

    int id, channel_id;
    int rank, rankMax;    // 0 is not learned yet
    std::string literal;  // key of the name; with "_desc" of the description
    std::string picture;
    int row, column;  // on the talents screen, from 1
    TalentType talentType;
    bool isAvailable = false;  // the next rank can be bought now
    TalentConditions conditions;
    int initialRank;
    int value1, value2;  // the numbers in the descriptions of the two ranks
};
