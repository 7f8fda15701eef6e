#include "ui/tutorial/TutorialManager.h"

#include <algorithm>
#include <bit>
#include <charconv>

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/DAOExcel.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Post_tutorial_state.h"
#include "data/tables/Savegame.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/stories/Missions.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/fashion/shows/UIModaSeasonsTutorial.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/tutorial/Curriculum.h"
#include "ui/tutorial/TutorialButton.h"
#include "ui/tutorial/UITutorial.h"

using namespace platform;

Event<> TutorialManager::OnTutorialLoaded;
Event<EObjective> TutorialManager::OnTutorialChange;

namespace {

constexpr std::string_view hasDoneTutorial = "vid-sa-has-done-tutorial";
constexpr std::string_view notedStep = "TutorialStep";  // a number in the save: the last course and its step
constexpr int mostSteps = 100;

// The lessons that wait for their turn or have begun. They are saved, so that neither another lesson nor
// loading the game loses them.
namespace Waiting {
constexpr std::string_view name = "WaitingLessons";  // a number in the save, with a bit for each lesson

std::int64_t Bit(PostTutorial key) {
    return std::int64_t(1) << int(key);
}
void Set(PostTutorial key, bool waits) {
    const std::int64_t before = DAO::SavedNumber(name),
                       after = waits ? before | Bit(key) : before & ~Bit(key);
    if (after != before) DAO::SaveNumber(name, after);
}
std::vector<PostTutorial> All() {
    std::vector<PostTutorial> all;
    for (auto left = std::uint64_t(DAO::SavedNumber(name)); left; left &= left - 1)
        all.push_back(PostTutorial(std::countr_zero(left)));
    return all;
}
}  // namespace Waiting

constexpr float timeForLesson = .5f;  // days that a lesson needs before the star must leave

// Whether the lesson is given only in the first house.
bool IsOnlyForFirstHouse(PostTutorial key) {
    return key == PostTutorial::House || key == PostTutorial::ComerInicio;
}

void SwitchOutlinesOff() {
    for (OutlineObject* outline : World::Get().FindComponents<OutlineObject>())
        outline->DisableTutorialOutline();
}

// Orders that come before a lesson: those that keep other people waiting, and also videos, eating and
// sleeping, unless they are paused.
bool ComesBeforeLessons(const PlayerStateManager::Order& order) {
    return KeepsOthersWaiting(*order) ||
           (order->isActive && OrderKind::Of(order->order).Has(OrderKind::BeforeLessons));
}

// Whether the star should eat or sleep before this lesson, because fridge and bed may be locked during it.
bool HasMoreUrgentNeed(PostTutorial lesson) {
    const VidstarController& me = *Engine::Get()->vidstar;
    const bool isTired = me.energy() < me.minEnergyToTutorial,
               isHungry = me.hunger() < me.minHungerToTutorial;
    switch (lesson) {
        case PostTutorial::Dormir:
        case PostTutorial::ComerInicio:
            return false;
        case PostTutorial::ComerNevera:
        case PostTutorial::Casa2Inicio:
            return isTired;
        default:
            return isTired || isHungry;
    }
}

// Whether Mom still has something to say or to do here. The player wouldn't hear her during a lesson.
bool HasMomSomethingToSay() {
    const AI_Mom* const mom = AI_Mom::Visiting();
    return mom && !mom->end;
}

// True if a visitor still has something to say. The lesson then waits, because both at once would confuse the
// player. Only the lesson about hiring doesn't wait for a visitor of the story, because it is about them.
bool HasVisitorSomethingToSay(PostTutorial lesson) {
    return std::ranges::any_of(Game::instance->friends, [lesson](const Game::Character& guest) {
        const auto* const talk = guest ? dynamic_cast<const AI_Talk*>(guest->currentAI.Get()) : nullptr;
        const bool isForHire = talk && talk->isNarrativa && lesson == PostTutorial::ContratarColaborador;
        return talk && !talk->end && !isForHire;
    });
}

void BeginStoryAndGoals() {
    const Engine& engine = *Engine::Get();
    engine.narrativa->OnFintutorialInicial();
    engine.missions->ReloadMissions(true);
}

}  // namespace

// ---- Beginning a scene.

