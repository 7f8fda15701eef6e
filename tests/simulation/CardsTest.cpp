// The cards that videos are made of, and what a Vidstar can put into a video.
#include <doctest/doctest.h>

#include "data/tables/Action_card.h"
#include "data/tables/Action_card_owned.h"
#include "data/tables/Channel.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Video.h"
#include "data/tables/Video_clip.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/cards/AutomaticVideoCreator.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/cards/RandomVideoCreator.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/NewGame.h"

using DAO::Action_card;
using DAO::DAOExcel;
using Section = CardsDAO::CardSection;

namespace {

const Action_card& CardOf(const DAO::Action_card_owned& owned) {
    return *DAOExcel::Action_card->getByid(owned.Id_card);
}

}  // namespace

TEST_SUITE("cards") {
    TEST_CASE("every new channel begins with the first cards of its kind, enough for a video") {
        for (const ChannelType type :
             {ChannelType::Gaming, ChannelType::Moda, ChannelType::Cocina, ChannelType::Music}) {
            CAPTURE(int(type));
            const NewGame newGame(type);
            const CardsDAO::Owned owned = CardsDAO::InitializeOwneds();
            for (const DAO::Action_card_owned* card : owned) {
                CHECK(CardOf(*card).Min_level <= 1);
                CHECK((CardOf(*card).Channel_type == -1 || CardOf(*card).Channel_type == int(type)));
                CHECK(card->Card_read == 1);
            }
            CHECK(int(owned.size()) == CardsDAO::GetNumCardsOnLevel(1));
            for (const Section section : {Section::Transition, Section::MidVideo})
                CHECK(CardsDAO::getRandomOwnedCard(section, Engine::savegame, type));
        }
    }

    TEST_CASE("a card is bought once, with personality points") {
        NewGame newGame(ChannelType::Gaming);
        Engine& engine = newGame.engine();
        engine.SpendPersonalityPoint(engine.Personality_Points());
        CardsDAO::InitializeOwneds();
        CardsDAO::Cards offered = CardsDAO::getNewCardsIfAvailable(5, 100);
        const auto given =
            std::ranges::find(offered, CardsDAO::levelsOfPresents.front(), &Action_card::Min_level);
        REQUIRE(given != offered.end());
        CHECK(CardsDAO::BuyCard(**given));  // free, because all cards up to this level are a present
        std::erase_if(offered,
                      [](auto* card) { return card->Min_level <= CardsDAO::levelsOfPresents.front(); });
        REQUIRE(offered.size() >= 2);
        const Action_card& card = *offered[0];
        const int before = CardsDAO::GetNumCardsActive();
        CHECK(!CardsDAO::BuyCard(card));
        CHECK(!CardsDAO::enoughtToBuyCards());

        engine.AddPersonalityPoint(card.Personality_cost + 1);
        CHECK(CardsDAO::BuyCard(card));
        CHECK(engine.Personality_Points() == 1);
        CardsDAO::rewardCard(Engine::savegame, std::int64_t(card.Id), true);
        // This card is inactive, but counts, too.
        CardsDAO::rewardCard(Engine::savegame, std::int64_t(offered[1]->Id), false);
        CHECK(CardsDAO::GetNumCardsActive() == before + 2);
    }

    TEST_CASE("two presents of cards can wait at once, and each holds the new cards of its level alone") {
        NewGame newGame(ChannelType::Music);
        newGame.engine().vidstar->ForceMaxLevel(11);
        CHECK(CardsDAO::GivePresents(1, 2));
        CHECK_FALSE(CardsDAO::GivePresents(2, 9));
        CHECK(CardsDAO::GivePresents(9, 11));  // the star has gained two levels at once
        std::vector<std::int64_t> levels;
        for (CardsDAO::Cards hand; !(hand = CardsDAO::LeftInPresent(3)).empty();) {
            for (const Action_card* card : hand) {
                CHECK(CardsDAO::PriceOf(*card) == 0);
                CHECK(card->Min_level == hand.front()->Min_level);
            }
            levels.push_back(hand.front()->Min_level);
            CardsDAO::rewardCard(Engine::savegame, hand.front()->Id, false);
        }
        CHECK(std::ranges::is_sorted(levels));
        CHECK(std::set(levels.begin(), levels.end()) == std::set<std::int64_t>{2, 10});
        for (const Action_card* card : CardsDAO::getNewCardsIfAvailable(11, 100))
            CHECK(CardsDAO::PriceOf(*card) == card->Personality_cost);
    }

    TEST_CASE("cards that an old game holds twice are kept once") {
        const NewGame newGame(ChannelType::Cocina);
        const std::size_t before = CardsDAO::InitializeOwneds().size();
        const DAO::Action_card_owned& first = *DAOExcel::Action_card_owned->fill().front();
        DAO::Action_card_owned* copy = DAOExcel::Action_card_owned->New();
        copy->Id_card = first.Id_card;
        copy->Id_savegame = first.Id_savegame;
        copy->Save();
        CHECK(CardsDAO::InitializeOwneds().size() == before);
        CHECK(DAOExcel::Action_card_owned->fill().size() == before);
        CHECK(CardsDAO::GetIfCardOwnedID(first.Id_card)->Active == 1);
    }

    TEST_CASE("each kind of video finds a situation for every place, even when all were there already") {
        DAOExcel::loadGame({});
        CardsDAO::Ids all;
        for (const DAO::Situation_card* card : DAOExcel::Situation_card->fill())
            all.push_back(std::int64_t(card->Id));
        for (const DAO::Video_type* type : DAOExcel::Video_type->fill())
            for (int section = 1; section <= 4; ++section)
                for (const CardsDAO::Ids& used : {CardsDAO::Ids(), all}) {
                    CAPTURE(type->Name);
                    CAPTURE(section);
                    const auto kind = VideoType(int(type->Id));
                    const auto card = CardsDAO::ChooseSituationCard(
                        kind, 1, ChannelType(int(type->Channel_type)), Section(section), 0, true, used);
                    REQUIRE(card);
                    CHECK(card->Min_user_level <= 1);
                    if (kind == VideoType::Interview) CHECK(card->Channel == -1);
                }
    }

    TEST_CASE("situations change what a card is worth") {
        struct Case {
            const char* operation;
            std::int64_t value, result;
        };
        for (const Case& wanted : {Case{"*", 3, 30}, {"2x", 2, 20}, {"+", 5, 15}, {"-", 5, 5}, {"", 7, 10}}) {
            CAPTURE(wanted.operation);
            DAO::Situation_card situation;
            situation.Skill2_value = wanted.value;
            situation.Skill2_operation = wanted.operation;
            CardsDAO::SituationModifier modifier;
            modifier.setSituationModifierValues(situation, 2);
            CHECK(modifier.CalculateSkillModified(10) == wanted.result);
        }
    }

    TEST_CASE("clips join well or badly, and what went wrong earns nothing") {
        const auto clip = [](Section section, const char* in, const char* out) {
            Action_card card;
            card.Section = int(section);
            ClipData made(&card, nullptr, 0, {}, {});
            CHECK(made.in_val.size() == 3);
            CHECK(made.out_val.size() == 3);
            made.in_val = in;
            made.out_val = out;
            return made;
        };
        struct Case {
            const char *out, *in, *outColors, *inColors;
            int points, pointsIfBad;
        };
        for (const Case& wanted :
             {Case{"100", "100", "nnn", "vnn", 5, 0}, {"110", "011", "rnn", "nvn", 2, -1}}) {
            CAPTURE(wanted.out);
            ClipData first = clip(Section::MidVideo, "110", wanted.out);
            ClipData next = clip(Section::MidVideo, wanted.in, "101");
            CHECK(first.getCombinationPoints(next) == wanted.points);
            CHECK(first.out_col == wanted.outColors);
            CHECK(next.in_col == wanted.inColors);
            CHECK(next.getEndingClipPoints() == -1);
            CHECK(next.out_col == "rnr");
            next.badClip = true;
            CHECK(first.getCombinationPoints(next) == wanted.pointsIfBad);
        }
        Action_card opening;
        opening.Section = int(Section::Start);
        CHECK(ClipData(&opening, nullptr, 0, {}, {}).getStartingClipPoints() == 3);

        opening.Skill = 1;
        opening.Skill_points = 4;
        ClipData praised(&opening, nullptr, 0, {1, 3, "x"}, {2, 9, "+"});
        praised.ApplyBonus();
        praised.ApplyBonus();
        CHECK(praised.Skill_points == 12);
    }

    TEST_CASE("a clip is saved with what the situation added, also if that wasn't shown yet") {
        const NewGame newGame(ChannelType::Gaming);
        Action_card card;
        card.Skill = 1;
        card.Skill_points = 4;
        constexpr std::int64_t video = 77;
        ClipData(&card, nullptr, 0, {1, 3, "x"}, {}).Save(video);
        CHECK(DAO::DAOExcel::Video_clip->getById_video(video)->Skill_points == 12);
    }

    TEST_CASE("minigames and helpers fill a video with clips, as far as the ideas go") {
        const NewGame newGame(ChannelType::Gaming);
        DAO::Vidstar& player = *Engine::Get()->vidstar->data;
        player.Scripting = player.Acting = player.Effects = player.Sound = player.Editing = 5;
        const auto begin = [&](int level, int ideas) {
            player.Main_level = level;
            auto video = std::make_unique<VideoMaker>(
                VideoType::Gameplay, std::int64_t(ChannelDAO::getChannel()->Id), std::int64_t(player.Id));
            video->data->Energy_points = ideas;
            return video;
        };

        const auto played = begin(20, 1000);
        RandomVideoCreator creator(*played);
        while (creator.addNewRandomClipCocina(1, nullptr)) CHECK(played->clips.size() <= 12);
        REQUIRE(played->clips.size() == 12);
        CHECK(played->clips.front()->card->Section == int(Section::Start));
        CHECK(played->clips.back()->card->Section == int(Section::EndVideo));
        CHECK(!RandomVideoCreator(*begin(20, 1)).addNewRandomClipCocina(1, nullptr));

        const auto concert = begin(4, 1000);
        RandomVideoCreator audience(*concert);
        CHECK(!audience.addNewRandomClipMusic(std::pow(0.24f, 1 / 0.35f)));
        CHECK(audience.addNewRandomClipMusic(std::pow(0.26f, 1 / 0.35f)));
        CHECK(!audience.addNewRandomClipMusic(std::pow(0.49f, 1 / 0.35f)));

        const auto helped = begin(20, 1000);
        const AutomaticVideoCreator helper(*helped);
        CHECK(helped->clips.size() == 7);
        CHECK(helped->status == VideoMaker::EState::Pending);
        CHECK(helped->data->Num_clips == 7);
        CHECK(helped->data->Absolute_score > 0);
        CHECK(helped->getPercentualScore() > 0);
        CHECK(helped->data->Render_time > 0);
        const float firstTime = helped->data->Render_time;
        DAO::Video& earlier = *DAOExcel::Video->New();
        for (const auto& [status, times] :
             {std::pair(VideoMaker::EState::Editing, 1), {VideoMaker::EState::Published, 5}}) {
            earlier.Status = int(status);
            earlier.Save();
            helped->calculateEditionScore(helped->clips, {});
            CHECK(helped->data->Render_time == doctest::Approx(firstTime * float(times)));
        }
    }

    TEST_CASE("a video is as interesting as its kind, its topic and the mood of the fans") {
        struct Popular : VideoMaker {
            using VideoMaker::VideoMaker;
            float getInterestSpecific() override { return 120; }
            void loadBaseTrending(float) override {
                data->Starting_trending_1 = 100;
                data->Starting_trending_2 = 60;
            }
        };
        const NewGame newGame(ChannelType::Gaming);
        DAO::Channel& channel = *ChannelDAO::getChannel();
        const auto player = std::int64_t(Engine::Get()->vidstar->GetID());
        Popular video(VideoType::Gameplay, std::int64_t(channel.Id), player);
        channel.Status = 0;
        channel.Bufduration = 0;
        CHECK(video.getInterest() == 75);
        CHECK(video.getFriendInterest() == 0);
        video.readyToPublish();
        CHECK(video.data->Interest == 60);
        CHECK(channel.Trending == 60);
        channel.Bufduration = 1;
        channel.Bufmodificator = 25;
        CHECK(video.getVideoTreding() == 80);
    }

    TEST_CASE("ideas for a video grow with the level, and with food and sleep") {
        struct Level {
            float level, most;
        };
        for (const Level& wanted : {Level{1, 6}, {2, 10}, {10, 30}, {20, 50}, {50, 95}, {54, 100}, {90, 100}})
            CHECK(VideoMaker::getMaxEnergyPoints(wanted.level) == wanted.most);
        CHECK(VideoMaker::getEnergyPoints(1, 0) == 2);
        CHECK(VideoMaker::getEnergyPoints(1, 0.45f) == 4);
        CHECK(VideoMaker::getEnergyPoints(10, 1) == 30);

        const NewGame newGame(ChannelType::Music);
        VidstarController& vidstar = *Engine::Get()->vidstar;
        vidstar.SetEnergy(100);
        vidstar.SetHunger(100);
        CHECK(VideoMaker::GetCurrentEnergyVidstar(vidstar) == 6);
        vidstar.SetEnergy(0);
        CHECK(VideoMaker::GetCurrentEnergyVidstar(vidstar) == 4);
        CHECK(VideoMaker::GetMaxClipsMyChannel() == 2);
    }
}
