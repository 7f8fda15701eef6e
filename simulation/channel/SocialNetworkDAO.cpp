/*
 * Stores the posts of the social wall and reads them back as a page of at most MaxRows, newest
 * first. The three posting functions fill a row through NewPost, give it likes, save it and then
 * reload the page with currentfilter, so that social_networksDAO follows the table. friendList
 * mirrors the follower rows of the running savegame; RechargeFriends has to load it before the
 * friends page or GetFollower can find the stored followers. The tables hold rows of several
 * savegames, so the queries here compare Id_savegame with Engine::savegame.
 */
#include "simulation/channel/SocialNetworkDAO.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/tables/Channel.h"
#include "data/tables/ChannelQueries.h"
#include "data/tables/Company_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Social_network.h"
#include "data/tables/Social_network_friend.h"
#include "data/tables/Socialmedia_likes_data.h"
#include "data/tables/Socialmedia_publication_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using platform::Random;

SocialNetworkDAO::SocialNetworkDAO(Engine& engine)
    : currentfilter(int(Socialmedia_Type::all)), engineRef(engine) {}

// The name is built from Photo_id, Id and the whole part of Date, so 12.7 gives 12. All three must
// be final before a picture is stored under it, or GetPhoto will look for another name.
std::string SocialNetworkDAO::PhotoName(const DAO::Social_network& post) {
    return platform::Join(post.Photo_id, post.Id, std::int64_t(post.Date));
}

SocialNetworkDAO::Image SocialNetworkDAO::GetPhoto(const DAO::Social_network& post) {
    return post.Photo_id.empty() ? nullptr : FileCacheManager::GetPhoto("social", PhotoName(post));
}

// ---- Posting.

static DAO::Social_network& NewPost(std::string message, std::int64_t weight, Socialmedia_Type type,
                                    float date) {
    // Line breaks go before the text is stored. Whoever compares texts later must therefore use
    // post.Message and not the message that was passed in.
    std::erase(message, '\n');
    std::erase(message, '\r');
    // The row comes back without a sender and unsaved. The caller sets Vidstar_id or Company_id
    // and the likes, and then calls Save.
    DAO::Social_network& post = *DAOExcel::Social_network->New();
    post.Id_savegame = Engine::savegame;
    post.Message = std::move(message);
    post.Weight = float(weight);
    post.Type = int(type);
    post.Date = date;
    return post;
}

// Raises the star's social life, unless the last post is too recent. `socialLifeIncrease` ignores the amount.
static void EnjoyPosting(Engine& engine) {
    // The player's post with the highest Id counts as the last one, whatever its type.
    const DAO::Social_network* last = nullptr;
    for (const DAO::Social_network* post : DAOExcel::Social_network->fill())
        if (post->Id_savegame == Engine::savegame && post->Vidstar_id == engine.vidstar->GetID() &&
            (!last || post->Id > last->Id))
            last = post;
    // Half a day is taken off first. A post one day old gives since 0.5 and amount 0, so nothing
    // happens; at one and a half days the amount is 10, and from two days on it is 20. Without an
    // earlier post, 2 gives the full 20.
    const float since = last ? engine.current_day - last->Date - 0.5f : 2;
    const float amount = since < 1.5f ? 20 - (1.5f - since) * 20 : 20;
    if (amount > 0) engine.vidstar->socialLifeIncrease(amount);
}

// The picture names of video covers begin with this, so that covers don't count as selfies.
static constexpr std::string_view coverOfVideo = "cover_";

// Relies on the prefix being at the very start of Photo_id. Whoever builds a Photo_id for a cover
// has to begin it with the same word.
static bool IsSelfie(const DAO::Social_network& post) {
    return !post.Photo_id.empty() && !post.Photo_id.starts_with(coverOfVideo);
}

