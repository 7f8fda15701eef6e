// What a script can ask for to have a channel with a past. Settings are applied in the given order.
//     later=400     so many days have passed
//     history=400   for so many days, a video and its figures on each (give `games` first)
//     online=1      so many videos have just gone out
//     news=4        so many notifications, which stay until they are closed
//     strikes=2     the newest videos have so many strikes
//     promoter=1    the player can promote videos
//     phone=2       the player owns this phone, a number of TechnologyDAO::EMobiles
//     followers=5   so many good friends follow the player; no follower refuses anything
//     wall=10       the phone's wall has posts of so many days
//     sponsors=3    up to four companies that know the player, each a rank better than the one before
//     extreme=1     the longest names and highest numbers, to see whether they fit
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Channel_stats.h"
#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Savegame.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "platform/core/Random.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/video/VideoTitle.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"

using namespace platform;
using DAO::DAOExcel;
using PreparedGame::Setting;

namespace {

std::shared_ptr<VideoMaker> NewVideo(const Engine& engine, std::size_t number) {
    constexpr VideoType types[] = {VideoType::Gameplay, VideoType::Review, VideoType::Game_Unboxing};
    const auto games = GamingGameLibraryDAO::GetOwnedGames(0);
    if (games.empty()) throw std::runtime_error("videos need games: say games=3 before");
    auto video =
        std::make_shared<VideoMakerGaming>(types[number % std::size(types)], ChannelDAO::getChannel()->Id,
                                           engine.vidstar->GetID(), games[number % games.size()]);
    video->CreateVideo(1, 0, 1, 1, 1, 0);
    DAO::Video& row = *video->data;
    row.Title = ProposeTitle(*video);
    row.Total_score_contents = row.Total_score_quality = row.Total_score_edition = 40;
    row.Interest = row.Trending_video_type = Random::Shared().Range(35.f, 95.f);
    row.Starting_trending_1 = Random::Shared().Range(10, 60);
    row.Starting_trending_2 = Random::Shared().Range(10, 60);
    return video;
}

void AddOldVideo(const Engine& engine, DAO::Channel& channel, int day, std::int64_t subscribers) {
    const auto video = NewVideo(engine, std::size_t(day));
    DAO::Video& row = *video->data;
    row.Publish_date = float(day) + .5f;
    row.Video_age = VideoMaker::default_video_life_time;
    row.Views = std::int64_t(float(subscribers + 40) * row.Interest / 50);
    row.Subscribers = row.Views / 60;
    row.Likes = row.Views / 12;
    row.Dislikes = row.Views / 150;
    row.Money = float(row.Views) / 200;
    video->status = VideoMaker::EState::Finish;
    video->Save();
    channel.Views += row.Views;
}

void AddHistory(Engine& engine, double days) {
    DAO::Channel& channel = *ChannelDAO::getChannel();
    const int today = int(engine.current_day), first = std::max(today - int(days), 1);
    for (int day = first; day < today; ++day) {
        const double part = double(day - first) / (today - first);
        DAO::Channel_stats& night = *DAOExcel::Channel_stats->New();
        night.Id_channel = channel.Id;
        night.Day = day;
        night.Subs =
            std::int64_t(double(channel.Subscribers) * part * part * (1 + .06 * std::sin(part * 22)));
        AddOldVideo(engine, channel, day, night.Subs);
        night.Views = channel.Views;
        night.Save();
    }
    // The more subscribers the player has, the larger the other channels get.
    for (DAO::Channel* rival : ChannelDAO::getOthersChannelsList()) {
        const std::int64_t times = 1 + channel.Subscribers / 2500;
        rival->Subscribers *= times;
        rival->Views *= times;
    }
    ChannelDAO::total_views = channel.Views;
    channel.Seriuous4 = channel.Know3 = channel.Age1 = channel.Subscribers / 2;
    channel.Seriuous1 = channel.Know2 = channel.Age0 = channel.Subscribers - channel.Age1;
}

const Setting later(
    "later", [](Engine& engine, double days) { engine.savegameData->Current_date += float(days); },
    Setting::BeforeManagers);
const Setting history("history", AddHistory);
const Setting online("online", [](Engine& engine, double count) {
    for (std::size_t i = 0; i < std::size_t(count); ++i) {
        const auto video = engine.videoMaker.emplace_back(NewVideo(engine, i));
        video->status = VideoMaker::EState::Uploading;
        video->UpdateUploadingState(engine.current_day, 1);
        video->NextStep();
        video->Save();
    }
});
const Setting news("news", [](Engine&, double count) {
    PreparedGame::OnceTheHouseIsReady([count](Game&) {
        for (int i = 0; i < int(count); ++i) {
            News one(i % 2 ? News::EType::MONEY : News::EType::NEW_PRODUCT_ARRIVE);
            one.title = LocaleManager::getLiteral("_notification_product_house_title");
            one.des = LocaleManager::getLiteral("_notification_product_house_desc", "name",
                                                LocaleManager::getLiteral("pc_mobile_name_1"));
            one.color = i % 2 ? News::eventcolor::red : News::eventcolor::blue;
            one.waitTime = 0;
            Ui::Tell(std::move(one));
        }
    });
});
const Setting strikes("strikes", [](Engine&, double count) {
    for (DAO::Video* video : VideoMaker::GetVideosDone(ChannelDAO::getChannel()->Id, int(count))) {
        video->Strike = 1;
        video->Copyright = 3;
        ++ChannelDAO::num_strikes;
    }
});
const Setting promoter("promoter", [](Engine& engine, double) {
    engine.talentController->rankUp(int(TalentTree::TalentType::Hashtag), true);
});
const Setting phone("phone", [](Engine&, double model) {
    TechnologyDAO::AddPurchaseTech(*TechnologyDAO::GetMobile(TechnologyDAO::EMobiles(int(model))), 0, true);
});
const Setting monitor("monitor", [](Engine&, double id) {  // a row of Technology_item
    TechnologyDAO::AddPurchaseTech(*TechnologyDAO::GetTechById(std::int64_t(id)), 0, true);
});
const Setting followers("followers", [](Engine& engine, double count) {
    for (const DAO::Friend_data* row : FriendData::FindFriends(EFriendRelation::Friend))
        if (count-- > 0) engine.socialNetworkDAO->CreateNewFollower(row->Vidstar);
    for (DAO::Friend_data* row : FriendData::FriendsALL())
        if (engine.socialNetworkDAO->IsFollower(row->Vidstar)) row->Affinity = 100;
});
const Setting wall("wall", [](Engine& engine, double days) {
    for (int day = 0; day < days; ++day) engine.socialNetworkDAO->DaylyUpdate();
});
const Setting sponsors("sponsors", [](Engine&, double count) {
    for (std::size_t i = 0; i < std::size_t(count); ++i) {
        DAO::Company& company = *CompanyDAO::getUnlockedCompanyById(CompanyDAO::Companies().at(i)->Id);
        company.Unlocked = 1;
        company.Affinity = CompanyDAO::affinityLevels[i % 4] + 4;
    }
});
const Setting extreme("extreme", [](Engine&, double) {
    DAO::Channel& channel = *ChannelDAO::getChannel();
    channel.Name = "WWWWWWWWWW Whatever We Want, Whenever We Want It!!";
    channel.Views = 1'987'654'321'000;
    for (DAO::Video* video : VideoMaker::GetVideosDone(channel.Id, 1)) {
        video->Title = channel.Name + channel.Name;
        video->Views = 1'987'654'321;
        video->Subscribers = video->Likes = 98'765'432;
        video->Money = 9'876'543;
    }
});

}  // namespace
