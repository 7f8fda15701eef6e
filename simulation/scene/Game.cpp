#include "simulation/scene/Game.h"

#include <algorithm>

#include "characters/camera/CameraControllers.h"
#include "characters/content/video/PlayerCreateVideoHelper.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/guests/HouseParty.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/AudioListenerFollower.h"
#include "services/startup/Loader.h"
#include "services/utilities/DebugInfoManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/ways/TDoor.h"
#include "world/places/Wedding.h"

COMPONENT(Game, playerTemplate, ghosts)

platform::Ref<Game> Game::instance;
std::shared_ptr<Engine> Game::currentEngine;
std::unique_ptr<VidstarController> Game::createdVidstar;
std::string Game::newChannelName;
std::int64_t Game::slotToSave = 0;
std::int64_t Game::slotToLoad = -1;
platform::Event<> Game::eventLoadingCompleted, Game::eventVidstarSelected, Game::eventSceneChangeFloor,
    Game::eventUIShouldInit;

void Game::Awake() {
    instance = this;
    if (AudioListenerFollower::instance) AudioListenerFollower::instance->CleanOtherListeners();
}

void Game::OnEnable() {
    const auto hear = [this](auto& event, auto handler) {
        ListenWhileEnabled(event, [this, handler](auto... values) { (this->*handler)(values...); });
    };
    hear(Engine::eventRestingCompleted, &Game::OnRestingComplete);
    hear(Engine::eventCourseCompleted, &Game::OnCourseComplete);
    hear(Engine::eventVideoStateChanged, &Game::OnVideoStateChanged);
    hear(Engine::eventJobFinished, &Game::OnJobFinished);
    hear(eventLoadingCompleted, &Game::CheckSceneLoad);
    sQuickDissmiss();
}

void Game::OnDisable() {
    quickDismissal_.End();
}

// ---- Each frame.

// At a wedding, the partner becomes the player's spouse, and an earlier marriage ends. The event counts as
// attended only from then on: the game may be saved before, and then the wedding begins again.
static void Marry(EventController& events) {
    const std::int64_t spouse = std::exchange(Wedding::justMarriedVidstarID, -1);
    if (spouse == -1) return;
    if (const auto wedding = events.GetEvent()) Place::MarkAttended(*wedding);
    if (const auto row = FriendData::GetByVidstar(spouse)) FriendData::IncreaseRelation(*row, true);
    for (DAO::Friend_data* row : FriendData::GetAll())
        if (EFriendRelation(row->Relation) == EFriendRelation::Married && row->Vidstar != spouse)
            FriendData::BreakMarriedBecauseAlreadyMarriedOther(*row);
}

void Game::Update() {
    if (loading || !loaded || !engine) return;
    engine->Update();
    Marry(*engine->eventController);
}

// ---- Floors and pauses.

void Game::SetCurrentFloor(int nFloor) {
    currentActiveFloor = nFloor;
    CheckChangeFloorEvent();
}
void Game::CheckChangeFloorEvent() {
    eventSceneChangeFloor.Raise();
}

void Game::AddPausableElement(IPausable& element) {
    if (std::ranges::find(pausableElements, &element) == pausableElements.end())
        pausableElements.push_back(&element);
}
void Game::Pause() {
    for (IPausable* element : std::vector(pausableElements)) element->OnPause();
}
void Game::Resum() {
    for (IPausable* element : std::vector(pausableElements)) element->OnResum();
}

// ---- A house is ready.

void Game::CheckSceneLoad() {
    if (!Loader::IsInHouse()) return;
    engine->eventController->ComeHome();
    HouseParty::GoOn();
    isHouseReady = true;
    const DAO::Channel* channel = ChannelDAO::getChannel();
    if (channel && DebugInfoManager::AreDevelopersNames(engine->vidstar->name(), channel->Name))
        if (auto* tools = platform::World::Get().FindComponent<DebugInfoManager>()) tools->ShowDebugButton();
    if (!player.empty())
        engine->storyFactory->CheckStories(Story::StoryEvent::EnterHouse, player.front().Get(), false);
    engine->storyFactory->CheckCreateStories(Story::StoryEvent::VideoPublish);

    const auto teach = [this](ProgressController::ProgressElement feature, PostTutorial lesson) {
        if (!engine->progress->CheckProgressElement(feature)) return;
        if (num_house == 0)
            Tutorial::StartPostTutorial(lesson);
        else
            Tutorial::CancelPostTutorial(lesson);
    };
    teach(ProgressController::ProgressElement::Cinema, PostTutorial::Cine);
    teach(ProgressController::ProgressElement::Disco, PostTutorial::Fiesta);
}

// ---- Somebody has finished something.

void Game::OnCompleteSomething(std::int64_t vidstarId) {
    const Character character = GetPlayerFromId(vidstarId);
    if (character && character->vidstar && character->vidstar->nextAction == VidstarAction::Idle)
        character->EndAction();
}
void Game::OnCourseComplete(std::int64_t vidstarId) {
    OnCompleteSomething(vidstarId);
}

