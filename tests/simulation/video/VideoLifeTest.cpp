// A video from its first step to its pay, without a house around it.
#include <doctest/doctest.h>

#include <set>

#include "data/tables/Action_card_owned.h"
#include "data/tables/Mission.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "services/startup/Loader.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/video/makers/VideoRules.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"

using namespace Videos;
using DAO::DAOExcel;

namespace {

struct GamingChannel : NewGame {
    GamingChannel() : NewGame(ChannelType::Gaming) {
        DAO::Vidstar& star = *engine().vidstar->data;
        star.Scripting = star.Acting = star.Editing = star.Sound = star.Effects = 5;
    }

    void RunTo(const VideoMaker& video, Step step) {
        for (int tenth = 0; tenth < 1000 && video.status != step; ++tenth) Run(.01f);
        REQUIRE(video.status == step);
    }
    VideoMaker& Reload() {
        game.loading = true;
        GoOnFrom(Save());
        game.loading = false;
        REQUIRE(engine().videoMaker.size() == 1);
        return *engine().videoMaker.front();
    }
    // Adds finished videos about the newest game, as if the channel had made them earlier.
    void Made(VideoType type, int count) {
        for (int i = 0; i < count; ++i) {
            const auto video = OfNewestGame(type);
            SetUp(*video);
            video->status = Step::Finish;
            video->Save();
        }
    }
};

}  // namespace

TEST_SUITE_BEGIN("videos");

TEST_CASE_FIXTURE(GamingChannel, "a vlog is filmed before it is thought out") {
    using enum Step;
    const auto stepsOf = [](VideoMaker& video) {
        std::vector<Step> steps;
        for (int i = 0; i < 3; ++i) video.NextStep(), steps.push_back(video.status);
        return steps;
    };
    VideoMakerGeneric vlog(VideoType::Vlog, ChannelDAO::getChannel()->Id, engine().vidstar->GetID());
    CHECK(stepsOf(vlog) == std::vector{Recording, Thinking, Editing});
    CHECK(stepsOf(*OfNewestGame(VideoType::Gameplay)) == std::vector{Thinking, Recording, Editing});
}

TEST_CASE("a video that is saved and loaded at any step online is paid exactly once") {
    for (const Step saved :
         {Step::Rendering, Step::Uploading, Step::Comments, Step::Published, Step::Ended, Step::Reward}) {
        CAPTURE(platform::NameOf(saved));
        GamingChannel game;
        const auto first = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
        const auto tick = [&](VideoMaker& video) {
            video.UpdateCurrentState(game.engine().current_day += .01f, .01f);
        };
        Loader::ActualScene = Escenario::Disco;  // away from home, the reward waits
        for (int hour = 0; hour < 600 && first->status != saved; ++hour) tick(*first);
        if (saved == Step::Reward) first->status = saved;  // as while the reward flies to the HUD
        REQUIRE(first->status == saved);
        Loader::ActualScene = Escenario::Casa1;
        const std::int64_t id = first->data->Id;

        const Engine::Video video = game.Reload().shared_from_this();
        for (int hour = 0; hour < 600; ++hour) {
            tick(*video);
            if (video->status == Step::Ended) video->NextStep();
        }
        video->NextStep();
        video->RewardAndEndUploading();
        game.GoOnFrom(game.Save());
        game.Run(.1f);

        const DAO::Video& row = *DAOExcel::Video->getByid(id);
        CHECK(row.Status == int(Step::Finish));
        CHECK(row.Views > 100);
        CHECK(ChannelDAO::getChannel()->Views == row.Views);
        CHECK(ChannelDAO::getChannel()->Num_videos == 1);
        CHECK(VideoComments::GetVideoComments(id).size() == 5);
        CHECK(game.engine().videoMaker.empty());
    }
}

