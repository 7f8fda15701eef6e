// What people write on the wall every day: influencers about their videos, fans, networks and gossips.
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Social_network.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/system/Coding.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/FileCacheManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/PostPlan.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using platform::Random;
using Follower = platform::Ref<VidstarController>;

// ---- Influencers show the cover of a new video.

static PostPlan TrendingPlan() {
    // Shared by the four kinds of influencer posts, which read only the number of texts and the
    // weight from it.
    return PostPlan::Of("influencer", "social_influencer_trending", {0, 0, 0});
}

// Null if nobody follows the player, so callers must test the author before they use it.
static Follower AnyFollower(const SocialNetworkDAO& wall) {
    const auto& friends = wall.friendList;
    return friends.empty() ? nullptr : friends[Random::Shared().Index(friends.size())].vidstar;
}

// An empty list gives AllVideoTypes, because there is no index to draw from.
static VideoType AnyOf(const std::vector<VideoType>& types) {
    return types.empty() ? VideoType::AllVideoTypes : types[Random::Shared().Index(types.size())];
}

// Writes the post at once, because painting its cover takes time. Returns the callback that stores the cover.
static auto PostWithCover(const Follower& author, const std::string& text, std::int64_t weight) {
    const Engine& engine = *Engine::Get();
    // Passes no image, so the post is saved without a Photo_id and gets one just below.
    // CreateNewRow returns a row on every path, which is why the result is used without a test.
    DAO::Social_network& post = *engine.socialNetworkDAO->CreateNewRow(author->GetID(), text, {}, weight,
                                                                       Socialmedia_Type::influencer);
    // Name the cover by the text, because another post may get the same id after an older save is loaded.
    post.Photo_id =
        platform::Join("cover_", Engine::savegame, '_', author->GetID(), '_', platform::Md5(post.Message));
    // The callback keeps a copy of the name and not the post, which UnFollowFB may delete before
    // the cover is ready.
    return [name = SocialNetworkDAO::PhotoName(post),
            game = Engine::Get()](std::shared_ptr<platform::Picture> cover) {
        // If no cover arrives, nothing is stored and the post stays on the wall with its text.
        if (game && cover) FileCacheManager::SetPhoto("social", name, cover, true);
    };
}

template <class Row>
static const Row* AnyOnSale(const auto& store, float today) {
    std::vector<const Row*> onSale;
    // Both ends count: a row launched on day 10 and retired on day 20 can still be chosen at
    // exactly 20. Null means that nothing is on sale.
    for (const Row* row : store.fill())
        if (row->Launch_date <= today && today <= row->Retire_date) onSale.push_back(row);
    return onSale.empty() ? nullptr : onSale[Random::Shared().Index(onSale.size())];
}

// Returns whether a post was written. Channel types without a case of their own never get one.
bool SocialNetworkDAO::tweetInfluencers(ChannelType type) {
    switch (type) {
        case ChannelType::Gaming:
            return tweetInfluencersGaming();
        case ChannelType::Moda:
            return tweetInfluencersModa();
        case ChannelType::Cocina:
            return tweetInfluencersCocina();
        case ChannelType::Music:
            return tweetInfluencersMusic();
        default:
            return false;
    }
}

bool SocialNetworkDAO::tweetInfluencersGaming() {
    const PostPlan plan = TrendingPlan();
    const Follower author = AnyFollower(*this);
    // Without an author no game is looked for, so the one test below covers both a missing author
    // and an empty shop.
    const auto* game =
        author ? AnyOnSale<DAO::Gaming_game>(*DAOExcel::Gaming_game, engineRef.current_day) : nullptr;
    if (!game) return false;
    // PostWithCover runs while the arguments are evaluated, so the post is on the wall before the
    // cover is begun. Every reason to give up has to be tested above this call.
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
        author.Get(), *game, AnyOf(VideoMaker::GamingVideoTypes),
        PostWithCover(author,
                      LocaleManager::getLiteral(Numbered("social_influencer_trending_gaming_", plan.texts),
                                                "game", game->Name),
                      plan.weight),
        VideoCaratulaGenerator::LookOf(*author));
    return true;
}

