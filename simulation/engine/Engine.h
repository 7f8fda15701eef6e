// The running game: the clock, the money, the player's Vidstar, the videos in progress, and everything
// that goes on from day to day. One for each game; the scene's Game holds it and hands it to the next scene.
//     Engine::Get()->SpendMoney(price)          // throws if no game runs; ask first where that can be
//
// Its bodies stand in several files: Engine.cpp (beginning and loading), Clock.cpp, Ticks.cpp, NewGame.cpp,
// Money.cpp, Purchases.cpp, Unpacking.cpp, Collections.cpp, VideosInProgress.cpp, Selection.cpp, Saving.cpp.
#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "simulation/engine/RunningTicks.h"

namespace DAO {
struct Cloth_color;
struct Cloth_item;
struct Cocina_ingrediente_data;
struct Cocina_receta;
struct Cocina_utensilio_data;
struct Course;
struct Decoration_item;
struct Food_data;
struct Friend_data;
struct Gaming_game;
struct Instrument_data;
struct Moda_set;
struct Moda_shop_data;
struct Music_song;
struct Royalty_data;
struct Savegame;
struct Technology_item;
struct Video;
struct Vidstar;
}  // namespace DAO
namespace platform {
class SceneObject;
}
class AgendaDAO;
class AudioCore2;
class Collaborators;
class Courses;
class DeliverySystem;
class EventController;
class Events;
class GameShelf;
class LifeObjectivesDAO;
class MiniHistorias;
class Missions;
class NPCController;
class Narrativa;
class ObjectsLoader;
class ObjetivosNarrativa;
class PlayerStateManager;
class ProgressController;
class SocialNetworkDAO;
class Story;
class StoryFactory;
class TalentTreeController;
class TutorialManager;
enum class EPopup : int;
class UnexpectedIntruders;
class VideoMaker;
class VidstarController;
class WeeklyExpenses;
enum class ChannelType : int;
enum class ClothType : int;
enum class LogroID : int;
enum class SeasonName : int;

class Engine : public platform::Object {
public:
    static platform::Ref<Engine> Get();  // none while no scene of a game is open

    Engine();
    ~Engine() override;
    void load(std::int64_t id_savegame);  // from the tables, which hold the save already
    void InitEngine();                    // in every scene anew
    void RepairPreviousDatabaseState();
    void LoadVideos();
    void CreateAudiocore();
    void initSoloAudioCore() { CreateAudiocore(); }

    platform::Routine createNewGame(ChannelType type);
    platform::Routine setVidstarsChannel(std::vector<DAO::Vidstar*> vidstars, ChannelType type, bool random);
    void GiveInitialStuff();
    void insertPrePurchasedCloth(ClothType type, int sex);

    static std::int64_t GetSavegame() { return savegame; }
    static void SetSavegame(std::int64_t id) { savegame = id; }
    static std::int64_t savegame;           // the Id_savegame of every row of this game
    static ChannelType InitialChannelType;  // of the channel that a new game begins with

    // ---- The clock. A game hour is a hundredth of a day. Before each step, the clock asks UIController
    // whether the game is paused (canResumeTime), and whether only the calendar stands still
    // (WaitsForPlayer).
    void Update();  // every frame
    void UpdateTimeValues();
    void RealTimeUpdate();
    void HourlyUpdate();
    void DailyUpdate(int day);
    void WeeklyUpdate(int week);
    void MonthlyUpdate(int month);
    void moraleExposure();
    void SetSpeedFactor(float newVal);  // 0 stands still
    float SpeedFactor() const;          // 0, too, while the player thinks
    void CheckShowGameOver();
    static bool is_animation_pausable_screen(EPopup screen);

    // ---- Saving.
    // Ends the ticks that are under way; then the callback writes the slot. False if the game can't be saved
    // now: it is not called then.
    bool save(const std::function<void()>& completeCallback);
    void saveTime();  // writes the header of the save
    void SaveVideos();

    // ---- Who is selected.
    void SelectVidstarAt(int pos);
    void SelectVidstar(std::int64_t idVidstar);
    platform::Ref<VidstarController> GetSelectedVidstar() const;
    bool IsSelectedVidstarInteractable() const;
    std::int64_t vidstarSelected() const { return _vidstarSelected; }

    // ---- Money. Who can't pay gets nothing; only some bills come whatever there is.
    bool SpendMoney(float price);
    void SpendWithoutCheck(float price);
    void AddMoney(float amount);
    float Money() const { return money_; }
    void SetMoney(float amount) { money_ = amount; }  // for games that begin further on: nobody hears of it
    void AddPersonalityPoint(std::int64_t points);
    bool SpendPersonalityPoint(std::int64_t points);
    std::int64_t Personality_Points() const { return personality_points; }
    void Party(float inc, float price);
    void PayConcertCreation(float amount);

