// One Vidstar at work: the live side of a row of the table Vidstar. The row holds what is saved; this
// holds what somebody is doing now, how fast the needs change, and what is planned.
//
// The player's is `vidstar` of Engine, everybody else's belongs to VidstarDAO; others keep a Ref.
#pragma once
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "simulation/vidstar/CreationPlans.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Cocina_receta;
struct Course;
struct Course_state;
struct Event;
struct Event_data;
struct Friend_data;
struct Jobs_data;
struct Moda_set;
struct Npc_response_action;
struct Vidstar;
}  // namespace DAO
class AvatarData;
class PlayerStateManager;
class VideoMaker;
class VideoMakerCocina;
class VideoMakerMusic;
enum class ChannelType : int;

class VidstarController : public platform::Object {
public:
    using VidstarAction = ::VidstarAction;
    using Perks = VidstarDAO::Perks;
    ENUM_IN_CLASS(VidstarMotivationLevels, int, UltraBad, VeryBad, Bad, Good, VeryGood, UltraGood)

    // The experience that a level takes.
    static constexpr float experience_base = 1200, experience_multiplier = 0.7f, experience_exponent = 3.4f;
    static constexpr std::int64_t experience_level_constant =
        100;  // from here on the curve is a straight line
    // How much a friendship grows in a second together.
    static constexpr float chat_relation_increase = 50, party_relation_increase = 50;
    static float PointsOfAChat();                 // that ends by itself
    static constexpr float MaxPartyDuration = 3;  // days that something without an end lasts

    VidstarController();  // with a new row that isn't in the table yet
    ~VidstarController() override;

    void Init(DAO::Vidstar* row);  // brings a stored Vidstar to life
    void Init(const std::string& newName, std::shared_ptr<AvatarData> look, int perk);  // somebody new
    void Init();  // nobody in particular, for a preview
    void Save();
    void SetMaxStats();
    void SetPlayerStateManager(platform::Ref<PlayerStateManager> character);

    std::int64_t GetID() const;
    int GetLevel() const { return mainLevel; }

    // ---- What is in the row. Skills stay within 1 and 100, needs within 0 and 100.
    const std::string& name() const;
    void SetName(const std::string& value);
    int voiceType() const;
    void SetVoiceType(int value);
    Perks perks() const;
    void SetPerks(Perks value);
    float scripting() const;
    void SetScripting(float value);
    float acting() const;
    void SetActing(float value);
    float sound() const;
    void SetSound(float value);
    float editing() const;
    void SetEditing(float value);
    float effects() const;
    void SetEffects(float value);
    float energy() const;
    void SetEnergy(float value);  // low values begin the lesson about sleeping
    float hunger() const;         // 100 is fed
    void SetHunger(float value);  // low values begin the lesson about eating
    float motivation() const;     // always 100, as social life
    void SetMotivation(float value);
    float social_life() const;
    void SetSocialLife(float value);

    VidstarAction action() const { return action_; }
    void setAction(VidstarAction value);  // notes when
    bool LetsTimePass() const;  // at school, at work, filming elsewhere, or waiting for the computer

    // ---- Needs: how fast they change, in points a day.
    float GetEnergySpeed(VidstarAction action) const;
    float GetHungerSpeed(VidstarAction action) const;
    void SetEnergySpeed(VidstarAction action, float speed);  // for this Vidstar alone
    void SetHungerSpeed(VidstarAction action, float speed);
    float GetCurrentSpeedEnergy() const;
    float GetCurrentSpeedFood() const;

    bool UpdateStatus(float current_day, float elapsedDays);  // every frame while the clock runs
    void UpdateAttributes(float days);
    void Eat(float amount);
    void Sleep(float amount);
    // Motivation and social life are always full: these set them to 100, whatever one passes.
    void motivationAction(VidstarMotivationLevels level);
    void motivationIncrease(float amount);
    void socialLifeIncrease(float amount);
    void checkMotivationVideoPublished(float likeRatio);

    // ---- Levels and experience.
    static std::int64_t getExperienciePerLevel(std::int64_t level);  // all that it takes from the start
    static int getLevel(float experience);
    static std::int64_t getExperecienceLevelPercent(std::int64_t level, std::int64_t percent);
    void AddMainExp(float amount);
    void AddVideoExp(VideoMaker& video);
    static void incVidstarChannelExperience(DAO::Vidstar& row, ChannelType type, float amount);
    float GetCurrentMainExp() const;
    int getChannelLevel(ChannelType type) const;
    static int getVidstarChannelLevel(const DAO::Vidstar& row, ChannelType type);
    void UpdateMainLevel();
    static bool UpdateVidstarMainLevel(DAO::Vidstar& row);  // true if the player went up
    void ForceMaxLevel(int level);
    bool spendTalent();
    static bool canGetMoreTalentPoints(int level = 0);
    void AddPersonalityPoint(std::int64_t points);

