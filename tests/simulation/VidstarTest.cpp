// A Vidstar's life in numbers: needs, levels, talent points, jobs, skills.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Vidstar.h"
#include "data/tables/Vidstar_skill.h"
#include "services/interface/DataLevelUpItem.h"
#include "services/startup/Loader.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "tests/simulation/NewGame.h"

using enum VidstarAction;

TEST_SUITE("vidstar") {
    TEST_CASE("needs change by what one does, faster at night, and only at home") {
        // The changes are written per day, but the test lets only a tenth of a day pass. Resting
        // therefore adds 48 energy to the 50 and ends at 98, still below 100, so the upper limit
        // doesn't cut the result. The second case loses energy 1.6 times as fast as the first,
        // 12.8 instead of 8, while hunger stays at 8.
        struct Case {
            VidstarAction action;
            float moment;
            const char* scene;
            float energy, hunger;  // the change in a day
        };
        NewGame game(ChannelType::Gaming);
        VidstarController& vidstar = *game.engine().vidstar;
        for (const Case& one : {Case{Idle, .5f, "habitacio_tavo_house0", -8, -8},
                                Case{Idle, .95f, "habitacio_tavo_house0", -12.8f, -8},
                                Case{Resting, .1f, "habitacio_tavo_house0", 480, -12},
                                Case{Recording, .5f, "habitacio_tavo_house3", -24, -15},
                                Case{Recording, .5f, "discoteca", 0, 0}}) {
            CAPTURE(int(one.action));
            // Scene, time and action must all be in place before UpdateAttributes(), because the
            // speed of the change depends on them.
            Loader::UpdateActualScene(one.scene);
            game.engine().current_day = one.moment;
            vidstar.SetEnergy(50);
            vidstar.SetHunger(50);
            vidstar.setAction(one.action);
            vidstar.UpdateAttributes(.1f);
            CHECK(vidstar.energy() == doctest::Approx(50 + one.energy / 10));
            CHECK(vidstar.hunger() == doctest::Approx(50 + one.hunger / 10));
        }
    }

    TEST_CASE("a rest lasts until all that it raises is full") {
        NewGame game(ChannelType::Gaming);
        VidstarController& vidstar = *game.engine().vidstar;
        Loader::UpdateActualScene("habitacio_tavo_house0");
        // Starts a rest with energy nearly full and hunger at half, and returns the hunger at its
        // end. The speed decides whether the rest raises hunger at all.
        const auto wakesUpWith = [&](float hungerSpeed) {
            vidstar.SetHungerSpeed(Resting, hungerSpeed);
            vidstar.SetEnergy(90);
            vidstar.SetHunger(50);
            vidstar.setAction(Resting);
            // Steps of a hundredth of a day. The bound of one day ends the loop even if the rest
            // doesn't, and the check for Idle then fails.
            for (float day = .3f; vidstar.action() == Resting && day < 1.3f; day += .01f)
                vidstar.UpdateStatus(day, .01f);
            CHECK(vidstar.action() == Idle);
            CHECK(vidstar.energy() == 100);
            return vidstar.hunger();
        };
        // A falling need must not hold up the end of the rest, so hunger is below its start of 50.
        // At a speed of 100 a day it needs about half a day to fill, long after energy is full,
        // and the rest has to wait for it.
        CHECK(wakesUpWith(-12) < 50);
        CHECK(wakesUpWith(100) == 100);
    }

    TEST_CASE("experience and levels follow one curve, which goes on straight after level 100") {
        const auto needed = VidstarController::getExperienciePerLevel;
        for (const auto [level, experience] : {std::pair{0, 1}, {1, 1}, {2, 357}, {3, 3767}, {5, 39767}})
            CHECK(needed(level) == experience);
        // Equal steps on both sides of level 100 show that the curve goes on as a straight line.
        CHECK(needed(101) - needed(100) == needed(100) - needed(99));
        CHECK(VidstarController::getLevel(-5) == 1);
        // Tests halfway between two thresholds, away from rounding at the edges. For level 2 that
        // is (357 + 3767) / 2 = 2062, which must still be level 2.
        for (int level = 1; level < 100; ++level)
            CHECK(VidstarController::getLevel(float(needed(level) + needed(level + 1)) / 2) == level);
    }

    TEST_CASE("who is put at a level keeps it, also by the digits that a save has") {
        NewGame game(ChannelType::Gaming);
        VidstarController& vidstar = *game.engine().vidstar;
        for (int level = 1; level <= 120; ++level) {
            vidstar.ForceMaxLevel(level);
            // Imitates a number saved with about six digits. Level 5 starts at 39767, and this
            // share of it is about .02, so experience put exactly on the threshold would land
            // below it. ForceMaxLevel() must leave some margin.
            for (const float rounded : {1 - 5e-7f, 1 + 5e-7f})
                CHECK(VidstarController::getLevel(vidstar.data->Main_exp * rounded) == level);
        }
    }

    TEST_CASE("odd levels bring talent points, and only to the player") {
        NewGame game(ChannelType::Gaming);
        VidstarController& player = *game.engine().vidstar;
        // Puts the experience 50 above the threshold, 407 for level 2, and lets the game work out
        // the level and the points.
        const auto reach = [](VidstarController& who, int level) {
            who.data->Main_exp = float(VidstarController::getExperienciePerLevel(level) + 50);
            who.UpdateMainLevel();
            CHECK(who.mainLevel == level);
            return who.talentPoints;
        };
        CHECK(reach(player, 2) == 0);
        CHECK(reach(player, 3) == 1);
        CHECK(reach(player, 4) == 1);
        // The single point from level 3 is spent here, so the second attempt has to be refused.
        CHECK(player.spendTalent());
        CHECK_FALSE(player.spendTalent());
        // 41 is an odd level too, so 0 points shows that the difference is the person and not the
        // level.
        CHECK(reach(*VidstarDAO::GetVidstarController(VidstarDAO::GetOtherVidstars().back()->Id), 41) == 0);
    }

    TEST_CASE("everything that a level brings has a name") {
        NewGame game(ChannelType::Gaming);
        VidstarController& player = *game.engine().vidstar;
        // The player is brought to each level before its items are read, and the levels go up in
        // order.
        for (int level = 2; level <= 60; ++level) {
            player.data->Main_exp = float(VidstarController::getExperienciePerLevel(level) + 50);
            player.UpdateMainLevel();
            for (const DataLevelUpItem& item : VidstarDAO::GetItemsForLevel(level))
                for (const std::string& text : {item.extraTitle, item.extraText}) {
                    CAPTURE(level);
                    CHECK(text.find('_') == text.npos);  // an underscore shows a key without a text
                }
        }
    }

    TEST_CASE("a job pays once, when its time is over") {
        NewGame game(ChannelType::Gaming);
        Engine& engine = game.engine();
        VidstarController& vidstar = *engine.vidstar;
        // Only jobs that pay are useful here: with a wage of 0, the check for a single payment
        // would pass without any.
        const auto jobs = DAO::DAOExcel::Jobs_data->FillData([](const auto& job) { return job.Money > 0; });
        REQUIRE_FALSE(jobs.empty());
        vidstar.SetFutureWork(jobs.front());
        vidstar.SetJobRemainingTime(.25f);
        vidstar.SetFutureAction(DoingJob);
        vidstar.JumpState(DoingJob);
        // After .2 of .25 days the job is still running, so the money must be unchanged. The next
        // step of .1 ends it, and the last one must not pay again.
        vidstar.UpdateStatus(.2f, .2f);
        CHECK(engine.Money() == Engine::starting_money);
        for (const float moment : {.3f, .4f}) vidstar.UpdateStatus(moment, .1f);
        CHECK(engine.Money() == Engine::starting_money + float(jobs.front()->Money));
        CHECK(vidstar.action() == Idle);
    }

    TEST_CASE("musicians have eight skills; the others' grow by turns, up to their own limit") {
        NewGame game(ChannelType::Music);
        const auto own = VidstarSkillDAO::getAllVidstarSkills(game.engine().vidstar->GetID());
        REQUIRE(own.size() == 8);
        const auto guitarists = VidstarSkillDAO::getOtherVidstarSkills(1);
        // Copied as a number before time passes, because the row itself changes during the run.
        const float before = guitarists.front()->Skill_amount;
        game.RunUntil(9.5f, .2f);  // the skill for guitars grows on days 1 and 9
        // Two turns give .4 in all. The player's own skills must stay at 1 over the same days,
        // since only the others' grow by themselves.
        CHECK(guitarists.front()->Skill_amount == doctest::Approx(before + .4f));
        for (const DAO::Vidstar_skill* skill : own) CHECK(skill->Skill_amount == 1);
    }

    TEST_CASE("nobody whom chance makes is the star's double") {
        NewGame game(ChannelType::Gaming);
        const DAO::Vidstar& other = *VidstarDAO::GetOtherVidstars().back();
        // The star gets a look made by chance as well, so the check isn't tied to one fixed
        // avatar.
        const auto star =
            std::make_shared<AvatarData>(AvatarData::CreateRandom(AvatarData::ESex::Male, true));
        game.engine().vidstar->avatar = star;
        // One look by chance would differ from the star's most of the time anyway, so many are
        // made to give a double a chance to appear.
        for (int i = 0; i < 200; ++i) {
            AvatarData look;
            look.sex = AvatarData::ESex(other.Sex);
            look.pieces = AvataDataDAO::CreateRandom(other);
            CHECK_FALSE(look.IsDoubleOf(*star));
        }
    }
}