TEST_CASE("an upload counts for the week's goal once it is online") {
    constexpr std::int64_t gameplays = 14;
    GamingChannel game;
    MissionDAO::CreateMissionFromData(MissionDAO::GetMissionData(gameplays));
    Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    VideoMaker& video = game.Reload();
    CHECK(MissionDAO::GetActiveMissions().front()->Progress == 0);
    game.RunTo(video, Step::Published);
    CHECK(MissionDAO::GetActiveMissions().front()->Progress == 1);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "a video that made itself is published as its result was, also after loading") {
    const auto video = OfNewestGame(VideoType::Gameplay);
    engine().videoMaker.push_back(video);
    SetUp(*video);
    video->data->Automatic = 1;
    while (video->status != Step::Pending) video->NextStep();
    const auto result = [](const DAO::Video& row) {
        return std::tuple(row.Absolute_score, row.Score_script, row.Score_acting, row.Score_audio,
                          row.Score_edition);
    };
    const auto made = result(*video->data);
    REQUIRE(std::get<0>(made) > 0);
    VideoMaker& loaded = Reload();
    loaded.NextStep();
    CHECK(result(*loaded.data) == made);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "a video online goes on in the next scene where it was, for whoever holds it") {
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    const std::vector<Engine::Video> onlyThis{video};
    const auto remarks = video->videoComments->generated_comments;
    REQUIRE_FALSE(remarks.empty());
    engine().LoadVideos();
    CHECK(engine().videoMaker == onlyThis);
    CHECK(video->videoComments->generated_comments == remarks);

    RunTo(*video, Step::Published);
    Run(.03f);
    const std::string curve = video->views_graf->ToString();
    engine().LoadVideos();
    CHECK(engine().videoMaker == onlyThis);
    CHECK(video->status == Step::Published);
    CHECK(video->views_graf->ToString() == curve);
}

TEST_CASE_FIXTURE(GamingChannel, "a deleted video isn't stored again by a post that promotes it") {
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    RunTo(*video, Step::Published);
    video->GiveStrike(1);
    REQUIRE(Strikes::Delete(*video->data));
    video->Promote(1, 20);
    CHECK(DAOExcel::Video->size() == 0);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "a video online keeps its score in the next scene and after loading, at any level") {
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    RunTo(*video, Step::Published);
    const float score = video->PercentualScore();
    REQUIRE(score > 0);
    engine().vidstar->ForceMaxLevel(9);
    CHECK(video->getPercentualScore() < score);  // so good a video is less at a higher level
    engine().LoadVideos();
    CHECK(engine().videoMaker.front()->PercentualScore() == score);
    CHECK(Reload().PercentualScore() == doctest::Approx(score));
}

TEST_CASE_FIXTURE(GamingChannel, "what people think of a video's subject outlasts a save during the upload") {
    const auto first = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    const std::size_t remarks = first->videoComments->generated_comments.size();
    REQUIRE(remarks > 0);
    VideoMaker& video = Reload();
    CHECK(video.videoComments->generated_comments.size() == remarks);
    RunTo(video, Step::Published);
    CHECK(VideoComments::GetVideoComments(video.data->Id).size() == 5);
    CHECK(DAOExcel::Video_comment->size() == 5);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "nobody writes what stands under this video already, or under the last ones") {
    const auto online = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    RunTo(*online, Step::Published);
    const auto uploading = Sent(Edited(OfNewestGame(VideoType::Review))),
               video = OfNewestGame(VideoType::Gameplay);
    REQUIRE_FALSE(uploading->videoComments->generated_comments.empty());
    std::set<std::string> said;
    for (const DAO::Video_comment* comment : DAOExcel::Video_comment->fill()) {
        said.insert(comment->Comment);
        const std::size_t kind = comment->Comment.find_last_not_of("0123456789") + 1;
        for (int people = 0; people < 3; ++people)
            video->videoComments->Say(comment->Comment.substr(0, kind), 6, 1);
    }
    for (const DAO::Video_comment* comment : video->videoComments->generated_comments)
        CHECK_MESSAGE(said.insert(comment->Comment).second, comment->Comment);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "a half-cut video keeps its clips in their order, however often it is saved") {
    const auto begun = Edited(OfNewestGame(VideoType::Gameplay));
    AddClip(*begun);
    AddClip(*begun);
    const auto pointsOf = [](const VideoMaker& video) {
        std::vector<int> points;
        for (const auto& clip : video.clips) points.push_back(int(clip->Skill_points));
        return points;
    };
    for (int i = 0; i < 4; ++i) begun->clips[std::size_t(i)]->Skill_points = i;
    begun->SetCut({{2, 0, 3}, {}});
    for (int saves = 1; saves <= 3; ++saves) {
        CAPTURE(saves);
        VideoMaker& video = Reload();
        CHECK(pointsOf(video) == std::vector{0, 1, 2, 3});
        CHECK(video.GetCut().clips == std::vector{2, 0, 3});
        engine().save({});  // like an automatic save
    }
}

