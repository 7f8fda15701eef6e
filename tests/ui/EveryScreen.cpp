#include "tests/ui/EveryScreen.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/PartyGuests.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Story_data.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "minigames/concert/MiniJuego.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertTakings.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/ThingToSell.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/ScreenTemplates.h"
#include "ui/framework/UIController.h"
#include "ui/video/VideoScreens.h"
#include "world/objects/HouseScreens.h"
#include "world/places/Concierto.h"

using namespace platform;

static std::map<EPopup, ScreenExample>& Examples() {
    static std::map<EPopup, ScreenExample> all;
    return all;
}

ScreenOpens::ScreenOpens(ScreenExample example) {
    Examples()[example.kind] = example;
}

// Some screens are made for one kind of channel; their templates are in that channel's folder.
static ChannelType ChannelOf(EPopup kind) {
    const std::string_view path = ScreenTemplateOf(kind);
    return path.starts_with("Music/")    ? ChannelType::Music
           : path.starts_with("Cocina/") ? ChannelType::Cocina
           : path.starts_with("Moda/")   ? ChannelType::Moda
                                         : ChannelType::Gaming;
}

std::vector<ScreenExample> EveryScreen() {
    std::vector<ScreenExample> all;
    for (const EnumMember& member : AllOf<EPopup>()) {
        const auto kind = EPopup(member.value);
        if (Examples().contains(kind))
            all.push_back(Examples().at(kind));
        else if (Resources::Exists(Join("New_GUI/", ScreenTemplateOf(kind)), {".xml"}))
            all.push_back({kind, [kind] { Ui::ShowScreen(kind); }, ChannelOf(kind)});
    }
    return all;
}

static const ScreenOpens pauseScreen({EPopup::Options, [] { UIController::instance->ShowPause(); }});

static const ScreenOpens waiting({.kind = EPopup::TimeWait,
                                  .open =
                                      [] { Engine::Get()->vidstar->setAction(VidstarAction::WaitingForPC); },
                                  .closesOnCancel = false});

static void ShowCourseResult() {
    const std::int64_t me = Engine::Get()->vidstar->GetID();
    Courses& courses = *Engine::Get()->courses;
    courses.StartCourse(*courses.coursesDAO.front(), me);
    courses.Update(100, 1, me);
    Ui::ShowScreen(FinishedCourse{me});
}
static const ScreenOpens course({EPopup::CourseResults, ShowCourseResult});

static const ScreenOpens exam(
    {EPopup::ExamPreview, [] { Ui::ShowScreen(EPopup::ExamPreview); }, ChannelType::Gaming, {"house=0"}});

static const ScreenOpens shops({.kind = EPopup::Shop,
                                .open = [] { Ui::ShowScreen(EPopup::Shop); },
                                .pages = {"Pixel Barn", "Home", "Pad Palace", "Home", "Gizmo Goose", "Home",
                                          "Snug & Co", "Home", "Sock Drawer", "Home", "Green Basket"}});

static const ScreenOpens phone({.kind = EPopup::Mobile,
                                .open = [] { Ui::ShowScreen(EPopup::Mobile); },
                                .settings = {"good_friends=3", "invited=10"},
                                .pages = {"Wall", "Friends", "Agenda", "News"}});

static const ScreenOpens computer({EPopup::InfoPC, [] { Ui::ShowScreen(PartsOfComputer{0}); }});

static void SellGame() {
    Ui::ShowScreen(ThingToSell{SellType::VideoGame, GamingGameLibraryDAO::GetOwnedGames(0).at(0)->Id});
}
static const ScreenOpens sale({EPopup::SellItem, SellGame, ChannelType::Gaming, {"games=1"}});

static const ScreenOpens commissions({EPopup::EncargosNetwork,
                                      [] { Ui::ShowScreen(EPopup::EncargosNetwork); },
                                      ChannelType::Gaming,
                                      {"notes=1"}});

static const ScreenOpens invitations({EPopup::Party,
                                      [] { Ui::ShowScreen(EPopup::Party); },
                                      ChannelType::Gaming,
                                      {"good_friends=5", "invited=10"}});

static void AskWhoComes() {
    PartyGuests guests{.invited = 2, .room = 8, .answered = [](const auto&) {}};
    for (const DAO::Friend_data* one : FriendData::FindFriends()) guests.known.push_back(one->Vidstar);
    Ui::ShowScreen(guests);
}
static const ScreenOpens party({EPopup::PartyGuests, AskWhoComes, ChannelType::Gaming, {"good_friends=12"}});

static void ComeHomeFromFair() {
    EventController& evening = *Engine::Get()->eventController;
    evening.SetEvent(*EventDAO::GetNoAssistedIncomingEvents().front(), *Engine::Get()->vidstar->data);
    for (const DAO::Friend_data* met : FriendData::FindFriends(EFriendRelation::Friend)) {
        evening.AddNewFriend(met->Vidstar);
        evening.AddComment(Join("This is what number ", met->Vidstar, " said."), met->Vidstar);
    }
    evening.ComeHome();
}
static const ScreenOpens homeAgain(
    {EPopup::EventComplete, ComeHomeFromFair, ChannelType::Gaming, {"good_friends=5", "invited=10"}});

static void ShowConcertResult() {
    DAO::Concert_data* const concert = DAO::DAOExcel::Concert_data->FillData().back();
    Concierto::musicBand->data = concert;
    World::Get().GetScene().AddChild("RhythmGame").AddComponent<MiniJuego>();
    Ui::ShowScreen(ConcertDAO::GetTakings(*concert));
}