bool SocialNetworkDAO::tweetInfluencersMusic() {
    const PostPlan plan = TrendingPlan();
    const Follower author = AnyFollower(*this);
    const auto* song =
        author ? AnyOnSale<DAO::Music_song>(*DAOExcel::Music_song, engineRef.current_day) : nullptr;
    // Leaves before PostWithCover, so a failed try puts no post on the wall.
    if (!song) return false;
    const auto instrument = InstrumentDAO::GetInstrument(MathFuncs::RandomRange(0, 30));
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
        author.Get(), *song, instrument, AnyOf(VideoMaker::MusicVideoTypes),
        PostWithCover(author,
                      LocaleManager::getLiteral(Numbered("social_influencer_trending_music_", plan.texts),
                                                "song", song->Name),
                      plan.weight),
        VideoCaratulaGenerator::LookOf(*author));
    return true;
}

// Takes the same steps as for games, with a recipe on sale today in place of the game.
bool SocialNetworkDAO::tweetInfluencersCocina() {
    const PostPlan plan = TrendingPlan();
    const Follower author = AnyFollower(*this);
    const auto* recipe =
        author ? AnyOnSale<DAO::Cocina_receta>(*DAOExcel::Cocina_receta, engineRef.current_day) : nullptr;
    if (!recipe) return false;
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
        author.Get(), *recipe, AnyOf(VideoMaker::CocinaVideoTypes),
        PostWithCover(author,
                      LocaleManager::getLiteral(Numbered("social_influencer_trending_cooking_", plan.texts),
                                                "recipe", recipe->Name),
                      plan.weight),
        VideoCaratulaGenerator::LookOf(*author));
    return true;
}

// Half of the posts are about a garment, half about the whole outfit.
static std::string FashionText(int count) {
    // The texts are split evenly between the two stems. With 10 texts, a draw below 5 takes one of
    // cloth_1 to cloth_5, any other one of set_1 to set_5. With one text or none, half is 0, so
    // the outfit is always chosen, and the lower limit of 1 leads to set_1.
    const int half = count / 2;
    const bool isGarment = MathFuncs::RandomRange(0, std::max(count, 1)) < half;
    return Numbered(platform::Join("social_influencer_trending_moda_", isGarment ? "cloth_" : "set_"),
                    std::max(half, 1));
}

bool SocialNetworkDAO::tweetInfluencersModa() {
    const PostPlan plan = TrendingPlan();
    const Follower author = AnyFollower(*this);
    // Outfits are filtered by launch date only, so old ones can still be shown. Those without a
    // name are left out, because the text has to mention it.
    std::vector<const DAO::Moda_set*> sets;
    for (const DAO::Moda_set* row : DAOExcel::Moda_set->fill())
        if (row->Launch_date <= engineRef.current_day && !row->Name.empty()) sets.push_back(row);
    // Must come before the draw, which needs at least one outfit, and before the post is written.
    if (!author || sets.empty()) return false;
    const DAO::Moda_set& set = *sets[Random::Shared().Index(sets.size())];
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
        author.Get(), set, AnyOf(VideoMaker::ModaVideoTypes),
        PostWithCover(author, LocaleManager::getLiteral(FashionText(plan.texts), "set", set.Name),
                      plan.weight),
        VideoCaratulaGenerator::LookOf(*author));
    return true;
}

// ---- Fans say what they miss, or that all is well.

