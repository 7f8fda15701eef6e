// A night in a restaurant: cook what the guests ask for, before they lose their patience. The flow is in
// DesafioCocina.cpp, what clicks do in KitchenActions.cpp, what a served dish is worth in Serving.cpp, who
// cooks in Cooks.cpp.
#pragma once
#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "minigames/restaurant/model/CookedOrderData.h"
#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "world/places/PlaceEvent.h"

class ClientController;
class ClientMood;
class CookingToolController;
class CursorController;
class DrinkController;
class GameConfig;
class HandsController;
class MainDishController;
class PlayerSoundManager;
class RandomVideoCreator;
class RivalAI;
class TFloor;
class ToppingController;
class TrashView;
class UIMiniGameController;
class VideoClipsCameras;
class VideoMakerCocina;
class VidstarController;
enum class ClientOrderResult : int;
namespace DAO {
struct Cocina_desafio_data;
}
namespace platform {
class Camera;
}

class DesafioCocina : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    ENUM_IN_CLASS(GameState, int, PRESTART, TUTORIAL, COUNTDOWN, PLAYING, GAMEOVER, TRAVELLING, COUNT)
    ENUM_IN_CLASS(ClientType, int, Main, MainTopping, MainSpecialTopping, Water)

    DesafioCocina();
    ~DesafioCocina() override;

    static inline platform::Ref<DesafioCocina> Instance;
    static inline DAO::Link<DAO::Cocina_desafio_data>
        desafioData;  // what is played; set before the scene is loaded
    static void SetDesafioData(DAO::Link<DAO::Cocina_desafio_data> desData) { desafioData = desData; }
    static inline int m_mainSelected = -1;  // the raw food picked up; -1: none
    static inline CookedOrderData m_cookedOrder;
    static constexpr int m_maxScore = 10000, m_maxScoreRaw = 9000;
    static constexpr int m_maxScoreChain = m_maxScore - m_maxScoreRaw;
    static inline int m_baseScore = 0;                 // of one dish
    static inline std::array<int, 4> m_scoreStates{};  // how many dishes were perfect, good, regular, bad
    static inline int newSubscribers = 0;              // that the night has brought
    static inline bool m_isThereRival = false;

    static bool IsOpen();  // guests are served now: in a restaurant, and not while the game is paused
    bool IsCountingDown() const { return m_countDownTime > 0; }
    void Awake() override;
    platform::Routine cSetup() override;
    void Update() override;
    void SetState(GameState newState);
    void SetTravellingState();
    void SkipTutorial();
    platform::vec3 GetNearestPosition(platform::vec3 position) const;
    std::int64_t GetTemaPlatosAdecuation() const;
    void Debug_EndDesafio() { m_GameDuration = 0; }

    // ---- What clicks do.
    bool areHandsFree() const;
    void MainDishSelected(MainDishController& main);
    void ToolSelected(CookingToolController& tool);
    void ToppingSelected(ToppingController& topping);
    void ClientSelected(ClientController& client);
    void TrashClicked();
    void TrashOnOver();
    void DrinkFilled();
    void ResertHands();
    void UpdateCursor();
    void MovePlayer();
    void TendPieces();
    void SendCook(const Character& cook, platform::vec3 near);
    void UpdateClientStates();
    void OnOrderCompleted(ClientController& client, float points, bool combo, ClientMood& mood);
    void ShowFeedBackForPoints(ClientController& client, int scoreState);
    void UpdatevideoMakerClips(ClientOrderResult orderResult);

    // ---- Set in the scene.
    std::string m_chefsAnimator;                          // how cooks move
    platform::Ref<platform::Animator> m_camerasAnimated;  // flies in before the start, and back at the end
    platform::Ref<platform::Camera> flyingCamera;
    platform::Ref<HandsController> m_handsController;
    platform::Ref<CursorController> cursor;
    platform::Ref<UIMiniGameController> m_UIController;
    platform::Ref<TFloor> m_floor;
    platform::Ref<VideoClipsCameras> _videoClipsCameras;
    std::vector<Node> m_waitingSpots;  // at the bar
    Node m_clientSpawnPoint, m_clientUnSpawnPoint;
    std::vector<Node> m_cookingToolsSpawnPoints, m_mainDishesSpawnPoints, m_toppigsSpawnPoints;
    Node m_drinkSpawnPoint, m_trashSpawnPoint, m_rivalSpawnPoint;
    std::vector<Node> m_colAnchors;  // where the teammates begin
    std::string m_clientViewPrefab, m_cookingToolViewPrefab;
    float DalmHackPlusSDePaciencia = 2;  // patience for each second that a dish takes

    // ---- The night.
    GameState m_gameState = GameState::PRESTART;
    float m_GameDuration = 0, m_countDownTime = 6;  // seconds left
    bool anyButtonDown = false, KeyDown = false;
    std::unique_ptr<GameConfig> m_gameConfig;
    int ClientsNumber = 0;
    std::vector<std::shared_ptr<ClientController>> m_updatableClients, m_barSpots;
    std::vector<std::shared_ptr<CookingToolController>> m_updatableTools;
    std::vector<std::shared_ptr<MainDishController>> m_mainDishes;
    std::vector<std::shared_ptr<ToppingController>> m_updatableToppings;
    std::shared_ptr<DrinkController> m_drinkController;
    platform::Ref<TrashView> m_trashView;

    Character m_player;
    std::vector<Character> m_walkers;        // the cooks: each click sends the next one
    std::vector<platform::vec3> m_attended;  // where the piece is that each of them was sent to
    std::size_t m_current = 0;
    float m_previousPlayerEnergy = 0;
    platform::Ref<PlayerSoundManager> m_sound;

    float m_playerPoints = 0;
    int m_chainCombo = 0, maxChainCombo = 0, m_ScorePlus = 0;
    int m_rivalPoints = 0, m_rivalChainCombo = 0, m_rivalScoreBase = 0;
    platform::Ref<VidstarController> vidstarRival;
    Character _psmRival;
    platform::Ref<RivalAI> _aiRival;

    std::shared_ptr<VideoMakerCocina> videoMaker;
    std::shared_ptr<RandomVideoCreator> randomVideoCreator;
    int clientCounterClips = 0;

private:
    bool CountsAtItsEnd() const override { return true; }
    void Accept();
    void Refuse();
    void GatherCooks();
    platform::Routine FaceGuests(Character cook, bool isProud);
    void NoteSkills();
    void CreateKitchen();
    void CreateClients();
    platform::Routine CallOff();

    platform::Routine CreateRival();
    void ChooseRival();
    platform::Routine BringCooks();
    platform::Routine DressAsCook(Character cook);
    std::vector<platform::vec3> DrawPath(bool withTopping) const;

    void PresentContest();
    void StartRecording();
    void FinishRecording();
    void Countdown();
    void Play();
    void End();
    void TakeEarnings();
    void HoldClients(bool held);

    std::string problem_;  // why there is no night
    bool areClientsHeld_ = false;
    platform::Subscription anyButton_;
};