TEST_CASE_FIXTURE(GamingChannel, "what was filmed on an evening out doesn't replace the video left at home") {
    const auto left = Edited(OfNewestGame(VideoType::Gameplay)), filmed = OfNewestGame(VideoType::Review);
    filmed->NextStep();
    engine().pendingWorkingVideoMaker = filmed;
    Loader::ActualScene = Escenario::Casa1;
    engine().LoadVideos();
    CHECK(engine().videoMaker == std::vector<Engine::Video>{left, filmed});
    engine().CancelVideo(filmed);
    engine().LoadVideos();
    CHECK(engine().videoMaker == std::vector<Engine::Video>{left});
}

TEST_CASE_FIXTURE(GamingChannel,
                  "loading doesn't end a video that is older than a day; four silent hours do") {
    const auto first = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    RunTo(*first, Step::Published);
    Run(.2f);
    first->data->Video_age = 1.2f;
    VideoMaker& video = Reload();
    const auto kept = video.shared_from_this();
    CHECK(video.progress_values == first->progress_values);
    Run(.2f);
    CHECK(video.status == Step::Published);

    video.promote = 0;  // so no strangers watch it, and the channel has no fans
    Run(.4f);
    CHECK(kept->status > Step::Published);
    CHECK(kept->views_graf->current_value > 1);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "promotion brings more the more one posts, never costs views, and is for once") {
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    const float score = video->PercentualScore();
    ChannelDAO::getChannel()->PublicationDesire = 90;
    video->Promote(2, 20);
    CHECK(video->promote == doctest::Approx(1.4f + .2f * score));
    ChannelDAO::getChannel()->PublicationDesire = 50;
    video->Promote(2, 20);
    CHECK(video->promote == doctest::Approx(1.2f + .1f * score));
    ChannelDAO::getChannel()->PublicationDesire = 5;
    video->Promote(0, 5);
    CHECK(video->promote == doctest::Approx(1.01f + .01f * score));
    CHECK_FALSE(Reload().isPromobable);
}

TEST_CASE_FIXTURE(GamingChannel, "a month counts what has ended in it, though the pay is still on its way") {
    RunUntil(89.9f, 5);
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    NetworkDAO::InternalJoinNetwork(channel, engine().vidstar->GetID(), 1);
    DAO::Network_user& member = *NetworkDAO::GetNetworkChannel(channel);
    member.Join_date = 0;
    const DAO::Network& network = *NetworkDAO::GetNetwork(1);
    REQUIRE(NetworkDAO::NetworkCondition(&network) == 0);  // it wants views in March
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    video->data->Views = network.Cond_views_month;
    video->UpdateEndedState(engine().current_day);
    video->data->Money = 1000;
    engine().current_house = 3;
    engine().savegameData->Unpayed = 1;
    engine().SetMoney(0);

    RunUntil(90.1f, 5);
    CHECK(engine().savegameData->Unpayed == 0);
    CHECK(member.Banned == 0);
    video->NextStep();
    video->NextStep();
    CHECK(engine().Money() == 50);
    CHECK(member.Month_views == 0);
}

TEST_CASE_FIXTURE(GamingChannel, "a network pays more also for videos that are online when one joins it") {
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    RunTo(*video, Step::Published);
    video->data->Views = 1'000'000;
    const float alone = video->AdMoney();
    NetworkDAO::InternalJoinNetwork(ChannelDAO::getChannel()->Id, engine().vidstar->GetID(), 1);
    video->CalculateVideoMoney();
    CHECK(video->AdMoney() == doctest::Approx(ChannelDAO::GetCPM() * alone).epsilon(.01));
    CHECK(video->AdMoney() > 1.2f * alone);
}

