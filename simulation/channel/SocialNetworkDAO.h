// The social wall on the phone: posts of followers, brands, networks and the player, and what somebody
// answers in a talk. `socialNetworkDAO` of Engine.
#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "simulation/channel/SocialNetworkFriend.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Agenda;
struct Event;
struct Network_user;
struct Social_network;
}  // namespace DAO
class Engine;
enum class ChannelType : int;
enum class Socialmedia_Type : int;

class SocialNetworkDAO {
public:
    using Posts = std::vector<DAO::Social_network*>;
    using Image = std::shared_ptr<platform::Picture>;
    static constexpr int MaxRows = 20;              // of a page
    static constexpr int num_random_messages = 10;  // texts of gossip

    explicit SocialNetworkDAO(Engine& engine);

    // ---- Posting. Gives the stored post, or none if the wall has it already.
    DAO::Link<DAO::Social_network> CreateNewRow(std::int64_t vidstarId, const std::string& message,
                                                Image image, std::int64_t weight, Socialmedia_Type type,
                                                bool isCover = false);  // of a video, not a photo
    DAO::Link<DAO::Social_network> CreateNewRowCompany(std::int64_t companyId, const std::string& message,
                                                       std::int64_t weight, Socialmedia_Type type);
    // `textKey` begins the keys of several texts. The member's id chooses one of them.
    DAO::Link<DAO::Social_network> CreateNewRowNetwork(const DAO::Network_user& member,
                                                       std::string_view textKey, std::int64_t weight,
                                                       Socialmedia_Type type, float date);
    void SetLikesDislikes(DAO::Social_network& post);
    void SetLikesDislikesVidstar(DAO::Social_network& post);

    // ---- Reading.
    const Posts& GetMessages(Socialmedia_Type filter);
    void RechargeMessages(int filter);
    void RechargeFriendMessages();
    Posts getDestacados();
    static Image GetPhoto(const DAO::Social_network& post);  // none if it has none, or the file is gone
    static std::string PhotoName(const DAO::Social_network& post);  // in the cache of pictures
    std::set<std::string> GetMyMessagesOfToday() const;             // a selfie may be wordless
    int GetMyMessagesCount() const;
    int GetMySelfiesCount() const;

    // ---- Followers.
    void RechargeFriends();
    bool IsFollower(std::int64_t vidstarId) const;
    void CreateNewFollower(std::int64_t vidstarId);
    void UnFollowFB(std::int64_t vidstarId);
    std::optional<SocialNetworkFriend> GetFollower(std::int64_t vidstarId) const;

    // ---- What the world writes every day.
    void DaylyUpdate();
    bool tweetBrand(ChannelType type);
    bool tweetInfluencers(ChannelType type);
    void tweetFans();
    void tweetNetwork();
    void tweetLore();
    bool gamingTweetPublish();
    bool musicTweetPublish();
    bool cookingTweetPublish();
    bool modaTweetPublish();
    bool tweetInfluencersGaming();
    bool tweetInfluencersMusic();
    bool tweetInfluencersCocina();
    bool tweetInfluencersModa();
    void createGamingTweet(const DAO::Agenda& entry, std::string_view textKey, std::int64_t weight);
    void createTweet(DAO::Event& event, const std::string& text, std::int64_t weight);

    // ---- What somebody says after a talk; empty if nothing.
    std::string GetMessageNPC(ChannelType channelType, int subject, int talkAdequation);
    std::string GetMessageNPCChannel(ChannelType channelType, const VidstarController& vidstar);
    std::string GetMessageNPCGame(float date);
    std::string GetMessageNPCPlatform(float date);
    std::string GetMessageNPCSong(float date);
    std::string GetMessageNPCInstrument();

    std::vector<SocialNetworkFriend> friendList;
    Posts social_networksDAO;  // the page that the phone shows

    int currentfilter;  // a Socialmedia_Type
    int days_to_refresh_destacados = 0, days_to_refresh_networksPips = 0;
    static const std::vector<std::string_view> posible_comments_gaming, posible_comments_music;

private:
    bool IsMineOfToday(const DAO::Social_network& post) const;
    void ChooseFeatured();

    Engine& engineRef;
    std::vector<std::int64_t> newnet;  // the ids of the featured posts
};
