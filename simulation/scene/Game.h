// The scene in which the game goes on: every house and every place outside has one. It sets the scene up,
// brings the people in, moves the Engine on each frame, and sends the player out of the house and back.
//     Game::instance->GetPlayerFromId(id, true)      // throws outside such a scene
//
// Its bodies stand in several files: Game.cpp (each frame, completions), SceneSetup.cpp, Spawning.cpp,
// Characters.cpp (who is where), UseQueues.cpp, Devices.cpp, LeavingHouse.cpp, AutoSave.cpp, Occasions.cpp
// (parties and visitors), Outfits.cpp (looks for those who don't dress themselves).
#pragma once
#include <any>
#include <array>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
struct Event;
struct Vidstar;
}  // namespace DAO
class ActionPositions;
class AvatarData;
class BoxPresent;
class CameraControllers;
class Door;
class Engine;
class GenerateVidstars;
class IPausable;
class ItemsAssigner;
class ObjectFloor;
class Place;
class PlayerSpawn;
class PlayerStateManager;
class TComputer;
class TConsole;
class TGenericConsole;
class TObject;
class VideoMaker;
class VidstarController;
enum class ChannelType : int;
enum class ClothType : int;
enum class EPlayerActions : int;
enum class ModaSeason : int;
enum class ModaStyle : int;

class Game : public platform::Component {
public:
    using Character = platform::Ref<PlayerStateManager>;
    using OnPlayerSpawned = std::function<void(Character)>;
    using OnPositionChose = std::function<void(const std::any& data)>;
    using GetCloser_ExtraQuery = std::function<bool(TObject&)>;

    static platform::Ref<Game> instance;  // of the open scene; none in menus

    // ---- From one scene to the next.
    static std::shared_ptr<Engine> currentEngine;              // goes on in the next scene
    static std::unique_ptr<VidstarController> createdVidstar;  // made at character creation, as the next
    static inline bool Test_CameThroughMainMenu =
        false;  // no: a scene was opened directly, with the newest save
    static inline std::function<void(Engine&)>
        setUpNewGame;  // a prepared game begins so, once, with InitEngine
    static std::string newChannelName;
    static std::int64_t slotToSave, slotToLoad;  // ids of save rows; -1 to load: a new game begins

    static platform::Event<> eventLoadingCompleted, eventVidstarSelected, eventSceneChangeFloor,
        eventUIShouldInit;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

    // ---- Setting the scene up.
    void Initialize();
    void StartGame();
    platform::Routine cUpdate();
    const std::shared_ptr<Engine>& GetEngine() const { return engine; }
    void SetEngine(std::shared_ptr<Engine> running) { engine = std::move(running); }
    void CheckSceneLoad();

    // ---- Floors, and what stops with the clock.
    void SetCurrentFloor(int nFloor);
    void CheckChangeFloorEvent();
    void AddPausableElement(IPausable& element);
    void Pause();
    void Resum();

    // ---- Somebody has finished something. The number is a Vidstar's id, or a position in `player`.
    void OnRestingComplete(std::int64_t vidstarId);
    void OnCourseComplete(std::int64_t vidstarId);
    void OnCompleteSomething(std::int64_t vidstarId);
    void OnVideoStateChanged(std::int64_t vidstarId);
    void OnJobFinished(int p);

    // ---- Who is here.
    Character GetPlayerFromId(std::int64_t vidstarID,
                              bool forceOne = false) const;          // forced: else the player
    Character GetPlayerInSceneWithId(std::int64_t vidstarID) const;  // friends too
    Character GetSelectedPlayerStateManager() const;
    bool IsInPlayers(std::int64_t vidstarID) const;
    int GetIndexOfPlayer(const PlayerStateManager* character) const;
    static void FireVidstarChangedEvent();

    // ---- Bringing people in. `behaviour` is the name of a class of behaviours, as "AI_Talk"; empty is none.
    platform::Routine SpawnPlayer(DAO::Vidstar* vidstar, std::string behaviour, int dresscode_style,
                                  int dresscode_color, OnPlayerSpawned callback);
    platform::Routine SpawnUserPlayer(OnPlayerSpawned callback);
    platform::Routine SpawnOtherVidstar(DAO::Vidstar* vidstar, std::string behaviour,
                                        OnPlayerSpawned callback);
    platform::Routine SpawnOtherVidstar(DAO::Vidstar* vidstar, platform::Ref<PlayerSpawn> spawn,
                                        int dresscode_style, int dresscode_color, OnPlayerSpawned callback);
    platform::Routine SpawnMom(std::string behaviour, OnPlayerSpawned callback);
    platform::Routine SpawnTechnician(OnPlayerSpawned callback);
    platform::Routine cLoadNeededPlayers();
    void ReleaseLoadedPlayers();
    platform::Routine VidstarApplyDisfraz(Character character, int dresscode);

    // ---- Things that several people want. A computer's queue has its group + 10, other things' their group.
    void AddToUseQueue(int groupNum, Character pmanager);
    Character NextUser(int groupNum);
    bool IsNextUser(int groupNum, Character pmanager);
    void RemoveFromQueue(int groupNum, Character pmanager);
    Character PlayerIsWillBeUsing(TObject* object, PlayerStateManager* exclude) const;
    bool MainPlayersAnyIsWillBeUsing(TObject* object, PlayerStateManager* exclude) const;

