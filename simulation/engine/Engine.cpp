#include "simulation/engine/Engine.h"

#include <cmath>

#include "characters/people/relations/CastigDAO.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/NotificacionesQueries.h"
#include "data/tables/Savegame.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "platform/sound/SoundSource.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/Courses.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjetivosNarrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/Inventions.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/people/UnexpectedIntruders.h"

using DAO::DAOExcel;

std::int64_t Engine::savegame = 0;
ChannelType Engine::InitialChannelType = ChannelType::Undefined;

platform::Ref<Engine> Engine::Get() {
    return Game::instance ? Game::instance->engine.get() : nullptr;
}

Engine::Engine() {
    VidstarDAO::Reset();
    FriendData::InitFriendsAll();
    GamingPlatformDAO::ResetPlatforms();
    agendaDAO = std::make_unique<AgendaDAO>(*this);
    weeklyexpenses = std::make_unique<WeeklyExpenses>();
    socialNetworkDAO = std::make_unique<SocialNetworkDAO>(*this);
    lifeObjectives = std::make_unique<LifeObjectivesDAO>();
    unexpectedIntruders = std::make_unique<UnexpectedIntruders>();
    deliverySystem = std::make_unique<DeliverySystem>();
    courses = std::make_unique<Courses>();
    npc = std::make_unique<NPCController>();
    events = std::make_unique<Events>();
    tutorial = Tutorial::Make();
    vidstar = std::make_unique<VidstarController>();
    vidstar->currentChannelIndex = 0;
    eventController = std::make_unique<EventController>();
    missions = std::make_unique<Missions>();
    progress = std::make_unique<ProgressController>();
    miniHistorias = std::make_unique<MiniHistorias>();
    narrativa = std::make_unique<Narrativa>();
    objetivos = std::make_unique<ObjetivosNarrativa>();
    talentController = std::make_unique<TalentTreeController>();
    collaborators = std::make_unique<Collaborators>();
    objectsLoader = std::make_unique<ObjectsLoader>();
    storyFactory = std::make_unique<StoryFactory>();
}

Engine::~Engine() = default;

// ---- Loading.

static void RepairDate(DAO::Savegame& header) {
    if (std::isfinite(header.Current_date)) return;
    platform::LogWarning("Es inifinity, cagada");
    header.Current_date = 0;
    for (const DAO::Video* video : DAOExcel::Video->fill())
        if (std::isfinite(video->Publish_date))
            header.Current_date = std::max(header.Current_date, video->Publish_date);
}

void Engine::load(std::int64_t id_savegame) {
    platform::LogInfo("ENGINE LOAD : ", id_savegame);
    isBroken = !platform::Guarded([&] { LoadSave(id_savegame); }, [] { return "wrong database"; });
}

void Engine::LoadSave(std::int64_t id_savegame) {
    savegameData = DAOExcel::Savegame->getByid(id_savegame);
    if (!savegameData) throw std::runtime_error("no saves");
    RepairDate(*savegameData);
    SetClock(savegameData->Current_date);
    last_hourly_time = float(HourIndex() / 100.);
    last_week = int(savegameData->Last_week);
    last_month = LocaleManager::getDateTime(current_day).Month;
    // Loading starts no hourly or daily tick. But if the saved week is over, `last_day` is -1, so that the
    // weekly tick begins at once.
    last_hour = HourIndex();
    last_day = last_week == WeekNumber() ? int(current_day) : -1;
    money_ = savegameData->Money;
    personality_points = savegameData->Personality_points;
    current_house = int(savegameData->House);
    numHoursWork = savegameData->Work_hours;
    vidstar = std::make_unique<VidstarController>();
    vidstar->Init(&*VidstarDAO::GetVidstarPlayer());  // throws if the save has no star
    agendaDAO->RemindAgain();
    InitEngine();
    Inventions::TakeUp();
    friendDatas = FriendData::FindFriends();
}

// ---- Prepares what a game needs in a scene. The order matters, because later parts build on earlier ones.
void Engine::InitEngine() {
    platform::LogInfo("InitEngine");
    if (current_day == 0) {  // a new game; a prepared one may begin on a later day
        SetClock(savegameData->Current_date);
        last_hourly_time = float(HourIndex() / 100.);
    }
    RepairPreviousDatabaseState();
    Logros::Init();
    socialNetworkDAO->RechargeFriends();
    socialNetworkDAO->RechargeMessages(int(Socialmedia_Type::all));
    deliverySystem->state = 0;
    deliverySystem->isShowing = false;
    npc->Init();
    lastSavedTime.clear();
    events->Initialize();
    ExamDAO::Init();
    courses->ReUpdate();
    CastigDAO::Init();
    agendaDAO->Init();
    missions = std::make_unique<Missions>();
    eventController->Init();
    miniHistorias->Init();
    deliverySystem->SetDeliveries();
    game_paused = isTimePaused = false;
    unexpectedIntruders->Init();
    TechnologyDAO::SetHighestModelLevelActive();
    ChannelDAO::Init();
    VidstarSkillDAO::InitChannel();
    const ChannelType type = GetChannelType();
    CompanyDAO::Init();
    MusicLibraryDAO::Init();
    InstrumentDAO::Init();
    GamingGameLibraryDAO::Init();
    ModaLibraryDAO::Init();
    if (type == ChannelType::Cocina) IngredienteDAO::AddMissingPlaces(savegame);
    RecipeToTaste::ServeAgain(*vidstar);
    Composing::TakeUpIdea(*vidstar);
    GenerateVidstars::Init();
    LoadVideos();
    narrativa->Init(type);
    Tutorial::Init(*tutorial, type);
    storyFactory->InitFactory(type);
    lifeObjectives->Init();
    talentController->loadTalents(type);
    CardsDAO::checkActiveCards();
    DAO::TidyNotifications();
    Ui::BeginGame();
    TechnologyDAO::CheckMobileStatus();
    storyFactory->CheckCreateStories(Story::StoryEvent::GameStart);
    CreateAudiocore();
    LocaleManager::SetGameVar("player", vidstar->name());
    if (const DAO::Channel* channel = ChannelDAO::getChannel())
        LocaleManager::SetGameVar("channel", channel->Name);
}

