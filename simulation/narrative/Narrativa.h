// The story of the channel. Everything that matters to it is told here. `narrativa` of Engine.
#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/stories/EventDAO.h"

namespace DAO {
struct Cocina_desafio_data;
struct Concert_data;
struct Friend_data;
struct Moda_catwalk_data;
struct Player_data;
}  // namespace DAO
class AI_Talk;
class NarrativaDefinition;
class Story;
class TGenericInstrument;
class VidstarController;
enum class ChannelType : int;
enum class EFriendRelation : int;
enum class PostTutorial : int;

class Narrativa {
public:
    using EObjetivo = ::EObjetivo;
    using Callback = std::function<void()>;
    using Answer = std::function<void(bool accepted)>;

    Narrativa();
    ~Narrativa();
    void Init(ChannelType type);
    static void Reset();  // forgets the cast

    int channelType = -1;
    std::unique_ptr<NarrativaDefinition> narrativa;  // none for a channel without a story
    std::map<std::int64_t, bool> pasosCompletados;   // every step begun; whether it is completed
    std::map<std::int64_t, float> pasosCompletadosTiempos;
    float timeLastPaso = -1;
    std::int64_t pasoPendiente = -1;    // begun but not completed when the scene was loaded
    std::int64_t lastPasoSpawned = -1;  // for which a visitor came last

    // ---- Steps: values of the EPaso of the story line, kept in the save.
    void EmpezarPaso(std::int64_t paso);
    void CompletarPaso(std::int64_t paso);
    bool IsPasoStarted(std::int64_t paso) const;
    bool IsPasoCompleted(std::int64_t paso) const;
    float GetDateOfPaso(std::int64_t paso) const;  // 20 days ago if it has none
    float GetTimeLastPaso() const { return timeLastPaso; }
    void ResetLastPasoSpawned() { lastPasoSpawned = -1; }

    // ---- Named values of the save.
    static DAO::Link<DAO::Player_data> GetNarrativaInfo(std::string_view key);
    static void SetNarrativaInfo(std::string_view key, std::string_view value);

    // ---- Objectives of the missions panel.
    bool IsVisualObjectiveActive(EObjetivo objective) const;
    void UpdateObjetivos(EObjetivo objective, bool assist);  // those that are gone were reached, or failed
    std::string GetObjectiveTitle(EObjetivo objective) const;
    std::string GetObjectiveDesc(EObjetivo objective) const;
    std::string GetObjectiveObj(EObjetivo objective) const;

    // ---- What happened.
    void OnLoadSceneEvent();
    void OnNewDayEvent();
    void OnNewHourEvent();
    void OnChannelStatsUpdateEvent();
    void OnMoreThanOneCollaboratorEvent();
    void OnAddMoneyEvent(float totalMoney);
    void OnEventNotGoingEvent(bool payed);
    void OnVideoPublishEvent();
    void OnVideoEndEvent();
    void OnJoinedNetworkEvent();
    void OnFinEncargoEvent(bool success, std::int64_t idFriend);  // a commission ended
    void OnChangeExperienceEvent();
    void OnCanGoWorkEvent();
    void OnNewPCPurchasedEvent();
    void OnExamDoneEvent(bool pass, int mark);
    void OnConfigureMobileEvent(int device);  // a TechnologyDAO::EMobiles
    void OnChangeHouseEvent(int house);       // 0 to 5
    void OnNewInstrumentPurchasedEvent(int instrumentType);
    void OnNewUtensilioPurchasedEvent(int utensilioType);
    void OnNewTallerPurchasedEvent(int tallerType);  // a ModaShopDAO::WorkshopName
    void OnSocialMediaMyMessage();
    void OnSelfieMade();
    void OnFintutorialInicial();
    void OnTutorialCasa2InicioEnded();
    void OnPasarelaPayedEvent();
    void OnModaSetCreated(bool fromCollaborator);
    void OnPostTutorialfinished(PostTutorial lesson);

    // ---- What the story allows by now.
    bool CanAccessEncargos() const;
    bool CanAccessTrabajo() const;
    bool CanAccessPresentations() const;
    bool CanAccessFerias() const;
    bool CanAccessBlackBerry() const;
    bool CanDiscountBlackBerry() const;
    bool CanAccessIPhone() const;
    bool CanDiscountIPhone() const;
    bool CanAccessSamsung() const;
    bool CanAccessNewPC() const;
    bool CanAccessChangeHouse(int house) const;
    bool CanAccessWhenTutorial() const;
    bool CanCollaboratorsMakeCourses() const;
    bool CanOrganizeModaCatwalk2() const;
    bool CanOrganizeModaCatwalk3() const;
    bool IsInCasa5PasarelaCreationStep() const;
    bool IsInCasa6PasarelaCreationStep() const;
    bool CanReceiveMoneyFromvideos() const;
    bool HaveMoreSubscribersThan(std::int64_t milestone) const;

    // ---- What it asks for; 0 without a story.
    int RequisiteSubs_EndCasa2() const;
    int RequisiteVideos_ColabCasa3() const;
    int RequisiteVideos_EndCasa3() const;
    int RequisiteMessagePublish_Casa2() const;
    int RequisiteSelfies_Casa4() const;
    std::int64_t ModaBrandId() const;

