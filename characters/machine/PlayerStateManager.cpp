// Sets a character up, changes its state and updates it in each frame. Orders: PlayerOrders.cpp and
// OrderDispatch.cpp; videos and fashion: PlayerWork.cpp; the body: PlayerBody.cpp.
#include "characters/machine/PlayerStateManager.h"

#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/StateTable.h"
#include "characters/machine/TurningFeet.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Bubble.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Story.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(PlayerStateManager, cameraWebVlog, cameraWebUnboxing, cameraWebInterview, autoInit, isFriend,
          isXaxa, isSegurata, HookExtern1, HookExtern2, HookExtern3, HookExtern4, HookExtern5, HookExtern6,
          goInstrument, goLevelUp, goModaStartPresentation, fxcorazoncitos, estropajo,
          animatorBreakIdleWaitTime)

namespace {

constexpr float tired = 20;         // energy
constexpr float fullSpeedDay = 50;  // seconds; people move faster if a day is shorter
constexpr float fastestMoves = 3;   // at most this many times as fast as usual
constexpr float stillDay = .001f;

}  // namespace

PlayerStateManager::Heard PlayerStateManager::event_MetWithSomeone, PlayerStateManager::event_AskedDate,
    PlayerStateManager::event_IncreaseToFriend, PlayerStateManager::event_IncreasedRelation,
    PlayerStateManager::event_TalkedWith, PlayerStateManager::event_DancedWith,
    PlayerStateManager::event_MinigameCompleteWithScore;
Event<> PlayerStateManager::event_startedMinigame;

PlayerStateManager::PlayerStateManager() = default;
PlayerStateManager::~PlayerStateManager() = default;

// ---------------------------------------------------------------- setting a character up

void PlayerStateManager::Awake() {
    const SceneObject& object = GetObject();
    if (!chrMoveto) chrMoveto = object.GetComponent<CharacterMoveTo>();
    if (!customizer) customizer = object.GetComponent<PlayerCustomizer>();
    if (!soundManager) soundManager = object.GetComponent<PlayerSoundManager>();
    if (!uiBubble) uiBubble = object.FindComponent<Bubble>();
}

void PlayerStateManager::Initialize(int id) {
    pause = canGoToExam = isMom = isXaxa = false;
    initialStateEnum = EPlayerStates::PS_Idle;
    maxMinigameScoreInScene = timesTalkedInCurrentAppearence = currentFloor = 0;

    vidstarID = id;
    vidstar = VidstarDAO::GetVidstarController(id);
    const Ref<Engine> engine = Engine::Get();
    if (engine && engine->vidstar && engine->vidstar->GetID() == id) vidstar = engine->vidstar.get();
    if (Game::instance) Game::instance->AddPausableElement(*this);

    actionQueue.clear();
    currentState = nullptr;
    for (std::size_t state = 0; state < stateList_.size(); ++state)
        stateList_[state] = MakeState(EPlayerStates(state), *this);

    if (!root_animator_player()) LogWarning(Path(), ": the object \"root_smr\" with an Animator is missing");
    InitAnimator();
    SetUpColliders();
    UpdateRenderers();
    FindHands();
    TurningFeet::Of(*this);  // must exist before the first turn, to measure it
    AnimatorSetBool("isMacho", !vidstar || vidstar->data->Sex != 1);
    ChangeState(initialStateEnum);
    if (vidstar) vidstar->myplayerStateManager = *this;
}

void PlayerStateManager::FindHands() {
    if (!bipedBones) return;
    bipedBones->FindBones();
    const BipedBones& bones = *bipedBones;
    const std::pair<Node&, const Node&> hooks[] = {
        {HookExtern1, bones.handBoneR}, {HookExtern2, bones.handBoneL}, {HookExtern3, bones.handBoneL},
        {HookExtern4, bones.handBoneR}, {HookExtern5, bones.padBone},   {HookExtern6, bones.bookBone}};
    for (const auto& [hook, hand] : hooks)
        if (!hook) hook = hand;
    if (estropajo) estropajo->SetParent(*bones.handBoneR, false);
}

void PlayerStateManager::SetUpFromScene() {
    autoInit = false;
    Initialize(-1);
    if (AI_Base* behaviour = GetObject().GetComponent<AI_Base>()) behaviour->Init();
    isFriend = true;
}

void PlayerStateManager::OnEnable() {
    scores_ = event_MinigameCompleteWithScore.Subscribe(
        [this](int score) { maxMinigameScoreInScene = std::max(maxMinigameScoreInScene, score); });
}
void PlayerStateManager::OnDisable() {
    scores_.End();
}

// ---------------------------------------------------------------- states

BasePlayerState* PlayerStateManager::GetState(EPlayerStates state) const {
    const auto index = std::size_t(state);
    return index < stateList_.size() ? stateList_[index].get() : nullptr;
}

void PlayerStateManager::ChangeState(EPlayerStates newState) {
    if (newState == EPlayerStates::PS_None) newState = EPlayerStates::PS_Idle;
    previousStateEnum = currentStateEnum;
    currentStateEnum = newState;
    if (currentState) currentState->OnExitState();
    if (chrMoveto && chrMoveto->agent) chrMoveto->agent->Stop();
    BasePlayerState* const next = GetState(newState);
    if (!next) {
        LogError("RED CODE! STATE IS NOT CONTAINED IN STATES LIST: ", NameOf(newState), " of ", Path());
        return;
    }
    currentState = next;
    next->OnEnterState();
}

