#include "simulation/channel/SocialNetworkDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<DAO::Social_network> SocialNetworkDAO::CreateNewRow(std::int64_t vidstarId,
                                                              const std::string& message, Image image,
                                                              std::int64_t weight, Socialmedia_Type type) {
    return UNBUILT;
}
DAO::Link<DAO::Social_network> SocialNetworkDAO::CreateNewRowCompany(std::int64_t companyId,
                                                                     const std::string& message, Image image,
                                                                     std::int64_t weight,
                                                                     Socialmedia_Type type) {
    return UNBUILT;
}
DAO::Link<DAO::Social_network> SocialNetworkDAO::CreateNewRowNetwork(const DAO::Network_user& member,
                                                                     const std::string& message, Image image,
                                                                     std::int64_t weight,
                                                                     Socialmedia_Type type, float date) {
    return UNBUILT;
}
void SocialNetworkDAO::SetLikesDislikes(DAO::Social_network& post) {
    UNBUILT;
}
void SocialNetworkDAO::SetLikesDislikesVidstar(DAO::Social_network& post) {
    UNBUILT;
}
const SocialNetworkDAO::Posts& SocialNetworkDAO::GetMessages(Socialmedia_Type filter) {
    UNBUILT;
    static SocialNetworkDAO::Posts none;
    return none;
}
const SocialNetworkDAO::Posts& SocialNetworkDAO::GetFriendMessages(Socialmedia_Type filter) {
    UNBUILT;
    static SocialNetworkDAO::Posts none;
    return none;
}
void SocialNetworkDAO::RechargeMessages(int filter) {
    UNBUILT;
}
void SocialNetworkDAO::RechargeFriendMessages() {
    UNBUILT;
}
const SocialNetworkDAO::Posts& SocialNetworkDAO::getDestacados() {
    UNBUILT;
    static SocialNetworkDAO::Posts none;
    return none;
}
int SocialNetworkDAO::GetMyMessagesCount() {
    return UNBUILT;
}
int SocialNetworkDAO::GetMySelfiesCount() {
    return UNBUILT;
}
DAO::Link<const DAO::Socialmedia_publication_data> SocialNetworkDAO::getMoreWeight(
    Socialmedia_Type type) const {
    return UNBUILT;
}
void SocialNetworkDAO::RechargeFriends() {
    UNBUILT;
}
bool SocialNetworkDAO::IsFollower(std::int64_t vidstarId) const {
    return UNBUILT;
}
void SocialNetworkDAO::CreateNewFollower(std::int64_t vidstarId) {
    UNBUILT;
}
void SocialNetworkDAO::UnFollowFB(std::int64_t vidstarId) {
    UNBUILT;
}
std::optional<SocialNetworkFriend> SocialNetworkDAO::GetFollower(std::int64_t vidstarId) const {
    return UNBUILT;
}
void SocialNetworkDAO::DaylyUpdate() {
    UNBUILT;
}
bool SocialNetworkDAO::tweetBrand(ChannelType type) {
    return UNBUILT;
}
bool SocialNetworkDAO::tweetInfluencers(ChannelType type) {
    return UNBUILT;
}
void SocialNetworkDAO::tweetFans() {
    UNBUILT;
}
void SocialNetworkDAO::tweetNetwork() {
    UNBUILT;
}
void SocialNetworkDAO::tweetLore() {
    UNBUILT;
}
bool SocialNetworkDAO::gamingTweetPublish() {
    return UNBUILT;
}
bool SocialNetworkDAO::musicTweetPublish() {
    return UNBUILT;
}
bool SocialNetworkDAO::cookingTweetPublish() {
    return UNBUILT;
}
bool SocialNetworkDAO::modaTweetPublish() {
    return UNBUILT;
}
bool SocialNetworkDAO::tweetInfluencersGaming() {
    return UNBUILT;
}
bool SocialNetworkDAO::tweetInfluencersMusic() {
    return UNBUILT;
}
bool SocialNetworkDAO::tweetInfluencersCocina() {
    return UNBUILT;
}
bool SocialNetworkDAO::tweetInfluencersModa() {
    return UNBUILT;
}
void SocialNetworkDAO::createGamingTweet(const DAO::Agenda& entry, std::string_view textKey,
                                         std::int64_t weight) {
    UNBUILT;
}
void SocialNetworkDAO::createTweet(DAO::Event& event, const std::string& text, std::int64_t weight) {
    UNBUILT;
}
bool SocialNetworkDAO::publicGameBrandTweet(const std::vector<DAO::Gaming_game*>& games,
                                            const std::string& text, std::int64_t weight, int type) {
    return UNBUILT;
}
std::string SocialNetworkDAO::GetMessageNPC(ChannelType channelType, int subject, int talkAdequation) {
    return UNBUILT;
}
std::string SocialNetworkDAO::GetMessageNPCChannel(ChannelType channelType, int subject,
                                                   const VidstarController& vidstar) {
    return UNBUILT;
}
std::string SocialNetworkDAO::GetMessageNPCGame(float date) {
    return UNBUILT;
}
std::string SocialNetworkDAO::GetMessageNPCPlatform(float date) {
    return UNBUILT;
}
std::string SocialNetworkDAO::GetMessageNPCSong(float date) {
    return UNBUILT;
}
std::string SocialNetworkDAO::GetMessageNPCInstrument(float date) {
    return UNBUILT;
}

SocialNetworkDAO::SocialNetworkDAO(Engine& engine) : engineRef(engine) {}

int SocialNetworkDAO::currentfilter = 5;  // all
int SocialNetworkDAO::days_to_refresh_destacados = 0;
int SocialNetworkDAO::days_to_refresh_networksPips = 0;
SocialNetworkDAO::Posts SocialNetworkDAO::newnet;
const std::vector<std::string_view> SocialNetworkDAO::posible_comments_gaming{
    "social_comment_gamingplatform_new_",       "social_comment_gamingplatform_old_",
    "social_comment_gamingplatform_future_",    "social_comment_gamingplatform_flop_",
    "social_comment_gamingplatform_topseller_", "social_comment_gamingplatform_banal_",
    "social_comment_games_futurehype_",         "social_comment_games_badhype_",
    "social_comment_games_badtrending_",        "social_comment_games_goodtrending_",
    "social_comment_games_badgames_",           "social_comment_games_banal_"};
const std::vector<std::string_view> SocialNetworkDAO::posible_comments_music{
    "social_comment_songs_badtrending_", "social_comment_songs_goodtrending_",
    "social_comment_songs_badsongs_", "social_comment_instrument_banal_"};