    // ---- The cast.
    static platform::Ref<VidstarController> GetVidstarController();  // the friend, who may turn rival
    static platform::Ref<VidstarController> GetOldMeController();    // the player's future self
    static platform::Ref<VidstarController> GetVidstar_CollaboratorCandidate(int max_level);
    static DAO::Link<DAO::Friend_data> GetFriend(std::int64_t vidstarId);

    // ---- Visitors. The callback runs once the player talks to them.
    void StartFriendComeHome(std::int64_t fromPaso, Callback callback);
    void StartNPCComeHome(std::int64_t fromPaso, VidstarController& vidstar, Callback callback);
    AI_Talk* GetAITalk() const;
    void ReleaseNPCTalkAI();
    void DestroyAITalk();

    // ---- Dialogues: Homo has one button, Bi two. Titles and texts are text keys already looked up.
    void ShowPopupHomo(std::string_view title, std::string_view text,
                       Callback callback);  // the friend speaks
    void ShowPopupNPCHomo(VidstarController& vidstar, std::string_view title, std::string_view text,
                          Callback callback);
    void ShowPopupBi(std::string_view title, std::string_view text, Answer callback);
    void ShowPopupNPCBi(VidstarController& vidstar, std::string_view title, std::string_view text,
                        Answer callback);
    void ShowPopupRival(std::string_view title, std::string_view text,
                        Callback callback);  // the future self speaks
    void ShowCPMScreen();
    void ShowDoorHighlight();

    // ---- Events. `dateDelay` is in days from now; they go into the agenda.
    using EType = EventDAO::EType;
    DAO::Link<DAO::Event> CreateEvent(std::int64_t eventDataID, std::int64_t cost, float date,
                                      std::string_view friendsRow);
    DAO::Link<DAO::Event> CreatePresentationMobile(int mobile, std::int64_t friendId, std::int64_t cost,
                                                   float dateDelay);
    DAO::Link<DAO::Event> CreateConcierto(EType type, std::int64_t minPlayers, std::int64_t instrumentID,
                                          std::int64_t songID, std::int64_t friendId, std::int64_t cost,
                                          std::int64_t dateDelay, std::int64_t scoreToBeat);
    DAO::Link<DAO::Event> CreateDesafioCocina(EType type, bool withFriend, const std::vector<int>& dishes,
                                              std::int64_t cost, std::int64_t dateDelay, bool hasScoreToBeat);
    DAO::Link<DAO::Event> CreatePasarelaModa(EType type, std::int64_t showModaId, std::int64_t brandId,
                                             std::int64_t cost, std::int64_t dateDelay,
                                             std::int64_t scoreToBeat);
    DAO::Link<DAO::Event> CreateModaStudio(std::int64_t modaDataId, std::int64_t brandId,
                                           std::int64_t dateDelay);

    // ---- Commissions.
    platform::Ref<Story> Createstory(std::int64_t storyDataId, float duration);
    platform::Ref<Story> GetCurrentStory(std::int64_t storyDataId, float duration);

    // ---- Changes to the world.
    void AddMoney(float money);
    void ChangeFriendRelation(std::int64_t idFriend, EFriendRelation newRelation, bool isTop);
    void DecrementRelationLevel(std::int64_t idFriend, float quant);
    void RemoveOneCollaborator();
    TGenericInstrument* GetOneRemovableInstrument() const;
    void RemoveOneInstrument(TGenericInstrument& instrument);  // sells it, unless somebody plays it
    void ChangeVidstarHouse(int newHouseNum);
    void SetZelviNumberOne();
    bool CanPostTutorialStart(PostTutorial lesson) const;
    bool StartPostTutorial(PostTutorial lesson);
    void SkipTutorial();

    // ---- Questions to the world.
    bool ImInHouse(int houseType) const;               // an Escenario, Casa1 to Casa6
    bool HaveMoneyToMoveFrom(int currentHouse) const;  // 0 to 5
    float GetCurrentDay() const;
    int GetNumberCollaborators() const;
    int GetNumberComputersActive() const;
    bool ImIntheBestNetwork() const;
    bool ImInAnyNetwork() const;
    int GetRanking() const;  // 1 is first
    platform::Ref<VidstarController> GetVidstarAtRanking(int rankNum) const;
    DAO::Link<DAO::Event> GetPresentationEvent(
        int mobile) const;  // the last presentation, if it was of that phone
    EventDAO::Events GetPastEvents(std::int64_t dataid) const;  // latest first
    EventDAO::Events GetPastPasarelasCreatedByMe(float fromDate) const;
    DAO::Link<DAO::Concert_data> GetConcertData(const DAO::Event& eve) const;
    DAO::Link<DAO::Cocina_desafio_data> GetDesafioData(const DAO::Event& eve) const;
    DAO::Link<DAO::Moda_catwalk_data> GetCatwalkData(const DAO::Event& eve) const;
    int GetVideosDoneFromCollaborators(std::int64_t channelId, std::int64_t vidstarId) const;
    int GetVideosDoneSinceDate(std::int64_t channelId, float date) const;
    std::int64_t GetVidstarID() const;
    std::string GetVidstarName() const;
    int SocialMediaPublishCount() const;  // own posts without a photo
    int NumSelfiesMade() const;           // own posts with a photo

private:
    NarrativaDefinition& Line() const;
    std::unique_ptr<NarrativaDefinition> noStory_;  // answers while there is no story line

    static platform::Ref<VidstarController> friend_, oldMe_;
    platform::Ref<AI_Talk> ai_;  // of the visitor
};