    // ---- Buying. What is bought arrives a fifth of a day later.
    void purchaseConsole(int platf, int group);
    void purchaseGame(DAO::Gaming_game& game);
    void purchaseSong(DAO::Music_song& song);
    void purchaseInstrument(const DAO::Instrument_data& instrument);
    void purchaseUtensilio(const DAO::Cocina_utensilio_data& utensilio, float price);
    void purchaseLicenseUpgrade(const DAO::Royalty_data& royalty);
    void purchaseIngredient(const DAO::Cocina_ingrediente_data& ingredient, int amount, float price);
    bool PurchaseModaWorkshop(const DAO::Moda_shop_data& item, bool applyTalentDiscount);
    bool PurchaseModaConsumable(const DAO::Moda_shop_data& item, bool applyTalentDiscount);
    bool PurchaseCourse(const DAO::Course& course);
    void PurchaseFood(int type, int n);
    bool PurchaseCloth(const DAO::Cloth_item& item);
    bool PurchaseHair(const DAO::Cloth_item& item, const DAO::Cloth_color* color);
    bool PurchaseDecoration(const DAO::Decoration_item& item, bool instant_delivery);
    bool PurchaseBasicPC(int group, float price);
    void PurchaseTech(const DAO::Technology_item& item, int pcgroup);
    DAO::Link<const DAO::Cloth_item> PurchaseRandomCloth();
    DAO::Link<const DAO::Decoration_item> PurchaseRandomDecoration();

    // ---- Presents of companies.
    void CompanyGamePresent(DAO::Gaming_game& game);
    void CompanySongPresent(DAO::Music_song& song);
    void CompanyRecetaPresent(DAO::Cocina_receta& receta);
    void CompanyModaPresent(DAO::Moda_set& conjunto);

    // ---- What is in the delivery box has been unpacked.
    void CompleteConsole();
    void CompleteGame();
    void CompleteSong();
    void CompleteReceta();
    void CompleteInstrument();
    void CompleteUtensilio();
    void CompleteModaSet();
    void CompleteModatool();
    void CompleteDeco(std::int64_t deco_id, platform::Ref<platform::SceneObject> goItem);
    void CompleteTech(int pc_group, platform::Ref<platform::SceneObject> goItem);

    void EatFood(const DAO::Food_data* food, PlayerStateManager* player, bool endless, float reward);

    // ---- Achievements for having everything.
    void CheckLogroSeasons();
    void CheckLogroSeason(SeasonName season, LogroID achievement);
    void CheckLogroHalloween();
    void CheckLogroChristmas();
    void CheckLogroEaster();
    void CheckLogroLunar();
    void CheckLogroSummer();
    void CheckLogroAutumn();
    void CheckLogroSpring();
    void checkLogroFullInstrumentos();
    void checkLogroFullUtensilios();
    void checkLogroFullRopa();
    void checkLogroFullDeco();

    // ---- Videos in progress. Each gives none if there is no such video.
    using Video = std::shared_ptr<VideoMaker>;
    // Gives an empty one, as the video's channel needs it. If there is one for this video already, pass it as
    // `known`: then that one is emptied, so that whoever holds it has the only one.
    static Video MakerFor(const DAO::Video& row, const Video& known = nullptr);
    Video GetCurrentWorkingVideo(std::int64_t vidstarId) const;
    Video GetMyVidstarWorkingVideo() const;
    Video GetVideoToPublish(std::int64_t vidstarId) const;
    std::vector<Video> VideosInMemory() const;
    Video GetVideoInProgressByID(std::int64_t videoId) const;
    Video GetVideoInProgressByVidstar(std::int64_t vidstarId) const;
    Video GetVideoInProgressByVidstarStory(std::int64_t vidstarId, const Story* story) const;
    void CancelVideo(Video video);       // nobody is disappointed
    void ThrowAway(const Video& video);  // the star is disappointed
    void CancelCurrentWorkingVideo(std::int64_t vidstarId);
    bool IsManualVideoInProgress() const;
    bool IsPlayerVideoInProgress() const;
    bool IsPlayerVideoPostProducing() const;
    bool IsVideoInProgressWithInstrument(std::int64_t instrument) const;
    static bool IsVideoUsingInstrument(const VideoMaker* video, std::int64_t instrument);

    static ChannelType GetChannelType();  // gaming without a channel