TEST_CASE_FIXTURE(GamingChannel,
                  "a channel gets three strikes at most, and an open one costs the pay but not the views") {
    std::vector<Engine::Video> videos;
    for (int i = 0; i < 4; ++i) {
        videos.push_back(Sent(Edited(OfNewestGame(VideoType::Gameplay))));
        videos.back()->GiveStrike(1);
        videos.back()->GiveStrike(1);
    }
    CHECK(ChannelDAO::num_strikes == 3);
    VideoMaker& spared = *videos.back();
    CHECK(spared.data->Strike == 0);

    DAO::Channel& channel = *ChannelDAO::getChannel();
    NetworkDAO::InternalJoinNetwork(channel.Id, engine().vidstar->GetID(), 1);
    ChannelDAO::total_subscribers = 100'000;  // so many that its videos earn money
    spared.data->Views = 1'000'000;
    spared.UpdateEndedState(engine().current_day);
    REQUIRE(spared.data->Money > 0);
    CHECK(NetworkDAO::GetNetworkChannel(channel.Id)->Month_views == 1'000'000);
    CHECK(NetworkDAO::GetNetworkChannel(channel.Id)->Month_money == 0);

    const float money = engine().Money();
    spared.data->Money = 50, spared.data->Views = 900, spared.data->Subscribers = 901;
    spared.status = Step::Reward;
    spared.NextStep();
    CHECK(engine().Money() == money);
    CHECK(ChannelDAO::getChannel()->Views == 900);
    CHECK(ChannelDAO::getChannel()->Subscribers == 0);  // 901 from 900 views are an error, so none count
}

TEST_CASE("how much people want a kind of video depends on the game's age and on what was made of it") {
    using enum VideoType;
    const struct {
        VideoType type;
        float age;
        std::vector<std::pair<VideoType, int>> before;
        float interest;
        const char* comment;
    } cases[] = {
        {Gameplay, 5, {}, 70, "comment_good_too_few_gameplays_"},
        {Gameplay, 5, {{Gameplay, 9}}, 10, "comment_bad_too_much_gameplays_"},
        {FirstImpressions, 0, {}, 100, "comment_good_juego_recien_lanzado_"},
        {FirstImpressions, 22, {}, 10, "comment_bad_juego_recien_lanzado_"},
        {FirstImpressions, 0, {{FirstImpressions, 1}}, 0, "comment_bad_primeras_imprs_otros_videos_"},
        {Review, 9, {}, 40, "comment_bad_review_too_few_gameplays_"},
        {Review, 9, {{FirstImpressions, 1}, {Review, 1}}, 20, "comment_bad_review_del_juego_ya_hecha_"},
        {Tutorial, 9, {{Gameplay, 5}}, 120, "comment_good_too_few_tutorials_"},
        {Live_GamingWFriends, 9, {}, 100, "comment_good_too_few_gameplays_"},
        {Proeza, 200, {{Tutorial, 2}}, 100, "comment_good_proeza_game_life_"},
        {Proeza, 200, {}, 60, "comment_bad_proeza_no_tutorials_"},
    };
    for (const auto& one : cases) {
        CAPTURE(one.comment);
        GamingChannel game;
        NewestGame().Launch_date = game.engine().current_day - one.age;
        for (const auto& [type, count] : one.before) game.Made(type, count);
        const auto video = OfNewestGame(one.type);
        CHECK(video->getInterestSpecific() == doctest::Approx(one.interest));
        const DAO::Video_comment& said = *video->videoComments->generated_comments.back();
        CHECK(said.Comment.starts_with(one.comment));
        CHECK(said.Param2 == NewestGame().Name);
        CHECK(said.Is_interest == 1);
    }
}

