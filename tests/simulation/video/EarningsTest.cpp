// Checks what a decent video earns, because all prices of the game depend on it. Such a video has well chosen
// cards, a popular game and content fans.
#include <doctest/doctest.h>

#include <set>

#include "data/tables/ChannelQueries.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Vidstar.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"
#include "ui/video/recording/CardsRecording.h"

using namespace Videos;

namespace {

// Plays like a decent player: takes a card that the situation rewards, and keeps enough spark for the next
// clips. A great player would also work out which card earns most.
void PlayWithSense(VideoMaker& video) {
    CardsRecording table(video);
    while (!table.IsOver()) {
        const DAO::Situation_card& situation = *table.DrawSituation(table.CurrentClip());
        std::array<ClipData::Modifier, 2> rules;
        for (int which = platform::Random::Shared().Range(0, 3); ClipData::Modifier & rule : rules)
            rule.setSituationModifierValues(situation, 1 + which++ % 3);
        const int clipsLeft = table.Clips() - table.CurrentClip();
        const auto sense = [&](const CardsRecording::DealtCard& dealt) {
            ClipData tried(dealt.card, nullptr, 0, rules[0], rules[1]);
            tried.ApplyBonus();
            const bool gains = tried.Skill_points + tried.Skill2_points >
                               dealt.card->Skill_points + dealt.card->Skill2_points;
            const bool leavesSpark = dealt.card->Energy_cost <= table.Energy() / clipsLeft + 1;
            return std::tuple(table.CanPlay(*dealt.card), leavesSpark, gains);
        };
        const auto hand = table.Deal();
        const auto chosen = std::ranges::max_element(hand, {}, sense);
        if (chosen == hand.end() || !table.CanPlay(*chosen->card)) break;
        table.Play(chosen->card, rules)->ApplyBonus();
    }
    // Put the clips in an order in which each fits the one before it.
    auto& cut = video.clips;
    for (std::size_t i = 1; i + 1 < cut.size(); ++i)
        std::swap(cut[i],
                  *std::ranges::max_element(cut.begin() + int(i), cut.end() - 1, {}, [&](const auto& next) {
                      return cut[i - 1]->getCombinationPoints(*next);
                  }));
    video.calculateEditionScore(cut, {});
}

constexpr int genres = 12;

struct Pay {
    double views = 0, money = 0;  // the money from ads alone
    double inAll = 0;
};

Pay DecentVideo(int level, float skill, std::int64_t subscribers, int seed) {
    NewGame game(ChannelType::Gaming);
    platform::Random::Shared().Seed(std::uint64_t(seed));
    Engine& engine = game.engine();
    engine.current_day = 20;  // by now, the computer is no longer new
    engine.vidstar->ForceMaxLevel(level);
    engine.vidstar->SetEnergy(100);
    engine.vidstar->SetHunger(100);
    DAO::Vidstar& star = *engine.vidstar->data;
    star.Scripting = star.Acting = star.Editing = star.Sound = star.Effects = skill;
    for (const auto* card : CardsDAO::getNewCardsIfAvailable(level, 2 * (level - 1)))
        CardsDAO::rewardCard(Engine::savegame, card->Id, true);
    DAO::Channel& channel = *ChannelDAO::getChannel();
    channel.Subscribers = subscribers;
    channel.Status = 80;
    for (const DAO::AudienceScale& scale : DAO::audienceScales)
        for (const auto segment : scale) channel.*segment = subscribers / ChannelDAO::AUDIENCE_SEGMENTS;
    NewestGame().Trending_current = 60;
    NewestGame().Id_genre = 1 + seed % genres;

    const auto video = OfNewestGame(VideoType::Gameplay);
    SetUp(*video);
    video->status = Step::Editing;
    PlayWithSense(*video);
    Sent(video);
    for (int hour = 0; hour < 600; ++hour) video->UpdateCurrentState(engine.current_day += .01f, .01f);
    REQUIRE(video->status == Step::Ended);
    return {double(video->data->Views), video->AdMoney(), VideoMaker::Earned(*video->data)};
}

}  // namespace

TEST_CASE("a decent video earns what prices are made for" * doctest::test_suite("videos")) {
    const struct {
        int level;
        float skill;
        std::int64_t subscribers;
        Pay planned;
    } cases[] = {{1, 1, 0, {530, 1}}, {5, 6, 7'000, {5'200, 6}}, {10, 16, 35'000, {29'000, 30}}};
    for (const auto& one : cases) {
        constexpr int videos = 3 * genres;  // luck with cards and comments evens out
        Pay times;
        for (int seed = 1; seed <= videos; ++seed) {
            const Pay pay = DecentVideo(one.level, one.skill, one.subscribers, seed);
            times.views += pay.views / videos / one.planned.views;
            times.money += pay.money / videos / one.planned.money;
        }
        INFO("level ", one.level, ": ", times.views, " times the views, ", times.money, " times the money");
        CHECK(std::min(times.views, times.money) > .75);
        CHECK(std::max(times.views, times.money) < 1.25);
    }
}

TEST_CASE("two or three decent videos a week pay the first rent, with something left" *
          doctest::test_suite("videos")) {
    constexpr int videosAMonth = 10;
    double month = 0;
    for (int seed = 1; seed <= videosAMonth; ++seed) month += DecentVideo(5, 6, 7'000, seed).inAll;
    CHECK(month > 1.5 * HouseData::alquiler[1]);
}

// If a video has more subscribers than views, the game takes that for an error, and the channel gets none.
TEST_CASE("a first video that everybody likes keeps its subscribers" * doctest::test_suite("videos")) {
    NewGame game(ChannelType::Gaming);
    DAO::Vidstar& star = *game.engine().vidstar->data;
    star.Scripting = star.Acting = star.Editing = star.Sound = star.Effects = 1;
    NewestGame().Trending_current = 100;
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    video->data->Interest = 100;
    for (int hour = 0; hour < 600; ++hour) video->UpdateCurrentState(game.engine().current_day += .01f, .01f);
    REQUIRE(video->data->Like_ratio == 1);
    CHECK(video->data->Subscribers > 0);
    CHECK(video->data->Subscribers <= video->data->Views);
}