    // ---- What others can hear of. The number is a Vidstar's id, or else told.
    static platform::Event<std::int64_t> eventRestingCompleted, eventCourseCompleted, eventVideoStateChanged;
    static platform::Event<int> eventJobFinished;                 // the position in `player` of Game
    static platform::Event<std::int64_t> eventSocialNetworkPost;  // the id of the post
    static platform::Event<> eventGamePaused, eventGameResumed, OnCreateMusicFinished;
    static platform::Event<> OnHourUpdated, OnDayUpdated, OnWeekUpdated, OnMonthUpdated;
    void OnRestingComplete(std::int64_t vidstarId);
    void OnCourseComplete(std::int64_t vidstarId);
    void OnVideoStateChanged(std::int64_t vidstarId);
    void OnJobFinished(int character);
    void TriggerEventSocialNetworkPost(std::int64_t mediaId);
    void Fire_OnCreateMusicFinished();

    // ---- Fields. Points are for reading: the operations above change them.
    float current_day = 0, previous_day = 0;  // days since 1 January 2005; the fraction is the time of day
    std::int64_t personality_points = 0;
    float delta_time = 0;       // days that passed in this frame
    float seconds_per_day = 0;  // now
    float speed_factor = 1;
    bool game_paused = false, isTimePaused = false;  // by screens; by places outside
    int last_hour = -1, last_day = -1, last_week = -1,
        last_month = -1;  // -1: the first change counts as none
    float last_hourly_time = 0;
    int current_house = 0;  // 0 to 5
    float numHoursWork = 0;
    std::string lastSavedTime;
    std::map<int, int> foodStorage;    // by kind of food
    bool heMiradoNuevasRadios = true;  // on the day of the save, before it was made

    DAO::Link<DAO::Savegame> savegameData;
    std::vector<DAO::Friend_data*> friendDatas;
    std::vector<Video> videoMaker;   // in progress, the oldest first
    Video currentWorkingVideoMaker;  // of the screen that was opened last; it may have closed since
    Video pendingWorkingVideoMaker;  // that the player is making
    platform::Ref<GameShelf> gamesShelf;
    platform::Ref<AudioCore2> audioCore;  // only for music

    std::unique_ptr<VidstarController> vidstar;  // the player's; never empty, as the managers
    std::unique_ptr<AgendaDAO> agendaDAO;
    std::unique_ptr<WeeklyExpenses> weeklyexpenses;
    std::unique_ptr<SocialNetworkDAO> socialNetworkDAO;
    std::unique_ptr<LifeObjectivesDAO> lifeObjectives;
    std::unique_ptr<UnexpectedIntruders> unexpectedIntruders;
    std::unique_ptr<DeliverySystem> deliverySystem;
    std::unique_ptr<Courses> courses;
    std::unique_ptr<NPCController> npc;
    std::unique_ptr<Events> events;
    std::shared_ptr<TutorialManager> tutorial;
    std::unique_ptr<EventController> eventController;
    std::unique_ptr<Missions> missions;
    std::unique_ptr<ProgressController> progress;
    std::unique_ptr<MiniHistorias> miniHistorias;
    std::unique_ptr<Narrativa> narrativa;
    std::unique_ptr<ObjetivosNarrativa> objetivos;
    std::unique_ptr<TalentTreeController> talentController;
    std::unique_ptr<Collaborators> collaborators;
    std::unique_ptr<ObjectsLoader> objectsLoader;
    std::unique_ptr<StoryFactory> storyFactory;

    // ---- How many real seconds a day lasts. Other lengths stand in the balance table: see DayLength.
    static float seconds_per_day_default();
    static constexpr float seconds_per_day_pasarela = 100000000, seconds_per_day_party_moda_event = 400,
                           seconds_per_day_thinking = 50;

    static constexpr float starting_money = 100;
    static constexpr float friend_relation_decrease = 0.2f;  // a day
    static constexpr int total_num_npcs = 99, total_num_vidstars = 50, total_num_vidstars_music = 80;

    bool isBroken = false;  // the save could not be loaded whole: it is neither played nor written

private:
    void StandOrGoOn();
    void pause();
    void resume();
    void LoadSave(std::int64_t id_savegame);
    void SetClock(double day);
    int HourIndex() const;
    int WeekNumber() const;
    float DayLength() const;  // in seconds, at speed 1
    void StartTicks();
    std::uint64_t LuckOf(std::string_view what, int number) const;  // the same whenever this game is loaded
    void LookForNewRadios();
    float ArrivalOfPurchase() const;
    void NoteDelivery(std::string_view kind, std::int64_t id, std::string_view textKey = "agenda_delivery");
    platform::Routine HourlyUpdateAsync();
    platform::Routine DailyUpdateAsync(int day);
    platform::Routine WeeklyUpdateAsync(int week);
    platform::Routine MonthlyUpdateAsync(int month);
    platform::Routine UpdateOtherChannels();

    float money_ = starting_money;
    RunningTicks ticks_;
    double clock_ = 0;          // current_day, exactly
    float secondsOutside_ = 0;  // not told to the fans yet
    bool rivalsGrow_ = false;
    bool hasVideos_ = false;  // those of the save
    std::int64_t _vidstarSelected = -1;
};