// Writes a post of a person, the player or somebody else. Unlike the company and network versions
// it does not look for duplicates, so it always returns a row.
DAO::Link<DAO::Social_network> SocialNetworkDAO::CreateNewRow(std::int64_t vidstarId,
                                                              const std::string& message, Image image,
                                                              std::int64_t weight, Socialmedia_Type type,
                                                              bool isCover) {
    const bool isPlayer = vidstarId == engineRef.vidstar->GetID();
    // Has to run before the new post is stored. Otherwise that post would be the last one, since
    // would be -0.5 and the amount -20, and social life would never rise.
    if (isPlayer) EnjoyPosting(engineRef);
    DAO::Social_network& post = NewPost(message, weight, type, engineRef.current_day);
    post.Vidstar_id = vidstarId;
    if (image)
        post.Photo_id =
            platform::Join(isCover ? coverOfVideo : "", CalendarDate::Now().Format("dd/MM/yyyy HH:mm:ss"),
                           '_', Engine::savegame, '_', vidstarId);
    SetLikesDislikesVidstar(post);
    post.Save();
    // PhotoName reads Photo_id, Id and Date, so the picture is stored only after the row has been
    // filled and saved.
    if (image) FileCacheManager::SetPhoto("social", PhotoName(post), image, true);
    RechargeMessages(currentfilter);
    // A cover posted by the player takes the second branch, like a post in words, although
    // GetMyMessagesCount leaves out posts with a picture.
    if (isPlayer && IsSelfie(post)) {
        Tutorial::CancelPostTutorial(PostTutorial::Selfie);
        engineRef.narrativa->OnSelfieMade();
    } else if (isPlayer) {
        engineRef.narrativa->OnSocialMediaMyMessage();
    }
    engineRef.TriggerEventSocialNetworkPost(post.Id);
    return &post;
}

// Whether the wall has a post of the same day, type and sender that holds these words.
static bool IsOnTheWall(const DAO::Social_network& post, std::string_view words, float since) {
    // The words may be just a part of the other message. Empty words would match any message, so
    // callers must not pass an empty name.
    return std::ranges::any_of(DAOExcel::Social_network->fill(), [&](const DAO::Social_network* other) {
        return other->Id_savegame == Engine::savegame && other->Type == post.Type && other->Date > since &&
               other->Date == post.Date && other->Company_id == post.Company_id &&
               other->Message.find(words) != std::string::npos;
    });
}

DAO::Link<DAO::Social_network> SocialNetworkDAO::CreateNewRowCompany(std::int64_t companyId,
                                                                     const std::string& message,
                                                                     std::int64_t weight,
                                                                     Socialmedia_Type type) {
    // Id 0 stands for no company, and then nothing is written.
    if (companyId == 0) return nullptr;
    std::string text = message;
    if (const DAO::Company_data* company = CompanyDAO::GetCompanyById(companyId))
        text = platform::Replace(text, "[company_name]", CompanyDAO::GetCompanyName(company));
    DAO::Social_network& post = NewPost(text, weight, type, engineRef.current_day);
    post.Company_id = companyId;
    // The test comes after the company name was put in and line breaks were removed, because the
    // wall holds texts in that form. On a duplicate the page stays as it is.
    if (IsOnTheWall(post, post.Message, engineRef.current_day - 7)) return nullptr;
    SetLikesDislikes(post);
    post.Save();
    RechargeMessages(currentfilter);
    return &post;
}

// Returns one of the texts `key`_1, `key`_2 and so on, which all tell the same news of a member.
static std::string Tell(std::string_view key, const DAO::Network_user& member, std::string_view name) {
    // Counting starts at 1, so the remainder below never divides by zero, and it stops at the
    // first missing number. With three texts, member 7 gets 7 % 3 = 1 and so text 2. The same
    // member gets the same text each time, which lets a repeat be recognised.
    int last = 1;
    while (LocaleManager::existsLiteral(platform::Join(key, "_", last + 1))) ++last;
    const DAO::Network* network = DAOExcel::Network->getByid(member.Id_network);
    return LocaleManager::getLiteral(platform::Join(key, "_", 1 + member.Id % last), "company_name",
                                     NetworkDAO::GetNetworkName(network), "player_name", name);
}