    // ---- What work brings.
    bool IsAsGoodAsPlayer() const;    // a teammate who is learns no more
    float GetLearningFactor() const;  // a teammate's mood makes it more or less than 1
    void AddVideoSkills(VideoMaker& video);
    static float GetInstrumentGain(VideoMakerMusic& video);  // with the player's talents
    void addVideoInstrumentSkills(VideoMakerMusic& video);
    void addVideoCocinaSkills(VideoMakerCocina& video);
    static void AddVideoSkillsIA(DAO::Vidstar& row);
    void EndCourse();
    void ShowFinishedOutfit();
    void AwardCourseSkills(const DAO::Course_state& state);
    void AwardJob(const DAO::Jobs_data& job);
    void IncreaseFriendLevelRelation(DAO::Friend_data& friendRow, float amount, bool save);

    // ---- Plans and timers. Work begins when its state says so: JumpState.
    void JumpState(VidstarAction action, platform::Ref<PlayerStateManager> character = nullptr);
    void SetFutureAction(VidstarAction action) { nextAction = action; }
    void SetPartyRemainingTime(float days);
    void BeginEventRates(const DAO::Event_data& kind);  // its columns say what is felt
    void EndEventRates();
    float GetRemainingPartyTime() const { return partyRemainingTime; }
    float GetTotalPartyTime() const { return partyTime; }
    void SetJobRemainingTime(float days);
    float GetJobTime() const { return jobTime; }
    float GetRemainingJobTime() const { return jobRemainingTime; }
    void SetCreateCompositionRemainingTime(float days);
    float GetCreateCompositionRemainingTime() const { return createCompositionRemainingTime; }
    float GetCreateMusicTime() const { return createCompositionTime; }
    void SetCreateRecipeRemainingTime(float seconds);
    float GetCreateRecipeRemainingTime() const { return createRecipeRemainingTime; }
    float GetCreateRecipeTime() const { return createRecipeTime; }
    void SetCreateModaSetThink_RemainingTime(float seconds);
    float GetCreateModaSetThink_RemainingTime() const { return createModaSetThink_RemainingTime; }
    float GetCreateModaSetThink_Time() const { return createModaSetThink_Time; }
    void SetFutureFriendChat(DAO::Friend_data* friendRow) { futureFriendChat = friendRow; }
    DAO::Link<DAO::Friend_data> GetFriendChat() const { return futureFriendChat; }
    void SetFutureWork(const DAO::Jobs_data* job) { futureWork = job; }
    void SetFutureCourse(const DAO::Course* course) { futureCourse = course; }
    DAO::Link<const DAO::Course> GetFutureCocurse() const { return futureCourse; }
    void SetCreateMusicInfo(const CreateMusicInfo& info) { createMusicInfo = info; }
    const CreateMusicInfo& GetCreateMusicInfo() const { return createMusicInfo; }
    void SetCreateRecipeInfo(const CreateRecipeInfo& info) { createRecipeInfo = info; }
    DAO::Cocina_receta* GetCreateRecipeInfoAsDaoReceta() const;  // a new row, not saved
    void SetCreateModaSetInfo(DAO::Moda_set* set) { createModaSetInfo = set; }
    DAO::Link<DAO::Moda_set> GetCreateModaSetInfo() const { return createModaSetInfo; }

    static std::string GetRandomName(int sex);

    DAO::Link<DAO::Vidstar> data;
    platform::Ref<PlayerStateManager> myplayerStateManager;  // the body in the scene
    std::shared_ptr<AvatarData> avatar;
    std::shared_ptr<AvatarData> GetEveningLook() const;  // worn at an event; none if as at home
    std::shared_ptr<platform::Picture> spritePhoto;

    // What an event changes in a day, beside what one does there.
    float base_energy_speed = 0, base_hunger_speed = 0;
    float minEnergyToTutorial = 20, minHungerToTutorial = 20;

    int mainLevel = 0, talentPoints = 0;  // as in the row
    int currentChannelIndex = -1;         // the channel type that lists show beside the name; -1 is none

    VidstarAction nextAction = VidstarAction::Editing;  // what begins once the body is where it belongs
    float last_action_change = 0, last_day = 0;

    DAO::Link<DAO::Friend_data> currentFriendInteraction, futureFriendChat;
    DAO::Link<const DAO::Npc_response_action> currentNPCResponse;
    std::vector<DAO::Friend_data*> currentFriendsParty;
    DAO::Link<const DAO::Jobs_data> futureWork;
    DAO::Link<const DAO::Course> futureCourse;

    // What is left of something, and how long it takes in all.
    float partyRemainingTime = 0, partyTime = 0, jobRemainingTime = 0, jobTime = 0, responseEndTime = 0;
    float createCompositionRemainingTime = 0, createCompositionTime = 0;
    float createRecipeRemainingTime = 0, createRecipeTime = 0;
    float createModaSetThink_RemainingTime = 0, createModaSetThink_Time = 0;

    CreateMusicInfo createMusicInfo;
    CreateRecipeInfo createRecipeInfo;
    DAO::Link<DAO::Moda_set> createModaSetInfo;
    bool hasRecetaReady = false, isDiscoveringReceta = false;
    bool hasModaSetReady = false, isDiscoveringModaSet = false;

private:
    bool IsPlayer() const;
    void BeIdle();
    void UpdateAction(float current_day, float days);
    void UpdateParty(float days);

    std::map<VidstarAction, float> _modifiedEnegySpeed, _modifiedHungerSpeed;
    VidstarAction action_ = VidstarAction::Editing;
};
