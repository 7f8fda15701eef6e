#include "minigames/restaurant/DesafioCocina.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/Slots.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar_skill.h"
#include "minigames/PauseWhileAway.h"
#include "minigames/restaurant/CursorController.h"
#include "minigames/restaurant/HandsController.h"
#include "minigames/restaurant/RivalAI.h"
#include "minigames/restaurant/UIMiniGameController.h"
#include "minigames/restaurant/clients/ClientController.h"
#include "minigames/restaurant/data/GameConfig.h"
#include "minigames/restaurant/kitchen/CookingToolController.h"
#include "minigames/restaurant/kitchen/DrinkController.h"
#include "minigames/restaurant/kitchen/MainDishController.h"
#include "minigames/restaurant/kitchen/ToppingController.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/stories/EveningPay.h"
#include "simulation/video/cards/RandomVideoCreator.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/studio/VideoClipsCameras.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

COMPONENT_FROM(DesafioCocina, PlaceEvent, m_chefsAnimator, m_camerasAnimated, flyingCamera, m_handsController,
               cursor, m_UIController, m_floor, _videoClipsCameras, m_waitingSpots, m_clientSpawnPoint,
               m_clientUnSpawnPoint, m_cookingToolsSpawnPoints, m_mainDishesSpawnPoints, m_toppigsSpawnPoints,
               m_drinkSpawnPoint, m_trashSpawnPoint, m_rivalSpawnPoint, m_colAnchors, m_clientViewPrefab,
               m_cookingToolViewPrefab, DalmHackPlusSDePaciencia)

DesafioCocina::DesafioCocina() = default;
DesafioCocina::~DesafioCocina() = default;

std::optional<float> DesafioCocina::SecondsPerDay() const {
    return float(DAO::DAOExcel::Game_balance->time_seconds_per_day_restaurante->Value);
}

static const DAO::WhenAnotherGameBegins forget([] {
    DesafioCocina::desafioData = nullptr;
    DesafioCocina::m_mainSelected = -1;
    DesafioCocina::m_cookedOrder = {};
    DesafioCocina::m_isThereRival = false;
});

// ---- Setting up.

void DesafioCocina::Awake() {
    Instance = this;
    m_gameConfig = std::make_unique<GameConfig>();
    m_cookedOrder.Reset();
    m_mainSelected = -1;
    m_barSpots.resize(m_waitingSpots.size());
    if (!desafioData) return;
    const DesafioDAO::Ids dishes = DesafioDAO::GetDesafioPlatos(*desafioData);
    try {
        m_gameConfig->Init({dishes.begin(), dishes.end()}, desafioData->Refresco == 1);
    } catch (const std::runtime_error& error) {
        problem_ = error.what();
        LogError(problem_);
    }
}

Routine DesafioCocina::cSetup() {
    m_sound = GetObject().GetComponent<PlayerSoundManager>();
    co_await PlaceEvent::cSetup();
    Ui::ShowHud(false);
    LogInfo("Setting up Cocina MiniGame");
    maxChainCombo = 0;
    if (!problem_.empty() || !desafioData) {
        StartRoutine(CallOff());
        co_return;
    }
    co_await CreateRival();
    CreateKitchen();
    m_UIController->PlaceOrders(m_waitingSpots);
    m_scoreStates = {};
    m_playerPoints = 0;
    m_rivalPoints = 0;
    SetTravellingState();
    const Narrativa& story = *Engine::Get()->narrativa;
    if (m_isThereRival && story.IsPasoCompleted(Paso::Casa5_Festival) &&
        !story.IsPasoCompleted(Paso::Casa5_FestivalFin))
        PresentContest();
    co_await BringCooks();
    CreateClients();
    LogInfo("Loaded clients");

    float longest = 0;
    for (const auto& tool : m_updatableTools)
        longest = std::max(longest, m_gameConfig->GetCookTime(tool->GetId()));
    m_GameDuration = (2 * longest + 12) * float(ClientsNumber) + GameConfig::SumDelays;
    anyButton_ = InputEventManager::OnAnyButton.Subscribe([this] { SkipTutorial(); });
    if (desafioData->Grabar_video == 1) StartRecording();
}

// Called if the kitchen can't be set up: the player gets the money back and goes home.
Routine DesafioCocina::CallOff() {
    CountAsDone({.money = desafioData ? float(desafioData->Precio_pagado) : 0});
    co_await Until([] { return !Game::instance->loading; });
    Ui::ShowAlertPopup(LocaleManager::getLiteral("restaurant_called_off", "problem", problem_),
                       [](bool) { GoHome(); });
}

// Notes for each tool the best skill among the cooks whose dishes need this tool.
void DesafioCocina::NoteSkills() {
    const DesafioDAO::Ids cooks = DAO::ReadEachSlot(desafioData->Jugadores),
                          dishes = DAO::ReadEachSlot(desafioData->Platos);
    for (std::size_t i = 0; i < std::min(cooks.size(), dishes.size()); ++i) {
        const int tool = m_gameConfig->m_gameData->GetToolFromMain(int(dishes[i]));
        if (dishes[i] < 0 || tool < 0) continue;
        const int technique = m_gameConfig->m_gameData->Tools.at(tool).IdTechnique;
        if (const auto skill = VidstarSkillDAO::getVidstarSkill(cooks[i], technique))
            m_gameConfig->skills[tool] = std::max(m_gameConfig->skills[tool], skill->Skill_amount);
    }
}

