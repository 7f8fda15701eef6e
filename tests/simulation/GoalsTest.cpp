// Goals of the week, requests, school and small stories.
#include <doctest/doctest.h>

#include <cmath>
#include <tuple>
#include <utility>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/OrderQueue.h"
#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Company.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Mini_historia_response.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Mission_life_reward.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Network.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/StoryMakeVideoGaming.h"
#include "simulation/stories/commissions/StoryMakeVideoOutside.h"
#include "simulation/stories/offers/StoryEventCinemaParty.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/WhenOnline.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/info/profile/ProfileDreams.h"
#include "world/objects/FindThing.h"
#include "world/objects/TObject.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

constexpr std::int64_t aboutAGame = 1;  // a row of Story_data

Story& Ask(LivingHouse& house, std::int64_t design) {
    Story* const story = house.engine().storyFactory->createStory(
        *DAOExcel::Story_data->getByid(design), -1, Narrativa::GetVidstarController().Get(), true);
    REQUIRE((story && story->data));
    return *story;
}

void JoinNetwork(LivingHouse& house, std::int64_t network) {
    NetworkDAO::InternalJoinNetwork(ChannelDAO::getChannel()->Id, house.engine().vidstar->GetID(), network);
}

void GoToSchool(LivingHouse& house) {
    OrderQueue order(EOrderActions::OA_Job, house.player(), Ref<TObject>(FindThing<TDoor>()));
    order.jobData = std::make_shared<OrderQueue::JobData>(DAOExcel::Jobs_data->getByid(8), .1f);
    house.player().EnqueueAction(order);
}

}  // namespace

TEST_SUITE_BEGIN("goals");

TEST_CASE("a goal is paid once, also when the game is left before its banner") {
    for (const bool leaves : {false, true}) {
        LivingHouse house(ChannelType::Gaming, 5, {"goal=5", "level=20", "money=100"});
        Listener player(house);
        house.engine().missions->SetProgressByObjective("mis_upload_interview", 1);
        if (leaves) house.GoOnFrom(house.Save());
        house.LiveSeconds(8);
        player.Listen();
        CHECK(house.engine().Money() == 160);
        house.GoOnFrom(house.Save());
        house.LiveSeconds(8);
        CHECK(house.engine().Money() == 160);
    }
}

TEST_CASE("an evening that is left halfway, and begins again, counts once for a goal") {
    LivingHouse house(ChannelType::Cocina, 5, {"house=1", "restaurant=0"});
    constexpr std::int64_t toARestaurant = 35;
    const auto goal = MissionDAO::CreateMissionFromData(MissionDAO::GetMissionData(toARestaurant));
    goal->Milestone = 2;
    house.engine().eventController->Plan(*DAOExcel::Event->fill().front());
    for (int times = 0; times < 2; ++times) {
        house.player().BeginNow({EOrderActions::OA_GoParty, house.player(), Ref<TObject>(FindThing<TDoor>()),
                                 VidstarAction::EventParty},
                                EPlayerStates::PS_ExitHouse, EPlayerActions::PA_ExitHouse);
        Game::instance->OnPlayerExitDoor(*house.engine().vidstar);
    }
    CHECK(goal->Progress == 1);
}

TEST_CASE("two goals are drawn in every house for every channel, and never the same twice") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        LivingHouse house(type, 5, {"learnt=1"});
        Missions& goals = *house.engine().missions;
        for (int week = 0; week < 60; ++week) {
            house.engine().current_house = week % 6;
            goals.ReloadMissions(true);
            REQUIRE(goals.activeMission);
            const auto design = MissionDAO::GetMissionData(goals.activeMission->Id_mission);
            CHECK(design->House_req <= week % 6);
            CHECK((design->Type == -1 || design->Type == int(type)));
            CHECK(MissionDAO::GetTarget(*goals.activeMission) > 0);
            if (goals.secondaryMission)
                CHECK(goals.secondaryMission->Id_mission != goals.activeMission->Id_mission);
        }
    }
}

TEST_CASE("a goal asks for an evening only when there is one, and for no more than there are") {
    using enum EventDAO::EType;
    using Is = MissionDAO;
    const auto mostAskedFor = [](std::string_view objective) {
        std::int64_t most = 0;
        for (int draw = 0; draw < 300; ++draw) {
            const auto drawn = MissionDAO::GetRandomMission(nullptr);
            if (drawn->Objective == objective)
                most = std::max(most, MissionDAO::CreateMissionFromData(&*drawn)->Milestone);
        }
        return most;
    };
    for (const auto& [channel, objective, kind] : {std::tuple(ChannelType::Gaming, Is::MIS_GO_DISCO, Disco),
                                                   {ChannelType::Gaming, Is::MIS_GO_CINEMA, Cine},
                                                   {ChannelType::Gaming, Is::MIS_UPLOAD_VLOG, Disco},
                                                   {ChannelType::Gaming, Is::MIS_UPLOAD_INTERVIEW, Cine},
                                                   {ChannelType::Music, Is::MIS_GO_CONCERT, Concierto1},
                                                   {ChannelType::Cocina, Is::MIS_GO_RESTAURANT, Restaurante1},
                                                   {ChannelType::Moda, Is::MIS_GO_MODA_SHOW, Pasarela1},
                                                   {ChannelType::Moda, Is::MIS_GO_MODA_STUDIO, ModaStudio}}) {
        LivingHouse house(channel, 5, {"house=4", "level=20", "quiet=1", "money=90000"});
        INFO(std::string(objective));
        const DAO::Channel& own = *ChannelDAO::getChannel();
        // The goal to visit a photo studio comes only to members of a network.
        NetworkDAO::InternalJoinNetwork(own.Id, own.Id_vidstar, 1);
        const auto invite = [type = kind](float day) {
            for (const DAO::Event_data* design : EventDAO::GetAllEventDatas())
                if (design->Type == int(type))
                    return void(EventDAO::CreateEvent(*design, day, "", 0)->Day = day);
        };
        const bool canPlanOne = kind == Restaurante1 || kind == Pasarela1;
        float& now = house.engine().current_day;
        now = std::floor(now / 7) * 7 + 2;  // new goals come in four days
        DAOExcel::Event->DeleteData([](const DAO::Event&) { return true; });
        invite(now - .5f);
        invite(now + 5);
        CHECK(mostAskedFor(objective) == canPlanOne);
        invite(now + 1);
        CHECK(mostAskedFor(objective) == 1);
    }
}