// A date of 0 marks the welcome of a new member and is replaced by Join_date. Other news brings
// its own date.
DAO::Link<DAO::Social_network> SocialNetworkDAO::CreateNewRowNetwork(const DAO::Network_user& member,
                                                                     std::string_view textKey,
                                                                     std::int64_t weight,
                                                                     Socialmedia_Type type, float date) {
    if (member.Id_network == 0) return nullptr;
    const DAO::Vidstar* vidstar = DAOExcel::Vidstar->getByid(member.Id_vidstar);
    const std::string name = vidstar ? vidstar->Name : "";
    // News about the player makes the next getDestacados choose the featured posts again, as it
    // does so for a negative counter.
    if (member.Id_vidstar == engineRef.vidstar->GetID()) days_to_refresh_destacados = -1;
    DAO::Social_network& post =
        NewPost(Tell(textKey, member, name), weight, type, date == 0 ? member.Join_date : date);
    // For network posts Company_id holds the id of the network. IsOnTheWall compares it as the
    // sender, so it must be set before that call.
    post.Company_id = member.Id_network;
    // A network may want to welcome a member again days later, in other words or another language, so look
    // for the name alone. Only a welcome has the date of joining.
    const bool isWelcome = date == 0;
    // Without a name the whole message is compared, because an empty name would be found in every
    // text.
    if (IsOnTheWall(post, isWelcome && !name.empty() ? name : post.Message, -1)) return nullptr;
    SetLikesDislikes(post);
    post.Save();
    const float old = engineRef.current_day - 7;
    // Network posts more than seven days old are removed here, and posts of other types stay. On
    // day 20.5 the limit is 13.5.
    DAOExcel::Social_network->DeleteData([&](const DAO::Social_network& other) {
        return other.Id_savegame == Engine::savegame && other.Type == int(Socialmedia_Type::network) &&
               other.Date < old;
    });
    // Reload only after the deletion, because the page holds plain pointers to rows.
    RechargeMessages(currentfilter);
    return &post;
}

// ---- Likes. They depend on the size of the channel and the mood of its fans.

static float Between(float a, float b) {
    // The bounds may come in the wrong order: with one subscriber, subs / 2 is 0.5 and lies below
    // the 1.
    return Random::Shared().Range(std::min(a, b), std::max(a, b));
}

// Both upper bounds are drawn at random as well. With Subs at 1000, likes end between 1 and a
// limit of 500 to 1000, dislikes between 1 and a limit of 250 to 1000. Without a channel or a row
// the post keeps the values it has.
void SocialNetworkDAO::SetLikesDislikes(DAO::Social_network& post) {
    const DAO::Channel* channel = ChannelDAO::getChannel();
    const auto row = channel ? DAO::PostLikesOf(*channel) : nullptr;
    if (!row) return;
    const float subs = float(row->Subs);
    post.Likes = std::int64_t(Between(1, subs / Between(1, 2)));
    post.Dislikes = std::int64_t(Between(1, subs / Between(1, 4)));
}

// A sender without a channel gets likes by the general rule instead.
void SocialNetworkDAO::SetLikesDislikesVidstar(DAO::Social_network& post) {
    const DAO::Channel* channel = ChannelDAO::getVidstarChannel(post.Vidstar_id);
    if (!channel) return SetLikesDislikes(post);
    const auto row = DAO::PostLikesOf(*channel);
    const float subs = row ? float(row->Subs) : 0;
    // The mood is the share of the three desires above 50: 0, 1/3, 2/3 or 1. The sum becomes a
    // float before the division, which would otherwise drop the fraction.
    const float mood = float((channel->ContentDesire > 50) + (channel->PublicationDesire > 50) +
                             (channel->ExposureDesire > 50)) /
                       3;
    // With Subs at 3000 and a mood of 2/3, likes reach at most 2/3 of 1500, so 1000, and dislikes
    // 2/3 of 600, so 400. At mood 0 the limits are 150 likes and 600 dislikes.
    post.Likes = std::int64_t(mood > 0 ? mood * Between(1, subs * 0.5f) : Between(1, subs / 20));
    post.Dislikes = std::int64_t((mood > 0 ? mood : 1) * Between(1, subs / 5));
}

