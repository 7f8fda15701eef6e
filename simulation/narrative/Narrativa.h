// The story of the channel. Everything that matters to it is told here. `narrativa` of Engine.
//
// Its bodies stand in several files: Narrativa.cpp (steps), StoryLineForwarding.cpp (what happened, what is
// allowed), ObjectiveTexts.cpp, StoryCast.cpp (people, visits, popups), StoryEvents.cpp, StoryWorld.cpp.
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
#include "platform/core/Routine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Paso.h"
#include "simulation/stories/EventDAO.h"

namespace DAO {
struct Friend_data;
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
    void Init(ChannelType type);  // in every scene anew

    // ---- Steps: a Paso, or its number in the EPaso of the story line, which the save holds.
    void EmpezarPaso(std::int64_t paso);
    void CompletarPaso(std::int64_t paso);
    bool IsPasoStarted(std::int64_t paso) const;  // and not completed
    bool IsPasoStarted(Paso paso) const;
    bool IsPasoCompleted(std::int64_t paso) const;
    bool IsPasoCompleted(Paso paso) const;
    float GetDateOfPaso(std::int64_t paso) const;  // 20 days ago if it has none
    float GetDateOfPaso(Paso paso) const;
    float GetTimeLastPaso() const;
    std::vector<Paso> GetSteps() const;  // of the story line, in order
    void CompleteHouse(int house);       // 0 to 5: all that is told there; for developers, as these two:
    void SkipTo(Paso next);              // what comes before is done, nothing else is
    void SkipHouse(int house);           // 0 to 5: the same, up to where the player may leave it

    // ---- Objectives of the missions panel.
    bool IsVisualObjectiveActive(EObjetivo objective) const;
    void UpdateObjetivos(bool assist);  // those that are gone were reached, or failed
    std::string GetObjectiveTitle(EObjetivo objective) const;
    std::string GetObjectiveDesc(EObjetivo objective) const;

    // ---- What happened.
    void OnLoadSceneEvent();
    void OnNewDayEvent();
    void OnChannelStatsUpdateEvent();
    void OnMoreThanOneCollaboratorEvent();
    void OnAddMoneyEvent(float totalMoney);
    void OnEventNotGoingEvent(bool payed);
    void OnVideoPublishEvent();
    void OnVideoEndEvent();
    void OnJoinedNetworkEvent();
    void OnFinEncargoEvent(bool success, std::int64_t idFriend);  // a commission ended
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
    bool CanOrganizeModaCatwalk1() const;  // shows of the player's own, by their hall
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

    // ---- Visitors. They come one after the other, and wait until the player talks to them.
    void StartFriendComeHome(Callback spokenTo);
    void StartNPCComeHome(VidstarController& vidstar, Callback spokenTo);
    VidstarController* GetWaitingVisitor() const { return waitingVisitor_.Get(); }
    VidstarController* GetVisitorOfTomorrow() const { return visitorOfTomorrow_.Get(); }  // who rings then
    bool IsVisitorComing() const { return isReceiving_; }
    void EndVisit();
    void ReleaseNPCTalkAI();  // the visitor stays for a day, as anybody might

    // ---- Dialogues: Homo has one button, Bi two. Titles and texts are already looked up.
    void ShowPopupNPCHomo(VidstarController& vidstar, std::string title, std::string text, bool goesOn,
                          Callback closed);
    void ShowPopupBi(std::string title, std::string text, std::string yes, std::string no,
                     Answer answered);  // the friend asks
    void ShowPopupRival(std::string title, std::string text, bool goesOn,
                        Callback closed);  // the future self speaks
    void ShowCPMScreen();
    void ShowDoorHighlight();

    // ---- Events. `dateDelay` is in days from now; they go into the agenda. A friend's id of 0 is nobody.
    using EType = EventDAO::EType;
    static float AfterFirstExam(float day);  // the days around it are kept free
    DAO::Link<DAO::Event> CreateEvent(std::int64_t eventDataID, std::int64_t cost, float date,
                                      std::string_view friendsRow);
    DAO::Link<DAO::Event> CreatePresentationMobile(int mobile, std::int64_t friendId, std::int64_t cost,
                                                   float dateDelay);
    DAO::Link<DAO::Event> CreateConcierto(EType type, std::int64_t minPlayers, std::int64_t instrumentID,
                                          std::int64_t songID, std::int64_t friendId, std::int64_t cost,
                                          std::int64_t dateDelay, std::int64_t scoreToBeat);
    DAO::Link<DAO::Event> CreateDesafioCocina(EType type, bool withFriend,
                                              const std::vector<std::int64_t>& dishes, std::int64_t cost,
                                              std::int64_t dateDelay, bool hasScoreToBeat);
    DAO::Link<DAO::Event> CreatePasarelaModa(EType type, std::int64_t showModaId, std::int64_t brandId,
                                             std::int64_t cost, std::int64_t dateDelay,
                                             std::int64_t scoreToBeat);
    DAO::Link<DAO::Event> CreateModaStudio(std::int64_t modaDataId, std::int64_t brandId,
                                           std::int64_t dateDelay);

    // ---- Changes to the world.
    platform::Ref<Story> Createstory(std::int64_t storyDataId, float duration);
    void AddMoney(float money);
    void ChangeFriendRelation(std::int64_t idFriend, EFriendRelation newRelation, bool isTop);
    void DecrementRelationLevel(std::int64_t idFriend, float quant);
    void RemoveOneCollaborator();
    TGenericInstrument* GetOneRemovableInstrument() const;
    void RemoveOneInstrument(TGenericInstrument& instrument);  // unless a video needs it
    void ChangeVidstarHouse(int newHouseNum);
    void SetZelviNumberOne();

    // ---- Questions to the world.
    bool ImInHouse(int houseType) const;               // an Escenario, Casa1 to Casa6
    bool HaveMoneyToMoveFrom(int currentHouse) const;  // 0 to 5
    float GetCurrentDay() const;
    int GetNumberCollaborators() const;
    int GetNumberComputersActive() const;
    bool ImIntheBestNetwork() const;
    bool ImInAnyNetwork() const;
    int GetRanking() const;                                        // 1 is first
    std::int64_t GetPriceOfPhone(int mobile) const;                // less what its launch party takes off
    DAO::Link<DAO::Event> GetPresentationEvent(int mobile) const;  // of that phone
    EventDAO::Events GetPastEvents(std::int64_t dataid) const;     // latest first
    int GetVideosDoneFromCollaborators() const;                    // on the player's channel
    int GetVideosDoneSinceDate(float date) const;
    const std::string& GetVidstarName() const;
    int SocialMediaPublishCount() const;  // own posts without a photo
    int NumSelfiesMade() const;           // own posts with a photo

private:
    struct Reached {
        bool isCompleted;
        float day;
    };
    NarrativaDefinition& Line() const;
    void Note(std::int64_t paso, bool isCompleted);
    platform::Routine Receive(platform::Ref<VidstarController> visitor, Callback spokenTo);

    std::unique_ptr<NarrativaDefinition> narrativa_;  // none for a channel without a story
    std::unique_ptr<NarrativaDefinition> noStory_;    // answers then
    std::map<std::int64_t, Reached> pasos_;
    std::unique_ptr<VidstarController> oldMe_;
    bool isOldMeDressed_ = false;  // like the player in this scene
    bool isReceiving_ = false;
    platform::Ref<VidstarController> waitingVisitor_, visitorOfTomorrow_;
    platform::Ref<AI_Talk> ai_;  // of the visitor
};