TEST_CASE("people get used to vlogs slowly, and not to two within a month") {
    struct Case {
        int before;  // earlier vlogs
        float daysAgo, interest;
        std::ptrdiff_t blame;
    };
    for (const auto& [before, daysAgo, interest, blame] :
         {Case{0, 0, 20, 1}, {5, 40, 25, 0}, {5, 10, 20, 1}, {16, 40, 80, 0}}) {
        CAPTURE(before);
        GamingChannel game;
        const auto film = [&] {
            return std::make_shared<VideoMakerGeneric>(VideoType::Vlog, ChannelDAO::getChannel()->Id,
                                                       game.engine().vidstar->GetID());
        };
        for (int i = 0; i < before; ++i) {
            const auto last = film();
            SetUp(*last);
            last->data->Publish_date = game.engine().current_day - daysAgo;
            last->status = Step::Finish;
            last->Save();
        }
        const auto vlog = film();
        ChannelDAO::getChannel()->Status = 50;
        vlog->getVideoTreding();
        CHECK(vlog->data->Trending_video_type == interest);
        CHECK(std::ranges::count_if(vlog->videoComments->generated_comments,
                                    [](const auto* said) { return said->Karma < 0; }) == blame);
    }
}

TEST_CASE_FIXTURE(GamingChannel, "viewers see how tired the star was while filming, not while setting up") {
    VidstarController& star = *engine().vidstar;
    const auto saysTired = [&](float filming, float atHome) {
        const auto vlog =
            std::make_shared<VideoMakerGeneric>(VideoType::Vlog, ChannelDAO::getChannel()->Id, star.GetID());
        engine().videoMaker.push_back(vlog);
        star.data->Energy = star.data->Hunger = filming;
        SetUp(*vlog);
        vlog->NextStep();
        AddClip(*vlog);
        vlog->NextStep();
        star.data->Energy = star.data->Hunger = atHome;
        SetUp(*vlog);
        vlog->NextStep();
        vlog->calculateEditionScore(vlog->clips, {});
        Sent(vlog);
        return vlog->data->Energy_points <= 59;
    };
    CHECK_FALSE(saysTired(100, 10));
    CHECK(saysTired(10, 100));
}

TEST_CASE_FIXTURE(GamingChannel, "the subscribers that a video brings follow its votes, views and maker") {
    const auto video = Sent(Edited(OfNewestGame(VideoType::Gameplay)));
    RunTo(*video, Step::Published);
    DAO::Video& row = *video->data;
    const auto subscribersIf = [&](float likes) {
        row.Like_ratio = likes;
        row.Views_organic = 100'000;
        video->UpdateCurrentState(engine().current_day, 0);
        return std::int64_t(row.Subscribers);
    };
    const std::int64_t won = subscribersIf(.8f);
    REQUIRE(won > 0);
    CHECK(subscribersIf(.3f) < 0);
    engine().vidstar->data->Main_level = 9;
    CHECK(subscribersIf(.8f) < won);
}

TEST_CASE_FIXTURE(GamingChannel, "people tire only of a game that they have seen before") {
    const auto isTiring = [] {
        const auto video = OfNewestGame(VideoType::Tutorial);
        video->getVideoTreding();
        return std::ranges::any_of(
            video->videoComments->generated_comments, [](const DAO::Video_comment* comment) {
                return comment->Comment.starts_with("comment_bad_number_videos_music_");
            });
    };
    CHECK_FALSE(isTiring());
    Made(VideoType::Tutorial, 9);
    CHECK(isTiring());
}

TEST_CASE_FIXTURE(GamingChannel, "the shelf marks only what the player has noted, and what is true") {
    using enum VideoRules::Reason;
    const auto mark = [](VideoType type) {
        return VideoMakerGaming::getVideoComboAdequation(type, NewestGame().Id);
    };
    const auto note = [](VideoRules::Reason reason, int karma) {
        ChannelDAO::addHint(int(reason), karma, 1);
    };
    NewestGame().Launch_date = engine().current_day;
    CHECK(mark(VideoType::FirstImpressions) == 0);
    note(VideoTypeAdecuationFirstImpressionsGameLife, 2);
    CHECK(mark(VideoType::FirstImpressions) == 2);
    note(VideoTypeAdecuationReviewNumGameplays, -1);
    CHECK(mark(VideoType::Review) == -1);

    Made(VideoType::FirstImpressions, 1);
    CHECK(mark(VideoType::Review) == 0);
    CHECK(mark(VideoType::FirstImpressions) == 0);  // no longer marked as good after the first one
    note(VideoTypeAdecuationFirstImpressionsNumVideos, -1);
    CHECK(mark(VideoType::FirstImpressions) == -1);
}