void DesafioCocina::CreateKitchen() {
    NoteSkills();
    const auto bind = [this](auto handler) {
        return [this, handler](auto&... piece) { (this->*handler)(piece...); };
    };
    GameConfig& config = *m_gameConfig;
    m_trashView = config.GetTrash("Trash", m_trashSpawnPoint, bind(&DesafioCocina::TrashClicked),
                                  bind(&DesafioCocina::TrashOnOver));
    LogInfo("Loaded trash");
    m_mainDishes = config.GetMains(m_mainDishesSpawnPoints, bind(&DesafioCocina::MainDishSelected));
    LogInfo("Loaded mains");
    m_updatableToppings = config.GetToppings(m_toppigsSpawnPoints, bind(&DesafioCocina::ToppingSelected));
    LogInfo("Loaded toppings");
    m_updatableTools = config.GetTools(m_cookingToolViewPrefab, m_cookingToolsSpawnPoints,
                                       bind(&DesafioCocina::ToolSelected));
    LogInfo("Loaded cookinng tools");
    m_drinkController = config.GetDrink(m_drinkSpawnPoint, bind(&DesafioCocina::DrinkFilled));
    LogInfo("Loaded drink");
}

void DesafioCocina::CreateClients() {
    ClientsNumber = DesafioDAO::getNumeroComensales(*desafioData);
    ClientController::OrderCompleted = [this](ClientController& client, float points, bool combo,
                                              ClientMood& mood) {
        OnOrderCompleted(client, points, combo, mood);
    };
    ClientController::DequeuePoint = m_clientUnSpawnPoint;
    ClientController::Matchers = m_gameConfig->GetMatchers();
    m_updatableClients = m_gameConfig->GetClients(
        m_clientViewPrefab, m_clientSpawnPoint, [this](ClientController& client) { ClientSelected(client); },
        ClientsNumber);
    m_rivalScoreBase = m_maxScore / ClientsNumber;
    m_baseScore = m_maxScoreRaw / ClientsNumber;
    m_ScorePlus = m_maxScoreChain / ClientsNumber;
}

void DesafioCocina::PresentContest() {
    SetState(GameState::PRESTART);
    Show(m_UIController->TutorialCanvas, false);
    const auto seen = [self = Ref<DesafioCocina>(this)](bool) {
        if (self) self->SetTravellingState();
        if (UIController::instance) UIController::instance->resetEnMinijuego();
    };
    Ui::Say({.title = LocaleManager::getLiteral("_title_casa_5_cook"),
             .text = LocaleManager::getLiteral("narrativa_presentacion_concurso_kingchef", "vidstar_name",
                                               vidstarRival ? vidstarRival->name() : ""),
             .face = Narrativa::GetVidstarController().Get(),
             .answered = seen,
             .isForContest = true});
}

// ---- Before the first guest.

void DesafioCocina::SetState(GameState newState) {
    if (std::exchange(m_gameState, newState) == newState || !_aiRival) return;
    _aiRival->ActiveAgent(newState == GameState::PLAYING,
                          _psmRival->root_animator_player()->speed * PlayerStateManager::defaultSpeed);
}

void DesafioCocina::SetTravellingState() {
    SetState(GameState::TRAVELLING);
    m_UIController->ActivateGameUI(false);
    SetState(GameState::TUTORIAL);
    Show(m_UIController->TutorialCanvas, true);
    anyButtonDown = false;
}

void DesafioCocina::SkipTutorial() {
    if (Game::instance->loading || Ui::IsTherePopupVisible() || Ui::IsPauseActive()) return;
    if (m_gameState != GameState::PRESTART) anyButton_.End();
    anyButtonDown = true;
}

void DesafioCocina::Countdown() {
    constexpr float beepsAfter = 4;
    if (anyButtonDown && !std::exchange(KeyDown, true)) {
        Show(m_UIController->TutorialCanvas, false);
        m_UIController->ActivateGameUI(true);
        m_UIController->SetCountDownTime(beepsAfter);
        Show(m_camerasAnimated, true);
        Game::instance->cameras->SetCamera(flyingCamera);
        m_sound->playSoundDelay("countdown", beepsAfter, true);
    }
    if (!KeyDown) return;
    m_countDownTime = std::max(0.f, m_countDownTime - Time::Delta());
    if (m_countDownTime > 0) return;
    Game::instance->cameras->SetMainCamera();
    Show(m_camerasAnimated, false);
    SetState(GameState::PLAYING);
    UIBoxCursorPad::ShowInScene(true);
}

// ---- While guests are served.

bool DesafioCocina::IsOpen() {
    const Ref<Game> game = Game::instance;
    return Instance && Instance->m_gameState == GameState::PLAYING && game && !game->loading &&
           !game->engine->game_paused;
}

