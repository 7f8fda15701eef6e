// The mind of a character: what it was asked to do, what it does, and how its body shows it. The player's
// Vidstar and everybody else have one.
//     player.EnqueueAction({EOrderActions::OA_Rest, &player, bed});
//     player.ChangeState(EPlayerStates::PS_Idle);
//     player.AnimatorSetTrigger("hurra");
#pragma once
#include <array>
#include <initializer_list>
#include <memory>
#include <string_view>
#include <vector>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"
#include "characters/machine/ETalkSubject.h"
#include "characters/machine/OrderQueue.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "services/interface/Refusal.h"
#include "simulation/scene/IPausable.h"

class AI_Base;
class AvatarData;
class BasePlayerState;
class BipedBones;
class CameraWebCamRealtimeRT;
class CharacterMoveTo;
class ConciertoPublicoSpot;
class Engine;
class Game;
class OutlineObject;
class PlayerCustomizer;
class PlayerSoundManager;
class Seller;
class Story;
class TObject;
class Bubble;
class VidstarController;
namespace platform {
class Animator;
class Collider;
class SkinnedModel;
}  // namespace platform
namespace DAO {
struct Moda_set;
}  // namespace DAO

class PlayerStateManager : public platform::Component, public IPausable {
public:
    using Order = std::shared_ptr<OrderQueue>;
    template <class T>
    using Ref = platform::Ref<T>;
    using Node = platform::Ref<platform::SceneObject>;

    static constexpr float defaultSpeed = 1.54f;      // of a walk, at the Animator's speed 1
    static constexpr float DISTANCE_TALK = 0.6f;      // where two stand who talk
    static constexpr float DISTANCE_BLACKMARKET = 2;  // over a counter

    PlayerStateManager();
    ~PlayerStateManager() override;

    // ---- Who it is
    void Initialize(int id);  // the Vidstar it embodies; -1: nobody known
    bool IsMainPlayer() const { return !isFriend && !isCollaborator; }
    void SetAsStoryNPC();  // brings a commission

    int vidstarID = -1;
    Ref<VidstarController> vidstar;  // none for extras of a scene
    bool autoInit = false;           // placed in the scene by hand: sets itself up
    bool isFriend = false;           // not steered by the player
    bool isCollaborator = false, isMom = false, isXaxa = false, isTechnician = false, isArrow = false;
    bool isSegurata = false, isVIP = false;
    bool isStoryNPC = false;
    platform::Ref<Story> npcStory;
    Ref<AI_Base> currentAI;  // what drives somebody whom the player doesn't steer

    // ---- What it is in the middle of
    void ChangeState(EPlayerStates newState);
    BasePlayerState* GetState(
        EPlayerStates state) const;  // its own object of that state; none if there is none

    EPlayerStates initialStateEnum = EPlayerStates::PS_Idle;
    EPlayerStates currentStateEnum = EPlayerStates::PS_None, previousStateEnum = EPlayerStates::PS_None;
    BasePlayerState* currentState = nullptr;
    bool pause = false;  // frozen: neither moves nor decides
    void SetStatePercentage(float part) { stateActionPercentage = part; }
    float GetstatePercentage() const { return stateActionPercentage; }
    float stateActionPercentage = 0;  // 0 to 1: how much of the Vidstar's timed action is done

    // ---- What it does now. Everybody reads this, but only the functions here change it, so that the three
    // agree.
    const EOrderActions& currentOrder = kind_;      // OA_None: the queue may go on
    const Order& currentOrderQueue = order_;        // what is done or has just been paused; may be none
    const EPlayerActions& currentAction = action_;  // when it ends, the state ends, and then the order

    // Begins something at once that isn't in the queue: `state` begins on arrival. A pastime has the kind
    // OA_None, and leaves `currentOrder` as it is, because the interrupted order goes on after the pastime.
    OrderQueue& BeginNow(OrderQueue order, EPlayerStates state, EPlayerActions action);
    // The same for a pastime that the leader has begun.
    OrderQueue& JoinIn(PlayerStateManager& leader, const Ref<TObject>& thing, EPlayerStates state,
                       EPlayerActions action);
    void GoOnAs(EPlayerStates state, EPlayerActions action);  // the next step of the current order
    void EndAction();                                         // whatever the character does
    void EndAction(EPlayerActions own);  // only this one, because another one may have begun meanwhile

