// The channels of the game: the player's and everybody else's. Keeps the player's at hand, and knows
// how viewers feel about them, what they lose and gain, and who is ahead of whom.
//
// Rows are changed in place; the next save holds the change.
#pragma once
#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "data/Link.h"
#include "platform/core/Math.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/market/MoralSystemDAO.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Channel;
struct Generator_name_channel;
struct Moral_system_data;
struct Network_user;
struct Video;
struct Video_adecuantion_hint;
struct Vidstar;
}  // namespace DAO
enum class EFriendRelation : int;
enum class MarketLanguages : int;
enum class VideoType : int;

class ChannelDAO {
public:
    using ChannelType = ::ChannelType;
    using Channels = std::vector<DAO::Channel*>;
    using Videos = std::vector<DAO::Video*>;
    using Color = std::array<std::uint8_t, 4>;  // red, green, blue, alpha
    static constexpr int AUDIENCE_SEGMENTS = 5;

    static void Init();  // when a scene begins
    static DAO::Link<DAO::Channel> createChannel(ChannelType type, MarketLanguages language,
                                                 std::int64_t id_vidstar, const std::string& name,
                                                 int random_values);

    // ---- The player's channels. The first is the current one.
    static DAO::Link<DAO::Channel> getChannel();
    static DAO::Link<DAO::Channel> getChannel(std::int64_t id);
    static DAO::Link<DAO::Channel> getChannel(ChannelType type);
    static Channels getChannelsList();
    static Videos GetStrikedVideos(std::int64_t id_channel);

    // ---- Everybody's channels.
    static Channels& allChannels();
    static Channels& GetAllChannelsList() { return allChannels(); }
    static int GetChannelsCount();
    static Channels getOthersChannelsList();  // the rivals', most subscribers first
    static Channels getChannelsList(std::int64_t vidstarID);
    static DAO::Link<DAO::Channel> getChannel(ChannelType type, std::int64_t id_vidstar);
    static DAO::Link<DAO::Channel> getVidstarChannel(std::int64_t id_vidstar);
    static DAO::Link<DAO::Channel> getBestChannelVidstar(std::int64_t vidstarID);

    // ---- Rankings: most subscribers first.
    static Channels& getRankingChannels();
    static Channels GetBestChannelsList(int fromPos, int length);
    static int GetRanking(const DAO::Vidstar& vidstar);     // 1 is the best, 0 without a channel
    static std::int64_t GetVidstarAtRanking(int position);  // -1 if nobody is there
    static std::array<std::int64_t, 5> GetFamousRivals();   // their ids; 0 for one whom a save doesn't have
    static DAO::Link<DAO::Channel> GetRandomOtherChannel(ChannelType desiredType, float maxLevel);
    static DAO::Link<DAO::Channel> GetChannelFromRelation(ChannelType desiredType,
                                                          EFriendRelation desiredRelation, float maxLevel,
                                                          std::int64_t excludeVidstar);

    // ---- Subscribers and views.
    static void SetChannelSubscribers(DAO::Channel& channel, std::int64_t value);
    static void SetChannelViews(DAO::Channel& channel, std::int64_t value);
    static void IncreaseChannelSubscribers(DAO::Channel& channel, std::int64_t increment);
    static void IncreaseChannelViews(DAO::Channel& channel, std::int64_t increment);
    static void updateChannelsStats();
    static void UpdateChannelPublicProfile(DAO::Channel& channel);
    static void checkChannelScores(const DAO::Channel& channel);
    static float GetCPM();

    // ---- The audience: five segments on each of four scales.
    static std::int64_t getChannelSerious(const DAO::Channel& channel, int i);
    static std::int64_t getChannelKnow(const DAO::Channel& channel, int i);
    static std::int64_t getChannelAge(const DAO::Channel& channel, int i);
    static std::int64_t getChannelSex(const DAO::Channel& channel, int i);
    static void incChannelSerious(DAO::Channel& channel, int i, std::int64_t increment);
    static void incChannelKnow(DAO::Channel& channel, int i, std::int64_t increment);
    static void incChannelAge(DAO::Channel& channel, int i, std::int64_t increment);
    static void incChannelSex(DAO::Channel& channel, int i, std::int64_t increment);

