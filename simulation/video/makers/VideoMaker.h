// One video, from the idea to the reward. Each kind of channel has its own maker, which knows the video's
// game, song, recipe or outfit and judges how interesting it is.
//     auto video = std::make_shared<VideoMakerGaming>(VideoType::Review, channel, vidstar, game);
//     engine.videoMaker.push_back(video);
//     video->NextStep();
// Its bodies stand in VideoMaker.cpp (steps, saving), VideoPublication.cpp, VideoViews.cpp, VideoReward.cpp,
// VideoScores.cpp, VideoInterest.cpp and VideoQueries.cpp. VideoRules.h has what all makers share.
#pragma once
#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/market/MarketData.h"
#include "simulation/video/VideoType.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Channel;
struct Video;
struct Video_editor_effects;
struct Video_type;
struct Vidstar;
}  // namespace DAO
class AutomaticVideoCreator;
class ClipData;
class ClipMaker;
class JumpingSharkGrafData;
class PlayerStateManager;
class TComputer;
class VideoComments;
class VidstarController;

class VideoMaker : public std::enable_shared_from_this<VideoMaker> {
public:
    // Numbers are saved. Canceled: its row is deleted. WaitingNeeds: the team lacks something for it.
    ENUM_IN_CLASS(EState, int, None = -1, Thinking, Recording, Editing, Rendering, Uploading, Pending,
                  Published, Ended, Reward, Finish, Comments, WaitingNeeds, Canceled)
    using VideoType = ::VideoType;
    ENUM_IN_CLASS(VideoAttribute, int, Script, Acting, Audio, Video, Edition)
    ENUM_IN_CLASS(StrikeResolutionStatus, int, Pending, Ignored, NetworkTried, Resolved)
    ENUM_IN_CLASS(VideoResolutions, int, Off, Low_Resolution, Standard_resolution, FullHD, Video_2K, Video_4K,
                  Video_360, Video_3D_true, Holocam)
    ENUM_IN_CLASS(MicFilters, int, Off, No_filter, Pop_filter, Pop_filter_pro, Ambient_noise_reduction,
                  Exterior_recording)
    ENUM_IN_CLASS(MicRecording, int, Monodirectional = 1, Bidirectional, Omnidirectional, Cardiod_mode,
                  Stereo_recording)
    using Sprite = std::shared_ptr<platform::Picture>;
    using Videos = std::vector<DAO::Video*>;
    using Effects = std::vector<const DAO::Video_editor_effects*>;

    static constexpr float default_video_life_time = 4;  // days
    static constexpr float time_render_per_clip = .5f, time_upload_per_clip = .1f;
    static constexpr VideoType firstCookVideo = VideoType::ConsejoCulinario;
    // What others on the wall make.
    static const std::vector<VideoType> GamingVideoTypes, MusicVideoTypes, CocinaVideoTypes, ModaVideoTypes;

    VideoMaker();
    VideoMaker(VideoType type, std::int64_t idChannel, std::int64_t idVidstar);
    virtual ~VideoMaker();
    void CreateVideo(float like_external, std::int64_t id_group_pc, int cam_res, int mic_fil, int mic_rec,
                     int croma);
    void SetComputer(std::int64_t group);  // where it is recorded, cut and rendered
    void Save();
    void Load(DAO::Video* row, float current_date);
    bool CanGoOn() const;  // false: the save has lost what it is about

    // ---- Steps. Everybody hears of each on the message bus, too.
    void NextStep();
    void FireEvent_VideoNextStep();
    void SetAsCanceled();
    static bool CanCreateNewVideo(EState state);
    static bool IsVideoPostProducing(EState state);
    static bool IsVideoPublished(const VideoMaker* video);
    static platform::Event<VideoMaker&> VideoStart, VideoNextStep;