static const ScreenOpens takings({.kind = EPopup::ConcertResult,
                                  .open = ShowConcertResult,
                                  .channel = ChannelType::Music,
                                  .settings = {"house=1", "song=1", "concert=0"},
                                  .closesOnCancel = false,  // closing it leads out of the hall
                                  .isAtHome = false});

static void ShowRestaurantResult() {
    DesafioCocina::desafioData = DAO::DAOExcel::Cocina_desafio_data->FillData().back();
    Ui::ShowScreen(EPopup::DesafioCocinaResult);
}

static const ScreenOpens eaten({.kind = EPopup::DesafioCocinaResult,
                                .open = ShowRestaurantResult,
                                .channel = ChannelType::Cocina,
                                .settings = {"restaurant=0"},
                                .closesOnCancel = false,  // closing it leads out of the restaurant
                                .isAtHome = false});

static const ScreenOpens offer({EPopup::MissionBrief, [] {
                                    Ui::ShowMissionBrief(Engine::Get()->storyFactory->createStory(
                                        *DAO::DAOExcel::Story_data->getByid(1), -1,
                                        Narrativa::GetVidstarController().Get(), true));
                                }});

static void Promote() {
    Ui::ShowScreen(VideoToPromote{Engine::Get()->videoMaker.at(0)});
}
static const ScreenOpens promotion(
    {EPopup::Promocionar, Promote, ChannelType::Gaming, {"games=1", "online=1"}});

static const ScreenOpens details({EPopup::VdeoDetail,
                                  [] { Ui::ShowScreen(VideoToShow{Engine::Get()->videoMaker.at(0)->data}); },
                                  ChannelType::Gaming,
                                  {"games=1", "online=1"}});

static const ScreenOpens selfie({EPopup::Selfie,
                                 [] {
                                     (*Game::instance->player.front()).ChangeState(EPlayerStates::PS_Selfie);
                                 },
                                 ChannelType::Gaming,
                                 {"phone=2"}});

// ---- The steps of a video

static std::shared_ptr<VideoMaker> VideoInWork() {
    Engine& engine = *Engine::Get();
    const auto video = std::make_shared<VideoMakerGeneric>(VideoType::Vlog, ChannelDAO::getChannel()->Id,
                                                           engine.vidstar->GetID());
    video->CreateVideo(1, 0, 1, 1, 1, -1);
    video->status = VideoMaker::EState::Editing;
    engine.videoMaker.push_back(video);
    return engine.currentWorkingVideoMaker = video;
}

static ScreenExample WithVideo(EPopup kind, ChannelType channel, bool closesOnCancel) {
    const auto open = [kind] { Ui::ShowScreen(kind, {}, VideoToPublish{VideoInWork()}); };
    return {kind, open, channel, {}, closesOnCancel};
}

static const ScreenOpens setUp(WithVideo(EPopup::Creativity, ChannelType::Gaming, true));
static const ScreenOpens musicSetUp(WithVideo(EPopup::CreativityMusic, ChannelType::Music, true));
static const ScreenOpens cardsGame(WithVideo(EPopup::VideoCardsGame, ChannelType::Cocina, false));
static const ScreenOpens editor(WithVideo(EPopup::CreateVideo, ChannelType::Moda, true));
static const ScreenOpens videoResult(WithVideo(EPopup::VideoResult, ChannelType::Gaming, false));
static void ShowComments() {
    const auto video = VideoInWork();
    VideoComments(&*video->data).generateComments();
    Ui::ShowScreen(CommentsToRead{video->data});
}
static const ScreenOpens comments({EPopup::VideoComments, ShowComments});
static const ScreenOpens newCards(
    {EPopup::NewCard, [] { Ui::ShowScreen(EPopup::NewCard); }, ChannelType::Gaming, {"level=2"}});

// ---- Outfits

static const ScreenOpens design({.kind = EPopup::CreateModaSet,
                                 .open = [] { Ui::ShowScreen(EPopup::CreateModaSet); },
                                 .channel = ChannelType::Moda,
                                 .closesOnCancel = false});  // the screen may ask before it closes

static void ShowFinished() {
    VidstarController& me = *Engine::Get()->vidstar;
    me.createModaSetInfo = ModaSetCreatorDAO::CreateModaSet(
        me.GetID(), "", {ClothDAO::GetCloth(ClothType::torso, 0).front()}, nullptr);
    me.ShowFinishedOutfit();
}
static const ScreenOpens result({.kind = EPopup::CreateModaSetResult,
                                 .open = ShowFinished,
                                 .channel = ChannelType::Moda,
                                 // The player must choose whether to keep the outfit.
                                 .closesOnCancel = false});

static const ScreenOpens album({EPopup::ModaOutfitAlbum,
                                [] { Ui::ShowScreen(EPopup::ModaOutfitAlbum); },
                                ChannelType::Moda,
                                {"wardrobe=2"}});
static const ScreenOpens makeups({EPopup::MakeUpCollection, [] { Ui::ShowScreen(EPopup::MakeUpCollection); },
                                  ChannelType::Moda});
static const ScreenOpens desk({EPopup::ManageWorkshopsDesk,
                               [] { Ui::ShowScreen(EPopup::ManageWorkshopsDesk); }, ChannelType::Moda});

static void OrderOutfit() {
    Ui::ShowScreen(OutfitToOrder{Game::instance->player.at(1)});
}
static const ScreenOpens order(
    {EPopup::CreateModaSetCollaborator, OrderOutfit, ChannelType::Moda, {"house=2", "team=1"}});