TEST_CASE("a goal asks for no concert or restaurant that the story hasn't told of") {
    using Is = MissionDAO;
    for (const auto& [channel, objective, kind] :
         {std::tuple(ChannelType::Music, Is::MIS_GO_CONCERT, EventDAO::EType::Concierto1),
          {ChannelType::Cocina, Is::MIS_GO_RESTAURANT, EventDAO::EType::Restaurante1}}) {
        LivingHouse house(channel, 5, {"house=1", "level=8", "quiet=1", "story=Casa2_Inicio"});
        INFO(std::string(objective));
        for (const DAO::Event_data* design : EventDAO::GetAllEventDatas())
            if (design->Type == int(kind))
                EventDAO::CreateEvent(*design, house.engine().current_day + 1, "", 0);
        for (int draw = 0; draw < 300; ++draw)
            CHECK(MissionDAO::GetRandomMission(nullptr)->Objective != objective);
    }
}

TEST_CASE("two goals of a week don't both ask for the one video that an evening brings home") {
    using Is = MissionDAO;
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "level=10", "money=500", "quiet=1"});
    float& now = house.engine().current_day;
    now = std::floor(now / 7) * 7 + 7;
    for (const DAO::Event_data* design : EventDAO::GetAllEventDatas())
        if (design->Type == int(EventDAO::EType::Cine)) EventDAO::CreateEvent(*design, now + 1, "", 10);
    const auto isAsked = [](std::string_view objective, const DAO::Mission* beside) {
        for (int draw = 0; draw < 300; ++draw)
            if (MissionDAO::GetRandomMission(beside)->Objective == objective) return true;
        return false;
    };
    constexpr std::int64_t vlog = 3;
    const auto beside = Is::CreateMissionFromData(Is::GetMissionData(vlog));
    CHECK(isAsked(Is::MIS_UPLOAD_INTERVIEW, nullptr));
    CHECK_FALSE(isAsked(Is::MIS_UPLOAD_INTERVIEW, &*beside));
}

TEST_CASE("a goal asks to buy only what the purse holds") {
    for (const auto& [channel, objective] : {std::pair(ChannelType::Gaming, MissionDAO::MIS_BUY_GAME),
                                             {ChannelType::Music, MissionDAO::MIS_BUY_SONG},
                                             {ChannelType::Cocina, MissionDAO::MIS_DO_COURSE}})
        for (const bool isRich : {false, true}) {
            LivingHouse house(channel, 5, {"house=1", "level=8", isRich ? "money=500" : "money=1"});
            INFO(std::string(objective));
            bool isAsked = false;
            for (int draw = 0; draw < 300; ++draw)
                isAsked |= MissionDAO::GetRandomMission(nullptr)->Objective == objective;
            CHECK(isAsked == isRich);
        }
}

TEST_CASE("a goal asks for no cover while all songs are used up and the purse can't pay for one") {
    using Is = MissionDAO;
    LivingHouse house(ChannelType::Music, 5, {"level=2", "money=0", "quiet=1"});
    const auto isAsked = [&](std::int64_t videosLeft, float money) {
        for (auto* owned : MusicSongsOwnedDAO::GetSongsOwned()) owned->Remaining_videos = videosLeft;
        house.engine().SetMoney(money);
        for (int draw = 0; draw < 300; ++draw)
            if (MissionDAO::GetRandomMission(nullptr)->Objective == Is::MIS_UPLOAD_COVER) return true;
        return false;
    };
    CHECK(isAsked(2, 0));
    CHECK_FALSE(isAsked(1, 0));
    CHECK(isAsked(0, 500));
    for (auto* owned : MusicSongsOwnedDAO::GetSongsOwned()) owned->Borrowed = 1;  // no request needs them
    CHECK_FALSE(isAsked(2, 0));
}

TEST_CASE("a goal asks for no first look at a game that has gone back to a friend") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "learnt=1", "money=0", "quiet=1"});
    DAO::Gaming_game_owned& owned = *GamingGamesOwnedDAO::GetGamesOwned().front();
    DAOExcel::Gaming_game->getByid(owned.Id_game)->Launch_date = house.engine().current_day;
    for (const bool hasGoneBack : {false, true}) {
        owned.Borrowed = hasGoneBack;  // no request needs it
        bool isAsked = false;
        for (int draw = 0; draw < 300; ++draw)
            isAsked |= MissionDAO::GetRandomMission(nullptr)->Objective == MissionDAO::MIS_1ST_IMPRESSION;
        CHECK(isAsked != hasGoneBack);
    }
}

TEST_CASE("a goal asks for no evening whose ticket the purse can't pay") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "level=8", "quiet=1", "story=Casa2_Inicio"});
    float& now = house.engine().current_day;
    now = std::floor(now / 7) * 7 + 2;
    DAOExcel::Event->DeleteData([](const DAO::Event&) { return true; });
    for (const DAO::Event_data* design : EventDAO::GetAllEventDatas())
        if (design->Type == int(EventDAO::EType::Cine)) EventDAO::CreateEvent(*design, now + 1, "", 10);
    const auto isAsked = [&](float money) {
        house.engine().SetMoney(money);
        for (int draw = 0; draw < 300; ++draw)
            if (MissionDAO::GetRandomMission(nullptr)->Objective == MissionDAO::MIS_GO_CINEMA) return true;
        return false;
    };
    CHECK_FALSE(isAsked(9));
    CHECK(isAsked(10));
}