TutorialManager::TutorialManager() {
    const auto hear = [this](Event<>& event, EObjective objective) {
        subscriptions_.push_back(event.Subscribe([this, objective] { CompleteObjective(objective); }));
    };
    hear(CameraMove::viewMoved, EObjective::DesplazaCamara);
    hear(CameraMove::viewTurned, EObjective::RotaCamara);
    hear(CameraMove::viewZoomed, EObjective::HazZoom);
    for (Event<>* const inHand : {&CameraMove::viewMoved, &CameraMove::viewTurned, &CameraMove::viewZoomed})
        subscriptions_.push_back(inHand->Subscribe([this] {
            playersView_.reset();
            Ui::CloseMenus();  // menus of locked things; all others keep the view still
        }));
    subscriptions_.push_back(Game::eventLoadingCompleted.Subscribe([this] { OnSceneLoaded(); }));
}

void TutorialManager::Init(ChannelType type) {
    actualTutorial = nullptr;
    playersView_.reset();
    actualPostTutorialKey = PostTutorial::None;
    isPostTutorial = isSceneReady_ = isStatePending_ = false;
    TrollTutorialEnabled = PlayerPrefsCustom::GetInt("NO_TUTORIALS") != 1;
    tutorialsStart = Curriculum::MainTutorial(type);
    lessonsGiven_.clear();
    LoadPostTutorialesState();
    istutorialActive = TrollTutorialEnabled && UITutorial::Get() && Loader::IsInHouse() &&
                       Engine::Get()->vidstar->mainLevel <= 1 && ReadMainProgress();
}

bool TutorialManager::ReadMainProgress() {
    const std::string& stored = Engine::Get()->savegameData->Tutorial;
    const char* const end = stored.data() + stored.size();
    actualTutorialNum = -1;
    if (!stored.empty() &&
        (std::from_chars(stored.data(), end, actualTutorialNum).ptr != end || actualTutorialNum < 0)) {
        LogWarning("PARSE TUTORIAL EXCEPTION \"", stored, "\" is no stage of the tutorial; it begins again");
        actualTutorialNum = -1;
    }
    return actualTutorialNum < int(tutorialsStart.size()) - 1;
}

void TutorialManager::OnSceneLoaded() {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || engine->tutorial.get() != this) return;
    isSceneReady_ = true;
    if (PlayerStateManager* const player = HudRules::Player())
        orderEnded_ =
            player->event_OrdererEnded.Subscribe([=, this](const auto&) { TeachBetweenOrders(*player); });
    if (istutorialActive) {
        StartMachine();
        NextMainState();
        return OnTutorialLoaded.Raise();
    }
    if (UITutorial::Get()) UITutorial::Get()->Close();
    UpdateReferencesState();
    // The story also begins if the tutorial is already over, or switched off.
    if (Loader::IsInHouse() && !engine->narrativa->IsPasoCompleted(Paso::Casa1_FinTutorial))
        BeginStoryAndGoals();
    UIModaSeasonsTutorial::ExplainAgain();
}

void TutorialManager::StartMachine() {
    UITutorial::Get()->Open();
    UpdateReferencesState();
}

// ---- While a tutorial runs.

void TutorialManager::Update() {
    if (!isSceneReady_) return;
    if (std::exchange(isStatePending_, false))
        actualTutorial->Init();
    else if (actualTutorial)
        actualTutorial->Update();
    if (std::exchange(areLocksStale_, false)) TutorialButton::CheckAll();
    if (Time::RealNow() > timeCount + 1) {
        timeCount = Time::RealNow();
        if (isPostTutorial && !actualTutorial->IsPossible()) SkipTutorial();
        if (!Ui::canResumeTime()) return;
        if (isPostTutorial && (IsExpectedSomewhere(0) || !actualTutorial->CanGoOn())) PutLessonOff();
        StartWaitingLesson();
    }
}

void TutorialManager::CompleteObjective(EObjective objective) {
    if (!actualTutorial) return;
    actualTutorial->CompleteObjective(objective);
    FireOnTutorialChange(objective);
    if (objective == EObjective::Dormir) Show(UITutorial::Get()->marcoStats, false);
    if (objective == EObjective::Publicar && istutorialActive) Show(UITutorial::Get()->marcoVideo, true);
}

bool TutorialManager::IsActiveObjective(EObjective objective) const {
    return actualTutorial && actualTutorial->actualStep && actualTutorial->actualStep->Holds(objective);
}

void TutorialManager::RemindOfTask() {
    if (actualTutorial && actualTutorial->actualStep) actualTutorial->actualStep->ShowHint();
    UITutorial::Get()->Nudge();
}