void SocialNetworkDAO::tweetFans() {
    const DAO::Channel* channel = ChannelDAO::getChannel();
    if (!channel) return;
    // The author is drawn anew for each post, so several complaints of one day may come from
    // different followers. Without followers nothing is written.
    const auto post = [&](std::string_view stem, const PostPlan& plan) {
        if (const Follower author = AnyFollower(*this))
            CreateNewRow(
                author->GetID(),
                LocaleManager::getLiteral(Numbered(stem, plan.texts), "name", engineRef.vidstar->name()), {},
                plan.weight, Socialmedia_Type::fan);
    };
    const float bad = DAOExcel::Game_balance->socialmedia_fan_moral_bad->Value,
                good = DAOExcel::Game_balance->socialmedia_fan_moral_good->Value;
    const PostPlan complaint = PostPlan::Of("fan", "social_fan_moral_bad", {0, 0, 0});
    // The three desires are tested one by one, so a single call can write up to three complaints.
    if (channel->ContentDesire < bad) post("social_fan_moral_bad_content_", complaint);
    if (channel->ExposureDesire < bad) post("social_fan_moral_bad_exposure_", complaint);
    if (channel->PublicationDesire < bad) post("social_fan_moral_bad_publication_", complaint);

    // The result is a pair of copies and doesn't refer to the temporary list.
    const auto [worst, best] =
        std::minmax({channel->ContentDesire, channel->ExposureDesire, channel->PublicationDesire});
    // Praise needs all three desires at or above bad, so it never appears together with a
    // complaint. Say bad is 30 and good 70: 35, 50 and 80 bring praise, 25, 50 and 80 one
    // complaint, and 35, 50 and 60 nothing.
    if (worst >= bad && best > good)
        post("social_fan_moral_good_", PostPlan::Of("fan", "social_fan_moral_good", {0, 0, 0}));
}

// ---- Networks welcome new members, gossips talk about others.

void SocialNetworkDAO::tweetNetwork() {
    // Without a row in the table there are still up to 5 posts of weight 70. The number of texts
    // isn't used, because Tell counts them itself.
    const PostPlan plan = PostPlan::Of("network", "social_network_hired", {5, 0, 70});
    std::vector<DAO::Network_user*> members;
    // The limit of seven days matches the one in CreateNewRowNetwork: a welcome carries the date
    // of joining, so one for an older member would be deleted as soon as it is written.
    for (DAO::Network_user* row : DAOExcel::Network_user->fill())
        if (row->Id_savegame == Engine::savegame && !row->Banned &&
            row->Join_date >= engineRef.current_day - 7 && row->Id_vidstar != engineRef.vidstar->GetID() &&
            DAOExcel::Network->getByid(row->Id_network))
            members.push_back(row);
    // Newest members come first, so that the cut below drops those who joined longest ago.
    std::ranges::sort(members, std::greater(), &DAO::Network_user::Join_date);
    // The smaller of the two sizes is taken because a larger one would fill the list with null
    // pointers. The inner max keeps the upper bound of the draw above 1 even if the plan allows no
    // posts.
    members.resize(
        std::min(members.size(), std::size_t(MathFuncs::RandomRange(1, std::max(plan.posts, 1) + 1))));
    // The 0 marks a welcome. Members who were welcomed on an earlier day come up again here, and
    // CreateNewRowNetwork turns them away.
    for (const DAO::Network_user* member : members)
        CreateNewRowNetwork(*member, "social_network_hired", plan.weight, Socialmedia_Type::network, 0);
}

// One follower gossips about another person. Only the weight comes from the table; the number of
// texts is the constant. As the type is Unknown, the post shows on the page of all posts and,
// through its author, on the friends page.
void SocialNetworkDAO::tweetLore() {
    const Follower author = AnyFollower(*this);
    if (!author) return;
    if (const auto other = VidstarDAO::GetRandomOtherVidstar(author->GetID()))
        CreateNewRow(author->GetID(),
                     LocaleManager::getLiteral(Numbered("social_fan_lore_generic_", num_random_messages),
                                               "name_other", other->Name),
                     {}, PostPlan::Of("fan", "social_fan_lore", {0, 0, 0}).weight, Socialmedia_Type::Unknown);
}