    // ---- What it is and who makes it.
    std::vector<std::shared_ptr<ClipData>> clips;
    DAO::Link<DAO::Video> data;
    VideoType videoType = VideoType::AllVideoTypes;
    DAO::Link<const DAO::Video_type> vTypeDAO;
    ChannelType channelType = ChannelType::Undefined;
    DAO::Link<DAO::Channel> channel;
    EState status = EState::None;
    DAO::Link<DAO::Vidstar> vidstar;
    platform::Ref<VidstarController> collaborator;      // the partner of a video made by two
    platform::Ref<PlayerStateManager> PlayerManager();  // the body of the Vidstar in the scene
    std::unique_ptr<VideoComments> videoComments;
    std::unique_ptr<AutomaticVideoCreator> autoVideoCreator;
    platform::Ref<TComputer> relatedComputer;
    std::int64_t pc_data = 0;  // how fast the computer renders
    int render_points_used = 0;

    // What lies on the cutting table, in its order.
    struct Cut {
        std::vector<int> clips, effects;  // places in `clips`; ids
    };
    Cut GetCut() const;
    void SetCut(const Cut& cut);

    bool IsWithFriend() const;
    void addClip(std::shared_ptr<ClipData> clip);
    void ResetClips();

    // ---- Levels and energy.
    int getVidstarChannelLevel() const;
    static int getAnyVidstarChannelLevel(const DAO::Vidstar& row);
    int GetMaxClips() const;
    static int GetMaxClipsMyChannel();
    static float getMaxEnergyPoints(float level);
    static std::int64_t getEnergyPoints(float level, float percent);
    static std::int64_t GetCurrentEnergyVidstar(const VidstarController& controller);
    static float GetTimeRecordingAutomatic() { return .5f; }  // game days
    static float GetTimeEditionAutomatic() { return .5f; }

    // ---- Scores: what the equipment, the clips and the effects are worth.
    static int GetResolutionCost(int level);
    int GetResolutionBonus(int level) const;
    int GetMicFilterBonus(int level) const;
    int GetMicDirectionBonus(int level) const;
    int GetCromaScriptBonus(int level) const;
    int GetCromaActingBonus(int level) const;
    void calculateEditionScore(const std::vector<std::shared_ptr<ClipData>>& clips, const Effects& effects);
    void setEditionScore(const std::vector<platform::Ref<ClipMaker>>& clips, const Effects& effects);
    void AddCardPoints(std::int64_t skill, std::int64_t points);
    std::int64_t getMaxPoints() const;
    std::int64_t getMaxPointsAttribute(std::int64_t max_points, VideoAttribute attribute) const;
    float getPercentualScore() const;  // 0 to 1
    float PercentualScore();           // the same, worked out once
    static float getAbsoluteScore(const DAO::Video& row);
    static float getAbsoluteScore(float script, float acting, float video, float audio, float edition,
                                  const VidstarController& controller);
    // What the Vidstar learns from it.
    float getSkillIncrement(float points, float attribute, float interest, float adjust) const;
    static float getSkillIncrementFactor(float attribute);
    float getSkillIncrementScripting() const;
    float getSkillIncrementActing() const;
    float getSkillIncrementEditing() const;
    float getSkillIncrementSound() const;
    float getSkillIncrementEffects() const;

    // ---- How interesting it is when it goes out.
    void readyToPublish();
    int getVideoTreding();
    float getInterest();
    float getFriendInterest();

    // ---- Online.
    void startPublish();
    virtual void finishPublish(float current_time);  // it begins to render
    void UpdateCurrentState(float current_time, float delta_time);
    void UpdateRenderingState(float current_time, float delta_time);
    void UpdateUploadingState(float current_time, float delta_time);
    void UpdatePublishedState(float current_time, float delta_time);
    void UpdateEndedState(float current_time);
    bool AwaitsReward() const { return status == EState::Ended || status == EState::Reward; }
    void RewardAndEndUploading();                  // pays once, however often it is called
    void GiveBackBorrowed() const;                 // a game, song, recipe or outfit that was lent for it
    float CalculateVideoMoney();                   // nothing until the channel may earn
    float AdMoney() const;                         // what its views are worth
    static float Earned(const DAO::Video& row);    // from ads, and at its end from viewers, too
    static float ToBePaid(const DAO::Video& row);  // of that: while a strike is open, ads pay nothing
    static int calcStrikeProbability(std::int64_t copyright);
    void GiveStrike(int kind);  // 1: copied material, 2: a song without a licence. Not a second, nor a fourth
    void loadAudience();
    float getNewSubscribersPerViewsFactor() const;
    void Promote(int promotype, float price);           // if the player can pay
    static float GetReachOfPromotion();                 // percent of what a campaign can bring
    void UpdateHealthPC();                              // every frame
    float getRenderProgress(float current_time) const;  // 0 to 1
    float getUploadingProgress(float current_time) const;