void DesafioCocina::HoldClients(bool held) {
    if (std::exchange(areClientsHeld_, held) == held) return;
    for (const auto& client : m_updatableClients) client->m_view->Hold(held);
}

void DesafioCocina::Update() {
    PlaceEvent::Update();
    const Ref<Game> game = Game::instance;
    if (!game || !game->engine) return;
    HoldClients(game->engine->game_paused);
    if (game->engine->game_paused || game->loading) return;
    switch (m_gameState) {
        case GameState::TUTORIAL:
        case GameState::COUNTDOWN:
            Countdown();
            break;
        case GameState::PLAYING:
            Play();
            break;
        default:
            break;
    }
    m_UIController->UpdateUI(m_GameDuration, m_playerPoints, m_chainCombo, m_rivalPoints, m_rivalChainCombo);
    m_UIController->ShowGuestsLeft(int(m_updatableClients.size()));
}

void DesafioCocina::Play() {
    PauseWhileAway::Update();
    const float dt = Time::Delta();
    UpdateClientStates();
    for (const auto& client : m_updatableClients) client->Update(dt);
    for (const auto& tool : m_updatableTools) tool->Update(dt);
    for (const auto& topping : m_updatableToppings) topping->Update(dt);
    m_drinkController->Update(dt);
    TendPieces();
    m_GameDuration -= dt;
    if (m_GameDuration <= 0 || m_updatableClients.empty()) End();
}

void DesafioCocina::End() {
    SetState(GameState::GAMEOVER);
    UIBoxCursorPad::ShowInScene(false);
    Engine::Get()->vidstar->SetEnergy(m_previousPlayerEnergy);
    desafioData->Energia_antes = 0;
    m_handsController->Reset();
    for (const auto& tool : m_updatableTools) tool->ResetMain();
    desafioData->Combo = maxChainCombo;
    desafioData->Puntuacion = std::int64_t(m_playerPoints);
    if (m_isThereRival) desafioData->Puntuacion_a_superar = m_rivalPoints;
    desafioData->Save();
    TakeEarnings();
    m_UIController->ActivateGameUI(false);
    GatherCooks();
    // Put the rival back where they stood at the beginning.
    if (_psmRival) GameHelper::PutAt(*_psmRival, *m_rivalSpawnPoint);
    Show(m_camerasAnimated, true);
    Game::instance->cameras->SetCamera(flyingCamera);
    m_camerasAnimated->SetTrigger("End");
    if (desafioData->Grabar_video == 1) FinishRecording();
    Ui::ShowScreen(EPopup::DesafioCocinaResult);
}

void DesafioCocina::TakeEarnings() {
    const int restaurant = DesafioDAO::GetRestaurant(*desafioData);
    newSubscribers = DesafioDAO::calculateNewSubscriptors(restaurant, *desafioData);
    const float income = std::trunc(DesafioDAO::calculateDesafioIncome(restaurant, *desafioData));
    CountAsDone({.money = income, .subscribers = newSubscribers, .liftsMood = true});
}

// ---- The video of the night.

void DesafioCocina::StartRecording() {
    videoMaker = std::make_shared<VideoMakerCocina>(VideoType::Restaurant, ChannelDAO::getChannel()->Id,
                                                    Engine::Get()->vidstar->GetID(), &*desafioData);
    randomVideoCreator = RandomVideoCreator::Record(videoMaker);
}

static std::int64_t PercentOfSkill(std::int64_t vidstar, int technique) {
    const auto skill = VidstarSkillDAO::getVidstarSkill(vidstar, technique);
    if (!skill) return 0;
    const float ofHouse = VidstarSkillDAO::getSkillHouseCap();
    const float most = ofHouse == 0 || ofHouse > skill->Skill_cap ? skill->Skill_cap : ofHouse;
    return most > 0 ? std::int64_t(std::clamp(skill->Skill_amount * 100 / most, 0.f, 100.f)) : 0;
}

void DesafioCocina::FinishRecording() {
    LogInfo("EL DESAFIO ES GRABADO");
    if (!videoMaker) return;
    if (videoMaker->clips.empty())
        Engine::Get()->pendingWorkingVideoMaker = nullptr;
    else
        videoMaker->data->Title = LocaleManager::getLiteral(
            Join("cook_minigame_restaurant_", DesafioDAO::GetRestaurant(*desafioData)));
    videoMaker->data->Live_interest = std::clamp(m_playerPoints / float(m_maxScore), 0.f, 1.f) * 100;
    videoMaker->data->Live_trending_1 = (GetTemaPlatosAdecuation() * 100 + 1500) / 30;
    videoMaker->data->Live_trending_2 =
        PercentOfSkill(videoMaker->data->Id_vidstar, int(m_gameConfig->GetUtensilioId()));
}

// How well the menu suits the theme of the day.
std::int64_t DesafioCocina::GetTemaPlatosAdecuation() const {
    return RestaurantPlan::HowDishesSuit(desafioData->Tema_del_dia,
                                         DesafioDAO::GetDesafioPlatos(*desafioData));
}