void TutorialManager::FireOnTutorialChange(EObjective objective) {
    OnTutorialChange.Raise(objective);
}

void TutorialManager::NextStep() {
    UITutorial::Get()->HideFrames();
    SwitchOutlinesOff();
    isPostTutorial ? EndLesson() : NextMainState();
}

// A number for each lesson, and higher ones for the stages of the main tutorial.
int TutorialManager::Course() const {
    constexpr int mostLessons = 64;
    return isPostTutorial ? int(actualPostTutorialKey) : mostLessons + actualTutorialNum;
}

void TutorialManager::NoteStep(int step) {
    DAO::SaveNumber(notedStep, Course() * mostSteps + step);
}

int TutorialManager::NotedStep() const {
    const auto noted = int(DAO::SavedNumber(notedStep));
    return noted / mostSteps == Course() ? noted % mostSteps : 0;
}

void TutorialManager::SkipTutorial() {
    if (!actualTutorial) return;
    if (CameraMove::instance && CameraMove::instance->IsActive()) CameraMove::instance->CanMoveAndClick(true);
    if (isPostTutorial) return actualTutorial->OnCompleted();
    actualTutorialNum = int(tutorialsStart.size());
    NextStep();
}

void TutorialManager::Stop() {
    actualTutorial = nullptr;
    actualPostTutorialKey = PostTutorial::None;
    istutorialActive = isPostTutorial = isStatePending_ = false;
    if (PlayerStateManager* const player = HudRules::Player()) player->HoldQueue(false);
    UITutorial::Get()->Close();
    TutorialButton::CheckAll();
    FireOnTutorialChange(EObjective::None);
    GiveViewBack();
}

void TutorialManager::BorrowView() {
    if (!playersView_ && CameraMove::instance)
        playersView_ = {CameraMove::instance->pairShot.ViewAfterwards(), Game::instance->currentActiveFloor};
}

// Moves the camera back to the player's own view, unless another floor is shown by now.
void TutorialManager::GiveViewBack() {
    const std::optional<View> before = std::exchange(playersView_, std::nullopt);
    if (before && CameraMove::instance && Game::instance->currentActiveFloor == before->floor)
        CameraMove::instance->FlyTo(CameraMove::instance->WithStar(before->view), .7f, false);
}

// ---- The main tutorial.

void TutorialManager::NextMainState() {
    if (actualTutorialNum >= 0) Engine::Get()->savegameData->Tutorial = std::to_string(actualTutorialNum);
    ++actualTutorialNum;
    if (actualTutorialNum >= std::ssize(tutorialsStart)) return EndMainTutorial();
    actualTutorial = tutorialsStart[std::size_t(actualTutorialNum)].get();
    isStatePending_ = true;
    // New players can't skip the welcome, but they can skip everything after it.
    if (actualTutorialNum > 0 || PlayerPrefsCustom::GetInt(hasDoneTutorial) == 1)
        UITutorial::Get()->ShowSkiptutorial();
    FireOnTutorialChange(EObjective::None);
}

void TutorialManager::EndMainTutorial() {
    Stop();
    PlayerPrefsCustom::SetInt(hasDoneTutorial, 1);
    LogInfo("The tutorial is over");
    BeginStoryAndGoals();
    if (Engine::GetChannelType() == ChannelType::Moda) UIModaSeasonsTutorial::Explain();
}

// ---- Lessons.

void TutorialManager::LoadPostTutorialesState() {
    postTutorialesDone.clear();
    for (const DAO::Post_tutorial_state* row : DAO::DAOExcel::Post_tutorial_state->fill())
        if (row->Id_savegame == Engine::savegame) postTutorialesDone.insert(PostTutorial(row->Step));
}

void TutorialManager::SaveEndPostTutorial(PostTutorial key) {
    Waiting::Set(key, false);
    if (!postTutorialesDone.insert(key).second) return;
    DAO::Post_tutorial_state& row = *DAO::DAOExcel::Post_tutorial_state->New();
    row.Id_savegame = Engine::savegame;
    row.Step = int(key);
    row.Save();
}

void TutorialManager::CancelPostTutorial(PostTutorial key) {
    if (!istutorialActive) SaveEndPostTutorial(key);
}