// ---- Reading.

static int NewestPostFirst(const DAO::Social_network& a, const DAO::Social_network& b) {
    // A negative result puts a first. For equal dates the higher Id counts as newer, which keeps
    // the order of posts of the same moment fixed.
    if (a.Date == b.Date) return a.Id > b.Id ? -1 : a.Id < b.Id;
    return a.Date > b.Date ? -1 : 1;
}

// Remembers the filter, so that later posts reload this same page. The result refers to the member
// itself and changes with the next reload.
const SocialNetworkDAO::Posts& SocialNetworkDAO::GetMessages(Socialmedia_Type filter) {
    currentfilter = int(filter);
    RechargeMessages(currentfilter);
    return social_networksDAO;
}

void SocialNetworkDAO::RechargeMessages(int filter) {
    // Friends are chosen by who wrote the post and not by its Type, so they need a query of their
    // own.
    if (filter == int(Socialmedia_Type::friends)) return RechargeFriendMessages();
    social_networksDAO = DAOExcel::Social_network->FillData(
        [&](const DAO::Social_network& post) {
            return post.Id_savegame == Engine::savegame &&
                   (filter == int(Socialmedia_Type::all) || post.Type == filter);
        },
        NewestPostFirst, MaxRows);
}

// Takes posts of any type by the player or a follower. It depends on friendList and leaves
// currentfilter alone.
void SocialNetworkDAO::RechargeFriendMessages() {
    social_networksDAO = DAOExcel::Social_network->FillData(
        [&](const DAO::Social_network& post) {
            return post.Id_savegame == Engine::savegame &&
                   (post.Vidstar_id == engineRef.vidstar->GetID() || IsFollower(post.Vidstar_id));
        },
        NewestPostFirst, MaxRows);
}

// Today means the last 24 hours and not the calendar day: on day 10.4 it takes posts later than
// 9.4.
bool SocialNetworkDAO::IsMineOfToday(const DAO::Social_network& post) const {
    return post.Id_savegame == Engine::savegame && post.Type == int(Socialmedia_Type::own) &&
           post.Date > engineRef.current_day - 1;
}
std::set<std::string> SocialNetworkDAO::GetMyMessagesOfToday() const {
    std::set<std::string> messages;
    for (const DAO::Social_network* post : DAOExcel::Social_network->fill())
        if (IsMineOfToday(*post)) messages.insert(post->Message);
    return messages;
}

// Also counts the player's old posts, because the progress of a goal must never fall.
static int CountOwnPosts(const Engine& engine, bool (*isMeant)(const DAO::Social_network&)) {
    return int(std::ranges::count_if(DAOExcel::Social_network->fill(), [&](const DAO::Social_network* post) {
        return post->Id_savegame == Engine::savegame && post->Type == int(Socialmedia_Type::own) &&
               post->Vidstar_id == engine.vidstar->GetID() && isMeant(*post);
    }));
}

// Only posts without any picture count. A video cover is therefore neither a message nor a selfie.
int SocialNetworkDAO::GetMyMessagesCount() const {
    return CountOwnPosts(engineRef, [](const DAO::Social_network& post) { return post.Photo_id.empty(); });
}

int SocialNetworkDAO::GetMySelfiesCount() const {
    return CountOwnPosts(engineRef, IsSelfie);
}

// Chooses again if nothing is featured or the counter is negative. Since newnet keeps ids and not
// pointers, posts deleted in the meantime are simply left out, and the result may be shorter than
// the list.
SocialNetworkDAO::Posts SocialNetworkDAO::getDestacados() {
    if (newnet.empty() || days_to_refresh_destacados < 0) ChooseFeatured();
    Posts posts;
    for (const std::int64_t id : newnet)
        if (DAO::Social_network* post = DAOExcel::Social_network->getByid(id)) posts.push_back(post);
    return posts;
}