TEST_CASE_FIXTURE(GamingChannel, "the shelf calls a game of yesterday too old for a first look") {
    NewestGame().Launch_date = engine().current_day - 30;
    ChannelDAO::addHint(int(VideoRules::Reason::VideoTypeAdecuationFirstImpressionsGameLife), -1, 1);
    CHECK(VideoMakerGaming::getVideoComboAdequation(VideoType::FirstImpressions, NewestGame().Id) == -1);
}

TEST_CASE_FIXTURE(GamingChannel, "who owns more cards than a deck holds keeps a full deck") {
    for (const DAO::Action_card* card : CardsDAO::InitializeCards())
        CardsDAO::rewardCard(Engine::savegame, card->Id, true);
    for (int scene = 0; scene < 3; ++scene) CardsDAO::checkActiveCards();
    CHECK(std::ranges::count(CardsDAO::actionCardsOwneds, 1, &DAO::Action_card_owned::Active) == 24);
}

TEST_CASE_FIXTURE(
    GamingChannel,
    "a game sells for a quarter, unless it is the last own one to play or a teammate films it") {
    DAO::Gaming_game& first = NewestGame();
    const auto sell = [&] { return Resale::Of({SellType::VideoGame, first.Id})->Sell(); };
    const auto video = Edited(OfNewestGame(VideoType::Gameplay));
    const auto onSale = GamingGameLibraryDAO::GetNotOwnedGames();
    const std::int64_t other = onSale.front()->Id;
    GamingGamesOwnedDAO::AddPurchasedGame(other, PuchaseState::Delivering);
    GamingGamesOwnedDAO::AddPurchasedGame(onSale.back()->Id, PuchaseState::Purchased, true);  // lent
    CHECK(sell() == "cannot_sell_your_last_game");
    GamingGamesOwnedDAO::setGameOwnedState(other, PuchaseState::Purchased);
    CHECK(sell() == "cannot_sell_your_last_playable_game");
    GamingPlatformDAO::PurchaseConsoleImmeadiate(onSale.front()->Id_platform, 0);
    video->data->Automatic = 1;
    CHECK(sell() == "cannot_sell_used_item");

    video->data->Automatic = 0;
    first.Price = 14;
    const float money = engine().Money();
    CHECK(sell().empty());
    CHECK(engine().Money() == money + 4);
    CHECK_FALSE(Resale::Of({SellType::VideoGame, first.Id}));
    RunTo(*Sent(video), Step::Published);  // the video of a sold game goes on
}

TEST_CASE_FIXTURE(GamingChannel,
                  "a lent game goes back with its video, shown on the HUD or not, paid or deleted") {
    using DAOs = GamingGamesOwnedDAO;
    for (const bool isDeleted : {false, true}) {
        CAPTURE(isDeleted);
        DAO::Gaming_game& lent = *GamingGameLibraryDAO::GetNotOwnedGames().front();
        DAOs::AddPurchasedGame(lent.Id, PuchaseState::Purchased, true);
        const auto video = Sent(Edited(std::make_shared<VideoMakerGaming>(
            VideoType::Gameplay, ChannelDAO::getChannel()->Id, engine().vidstar->GetID(), &lent)));
        CHECK(DAOs::isGameOwned(lent.Id) == PuchaseState::Purchased);
        video->GiveStrike(1);
        if (isDeleted)
            CHECK(Strikes::Delete(*video->data));
        else
            video->status = Step::Reward, video->NextStep();
        CHECK(DAOs::isGameOwned(lent.Id) == PuchaseState::NotOwned);
    }
}

TEST_SUITE_END();
