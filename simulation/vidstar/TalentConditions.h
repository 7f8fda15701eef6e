// What has to be reached before a talent can be learned: a level, and one of the talents at its full rank.
#pragma once
#include <vector>

struct TalentConditions {
    int requirementLevel = 0;  // below 1: any
    std::vector<int> requirementTalents;
};