// A teammate who has rested outside comes back through the door. For the player, only
// the current action ends.
void Game::OnRestingComplete(std::int64_t vidstarId) {
    const Character character = GetPlayerFromId(vidstarId);
    if (!character) return;
    if (character->vidstarID == engine->vidstar->GetID()) return OnCompleteSomething(vidstarId);
    // The teammate slept in a bed of this house, and so needn't come in.
    if (character->currentStateEnum == EPlayerStates::PS_BedUse) {
        character->vidstar->setAction(VidstarAction::Idle);
        return OnCompleteSomething(vidstarId);
    }

    if (engine->collaborators->IsOnVacation(character->vidstarID)) return;
    const auto* const teammate = dynamic_cast<AI_Colaborator*>(character->currentAI.Get());
    if (teammate && teammate->SleepsOn()) return;
    character->GetObject().SetActive(true);
    character->actionQueue.clear();
    character->vidstar->setAction(VidstarAction::Idle);
    const auto door = FindThing<TDoor>();
    if (door && door->trEndPosition) GameHelper::PutAt(*character, *door->trEndPosition);
    character->EndAction();
    character->ChangeState(EPlayerStates::PS_EnterHouse);
    character->vidstar->nextAction = VidstarAction::Idle;
}

void Game::OnVideoStateChanged(std::int64_t vidstarId) {
    const Engine::Video video = engine->GetCurrentWorkingVideo(vidstarId);
    const Character character = video ? GetPlayerFromId(vidstarId, true) : nullptr;
    if (!character) return;
    switch (video->status) {
        case VideoMaker::EState::Thinking:
            PlayerCreateVideoHelper::GoThink(*character);
            break;
        case VideoMaker::EState::Recording:
            PlayerCreateVideoHelper::GoRecord(*character);
            break;
        case VideoMaker::EState::Editing:
            if (video->videoType == VideoType::Game_Unboxing)
                character->AnimatorSetTrigger("finish_box_open");
            PlayerCreateVideoHelper::GoEdit(*character);
            break;
        default:
            break;
    }
}

void Game::OnJobFinished(int p) {
    if (p < 0 || p >= int(player.size()) || !player[std::size_t(p)]) return;
    const Character character = player[std::size_t(p)];
    character->GetObject().SetActive(true);
    const auto door = FindThing<TDoor>();
    if (door && door->trEndPosition && character->currentOrder != EOrderActions::OA_Eat)
        GameHelper::PutAt(*character, *door->trEndPosition);
    character->AnimatorPlay("anim_stand_idle", 0, 0);
    character->ChangeState(EPlayerStates::PS_EnterHouse);
    if (p != 0) return;
    character->EndAction();
}

// ---- Places where the player can buy another computer.

// Moves the first video that a teammate hasn't begun to record, because its computer is taken, to the new
// computer. What was chosen for the video stays as it is.
static void OfferNewComputerToTeam(Game& game, int group) {
    for (const Game::Character& maker : game.player) {
        const Engine::Video video =
            maker && !maker->IsMainPlayer() ? game.engine->GetCurrentWorkingVideo(maker->vidstarID) : nullptr;
        if (video && video->status == VideoMaker::EState::Recording && video->data->Rendered_time == 0 &&
            !PlayerCreateVideoHelper::CanEdit(*maker, *video))
            return video->SetComputer(group);
    }
}

void Game::CreateGhostPCBasic(int zone) {
    EnablePositionObjectChooser(zone, [this](const std::any& data) {
        const int group = std::any_cast<int>(data);
        const auto price = DAO::DAOExcel::Game_balance_narrativa->Casa3_PrecioPC->Value;
        if (!engine->PurchaseBasicPC(group, float(price))) return;
        RemoveGhosts(group);
        engine->objectsLoader->ReUpdateTech();
        OfferNewComputerToTeam(*this, group);
        CheckChangeFloorEvent();
        engine->narrativa->OnNewPCPurchasedEvent();
    });
}

void Game::EnablePositionObjectChooser(std::any data, OnPositionChose callback) {
    const int group = std::any_cast<int>(data);
    const auto buyer = engine->objectsLoader->EnableGhostAt(group);
    if (!buyer) return;
    buyer->SetGroup(group);
    buyer->data = std::move(data);
    buyer->callback = std::move(callback);
    buyer->trStart = &buyer->GetObject();
}

void Game::RemoveGhosts(int zone) {
    engine->objectsLoader->DisableGhostAt(zone);
}

void Game::RemoveGhosts() {
    for (const auto& ghost : ghosts)
        if (ghost) ghost->Destroy();
    ghosts.clear();
}

void Game::EnablePcAt(int zone) {
    if (TComputer* const computer = ComputerAt(zone)) computer->GetObject().SetActive(true);
}
