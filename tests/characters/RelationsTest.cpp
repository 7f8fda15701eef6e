#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Friend_data.h"
#include "simulation/people/FriendData.h"

using DAO::DAOExcel;
using enum EFriendRelation;

namespace {

DAO::Friend_data& Add(EFriendRelation relation, float level = 0) {
    static std::int64_t vidstar = 0;
    DAO::Friend_data* fd = FriendData::NewFriendData(++vidstar);
    fd->Relation = std::int64_t(relation);
    fd->Level = level;
    return *fd;
}

void Begin() {
    DAOExcel::loadGame({});
    FriendData::InitFriendsAll();
}

}  // namespace

TEST_SUITE_BEGIN("characters");

TEST_CASE("relations go up and down the ladder, and begin there with some points") {
    Begin();
    struct Step {
        EFriendRelation from;
        bool up, dating;
        EFriendRelation to;
        float level;
    };
    for (const Step& step : {Step{Unknown, true, false, Someone, 5},
                             {Friend, true, true, More_than_friends, 20},
                             {Dating, true, true, Engaged, 50},
                             {Engaged, true, true, Married, 950},
                             {Hater, true, false, Unknown, 1},
                             {Someone, false, false, Unknown, 9},
                             {Unknown, false, false, Hater, 90},
                             {Married, false, false, More_than_friends, 180},
                             {Hater, false, false, Unknown, 9}}) {
        CAPTURE(step.from);
        DAO::Friend_data& fd = Add(step.from);
        if (step.up)
            FriendData::IncreaseRelation(fd, step.dating);
        else
            FriendData::DecreaseRelation(fd);
        CHECK(EFriendRelation(fd.Relation) == step.to);
        CHECK(fd.Level == doctest::Approx(step.level));
    }
}

TEST_CASE("points fill a step and no more; who is forgotten falls") {
    Begin();
    DAO::Friend_data& known = Add(Someone, -3);
    CHECK_FALSE(FriendData::IncreaseLevel(known, 49, false));
    CHECK(known.Level == 49);
    CHECK(FriendData::IncreaseLevel(known, 5, false));
    CHECK(known.Level == 50);

    DAO::Friend_data &fades = Add(Friend, .05f), &spouse = Add(Married, .05f);
    fades.Orders_failed = 2;
    FriendData::DailyDecreaseRelation();
    CHECK(EFriendRelation(fades.Relation) == Someone);
    CHECK(fades.Orders_failed == 1);
    CHECK(EFriendRelation(spouse.Relation) == Married);
}

TEST_CASE("those on a step or above it, from below") {
    Begin();
    for (const EFriendRelation relation : {Married, Friend, Colaborator, Hater, Unknown}) Add(relation);
    std::vector<EFriendRelation> found;
    for (const DAO::Friend_data* fd : FriendData::FindEqualOrBetterThan(Friend))
        found.push_back(EFriendRelation(fd->Relation));
    CHECK(found == std::vector{Friend, Colaborator, Married});
    CHECK(FriendData::FindEqualOrBetterThan(Hater).empty());
}

TEST_SUITE_END();
