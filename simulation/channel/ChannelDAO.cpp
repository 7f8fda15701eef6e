#include "simulation/channel/ChannelDAO.h"

#include "platform/core/Unbuilt.h"

void ChannelDAO::Init() {
    UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::createChannel(ChannelType type, MarketLanguages language,
                                                  std::int64_t id_vidstar, const std::string& name,
                                                  int random_values) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::getChannel() {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::getChannel(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::getChannel(ChannelType type) {
    return UNBUILT;
}
ChannelDAO::Channels ChannelDAO::getChannelsList() {
    return UNBUILT;
}
ChannelDAO::Videos ChannelDAO::GetStrikedVideos(std::int64_t id_channel) {
    return UNBUILT;
}
ChannelDAO::Channels& ChannelDAO::allChannels() {
    UNBUILT;
    static ChannelDAO::Channels none;
    return none;
}
int ChannelDAO::GetChannelsCount() {
    return UNBUILT;
}
ChannelDAO::Channels ChannelDAO::getOthersChannelsList() {
    return UNBUILT;
}
ChannelDAO::Channels ChannelDAO::getChannelsList(std::int64_t vidstarID) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::getChannel(ChannelType type, std::int64_t id_vidstar) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::getVidstarChannel(std::int64_t id_vidstar) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::getBestChannelVidstar(std::int64_t vidstarID) {
    return UNBUILT;
}
std::map<std::int64_t, DAO::Channel*> ChannelDAO::getAllBestChannels() {
    return UNBUILT;
}
ChannelDAO::Channels& ChannelDAO::getRankingChannels() {
    UNBUILT;
    static ChannelDAO::Channels none;
    return none;
}
ChannelDAO::Channels ChannelDAO::GetBestChannelsList(int fromPos, int length) {
    return UNBUILT;
}
int ChannelDAO::GetRanking(const DAO::Vidstar& vidstar) {
    return UNBUILT;
}
std::int64_t ChannelDAO::GetVidstarAtRanking(int position) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::GetRandomOtherChannel(ChannelType desiredType, float maxLevel) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::GetChannelFromRelation(ChannelType desiredType,
                                                           EFriendRelation desiredRelation, float maxLevel,
                                                           std::int64_t excludeVidstar) {
    return UNBUILT;
}
DAO::Link<DAO::Channel> ChannelDAO::GetRandomChannel(ChannelType type) {
    return UNBUILT;
}
void ChannelDAO::SetChannelSubscribers(DAO::Channel& channel, std::int64_t value) {
    UNBUILT;
}
void ChannelDAO::SetChannelViews(DAO::Channel& channel, std::int64_t value) {
    UNBUILT;
}
void ChannelDAO::IncreaseChannelSubscribers(DAO::Channel& channel, std::int64_t increment) {
    UNBUILT;
}
void ChannelDAO::IncreaseChannelViews(DAO::Channel& channel, std::int64_t increment) {
    UNBUILT;
}
void ChannelDAO::updateChannelsStats() {
    UNBUILT;
}
void ChannelDAO::UpdateChannelPublicProfile(DAO::Channel& channel) {
    UNBUILT;
}
void ChannelDAO::checkChannelScores(const DAO::Channel& channel) {
    UNBUILT;
}
float ChannelDAO::GetCPM() {
    return UNBUILT;
}
std::int64_t ChannelDAO::getChannelSerious(const DAO::Channel& channel, int i) {
    return UNBUILT;
}
std::int64_t ChannelDAO::getChannelKnow(const DAO::Channel& channel, int i) {
    return UNBUILT;
}
std::int64_t ChannelDAO::getChannelAge(const DAO::Channel& channel, int i) {
    return UNBUILT;
}
std::int64_t ChannelDAO::getChannelSex(const DAO::Channel& channel, int i) {
    return UNBUILT;
}
void ChannelDAO::setChannelSerious(DAO::Channel& channel, int i, std::int64_t value) {
    UNBUILT;
}
void ChannelDAO::setChannelKnow(DAO::Channel& channel, int i, std::int64_t value) {
    UNBUILT;
}
void ChannelDAO::setChannelAge(DAO::Channel& channel, int i, std::int64_t value) {
    UNBUILT;
}
void ChannelDAO::setChannelSex(DAO::Channel& channel, int i, std::int64_t value) {
    UNBUILT;
}
void ChannelDAO::incChannelSerious(DAO::Channel& channel, int i, std::int64_t increment) {
    UNBUILT;
}
void ChannelDAO::incChannelKnow(DAO::Channel& channel, int i, std::int64_t increment) {
    UNBUILT;
}
void ChannelDAO::incChannelAge(DAO::Channel& channel, int i, std::int64_t increment) {
    UNBUILT;
}
void ChannelDAO::incChannelSex(DAO::Channel& channel, int i, std::int64_t increment) {
    UNBUILT;
}
void ChannelDAO::updateHourStatus(std::int64_t savegame, std::int64_t id_vidstar, float delta_time) {
    UNBUILT;
}
void ChannelDAO::UpdateMoral(DAO::Channel& channel, float contentDelta, float publicationDelta,
                             float exposureDelta, int fx) {
    UNBUILT;
}
void ChannelDAO::UpdateMoral(DAO::Channel& channel, MoralSystemDAO::Action action, float multiplier) {
    UNBUILT;
}
void ChannelDAO::UpdateMoral(DAO::Channel& channel, MoralSystemDAO::Action action, platform::vec3 position,
                             float multiplier) {
    UNBUILT;
}
void ChannelDAO::updateGlobalStatus(DAO::Channel& channel, float modcvalue, float modpvalue,
                                    float modevalue) {
    UNBUILT;
}
void ChannelDAO::update_cooldown(float status, float& up, float& down, float lowvalue, float highvalue) {
    UNBUILT;
}
std::string ChannelDAO::GetStatusString(const DAO::Channel* channel) {
    return UNBUILT;
}
std::string ChannelDAO::getStatus(int status) {
    return UNBUILT;
}
std::string ChannelDAO::GetStatusStringModifier(float status) {
    return UNBUILT;
}
void ChannelDAO::UpdateDailyChannelStats(std::int64_t savegame, std::int64_t id_vidstar, float delta_time) {
    UNBUILT;
}
void ChannelDAO::updateSubscribersStatus(std::int64_t savegame, std::int64_t id_vidstar, float delta_time) {
    UNBUILT;
}
void ChannelDAO::updateBufsDuration(float delta_time) {
    UNBUILT;
}
void ChannelDAO::updateAIChannel(DAO::Channel& channel, DAO::Network_user* networkUser, float current_date,
                                 int num) {
    UNBUILT;
}
void ChannelDAO::SaveOtherChannelChanges(const Channels& other_channels) {
    UNBUILT;
}
std::string ChannelDAO::GetRandomChannelName(ChannelType type, const DAO::Vidstar* vidstar) {
    return UNBUILT;
}
std::string ChannelDAO::GetChannelTypeName(ChannelType type) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> ChannelDAO::GetChannelTypeSprite(ChannelType type) {
    return UNBUILT;
}
const std::vector<const DAO::Generator_name_channel*>& ChannelDAO::GenerationNames() {
    UNBUILT;
    static std::vector<const DAO::Generator_name_channel*> none;
    return none;
}
ChannelDAO::Videos ChannelDAO::GetVideosDone(std::int64_t id_channel, std::int64_t id_entity,
                                             VideoType type) {
    return UNBUILT;
}
int ChannelDAO::GetNumberVideosDone(std::int64_t id_channel, std::int64_t id_entity, VideoType type) {
    return UNBUILT;
}
int ChannelDAO::GetNumberVideosDonePerEntity(std::int64_t id_channel, std::int64_t id_entity) {
    return UNBUILT;
}
std::int64_t ChannelDAO::GetNumberVideosByType(VideoType type) {
    return UNBUILT;
}
std::int64_t ChannelDAO::GetNumberVideosSameInterviewed(VideoType type, std::int64_t id_interviewed) {
    return UNBUILT;
}
std::int64_t ChannelDAO::GetNumberVideosByTypeLastDays(VideoType type, std::int64_t days) {
    return UNBUILT;
}
std::int64_t ChannelDAO::GetNumberVideosSameExtraID(std::int64_t id_entity, VideoType type,
                                                    std::int64_t extra_id, std::string_view num_extra_id) {
    return UNBUILT;
}
std::int64_t ChannelDAO::GetNumberVideosSameExtraIDs(std::int64_t id_entity, VideoType type,
                                                     std::int64_t extra_id2, std::int64_t extra_id3) {
    return UNBUILT;
}
ChannelDAO::Videos ChannelDAO::GetFirstItemVideos(std::int64_t itemID, std::int64_t channelId, int num) {
    return UNBUILT;
}
ChannelDAO::Videos ChannelDAO::GetLastVideos(std::int64_t channelId, int num) {
    return UNBUILT;
}
DAO::Link<DAO::Video> ChannelDAO::GetLastRecordedVideo(std::int64_t channelId) {
    return UNBUILT;
}
int ChannelDAO::GetTotalVideosDone() {
    return UNBUILT;
}
int ChannelDAO::GetTotalVideosOfCollabsDone() {
    return UNBUILT;
}
ChannelDAO::Videos ChannelDAO::GetCollaboratedVideos(std::int64_t id_channel) {
    return UNBUILT;
}
float ChannelDAO::GetIncomeLastMonth() {
    return UNBUILT;
}
ChannelDAO::VideosDone ChannelDAO::GetGlobalVideosDone() {
    return UNBUILT;
}
const std::vector<DAO::Video_adecuantion_hint*>& ChannelDAO::VideoAdecuationHints() {
    UNBUILT;
    static std::vector<DAO::Video_adecuantion_hint*> none;
    return none;
}
bool ChannelDAO::existsHint(std::int64_t itemType, std::int64_t info, int hintType) {
    return UNBUILT;
}
void ChannelDAO::addHint(std::int64_t itemType, std::int64_t info, int hintType) {
    UNBUILT;
}

int ChannelDAO::num_strikes = 0;
float ChannelDAO::average_status = 0;
std::int64_t ChannelDAO::total_views = 0;
std::int64_t ChannelDAO::total_subscribers = 0;
const std::array<ChannelDAO::Color, 6> ChannelDAO::colorAdecuation{{{255, 60, 0, 255},
                                                                    {255, 102, 19, 255},
                                                                    {255, 185, 19, 255},
                                                                    {83, 209, 0, 255},
                                                                    {0, 255, 74, 255},
                                                                    {255, 255, 255, 255}}};