bool TutorialManager::IsMomentForLesson(bool isOverAlbum) const {
    if (istutorialActive || !isSceneReady_ || !HudRules::OpenGame() || !UITutorial::Get()) return false;
    if (Game::instance->place || !Loader::IsInHouse() || IntroStartHouseController::IsAnyPlaying())
        return false;
    if (Game::instance->IsPartyOn()) return false;  // the host stays with the guests
    const UIController& screens = *UIController::instance;
    // The lesson about the album doesn't wait for the popups in the queue, because they wait until the album
    // is closed, and the lesson would come too late.
    if (isOverAlbum ? screens.IsTherePopupVisible() : screens.IsTherePopupOrQueue()) return false;
    if (Engine::Get()->vidstar->LetsTimePass() || screens.IsPauseActive() || Hud::HoldsTime()) return false;
    if (HasMomSomethingToSay()) return false;
    // Wait until the camera has arrived: a screen may open then and cover the lesson.
    if (Game::instance->cameras && Game::instance->cameras->IsMovingCamera()) return false;
    const Engine& engine = *Engine::Get();
    const PlayerStateManager* const player = HudRules::Player();
    const bool isBusy = !isOverAlbum && player && player->HasOrders();  // a lesson would stop them
    return !isBusy && !engine.IsManualVideoInProgress() && engine.narrativa->CanAccessWhenTutorial();
}

// Begins a waiting lesson between two orders, because the star may have orders all the time.
void TutorialManager::TeachBetweenOrders(PlayerStateManager& star) {
    if (istutorialActive || !Ui::canResumeTime() || std::ranges::any_of(star.actionQueue, ComesBeforeLessons))
        return;
    star.HoldQueue(true);
    StartWaitingLesson();
    if (!istutorialActive) star.HoldQueue(false);
}

void TutorialManager::StartWaitingLesson() {
    std::vector<PostTutorial> waiting = Waiting::All();
    const auto wasBegun = [begun = DAO::SavedNumber(notedStep) / mostSteps](PostTutorial key) {
        return int(key) == begun;
    };
    std::ranges::stable_partition(waiting, wasBegun);
    for (const PostTutorial key : waiting) {
        if (IsPostTutorialfinished(key) || !Curriculum::HasLesson(key))
            Waiting::Set(key, false);
        else if (StartPostTutorial(key))
            return;
    }
}

bool TutorialManager::IsToCome(PostTutorial key) const {
    return TrollTutorialEnabled && std::ranges::count(Waiting::All(), key) > 0;
}

bool TutorialManager::StartPostTutorial(PostTutorial key) {
    if (!TrollTutorialEnabled || IsPostTutorialfinished(key) || !Curriculum::HasLesson(key)) return false;
    const bool isOverAlbum = key == PostTutorial::PantallaCartas;  // the album asks again when it opens
    if (!isOverAlbum) Waiting::Set(key, true);
    if (!IsMomentForLesson(isOverAlbum)) return false;
    // Only the lesson about the album may begin while a screen is open.
    if (!isOverAlbum && UIController::instance->IsSomeScreenOpen()) return false;

    std::unique_ptr<TutorialState> lesson = Curriculum::Lesson(key);
    if ((IsOnlyForFirstHouse(key) && Loader::Here().house != 0) || !lesson->IsNeeded()) {
        SaveEndPostTutorial(key);
        return false;
    }
    if (!lesson->CanBegin() || !lesson->IsPossible()) return false;
    if (HasVisitorSomethingToSay(key) || IsExpectedSomewhere(timeForLesson)) return false;
    if (!isOverAlbum && HasMoreUrgentNeed(key)) return false;
    actualPostTutorialKey = key;
    istutorialActive = isPostTutorial = true;
    actualTutorial = lessonsGiven_.emplace_back(std::move(lesson)).get();
    StartMachine();
    UITutorial::Get()->ShowSkiptutorial();
    Hud::CloseMenus();
    Hud::LeavePanels();  // keys can't leave them during a lesson
    UIController::instance->HideAllPopups();
    if (Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    actualTutorial->Init();
    return true;
}

// Stops the lesson without marking it as over, so that it can begin again later.
void TutorialManager::PutLessonOff() {
    LogInfo("The lesson ", NameOf(actualPostTutorialKey), " is put off");
    UITutorial::Get()->HideFrames();
    SwitchOutlinesOff();
    Stop();
}

void TutorialManager::EndLesson() {
    const PostTutorial key = actualPostTutorialKey;
    SaveEndPostTutorial(key);
    Stop();
    LogInfo("The lesson ", NameOf(key), " is over");
    Engine::Get()->narrativa->OnPostTutorialfinished(key);
}
