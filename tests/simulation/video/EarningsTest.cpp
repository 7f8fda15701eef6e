// The prices of the whole game rest on what a decent video brings: cards played with sense, a warm game,
// content fans.
#include <doctest/doctest.h>

#include "data/tables/Situation_card.h"
#include "data/tables/Vidstar.h"
#include "simulation/narrative/Narrativa.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"

using namespace Videos;

namespace {

// Of three cards the best that can be paid, then the order in which the clips join best.
void PlayWithSense(VideoMaker& video) {
    using Section = CardsDAO::CardSection;
    const int level = video.getVidstarChannelLevel(), clips = video.GetMaxClips();
    std::int64_t spark = video.data->Energy_points;
    for (int clip = 0; clip < clips; ++clip) {
        const Section section = clip == 0 && clips > 2           ? Section::Start
                                : clip == clips - 1 && clips > 4 ? Section::EndVideo
                                : clip % 2                       ? Section::Transition
                                                                 : Section::MidVideo;
        const auto situation =
            CardsDAO::ChooseSituationCard(video.videoType, level, video.channelType, section, 0, true);
        ClipData::Modifier first, second;
        first.setSituationModifierValues(*situation, 1 + clip % 3);
        second.setSituationModifierValues(*situation, 1 + (clip + 1) % 3);
        std::shared_ptr<ClipData> best;
        const auto points = [](const auto& one) { return one ? one->Skill_points + one->Skill2_points : -1; };
        CardsDAO::Cards hand = CardsDAO::getOwnedCardsSelection(section, video.channelType, level);
        std::erase_if(hand, [&](auto* card) {
            return card->Energy_cost > spark / (clips - clip) + (clip + 1 < clips);
        });
        hand.resize(std::min<std::size_t>(hand.size(), 3));
        for (const DAO::Action_card* card : hand) {
            const auto tried = std::make_shared<ClipData>(card, nullptr, 0, first, second);
            tried->ApplyBonus();
            if (points(tried) > points(best)) best = tried;
        }
        if (!best) continue;
        spark -= best->card->Energy_cost;
        video.addClip(best);
    }
    auto& cut = video.clips;
    for (std::size_t i = 1; i + 1 < cut.size(); ++i)
        std::swap(cut[i],
                  *std::ranges::max_element(cut.begin() + int(i), cut.end() - 1, {}, [&](const auto& next) {
                      return cut[i - 1]->getCombinationPoints(*next);
                  }));
    video.calculateEditionScore(cut, {});
}

struct Pay {
    double views = 0, money = 0;
};

Pay DecentVideo(int level, float skill, std::int64_t subscribers, int seed) {
    NewGame game(ChannelType::Gaming);
    platform::Random::Shared().Seed(std::uint64_t(seed));
    Engine& engine = game.engine();
    engine.current_day = 20;  // the computer is no novelty any more
    engine.vidstar->ForceMaxLevel(level);
    engine.vidstar->SetEnergy(100);
    engine.vidstar->SetHunger(100);
    DAO::Vidstar& star = *engine.vidstar->data;
    star.Scripting = star.Acting = star.Editing = star.Sound = star.Effects = skill;
    for (const auto* card : CardsDAO::getNewCardsIfAvailable(Engine::savegame, level, 2 * (level - 1)))
        CardsDAO::rewardCard(Engine::savegame, card->Id, false, true);
    DAO::Channel& channel = *ChannelDAO::getChannel();
    channel.Subscribers = subscribers;
    channel.Status = 80;
    for (int segment = 0; segment < ChannelDAO::AUDIENCE_SEGMENTS; ++segment)
        for (const auto set : {ChannelDAO::setChannelSerious, ChannelDAO::setChannelKnow,
                               ChannelDAO::setChannelAge, ChannelDAO::setChannelSex})
            set(channel, segment, subscribers / ChannelDAO::AUDIENCE_SEGMENTS);
    NewestGame().Trending_current = 60;
    NewestGame().Id_genre = seed;  // one video of each

    const auto video = OfNewestGame(VideoType::Gameplay);
    SetUp(*video);
    video->status = Step::Editing;
    PlayWithSense(*video);
    Sent(video);
    for (int hour = 0; hour < 600; ++hour) video->UpdateCurrentState(engine.current_day += .01f, .01f);
    return {double(video->data->Views), video->AdMoney()};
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
        constexpr int genres = 12;
        Pay times;
        for (int seed = 1; seed <= genres; ++seed) {
            const Pay pay = DecentVideo(one.level, one.skill, one.subscribers, seed);
            times.views += pay.views / genres / one.planned.views;
            times.money += pay.money / genres / one.planned.money;
        }
        // The plan is a floor: viewers comment more kindly than it assumes. A great video would bring 2.8
        // times.
        INFO("level ", one.level, ": ", times.views, " times the views, ", times.money, " times the money");
        CHECK(std::min(times.views, times.money) > .8);
        CHECK(std::max(times.views, times.money) < 1.6);
    }
}