    // ---- Orders: at most four, taken one after the other
    static constexpr float giftPrice = 2;
    Refusal WhyNot(const OrderQueue& order) const;  // for menus: whether it may be given, and would begin now
    void Explain(const Refusal& refusal) const;     // if it is the player's own character
    bool EnqueueAction(const Order& order);         // false if it was refused, or carried out at once
    bool EnqueueAction(OrderQueue order) {
        return EnqueueAction(std::make_shared<OrderQueue>(std::move(order)));
    }
    void CheckQueue();                     // takes the next one when it can
    void BeginAnew();                      // the current one, whose place somebody else has taken
    void CheckIdle();                      // hunger and tiredness of the player's Vidstar
    void PauseCurrentAction(int id = -1);  // -1: the current order
    void ResumAction(int id);
    void ResumAction(const Order& order);
    void CancelCurrentAction(int id = -1);
    void GiveUpAction(int id);                   // and what has been done of it is lost
    bool IsInventing(EOrderActions kind) const;  // a song, recipe or outfit is begun
    void CancelAllOrders();
    void CancelAllButWaiting();          // work that goes on after an event stays
    void PauseAllOrders_CancelOthers();  // makes room for something urgent
    void GiveWayToEvent();  // or to an exam: ends sleep, studies and chats, and long work goes on afterwards
    // Of more than two orders, only these stay, and work that goes on after an event if there is room.
    void MakeRoom(std::initializer_list<EOrderActions> staying);
    void RemoveOrderFromQueue(const Order& order);
    void TriggerOrderCancelled(int id);
    void HoldQueue(bool holds);  // what is in it waits, and only what is ordered from then on is done
    bool IsDue(const Order& order) const;        // neither held nor on "Later"
    bool HasOrders() const;                      // that are due
    bool IsDone(const OrderQueue& order) const;  // begun, and nothing is left to do for it
    Order NextOrder() const;                     // begins in a moment; none while another one is carried out
    void EndIfDone();  // call this before a pause, because a paused order would be done again
    bool IsOrderEnqueued(EOrderActions kind) const;      // the current one counts
    bool QueueContainsAction(EOrderActions kind) const;  // only those in the queue
    bool GoesOnWith(EOrderActions kind) const;           // one waits on "Later", and a new order means that
    bool is_action_in_queue(EOrderActions kind) const { return QueueContainsAction(kind); }
    Order getVideoCreateActionQueue(int& index) const;  // the first order for a video; none and -1

    std::vector<Order> actionQueue;
    static inline int orderId = 0;  // the last number given

    platform::Event<Order> event_OrdererQueued, event_OrdererEnded;
    platform::Event<> event_OrderPaused;
    platform::Event<std::int64_t> event_OrderResumed;  // the id of the Vidstar
    platform::Event<int> event_OrderCancelled;         // the order's number

    // ---- Videos
    bool CreateVideo(std::int64_t id);  // on to the next step of the video in work; false if it can't go on
    void WaitCreateVideo();
    void EndCutting();  // the video waits for the player, who publishes it
    void CollectionEnter(const OrderQueue& order);
    bool ReponseComents(const OrderQueue& order);
    bool hasDoneVlog = false;
    std::int64_t id_vidstar_collection = 0;  // for whom the collection was opened

    // ---- Where it goes, and with whom
    Ref<CharacterMoveTo> chrMoveto;
    platform::vec3 gotoPosition{0};
    bool didUpdateGoToPosition = false;
    int currentFloor = 0;
    Ref<PlayerStateManager> targetPlayer;  // the other one of the current order
    bool playerIsActive = false;           // of two: whether this one leads
    ETalkSubject talkSubject = ETalkSubject::None;
    int talkAdequation = 0;
    std::vector<ETalkSubject> subs;  // what one can talk about with it; empty until its menu is made
    int timesTalkedInCurrentAppearence = 0;
    Ref<TObject> currentObject;  // what it uses
    Ref<ConciertoPublicoSpot> concertPublicSpot;

    // ---- Daily life
    float timeIdle = 0;    // game days
    bool autoEat = false;  // without asking what
    const DAO::Food_data* foodToEat = nullptr;
    bool canGoToExam = false;
    float pendingCollaboratorSalary = 0, pendingCollaboratorDuration = 0;  // the contract offered
    void SetMobileScreen(int screen);  // which page the phone opens next: PhonePage

    // ---- Fashion
    bool ModaSetCreation_IsShopping() const;
    bool ModaSetCreation_IsThinking() const;
    void SetFuturePresentationModaSet(DAO::Moda_set* set) { presentationModaSet = set; }
    void AnimationEvent_ModaPresentationIn();  // dresses in it
    void RestoreAvatarAfterModaVideo();
    DAO::Moda_set* presentationModaSet = nullptr;

    // ---- At events
    Ref<Seller> seller;                // none for who sells nothing
    int maxMinigameScoreInScene = 0;   // of anybody
    bool hasGamePresentation = false;  // has something to give away
    int gamePresentationID = 0;

    // ---- The body. All its parts move together; what it shows is read from the root one.
    void AnimatorSetTrigger(std::string_view name);
    void AnimatorResetTrigger(std::string_view name);
    void AnimatorSetBool(std::string_view name, bool value);
    void AnimatorSetFloat(std::string_view name, float value);
    void AnimatorSetInteger(std::string_view name, int value);
    void AnimatorPlay(std::string_view anim, int layer = 0, float nt = 0);
    void SetAnimatorSpeed(float speed);
    void Ease(std::string_view number, float towards, float rate);  // a frame's step there; rate a second
    void InitAnimator();
    platform::Animator* root_animator_player() const;
    platform::Animator* animatorExpression() const;  // the face
    const std::vector<Ref<platform::Animator>>& animatorParts() const;