// Old saves hold phones as consoles: turn them into phones.
void Engine::RepairPreviousDatabaseState() {
    using Console = GamingPlatformDAO::GamingPlatform;
    using Phone = TechnologyDAO::EMobiles;
    static const std::map<std::int64_t, Phone> phones{{int(Console::Old_Mobile1), Phone::Nokia},
                                                      {int(Console::Old_Mobile2), Phone::Blackberry},
                                                      {int(Console::Old_Mobile3), Phone::Samsung},
                                                      {int(Console::Old_Mobile4), Phone::Iphone}};
    for (DAO::Gaming_platforms_owned* row : DAOExcel::Gaming_platforms_owned->fill()) {
        const auto phone = phones.find(row->Id_platform);
        if (phone == phones.end()) continue;
        TechnologyDAO::AddPurchaseTech(*TechnologyDAO::GetMobile(phone->second), 0, true);
        row->Delete();
    }
    // Games of version 1 gave no presents for the levels after the first one, so give those that are missing.
    CardsDAO::GivePresents(CardsDAO::levelsOfPresents.front(), vidstar->GetLevel());
}

// ---- Videos in progress.

// Makes the known object as new, whatever fields it has, or a new one if there is none. Two objects for one
// video would be saved over each other.
template <class Maker>
static Engine::Video Empty(const Engine::Video& known) {
    const auto maker = std::dynamic_pointer_cast<Maker>(known);
    if (!maker) return std::make_shared<Maker>();
    *maker = Maker();
    return maker;
}

Engine::Video Engine::MakerFor(const DAO::Video& row, const Video& known) {
    switch (KindOf(VideoType(row.Video_type)).channel) {
        case ChannelType::Gaming:
            return Empty<VideoMakerGaming>(known);
        case ChannelType::Moda:
            return Empty<VideoMakerModa>(known);
        case ChannelType::Cocina:
            return Empty<VideoMakerCocina>(known);
        case ChannelType::Music:
            return Empty<VideoMakerMusic>(known);
        default:
            return Empty<VideoMakerGeneric>(known);
    }
}

// Tells the player that the filming of a vlog or an interview ended when the game was loaded.
static void TellOfBrokenFilm(std::string_view key) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"));
    news.des = LocaleManager::getLiteral(key);
    news.color = News::eventcolor::blue;
    Ui::Tell(std::move(news));
}

// True if somebody still has to work on the video, or to publish it.
static bool IsUnfinished(const Engine::Video& video) {
    using enum VideoMaker::EState;
    return video && (video->status <= Editing || video->status == Pending || video->status == WaitingNeeds);
}

void Engine::LoadVideos() {
    using EState = VideoMaker::EState;
    // After a change of scene, save the videos first, so that they go on where they were.
    if (std::exchange(hasVideos_, true)) SaveVideos();
    const std::vector<Video> before = VideosInMemory();
    // Keep the unfinished videos as they are, because their saved rows don't hold everything about them. The
    // others are loaded again below, unless they are over.
    std::erase_if(videoMaker, [](const Video& video) { return !IsUnfinished(video); });
    const auto isGoingOn = [](const DAO::Video& row) {
        return row.Id_savegame == savegame && row.Status != int(EState::Finish) &&
               row.Status != int(EState::Canceled);
    };
    for (DAO::Video* row : DAO::InOrderOfAge(*DAOExcel::Video, isGoingOn)) {
        const auto known =
            std::ranges::find_if(before, [row](const Video& video) { return video->data == row; });
        if (known != before.end() && IsUnfinished(*known)) continue;
        const Video video = MakerFor(*row, known == before.end() ? nullptr : *known);
        const bool wasOnAir =
            row->Status == int(EState::Recording) && IsAboutStar(VideoType(int(row->Video_type)));
        video->Load(row, current_day);
        if (wasOnAir && video->HasSubject())
            TellOfBrokenFilm(video->CanGoOn() ? "film_ends_early" : "film_is_empty");
        if (video->CanGoOn())
            videoMaker.push_back(video);
        else if (!video->HasSubject())
            platform::LogWarning("The video \"", row->Title,
                                 "\" can't go on, because its subject no longer exists");
    }
    // Once the star is at home, what was filmed on an evening out is one of the videos in work.
    const Video& film = pendingWorkingVideoMaker;
    if (Loader::IsInHouse() && IsUnfinished(film) && !std::ranges::count(videoMaker, film))
        videoMaker.push_back(film);
}

// In a game about music, every scene gets its own `AudioCore2`, which plays the songs.
void Engine::CreateAudiocore() {
    if (GetChannelType() != ChannelType::Music || !Game::instance) return;
    platform::SceneObject& scene = Game::instance->GetObject();
    if (AudioCore2* old = scene.FindComponent<AudioCore2>()) old->GetObject().Destroy();
    platform::SceneObject& object = scene.AddChild("AudioCore2");
    object.AddComponent<platform::SoundSource>();
    audioCore = &object.AddComponent<AudioCore2>();
}

ChannelType Engine::GetChannelType() {
    const DAO::Channel* channel = ChannelDAO::getChannel();
    return channel ? ChannelType(channel->Type) : ChannelType::Gaming;
}