    // ---- The mood of the fans: three wishes that want to be served.
    static void updateHourStatus(std::int64_t savegame, std::int64_t id_vidstar, float delta_time);
    static void UpdateMoral(DAO::Channel& channel, float contentDelta, float publicationDelta,
                            float exposureDelta, int fx);
    static void UpdateMoral(DAO::Channel& channel, MoralSystemDAO::Action action, float multiplier);
    static void UpdateMoral(DAO::Channel& channel, MoralSystemDAO::Action action, platform::vec3 position,
                            float multiplier);
    static void updateGlobalStatus(DAO::Channel& channel, float modcvalue, float modpvalue, float modevalue);
    static std::string GetStatusString(const DAO::Channel* channel = nullptr);
    static std::string getStatus(int status);
    static std::string GetStatusStringModifier(float status);

    // ---- What time does to the channels.
    static void UpdateDailyChannelStats(std::int64_t savegame, std::int64_t id_vidstar, float delta_time);
    static void updateSubscribersStatus(std::int64_t savegame, std::int64_t id_vidstar, float delta_time);
    static void updateBufsDuration(float delta_time);
    static void updateAIChannel(DAO::Channel& channel, DAO::Network_user* networkUser, float current_date,
                                int num);

    // ---- Names and pictures.
    static std::string GetRandomChannelName(ChannelType type, const DAO::Vidstar* vidstar = nullptr);
    static std::string GetChannelTypeName(ChannelType type);
    static std::shared_ptr<platform::Picture> GetChannelTypeSprite(ChannelType type);
    static const std::vector<const DAO::Generator_name_channel*>& GenerationNames();

    // ---- What has been made already. A video counts from rendering on.
    static Videos GetVideosDone(std::int64_t id_channel, std::int64_t id_entity, VideoType type);
    static int GetNumberVideosDone(std::int64_t id_channel, std::int64_t id_entity, VideoType type);
    static int GetNumberVideosDonePerEntity(std::int64_t id_channel, std::int64_t id_entity);
    static std::int64_t GetNumberVideosByType(VideoType type);
    static std::int64_t GetNumberVideosSameInterviewed(VideoType type, std::int64_t id_interviewed);
    static std::int64_t GetNumberVideosByTypeLastDays(VideoType type, std::int64_t days);
    static std::int64_t GetNumberVideosSameExtraID(std::int64_t id_entity, VideoType type,
                                                   std::int64_t extra_id, std::string_view num_extra_id);
    static std::int64_t GetNumberVideosSameExtraIDs(std::int64_t id_entity, VideoType type,
                                                    std::int64_t extra_id2, std::int64_t extra_id3);
    static Videos GetFirstItemVideos(std::int64_t itemID, std::int64_t channelId, int num);
    static Videos GetLastVideos(std::int64_t channelId, int num);
    static DAO::Link<DAO::Video> GetLastRecordedVideo(std::int64_t channelId);
    static int GetTotalVideosDone();
    static Videos GetCollaboratedVideos(std::int64_t id_channel);
    static float GetIncomeLastMonth();

    // ---- What the player has learned about what suits what.
    static const std::vector<DAO::Video_adecuantion_hint*>& VideoAdecuationHints();
    static bool existsHint(std::int64_t itemType, std::int64_t info, int hintType);
    static void addHint(std::int64_t itemType, std::int64_t info, int hintType);

    static int num_strikes;
    static float average_status;                         // 0 to 100, over the player's channels
    static std::int64_t total_views, total_subscribers;  // of the player's channels
    static const std::array<Color, 6> colorAdecuation;   // for levels 1 to 5; the last: not reached
};