TEST_CASE("a video that somebody asks for takes nothing that the purse can't pay") {
    const auto isInReach = [](ChannelType type, const DAO::Story& asked) {
        switch (type) {
            case ChannelType::Gaming: {
                const auto game = GamingGameLibraryDAO::GetGameForID(asked.Param1);
                return AskedThing::IsInReach(*GamingPlatformDAO::GetPlatformById(game->Id_platform));
            }
            case ChannelType::Music:
                return AskedThing::IsInReach(*InstrumentDAO::GetInstrument(asked.Param3));
            case ChannelType::Cocina:
                return AskedThing::IsInReach(*UtensilioDAO::GetById(asked.Param3));
            default:
                return AskedThing::IsInReach(*ModaLibraryDAO::GetAtrezzo(asked.Param3));
        }
    };
    for (const auto& [type, kind] : {std::pair(ChannelType::Gaming, EStoryType::MakeVideoGaming),
                                     {ChannelType::Music, EStoryType::MakeVideoMusic},
                                     {ChannelType::Cocina, EStoryType::MakeVideoCocina},
                                     {ChannelType::Moda, EStoryType::MakeVideoModa}}) {
        INFO(NameOf(type));
        LivingHouse house(type, 5, {"house=2", "level=14", "money=1"});
        for (int i = 0; i < 15; ++i)
            CHECK(isInReach(type, *Ask(house, StoryDAO::GetStoryData(kind)->Id).data));
    }
}

TEST_CASE("who gives a restaurant night each week is asked for one as well") {
    LivingHouse house(ChannelType::Cocina, 5, {"house=4", "quiet=1", "money=90000"});
    float& now = house.engine().current_day;
    now = std::floor(now / 7) * 7 + 6;  // new goals come on this day
    DAOExcel::Event->DeleteData([](const DAO::Event&) { return true; });
    DAO::Cocina_desafio_data& last = *DesafioDAO::GetDesafioById(DesafioDAO::OrganizeDesafio(0, false));
    const auto isAsked = [] {
        for (int draw = 0; draw < 300; ++draw)
            if (MissionDAO::GetRandomMission(nullptr)->Objective == MissionDAO::MIS_GO_RESTAURANT)
                return true;
        return false;
    };
    CHECK_FALSE(isAsked());
    last.Fecha_creacion = now - 4;
    CHECK(isAsked());
}

TEST_CASE(
    "a request that is let pass ends, and what was lent for it goes back, at the latest with its video") {
    LivingHouse house(ChannelType::Gaming);
    Listener player(house);
    Story& request = Ask(house, aboutAGame);
    const std::int64_t game = request.data->Param1;
    request.AcceptStory();
    player.Listen();
    house.GoOnFrom(house.Save());
    StoryFactory& stories = *house.engine().storyFactory;
    REQUIRE(stories.activeStories.size() == 1);
    CHECK(GamingGamesOwnedDAO::isGameOwned(game) != PuchaseState::NotOwned);

    // An open invitation to a console's launch: its `Param1` is a console, so no game stays lent for it.
    DAO::Story& invitation = *DAOExcel::Story->New();
    invitation.Type = StoryDAO::GetStoryData(EStoryType::EventConsolePresentation)->Id;
    invitation.Param1 = game;
    invitation.Save();
    const Engine::Video video = house.engine().videoMaker.emplace_back(
        std::make_shared<VideoMakerGaming>(VideoType::Gameplay, ChannelDAO::getChannel()->Id,
                                           house.player().vidstarID, &*DAOExcel::Gaming_game->getByid(game)));
    stories.activeStories.front()->data->Finish_date = house.engine().current_day;
    house.LiveUntil([&] { return stories.activeStories.empty(); }, 10);
    player.Listen();
    CHECK(stories.activeStories.empty());
    CHECK(GamingGamesOwnedDAO::isGameOwned(game) != PuchaseState::NotOwned);
    house.engine().CancelVideo(video);
    CHECK(GamingGamesOwnedDAO::isGameOwned(game) == PuchaseState::NotOwned);
    CHECK(DAOExcel::Agenda->fillByType(int(AgendaDAORowType::delivery)).empty());  // nor is it announced
}

TEST_CASE("a request wants its video published in time, and a goal of the week wants it online") {
    for (const bool isNetworks : {false, true})
        for (const bool publishes : {false, true}) {
            INFO((isNetworks ? "network, " : "friend, "), (publishes ? "published" : "only recorded"));
            LivingHouse house(ChannelType::Gaming, 5, {"goal=14", "quiet=1"});
            if (isNetworks) JoinNetwork(house, 1);
            Story& request = Ask(house, aboutAGame);
            request.AcceptStory();
            DAO::Story& row = *request.data;
            row.Param1 = Videos::NewestGame().Id;
            row.Param2 = int(VideoType::Gameplay);
            row.Network = isNetworks;
            row.Min_views = isNetworks ? 20 : 0;
            DAO::Mission& goal = *MissionDAO::GetActiveMissions().front();
            goal.Progress = 0;
            const Engine::Video video = Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay));
            if (publishes) Videos::Sent(video);

            StoryFactory& stories = *house.engine().storyFactory;
            float& now = house.engine().current_day;
            row.Finish_date = now;
            const float promised = publishes ? WhenOnline(*video->data) : 0;
            for (int tick = 0; tick < 400 && !stories.activeStories.empty(); ++tick) {
                now += .01f;
                const bool isOnline = video->status == VideoMaker::EState::Comments ||
                                      video->status == VideoMaker::EState::Published;
                CHECK(goal.Progress == isOnline);
                if (publishes) {
                    const bool wasUploading = video->status == VideoMaker::EState::Uploading;
                    video->UpdateCurrentState(now, .01f);
                    if (wasUploading && video->status == VideoMaker::EState::Comments)
                        CHECK(std::abs(now - promised) < .02f);
                    stories.CheckStories(Story::StoryEvent::VideoHourlyUpdate, video.get(), false);
                }
                stories.CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
            }
            CHECK(stories.activeStories.empty());
            CHECK(request.IsSuccess() == publishes);
            CHECK(request.EndedWell() == publishes);
        }
}