// ---------------------------------------------------------------- the frame

void PlayerStateManager::Update() {
    const Ref<Game>& game = Game::instance;
    const Ref<Engine> engine = Engine::Get();
    if (!game || game->loading || !engine || pause || !root_animator_player()) return;
    if (autoInit) return SetUpFromScene();
    if (!currentState) return;  // not initialised yet
    ShowWhereItsFloorIs(*game);
    if (chrMoveto && chrMoveto->agent) chrMoveto->agent->givesWay = !isSegurata;

    const bool waitsForComputer = vidstar && engine->vidstar &&
                                  vidstar->GetID() == engine->vidstar->GetID() &&
                                  engine->vidstar->action() == VidstarAction::WaitingForPC;
    ShowInBody(*engine, waitsForComputer);

    CheckEndOfOrder();
    CheckWaitedVideo();
    if (!waitsForComputer) CheckQueue();

    if (engine->game_paused || waitsForComputer) {
        if (chrMoveto && chrMoveto->agent) chrMoveto->agent->speed = 0;
    } else {
        currentState->OnUpdate();
    }
}

// True for teammates who don't take part in the film that is being made, because they could
// stand in its picture.
static bool IsInTheWayOfFilm(const PlayerStateManager& one, const Game& game) {
    if (!CameraWebCamRealtimeRT::eyeOnAir || !one.isCollaborator) return false;
    const PlayerStateManager& star = *game.player.front();
    const auto video = VideoOrder::VideoOf(star);
    return star.targetPlayer != &one && !(video && video->collaborator == one.vidstar);
}

// True for everybody but the player's Vidstar while the camera shows the wardrobe, because they could stand
// between the camera and the mirror.
static bool IsInTheWayOfWardrobe(const PlayerStateManager& one, const Game& game) {
    const Ref<CameraControllers>& cameras = game.cameras;
    return cameras && cameras->closetCamera && cameras->ActiveCamera == cameras->closetCamera &&
           !one.IsMainPlayer();
}

// Hides people who are on a higher floor than the one shown, or in the way of a film or
// of the wardrobe's view.
void PlayerStateManager::ShowWhereItsFloorIs(const Game& game) {
    if (!Loader::IsInHouse()) return;
    const bool visible = currentFloor <= game.currentActiveFloor && !IsInTheWayOfFilm(*this, game) &&
                         !IsInTheWayOfWardrobe(*this, game);
    if (visible == lastWasEnabled) return;
    lastWasEnabled = visible;
    UpdateRenderers();  // the clothes may have changed
    for (const Ref<SkinnedModel>& part : allRenderers)
        if (part) part->SetEnabled(visible);
    if (bipedBones) bipedBones->ShowHeld(visible);
}

void PlayerStateManager::ShowInBody(const Engine& engine, bool waitsForComputer) {
    const bool isTired = vidstar && (!isFriend || isCollaborator) && vidstar->energy() < tired;
    const auto tell = [this](bool& shown, bool now, std::string_view name) {
        if (std::exchange(shown, now) != now) AnimatorSetBool(name, now);
    };
    tell(shown_.hasDrink, hasDrink, "hasDrink");
    tell(shown_.isTired, isTired, "isTired");
    tell(shown_.isFriend, isFriend, "isFriend");
    if (std::exchange(shown_.house, engine.current_house) != engine.current_house)
        AnimatorSetInteger("num_house", engine.current_house);
    const float speed = GetPlaybackSpeed(engine, waitsForComputer);
    if (std::exchange(shown_.speed, speed) == speed) return;
    SetAnimatorSpeed(speed);
    if (Animator* face = animatorExpression()) face->speed = speed;
}

// True if the person only stands or talks. Such people go on moving while a popup stops the clock.
static bool MayGoOn(const Animator& body) {
    const auto isEndless = [](const Animator::State& shown) {
        return shown.IsTagged("idle") || shown.IsTagged("talk");
    };
    return isEndless(body.GetState()) && (!body.IsInTransition() || isEndless(body.GetNextState()));
}

// True while the star does something with the phone, from taking it out to putting it away.
static bool HandlesPhone(const PlayerStateManager& one) {
    using enum EPlayerStates;
    const Animator::State shown = one.root_animator_player()->GetState();
    const bool hasItOut = shown.IsTagged("mobile") || shown.IsTagged("selfie");
    return one.currentStateEnum == PS_Mobile || one.currentStateEnum == PS_Selfie ||
           one.currentAction == EPlayerActions::PA_Tweeting || (one.currentStateEnum == PS_Idle && hasItOut);
}

float PlayerStateManager::GetPlaybackSpeed(const Engine& engine, bool waitsForComputer) const {
    if (engine.game_paused) {
        const EPopup screen = Ui::ActiveScreen();
        if (screen == EPopup::Empty)
            return Ui::IsTherePopupVisible() && MayGoOn(*root_animator_player()) ? 1 : 0;
        return !Engine::is_animation_pausable_screen(screen) ? 1 : 0;
    }
    if (waitsForComputer) return 0;
    // People move at normal speed while only the clock stands still, for example because the
    // player reads the phone.
    if (engine.isTimePaused) return 1;
    if (engine.speed_factor == 0) return HandlesPhone(*this) ? 1 : 0;
    if (Ui::WaitsForPlayer()) return 1;
    if (engine.seconds_per_day < stillDay) return 0;
    return std::clamp(fullSpeedDay / engine.seconds_per_day, 1.f, fastestMoves);
}