    void OnAnimatorIdleEnter();
    void EnableBreakIdle();  // fidgets after a while
    void DisableBreakIdle() { canBreakIdle = false; }
    void TriggerCelebrateLevel();
    void TriggerCelebrateDone();
    void TriggerLevel();
    float animatorBreakIdleWaitTime = 10, breakIdle_Calculated = 10;  // seconds
    bool canBreakIdle = false;

    void SetUpColliders();
    void SetColliders(bool enabled);  // off: can't be clicked
    void UpdateRenderers();
    BipedBones* GetBipedbones() const;
    Ref<BipedBones> bipedBones;
    Ref<PlayerCustomizer> customizer;
    std::vector<Ref<platform::Collider>> colliders;
    std::vector<Ref<OutlineObject>> outlines;
    std::vector<Ref<platform::SkinnedModel>> allRenderers;
    bool lastWasEnabled = true;  // its floor is shown

    // ---- What it holds and shows
    void ShowAlertSign();
    void HideAlertSign();
    void GiveDrink();
    void PutDrinkAway();
    void GiveMicro();
    bool hasDrink = false;
    Node goAlertSign, goDrink, goMicro, goInstrument, goLevelUp, goModaStartPresentation, fxcorazoncitos;
    Node estropajo, monitorToGive;
    Node HookExtern1, HookExtern2, HookExtern3, HookExtern4, HookExtern5, HookExtern6;  // where things hang
    Ref<PlayerSoundManager> soundManager;
    Ref<Bubble> uiBubble;
    Ref<CameraWebCamRealtimeRT> cameraWebVlog, cameraWebUnboxing, cameraWebInterview;

    // ---- What any character did: heard by small tasks. The ids are Vidstars'.
    using Heard = platform::Event<int>;
    static Heard event_MetWithSomeone, event_AskedDate, event_IncreaseToFriend, event_IncreasedRelation;
    static Heard event_TalkedWith, event_DancedWith, event_MinigameCompleteWithScore;
    static platform::Event<> event_startedMinigame;
    static void OnEvent_MetWithSomeone(int id) { event_MetWithSomeone.Raise(id); }
    static void OnEvent_AskedDate(int id) { event_AskedDate.Raise(id); }
    static void OnEvent_event_IncreaseToFriend(int id) { event_IncreaseToFriend.Raise(id); }
    static void OnEvent_event_IncreasedRelation(int id) { event_IncreasedRelation.Raise(id); }
    static void OnEvent_event_TalkedWith(int id) { event_TalkedWith.Raise(id); }
    static void OnEvent_event_DancedWith(int id) { event_DancedWith.Raise(id); }
    static void OnEvent_eventMinigameCompleteWithScore(int score) {
        event_MinigameCompleteWithScore.Raise(score);
    }
    static void OnEvent_StartedMinigame() { event_startedMinigame.Raise(); }

    using platform::Component::OnPause;
    void OnPause() override {}
    void OnResum() override {}
    void Awake() override;
    void OnEnable() override;
    void Update() override;
    void OnDisable() override;

private:
    void Begin(const Order& order);                      // see OrderDispatch.cpp
    Refusal WhyNotTake(const OrderQueue& order) const;   // into the queue; see OrderRefusals.cpp
    Refusal WhyNotBegin(const OrderQueue& order) const;  // when its turn comes
    void Finish();                                       // the current order is done
    void OpenCollection(const OrderQueue& order);
    void GoOnWithVideo();             // or end the order, if the video needs nobody any more
    void LeaveVideo(bool cancelled);  // it waits for its next step again
    void GiveBackInstrument(const Ref<TObject>& instrument);
    void AnswerComments(const OrderQueue& order);
    void ShowLook(const std::shared_ptr<AvatarData>& look);
    void CheckEndOfOrder();
    void OfferUnfinishedWork();
    void GoOnAfterEvent();
    void CheckWaitedVideo();
    void SetUpFromScene();
    void FindHands();
    void ShowWhereItsFloorIs(const Game& game);
    void ShowInBody(const Engine& engine, bool waitsForComputer);
    float GetPlaybackSpeed(const Engine& engine, bool waitsForComputer) const;
    Order FindOrder(int id) const;  // in the queue
    Order FindPaused(EOrderActions kind) const;
    static platform::Routine BreakIdle(Ref<PlayerStateManager> self);
    Node TakeInHand(std::string_view name);

    void Take(Order order);  // makes it the current one

    EOrderActions kind_ = EOrderActions::OA_None;
    Order order_;
    EPlayerActions action_ = EPlayerActions::PA_None;
    int heldUpTo_ = 0;  // orders up to this number are held
    std::array<std::unique_ptr<BasePlayerState>, platform::EnumCount<EPlayerStates>()> stateList_;
    mutable Ref<platform::Animator> rootAnimator_, expression_;
    mutable std::vector<Ref<platform::Animator>> parts_;
    std::size_t breakIdle_ = 0;  // the running routine
    platform::Subscription scores_;

    struct Shown {  // what the body was told last: it is told again only when something changes
        bool hasDrink = false, isTired = false, isFriend = false;
        int house = -1;
        float speed = -1;
    } shown_;
};