TEST_CASE("a network asks for views that the maker usually gets, and says when a video falls short") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=20", "house=3", "team=1", "quiet=1"});
    Listener player(house);
    StoryFactory& stories = *house.engine().storyFactory;
    const auto asking = DAOExcel::Network->FillData(
        [](const DAO::Network& network) { return network.Cond_encargos_month > 0; });
    JoinNetwork(house, asking.front()->Id);
    const std::int64_t star = house.player().vidstarID, teammate = Game::instance->player.at(1)->vidstarID;
    for (const auto& [maker, views] : {std::pair(star, 9000), {star, 7000}, {teammate, 3000}}) {
        DAO::Video& row = *DAOExcel::Video->New();
        row.Id_savegame = Engine::savegame;
        row.Id_channel = ChannelDAO::getChannel()->Id;
        row.Id_vidstar = maker;
        row.Views = views;
        row.Status = int(VideoMaker::EState::Finish);
        row.Save();
    }
    Story* const request =
        stories.createStory(*DAOExcel::Story_data->getByid(aboutAGame), -1, nullptr, false);
    REQUIRE((request && request->data->Network));
    CHECK(request->data->Min_views == 8000);
    request->AssignStory(teammate);
    CHECK(request->data->Min_views == 3000);
    request->AcceptStory();

    // A video by the player still needs the views that were agreed, and so does everybody's afterwards,
    // however famous the player has become by then.
    DAO::Video byPlayer, byTeammate;
    byPlayer.Id_vidstar = star;
    byTeammate.Id_vidstar = teammate;
    const auto& commission = dynamic_cast<VideoCommission&>(*request);
    CHECK(commission.ViewsNeededBy(byPlayer) == 8000);
    CHECK(commission.ViewsNeededBy(byTeammate) == 3000);
    for (DAO::Video* video : DAOExcel::Video->fill()) video->Views *= 2;
    const auto takeBack = [&] { request->AssignStory(0); };
    const auto dropTheirVideo = [&] { StoryDAO::RemoveAssignedStory(teammate); };
    const auto partWays = [&] { stories.RemoveCollaboratorFromStories(teammate); };
    for (const std::function<void()>& comesBack :
         {std::function<void()>(takeBack), {dropTheirVideo}, {partWays}}) {
        request->AssignStory(teammate);
        comesBack();
        CHECK(request->data->Id_colaborator == 0);
        CHECK(request->data->Min_views == 8000);
    }

    DAO::Story& row = *request->data;
    row.Param1 = Videos::NewestGame().Id;
    row.Param2 = int(VideoType::Gameplay);
    row.Agreed_views = 1'000'000'000;
    row.Min_views = 3000;  // for the teammate
    row.Finish_date = house.engine().current_day + 30;
    const auto asksFor = [&](std::string_view views) {
        return StoryFactory::TextsOf(row).description.find(views) != std::string::npos;
    };
    row.Id_colaborator = teammate;
    CHECK(asksFor("3K views"));
    const Engine::Video video = Videos::Sent(Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay)));
    CHECK(asksFor("1B views"));
    row.Id_colaborator = 0;
    for (int i = 0; i < 400 && !player.HasHeard("request_short_of_views"); ++i) player.Listen();
    CHECK(player.HasHeard("request_short_of_views"));
    CHECK(std::ranges::count(stories.activeStories, request) == 1);
    row.Agreed_views = 1;  // as if enough views had come while the player was out
    stories.CheckStories(Story::StoryEvent::VideoHourlyUpdate, video.get(), false);
    CHECK(std::ranges::count(stories.activeStories, request) == 0);
}

TEST_CASE("a network hears at home of a video that ended while the star was out") {
    for (const auto& [views, isEnough] : {std::pair(2000, true), {900, false}}) {
        CAPTURE(views);
        LivingHouse house(ChannelType::Gaming, 5, {"level=20", "house=3", "quiet=1"});
        JoinNetwork(house, 1);
        Story& request = Ask(house, aboutAGame);
        request.AcceptStory();
        DAO::Story& row = *request.data;
        row.Param1 = Videos::NewestGame().Id;
        row.Param2 = int(VideoType::Gameplay);
        row.Network = 1;
        row.Min_views = 1000;
        const Engine::Video video = Videos::Sent(Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay)));
        video->data->Views = views;
        video->status = VideoMaker::EState::Ended;
        CHECK(request.AwaitsThanks() == isEnough);  // and so counts for a month that ends meanwhile
        WeeklyExpenses& bills = *house.engine().weeklyexpenses;
        row.Money = std::int64_t(bills.GetMonthlyExpenses()) + 1;
        house.engine().SetMoney(0);
        bills.UpdateMonth(3);
        CHECK((house.engine().savegameData->Unpayed == 0) == isEnough);
        for (const bool isFirst : {true, false}) {  // it is said once, though the video waits for the player
            CAPTURE(isFirst);
            house.GoOnFrom(house.Save());
            Listener player(house);
            player.Listen();
            CHECK(player.HasHeard("request_short_of_views") == (isFirst && !isEnough));
        }
        CHECK(house.engine().storyFactory->activeStories.empty() == isEnough);
    }
}