    bool isPromobable = true;  // not promoted yet
    float promote = 1;
    float default_audience = 0, trending = 0, trending_uncapped = 0, network_cpm = 1;
    std::unique_ptr<JumpingSharkGrafData> views_graf;
    std::vector<int> progress_values, progress_values_subs;  // views in each four hours
    std::array<TargetPublic, 5> target_calc{};

    // ---- Kinds of videos.
    static std::string GetVideoTypeName(VideoType type);
    static Sprite GetVideoTypeIcon(VideoType type);
    static DAO::Link<const DAO::Video_type> GetVideoTypeDAO(VideoType type);

    // ---- Videos that there are, newest first.
    static Videos GetVideosDone(std::int64_t id_channel, int maxResults);
    static Videos GetVideosDoneSinceDate(std::int64_t id_channel, float minDate);
    static Videos GetVideosDoneFromCollaborators(std::int64_t id_channel, std::int64_t id_vidstar);
    static void DeleteVideoFromDatabase(std::int64_t id);
    static void CheckEngineStuff_EndVideo();  // stories and narrative hear that a result was collected

    // ---- What each kind of channel decides.
    virtual void SaveSpecific() {}
    virtual void LoadSpecific() {}                    // finds the item again from the row
    virtual bool HasSubject() const { return true; }  // false: that item is nowhere any more
    virtual void generateBadInterestComment() {}
    virtual void generateGoodInterestComment() {}
    virtual void generateTooMuchVideosComment() {}
    virtual void generateTrendingComments() {}
    virtual void generateSpecificComments() {}
    virtual float loadSpecificTrending(float current_date) { return 0; }
    virtual float GetModifyPercentTalent() { return 1; }  // of new views
    virtual void RetroAlimentarTrending() {}              // the item gains from a video that did well
    virtual float CalculeTalentSubsModifier() { return 1; }
    virtual float CalculeChannelSubsModifier() { return 1; }
    virtual float CalculeTalentLikeModifier() { return 1; }
    virtual float getInterestSpecific() { return 0; }  // 0 to 100
    virtual Sprite getItemIconSpecific() { return {}; }
    virtual int getChannelSpecificFilter() { return 0; }  // which situations fit the item
    virtual void setVideoCompanyRewards() {}
    virtual void loadTarget() {}  // whom it is for
    virtual void loadBaseTrending(float current_time) {}
    virtual void loadTrending(float current_date);

protected:
    VideoMaker& operator=(VideoMaker&& other);  // for Engine::MakerFor

private:
    void SetStatus(EState next);
    void BeginRecording();
    void BeginPending();
    void BeginReward();
    void GoOnWithoutBox();
    void SaveClips() const;
    void LoadClips();
    void FitToAudience();
    void RiskStrike();
    bool HasStopped(float current_time);
    void GainViews(float days);
    void CountVotes();
    void NoteProgress(float current_time);
    void SpreadSubscribers();
    void SetTimes();
    void SetTotals();

    float percentualScore_ = -1;  // -1: not worked out yet
    int timeSaveCount_ = 5;       // hours online until the row is written
    int block_ = -1;              // the four hours of the day that are being counted; -1: none yet
    std::int64_t viewsInBlock_ = 0;
    bool isRewardFlying_ = false;
};