    // ---- Finding things. `type` is the name of their class, as "TDoor"; derived classes don't count.
    platform::Ref<TObject> GetCloser(PlayerStateManager& character, std::string_view type,
                                     const GetCloser_ExtraQuery& extraQuery = {}) const;
    bool IsPCGroupComplete(int g) const;
    bool IsComputerFree(TComputer& computer, PlayerStateManager* exclude) const;
    bool IsComputerRenderingOrUploading(TComputer& computer) const;
    platform::Ref<TComputer> GetRealFreeComputer(PlayerStateManager* exclude) const;
    platform::Ref<TComputer> GetBestRealComputer() const;
    void CreateBestVideoTechnology(VideoMaker& video);
    platform::Ref<TConsole> GetRealFreeConsole(PlayerStateManager* exclude) const;
    platform::Ref<TGenericConsole> GetUsedConsoleInGroup(PlayerStateManager* exclude,
                                                         TGenericConsole& objectExclude) const;
    void SetConsoleOntheTable(TGenericConsole& console);

    // ---- A place for a computer that one could buy.
    void CreateGhostPCBasic(int zone);
    void EnablePositionObjectChooser(std::any data, OnPositionChose callback);
    void RemoveGhosts(int zone);
    void RemoveGhosts();
    void EnablePcAt(int zone);

    // ---- Out of the house, into another one, and saving meanwhile.
    void OnPlayerExitDoor(VidstarController& vidstar);
    void CleanSceneBeforeLeavingHouse(VidstarController& vidstar);
    void ChangeHouse(int forceHouseNumber);  // below 1: the next one
    void Save();                             // into its own slot
    void AutoSave();                         // beside it
    bool ForceAutoSave();                    // at once: the program may end in a moment. False: it failed

    // ---- Parties and visitors.
    void InitParty(DAO::Event& event);
    bool IsPartyOn() const;  // at home, or in town where the time of the evening runs out
    void DismissFriendsParty();
    platform::Routine cFinishMeeting();  // what the star is doing with somebody when an evening ends
    void OnPartyOutsideFinished();
    void quickDissmiss();
    void sQuickDissmiss();
    void SetUpIntruderAsync();
    void AppearMomClean();
    void AppearCompanion();
    void AppearLover(std::int64_t id);

    // ---- Looks for those whom nobody dresses.
    std::shared_ptr<AvatarData> GetOldAvatar(const AvatarData& avatar) const;
    std::shared_ptr<AvatarData> GetNewAvatarFromDresscodes(const AvatarData& avatar, int dresscode_style,
                                                           int dresscode_color) const;
    // One dress code, but nobody in what somebody here wears: another cut of that style, another shade.
    void DressUnlikeOthers(AvatarData& look) const;
    std::shared_ptr<AvatarData> GetNewAvatarFromDresscodeOld(const AvatarData& avatar, int dresscode) const;
    using Clothes = std::vector<const DAO::Cloth_item*>;
    std::array<const DAO::Cloth_item*, 10> GetNewAvatarFromStyleSeason(
        AvatarData& avatar, ModaStyle style, ModaSeason season, const std::vector<std::string>& colors) const;
    DAO::Link<const DAO::Cloth_item> SetRandomPiece(AvatarData& avatar, ClothType type,
                                                    const Clothes& candidates, bool allowsEmpty) const;
    DAO::Link<const DAO::Cloth_item> SetRandomPiece(AvatarData& avatar, const Clothes& candidates,
                                                    bool allowsEmpty) const;

    std::shared_ptr<Engine> engine;
    bool loading = false;       // the scene is being set up, or the player is leaving it
    bool loaded = false;        // the clock can run
    bool isHouseReady = false;  // a party that was left goes on again; before that, no evening begins
    bool isUnsaved = false;     // what led here stands in no save yet

    std::vector<Character> player;   // the player first, then the team
    std::vector<Character> friends;  // everybody else but Mom
    Character momReference, companionReference, loverReference;

    std::vector<platform::Ref<ObjectFloor>> floorObjects;
    int currentActiveFloor = 0, num_house = 0, numberOfZones = 0;
    std::vector<platform::Ref<TObject>> tObjects;  // everything one can click
    std::vector<IPausable*> pausableElements;
    std::map<int, std::vector<Character>> objectUseQueue;

    platform::Ref<Door> door;
    platform::Ref<GenerateVidstars> vidstarGen;
    platform::Ref<ActionPositions> actionPositions;
    platform::Ref<CameraControllers> cameras;
    platform::Ref<ItemsAssigner> itemsAssigner;
    platform::Ref<Place> place;  // outside only
    platform::Ref<BoxPresent> box;
    std::vector<platform::Ref<PlayerSpawn>> spawns;
    std::vector<platform::Ref<platform::SceneObject>> glassArrow, ghosts;

    std::string playerTemplate = "Prefabs/Player_final", arrow0, arrow1;

private:
    platform::Routine cDismissFriendsParty();
    platform::Routine cSetUpIntruder();
    platform::Routine cSetupIntruderMom();
    void SetupIntruderArrow();

    platform::Routine SetUpHouse();
    platform::Routine SetUpPlace();
    platform::Routine GoOnWithVideos();
    void ObtainFixtures();
    void ShowHouse();

    std::string momTemplate_, technicianTemplate_;
    platform::Subscription quickDismissal_;
};