TEST_CASE("a request that was handed over in an older save asks the player for the usual views") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=20", "house=3", "team=1", "quiet=1"});
    JoinNetwork(house, 1);
    Story& request = Ask(house, aboutAGame);
    request.data->Network = 1;
    request.data->Min_views = 3000;
    request.AcceptStory();
    request.AssignStory(Game::instance->player.at(1)->vidstarID);
    request.data->Min_views = 0;
    request.data->Agreed_views = -1;  // older saves don't have this column
    DAO::Video& famous = *DAOExcel::Video->New();
    famous.Id_channel = ChannelDAO::getChannel()->Id;
    famous.Id_savegame = Engine::savegame;
    famous.Id_vidstar = house.player().vidstarID;
    famous.Views = 7000;
    famous.Status = int(VideoMaker::EState::Finish);
    famous.Save();
    house.GoOnFrom(house.Save());
    const Story& loaded = *house.engine().storyFactory->activeStories.at(0);
    CHECK(dynamic_cast<const VideoCommission&>(loaded).ViewsNeededBy(*DAOExcel::Video->fill().front()) ==
          7000);
}

TEST_CASE("a company likes who takes a request about its product, and minds who refuses") {
    for (const bool takes : {true, false}) {
        LivingHouse house(ChannelType::Gaming);
        Story& request = Ask(house, aboutAGame);
        const std::int64_t maker = CompanyDAO::UnlockedCompanies().front()->Id_company;
        DAOExcel::Gaming_game->getByid(request.data->Param1)->Id_company = maker;
        CompanyDAO::UnlockCompany(maker);
        DAO::Company& company = *CompanyDAO::getUnlockedCompanyById(maker);
        company.Affinity = 15;
        takes ? request.AcceptStory() : request.Decline();
        CHECK((company.Affinity > 15) == takes);
        CHECK(company.Affinity != 15);
    }
}

TEST_CASE("a gamer whose shelf is full of games for a console that is gone is lent one to play") {
    LivingHouse house(ChannelType::Gaming, 5, {"money=1"});
    DAOExcel::Gaming_game_owned->DeleteData();
    for (DAO::Gaming_game* game : DAOExcel::Gaming_game->fill())
        if (!GamingPlatformDAO::GetPlatformOwned(game->Id_platform) &&
            GamingGamesOwnedDAO::FreeGamesSpace() > 0)
            GamingGamesOwnedDAO::AddPurchasedGame(game->Id, PuchaseState::Purchased);
    REQUIRE(GamingGamesOwnedDAO::FreeGamesSpace() == 0);
    const std::int64_t game = Ask(house, aboutAGame).data->Param1;
    CHECK(GamingPlatformDAO::GetPlatformOwned(GamingGameLibraryDAO::GetGameForID(game)->Id_platform));
}

TEST_CASE("if nobody can ask for a video, there is no request") {
    LivingHouse house(ChannelType::Gaming);
    for (DAO::Friend_data* one : FriendData::FriendsALL()) one->Relation = int(EFriendRelation::Unknown);
    const DAO::Story_data& aGame = *DAOExcel::Story_data->getByid(aboutAGame);
    CHECK_FALSE(house.engine().storyFactory->createStory(aGame, -1, nullptr, true));
}

TEST_CASE("a friend's request outlasts a change of network, and the board never holds more than it may") {
    LivingHouse house(ChannelType::Gaming, 5, {"subs=900000"});
    StoryFactory& stories = *house.engine().storyFactory;
    Story& promised = Ask(house, aboutAGame);
    promised.AcceptStory();
    JoinNetwork(house, 5);
    for (int i = 0; i < 12; ++i) {
        const Story* newest =
            stories.createStory(*DAOExcel::Story_data->getByid(aboutAGame), -1, nullptr, true);
        REQUIRE(newest);
        CHECK(stories.GetPendingNetworkStories().back() == newest->data);
    }
    CHECK(stories.GetPendingNetworkStoriesCount() == DAOExcel::Game_balance->boardquest_order_max->Value);
    DAO::Story& paper = *stories.GetPendingNetworkStories().front();
    const float given = paper.Finish_date - paper.Creation_date;
    house.engine().current_day += 4;        // the days on the board are added to the time that is given
    stories.createNetworkStory(paper, -1);  // as when the player asks who could take it, and then nobody does
    CHECK(VideoCommission::DaysGiven(paper) == doctest::Approx(given + 4));
    stories.createNetworkStory(paper, -1)->AcceptStory();
    CHECK(paper.Finish_date - house.engine().current_day == doctest::Approx(given + 4));
    REQUIRE(stories.activeStories.size() == 2);

    stories.RemovePendingNetworkStories(true);
    CHECK(stories.activeStories == std::vector{&promised});
    CHECK(stories.GetPendingNetworkStoriesCount() == 0);
}

TEST_CASE("another channel's invitation and a friend's evening out come on days of their own") {
    LivingHouse house(ChannelType::Gaming);
    house.engine().talentController->talentTree->talentsData.at(TalentTree::TalentType::Capitulos).rank = 1;
    const float today = house.engine().current_day;
    StoryMakeVideoOutside::CheckCreateNewEvent(Story::StoryEvent::VideoEnd, today);  // plans an invitation
    StoryEventCinemaParty::CheckCreateNewEvent(Story::StoryEvent::HourlyUpdate, today + 20);
    CHECK(StoryDAO::GetStorys(StoryDAO::GetStoryData(EStoryType::EventCinemaParty)->Id).empty());
}