// Features the top post of each of four kinds. If there are fewer than four posts then, adds the second
// ones, and so on.
void SocialNetworkDAO::ChooseFeatured() {
    days_to_refresh_destacados = int(DAOExcel::Game_balance->socialmedia_hourly_time->Value);
    const float since = engineRef.current_day - 30;
    const auto best = [&](Socialmedia_Type type, bool byDate) -> Posts {
        return DAOExcel::Social_network->FillData(
            [&](const DAO::Social_network& post) {
                return post.Id_savegame == Engine::savegame && post.Type == int(type) && post.Date > since;
            },
            [&](const DAO::Social_network& a, const DAO::Social_network& b) {
                // Network posts are ranked by date, the other three kinds by weight, highest
                // first.
                return byDate ? NewestPostFirst(a, b) : a.Weight > b.Weight ? -1 : a.Weight < b.Weight;
            },
            4);
    };
    const std::array lists{best(Socialmedia_Type::brand, false), best(Socialmedia_Type::influencer, false),
                           best(Socialmedia_Type::fan, false), best(Socialmedia_Type::network, true)};
    newnet.clear();
    // Round i takes the post at place i of each list. The size is tested only between rounds, so a
    // started round is finished: three posts after the first round and three more in the second
    // make six.
    for (std::size_t i = 0; i < 4 && newnet.size() < 4; ++i)
        for (const Posts& posts : lists)
            if (i < posts.size()) newnet.push_back(posts[i]->Id);
}

// ---- Followers.

void SocialNetworkDAO::RechargeFriends() {
    // Rebuilds the list from the table, so it can be called again after another savegame is
    // loaded. Rows whose controller cannot be found are passed over.
    friendList.clear();
    for (const DAO::Social_network_friend* row : DAO::InOrderOfAge(*DAOExcel::Social_network_friend))
        if (row->Id_savegame == Engine::savegame)
            if (const auto vidstar = VidstarDAO::GetVidstarController(row->Vidstar_id))
                friendList.push_back({vidstar});
}

bool SocialNetworkDAO::IsFollower(std::int64_t vidstarId) const {
    return std::ranges::any_of(
        friendList, [&](const SocialNetworkFriend& one) { return one.vidstar->GetID() == vidstarId; });
}

// Does nothing for an unknown person or somebody who already follows. The table row and friendList
// are extended together and must stay in step. The page is not reloaded here.
void SocialNetworkDAO::CreateNewFollower(std::int64_t vidstarId) {
    const auto vidstar = VidstarDAO::GetVidstarController(vidstarId);
    if (!vidstar || IsFollower(vidstarId)) return;
    DAO::Social_network_friend* row = DAOExcel::Social_network_friend->New();
    row->Vidstar_id = vidstarId;
    row->Id_savegame = Engine::savegame;
    row->Save();
    friendList.push_back({vidstar});
}

// Removes the follower together with everything he has posted in this savegame. One test serves
// both tables, because their rows share these two field names.
void SocialNetworkDAO::UnFollowFB(std::int64_t vidstarId) {
    const auto isHis = [&](const auto& row) {
        return row.Id_savegame == Engine::savegame && row.Vidstar_id == vidstarId;
    };
    DAOExcel::Social_network->DeleteData(isHis);
    DAOExcel::Social_network_friend->DeleteData(isHis);
    std::erase_if(friendList,
                  [&](const SocialNetworkFriend& one) { return one.vidstar->GetID() == vidstarId; });
    // His posts may have been featured; an empty list makes getDestacados choose anew.
    newnet.clear();
    // Comes last, because the friends page asks friendList and must not keep pointers to the
    // deleted rows.
    RechargeMessages(currentfilter);
}

// The player is found here too, though he is not in friendList and IsFollower does not count him.
std::optional<SocialNetworkFriend> SocialNetworkDAO::GetFollower(std::int64_t vidstarId) const {
    if (vidstarId == engineRef.vidstar->GetID()) return SocialNetworkFriend{engineRef.vidstar.get()};
    for (const SocialNetworkFriend& one : friendList)
        if (one.vidstar->GetID() == vidstarId) return one;
    return std::nullopt;
}