TEST_CASE("who works in the player's house invites nobody to another place") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "team=1"});
    house.engine().talentController->talentTree->talentsData.at(TalentTree::TalentType::Capitulos).rank = 1;
    const std::int64_t teammate = house.engine().collaborators->collaborators.at(1)->GetID();
    const ChannelDAO::Channels others = ChannelDAO::getOthersChannelsList();
    for (DAO::Channel* channel : others) channel->Type = int(ChannelType::Music);
    DAO::Channel& host = *others.front();
    host.Type = int(ChannelType::Gaming);
    const std::int64_t rival = std::exchange(host.Id_vidstar, teammate);
    const DAO::Story_data& kind = *StoryDAO::GetStoryData(EStoryType::MakeVideoOutside);
    house.engine().storyFactory->createStory(kind, -1, nullptr, false);
    CHECK(StoryDAO::GetStorys(kind.Id).empty());
    host.Id_vidstar = rival;
    house.engine().storyFactory->createStory(kind, -1, nullptr, false);
    REQUIRE(StoryDAO::GetStorys(kind.Id).size() == 1);
    CHECK(StoryDAO::GetStorys(kind.Id)[0]->Id_vidstar == rival);
}

TEST_CASE("the dream of a big channel counts subs from wherever they come") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    constexpr std::string_view dream = "_mission_personality_superstar";
    LifeObjectivesDAO& dreams = *house.engine().lifeObjectives;
    house.engine().vidstar->SetPerks(VidstarDAO::Perks(dreams.GetObjective(dream)->Rasgo));
    dreams.Init();
    DAO::Channel& channel = *ChannelDAO::getChannel();
    channel.Subscribers = 100;
    for (const int more : {300, -200}) ChannelDAO::IncreaseChannelSubscribers(channel, more);
    CHECK(dreams.GetBestProgressOfObjectiveCount(dream) == 400);
}

TEST_CASE(
    "a star whose list is full isn't told so each hour, and goes to film elsewhere when there is room") {
    using enum EOrderActions;
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Listener player(house);
    DAO::Story& accepted = *DAOExcel::Story->New();
    accepted.Type = StoryDAO::GetStoryData(EStoryType::MakeVideoOutside)->Id;
    accepted.Started = 1;
    accepted.Finish_date = house.engine().current_day + 5;
    accepted.Save();
    StoryFactory& stories = *house.engine().storyFactory;
    stories.LoadStories();
    const auto anHourPasses = [&] { stories.CheckStories(Story::StoryEvent::HourlyUpdate, {}, false); };

    REQUIRE(house.Order(OA_Rest, FindThing<TBed>()));
    for (int i = 0; i < 3; ++i) REQUIRE(house.Order(OA_Study, FindThing<TShelvesBooks>()));
    anHourPasses();
    player.Listen();
    CHECK_FALSE(player.HasHeard("refused_full_des"));
    house.player().CancelAllOrders();
    anHourPasses();
    CHECK(house.player().IsOrderEnqueued(OA_VideoOutside));
}

TEST_CASE("a friend asks one out in the evening, never at night") {
    LivingHouse house(ChannelType::Gaming, 5, {"good_friends=1"});
    const float today = std::floor(house.engine().current_day);
    const auto invitationsAt = [&](float day) {
        house.engine().current_day = day;
        StoryEventCinemaParty::CheckCreateNewEvent(Story::StoryEvent::HourlyUpdate, day);
        return StoryDAO::GetStorys(StoryDAO::GetStoryData(EStoryType::EventCinemaParty)->Id).size();
    };
    CHECK(invitationsAt(today) == 0);  // only plans an invitation
    CHECK(invitationsAt(today + 40 + 2.5f / 24) == 0);
    BeginParty(house.engine(), 1);
    CHECK(invitationsAt(today + 40 + 18.5f / 24) == 0);  // the star stays with the guests
    house.engine().eventController->End();
    CHECK(invitationsAt(today + 40 + 18.5f / 24) == 1);
}

TEST_CASE("the board keeps its limit for every kind of request, and each says what it asks for") {
    for (const auto& [type, kind] : {std::pair(ChannelType::Music, EStoryType::MakeVideoMusic),
                                     {ChannelType::Cocina, EStoryType::MakeVideoCocina},
                                     {ChannelType::Moda, EStoryType::MakeVideoModa}}) {
        INFO(NameOf(type));
        LivingHouse house(type, 5, {"subs=900000"});
        StoryFactory& stories = *house.engine().storyFactory;
        JoinNetwork(house, 5);
        for (int i = 0; i < 12; ++i) stories.createStory(*StoryDAO::GetStoryData(kind), -1, nullptr, true);
        CHECK(stories.GetPendingNetworkStoriesCount() == DAOExcel::Game_balance->boardquest_order_max->Value);
        for (const DAO::Story* offer : stories.GetPendingNetworkStories()) {
            const std::string text = StoryFactory::TextsOf(*offer).description;
            CHECK_MESSAGE((text.find_first_of("[_") == text.npos && text.find("  ") == text.npos), text);
            CHECK(offer->Money > 0);
        }
    }
}

TEST_CASE("a request asks for one video: once that is finished, the shelf wants no second") {
    LivingHouse house(ChannelType::Moda, 1);
    Story& story = Ask(house, StoryDAO::GetStoryData(EStoryType::MakeVideoModa)->Id);
    story.AcceptStory();
    const auto isMarked = [&] {
        const std::string question =
            AskToPartWith(story.data->Param1, "_confirm_discard_set", "name", "Rain");
        const bool saysWhoWaits = question.ends_with(LocaleManager::getLiteral("sell_is_awaited"));
        const bool isWanted =
            !house.engine().storyFactory->GetActiveStoiesyWithEntity(story.data->Param1).empty();
        CHECK(saysWhoWaits == isWanted);
        return isWanted;
    };
    const Engine::Video video = Videos::Edited(std::make_shared<VideoMakerModa>(
        VideoType(story.data->Param2), ChannelDAO::getChannel()->Id, house.engine().vidstar->GetID(),
        ModaLibraryDAO::GetModaSetForId(story.data->Param1), ModaLibraryDAO::GetAtrezzo(story.data->Param3)));
    CHECK(isMarked());
    video->startPublish();
    CHECK_FALSE(isMarked());
    video->finishPublish(house.engine().current_day);
    CHECK_FALSE(isMarked());
}

TEST_CASE("an evening that a host offers is booked, outlasts a load, and ends well only for who went") {
    for (const auto& [type, kind] : {std::pair(ChannelType::Music, EStoryType::ConcertPublico),
                                     {ChannelType::Music, EStoryType::ConcertTelonero},
                                     {ChannelType::Cocina, EStoryType::DesafioCocina}})
        for (const bool goes : {true, false}) {
            INFO(NameOf(kind), goes ? ", gone to" : ", missed");
            LivingHouse house(type, 5, {"level=8"});
            Ask(house, StoryDAO::GetStoryData(kind)->Id).AcceptStory();
            house.GoOnFrom(house.Save());
            StoryFactory& stories = *house.engine().storyFactory;
            REQUIRE(stories.activeStories.size() == 1);
            const Ref<Story> offer = stories.activeStories.front();
            DAO::Event& evening = *DAOExcel::Event->getByid(offer->data->Param3);
            CHECK(evening.Day >= house.engine().current_day + 6);
            CHECK(evening.Name.find('[') == evening.Name.npos);
            (goes ? evening.Assisted : evening.Canceled) = 1;
            stories.CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
            CHECK(stories.activeStories.empty());
            CHECK(offer->IsSuccess() == goes);
        }
}

TEST_CASE("a dream climbs and is paid for every tier that is reached, whenever the game is left in between") {
    // Leave the game at several moments, from when the dream is reached until after the pay.
    for (const float secondsBefore : {0.f, 3.f, 5.5f, 7.f}) {
        CAPTURE(secondsBefore);
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        const auto dreams = [&]() -> LifeObjectivesDAO& { return *house.engine().lifeObjectives; };
        const auto [key, dream] = *dreams().myObjectives.begin();
        const std::int64_t ideas = house.engine().Personality_Points();
        dreams().SetValueObjective(key, float(dream->Obj_2));
        house.LiveSeconds(secondsBefore);
        house.GoOnFrom(house.Save());
        Listener player(house);
        for (int i = 0; i < 6; ++i) house.LiveSeconds(4), player.Listen();
        CHECK(dreams().GetObjectiveTier(key) == 2);
        CHECK(dreams().GetObjectivePercentage(key) < 1);
        const auto pay = [](std::string_view tier) {
            return DAOExcel::Mission_life_reward->getByMission(tier)->Reward;
        };
        CHECK(house.engine().Personality_Points() == ideas + pay("obj_1") + pay("obj_2"));
    }
}

TEST_CASE("a dream that is fulfilled to its last step has a full bar") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    LifeObjectivesDAO& dreams = *house.engine().lifeObjectives;
    const std::string key = dreams.myObjectives.begin()->first;
    for (int step = 0; step < LifeObjectivesDAO::AMOUNT; ++step) {
        dreams.SetValueObjective(key, 1e9f);
        dreams.ClaimReward(key);
    }
    REQUIRE(dreams.areAllTiersCompleted(key));
    Ui::ShowProfile(nullptr);
    ProfileDreams* page = nullptr;
    REQUIRE(
        house.LiveUntil([&] { return page = platform::World::Get().FindComponent<ProfileDreams>(); }, 10));
    page->Fill();
    CHECK(page->list->GetChildren().front()->FindComponent<platform::ProgressBar>()->value == 1);
}

TEST_CASE("the exam is sat and marked by what was learnt, and the next one is a month later") {
    for (const auto& [lessons, least, most] : {std::tuple(14, 9, 10), {0, 0, 1}}) {
        LivingHouse house(ChannelType::Gaming, 5, {Join("exam=", lessons)});
        DAO::Exam& exam = *ExamDAO::nextExam;
        exam.Times_study_week = 2;
        Listener player(house);  // Mom waits until the player has read her words
        for (int i = 0; i < 50 && exam.Finalized == 0; ++i) house.LiveSeconds(4), player.Listen();
        REQUIRE(exam.Finalized == 1);
        CHECK(exam.Mark >= least);
        CHECK(exam.Mark <= most);
        CHECK(ExamDAO::GetNumberOfExamsFailed() == (most < 5));
        REQUIRE(ExamDAO::nextExam);
        CHECK(ExamDAO::nextExam->Day - exam.Day > 27);
        // The week's lessons still count, because Mom asks for them on Friday.
        CHECK(ExamDAO::nextExam->Times_study_week == 2);
    }
}

TEST_CASE("whoever studies as often as the school's page says always passes") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Exam& exam = *ExamDAO::nextExam;
    exam.Done = 1;
    const auto worstMark = [&](int sessions) {
        exam.Times_study_month = sessions;
        float worst = 10;
        for (int draw = 0; draw < 200; ++draw) worst = std::min(worst, ExamDAO::GetMark(exam, false));
        return int(worst);
    };
    CHECK(worstMark(ExamDAO::SessionsToPass()) >= ExamDAO::worstPassed);
    CHECK(worstMark(ExamDAO::SessionsToPass() - 1) < ExamDAO::worstPassed);
}

TEST_CASE("whoever moves out is paid for an exam that was sat, but not for lessons or half a goal") {
    enum Exam { Ahead, Sat, Marked };
    struct Learned {
        Exam exam;
        int lessons, mark, pay;
    };
    for (const auto& [exam, lessons, mark, pay] :
         {Learned{Ahead, 14, -1, 0}, {Sat, 14, -1, 50}, {Marked, 0, 8, 50}, {Marked, 0, 3, 0}}) {
        CAPTURE(int(exam));
        CAPTURE(mark);
        LivingHouse house(ChannelType::Gaming, 5, {"goal=1"});
        ExamDAO::nextExam->Times_study_month = lessons;
        if (exam == Sat) ExamDAO::ExamFinished(true);
        if (exam == Marked) {
            ExamDAO::nextExam->Done = 1, ExamDAO::nextExam->Mark = float(mark);
            ExamDAO::ScheduleNewExam(house.engine(), house.engine().current_day);
        }
        const float money = house.engine().Money();
        Game::instance->ChangeHouse(-1);
        CHECK(house.engine().Money() == money + float(pay));
        CHECK(MissionDAO::GetCompleteMissions().empty());
        CHECK(MissionDAO::GetIdMissionFromObjectiveString(MissionDAO::MIS_GO_SCHOOL).empty());
    }
}

TEST_CASE("after an exam that waited for months there is time to study for the next one") {
    LivingHouse house(ChannelType::Gaming);
    const float today = 200;
    REQUIRE(ExamDAO::nextExam->Day < today);
    ExamDAO::ScheduleNewExam(house.engine(), today);
    const auto latest = ExamDAO::GetLastExam();
    CHECK(latest->Day >= today + 7);
    CHECK(latest->Day < today + 62);
}

TEST_CASE("whoever is still with the guide late in the month has the exam a month later") {
    for (const auto& [today, exam] :
         {std::pair("day=10", 30.5f), {"day=20", 30.5f}, {"day=25", 58.5f}, {"day=40", 58.5f}}) {
        CAPTURE(today);
        LivingHouse house(ChannelType::Gaming, 1, {"tutorial=3", today});
        ExamDAO::Update(house.engine().current_day);
        CHECK(ExamDAO::nextExam->Day == exam);
        const auto inAgenda = DAO::DAOExcel::Agenda->FillData(
            [](const DAO::Agenda& row) { return row.Type == int(AgendaDAORowType::exam); });
        REQUIRE(inAgenda.size() == 1);
        CHECK(inAgenda.front()->Day == exam);
        CHECK(Narrativa::AfterFirstExam(exam) > exam + 4);  // the story's evening comes after the exam
    }
}

TEST_CASE("school and books are refused without an exam, and after a week's share") {
    LivingHouse house(ChannelType::Gaming);
    Listener player(house);
    SUBCASE("five days of school") {
        ExamDAO::nextExam->Times_study_week = 5, ExamDAO::nextExam->Hours_study_week = 20;
    }
    SUBCASE("no exam") {
        ExamDAO::nextExam = nullptr;
    }
    GoToSchool(house);
    player.Listen();
    CHECK(player.HasHeard("_study_maxed_des"));
    house.Order(EOrderActions::OA_Study, FindThing<TShelvesBooks>());
    CHECK(!house.LiveUntil([&] { return house.engine().vidstar->action() == VidstarAction::Studying; }, 15));
}

TEST_CASE("the school week ends on Thursday night, also while Mom has the computer, and she pays for it") {
    LivingHouse house(ChannelType::Gaming, 5, {"day=5.9", "quiet=1"});
    ExamDAO::nextExam->Times_study_week = 5;
    house.engine().vidstar->setAction(VidstarAction::WaitingForPC);
    CHECK(house.LiveUntil([] { return ExamDAO::nextExam->Times_study_week == 0; }, 15));
    CHECK(DAO::SavedNumber("day_mom_pays") > 0);
    CHECK(DAO::SavedNumber("week_mom_looks_at") == 0);
}

TEST_CASE("now and then a day at school has a small story, and who leaves meanwhile has still been there") {
    LivingHouse house(ChannelType::Gaming);
    const auto tale = [&] { return house.engine().miniHistorias->activeHistory; };
    const auto isAtSchool = [&] { return house.engine().vidstar->action() == VidstarAction::DoingJob; };
    for (int day = 0; day < 15 && !tale(); ++day) {
        ExamDAO::nextExam->Times_study_week = 0, ExamDAO::nextExam->Hours_study_week = 0;
        house.engine().vidstar->SetMaxStats();
        GoToSchool(house);
        REQUIRE(house.LiveUntil(isAtSchool, 60));
        REQUIRE(house.LiveUntil([&] { return !isAtSchool(); }, 60));
    }
    REQUIRE(tale());
    CHECK(tale()->Keypoint == "AfterEstudiar");
    const std::int64_t asked = tale()->Id;
    house.GoOnFrom(house.Save());
    const TDoor& door = *FindThing<TDoor>();
    CHECK(glm::distance(house.player().GetObject().GetPosition(), door.trStart->GetPosition()) < .5f);
    CHECK(!house.LiveUntil(isAtSchool, 15));
    REQUIRE(tale());
    CHECK(tale()->Id == asked);
}

TEST_CASE("every small story can be told and answered both ways") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"good_friends=3", "games=6", "invited=10", "money=900000", "level=30", "subs=3000"});
    MiniHistorias& tales = *house.engine().miniHistorias;
    int told = 0;
    for (const DAO::Mini_historia* tale : DAOExcel::Mini_historia->fill()) {
        Listener player(house);
        player.saysYes = tale->Id % 2;
        house.engine().vidstar->SetMaxStats();
        tales.GenerateNewMiniHistory(*tale);
        const bool isTold = tales.activeHistory == tale;
        told += isTold;
        const std::int64_t subs = ChannelDAO::getChannel()->Subscribers;
        player.Listen();
        const bool isYes = isTold && DAOExcel::Mini_historia_response->FillData().back()->Response > 0;
        const std::int64_t promised = isYes ? tale->Subscriptores_positivo : tale->Subscriptores_negativo;
        if (isTold) CHECK((ChannelDAO::getChannel()->Subscribers > subs) == (promised > 0));
        CHECK(!tales.isMinihistoriaActive);
        for (const std::string& said : player.heard) CHECK_MESSAGE(said.find('[') == said.npos, said);
    }
    CHECK(told > int(DAOExcel::Mini_historia->size()) * 3 / 4);
}

TEST_SUITE_END();
