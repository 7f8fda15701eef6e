// A furnished house with a team, where each channel has what a video needs.
//     Workplace house(ChannelType::Cocina);
//     house.Begin(Plan(house.player()));
#pragma once
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Instrument_data.h"
#include "platform/core/Text.h"
#include "services/startup/Loader.h"
#include "simulation/market/Collaborators.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "tests/characters/Company.h"
#include "tests/characters/Studio.h"
#include "ui/video/editor/UIVideoEditor.h"

// Takes the first owned recipe and, for each of the two uses, the first purchased tool. The house
// must therefore have at least one recipe and a purchased tool both for Preparacion and for
// Coccion, because the result of find is dereferenced at once.
inline std::shared_ptr<VideoMakerCocina> OfRecipe(VideoType type, std::int64_t channel, std::int64_t maker) {
    const auto tools = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    // Compares the number of the use with Tipo_uso of each tool, and returns the entry found.
    const auto toolFor = [&](UtensilioDAO::UtensilioUso use) {
        return *std::ranges::find(tools, std::int64_t(use), &DAO::Cocina_utensilio_data::Tipo_uso);
    };
    return std::make_shared<VideoMakerCocina>(
        type, channel, maker, CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0),
        toolFor(UtensilioDAO::UtensilioUso::Preparacion), toolFor(UtensilioDAO::UtensilioUso::Coccion));
}
// Uses the first purchased instrument and the genre Blues, and at(0) throws if no instrument has
// been purchased. The tactic is set here, so callers get a lesson that already has one.
inline std::shared_ptr<VideoMakerMusic> OfLesson(std::int64_t channel, std::int64_t maker) {
    auto video = std::make_shared<VideoMakerMusic>(
        VideoType::Music_Lessons, channel, maker, nullptr,
        InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased).at(0),
        int(MusicLibraryDAO::MusicSongGenre::Blues));
    video->setTacticNum(1);
    return video;
}
// Chooses the kind of video by the type of the current channel, while the maker gives only the id
// of who makes it. A music channel gets a lesson even if isForTwo is set. Types without a case of
// their own get a gaming video. Nothing is begun or set up here, so that is left to the caller.
inline Engine::Video Plan(const PlayerStateManager& maker, bool isForTwo = false) {
    const std::int64_t channel = ChannelDAO::getChannel()->Id, id = maker.vidstarID;
    switch (Engine::GetChannelType()) {
        case ChannelType::Music:
            return OfLesson(channel, id);
        case ChannelType::Cocina:
            return OfRecipe(isForTwo ? VideoType::CocinandoCon : VideoType::Receta, channel, id);
        case ChannelType::Moda:
            return std::make_shared<VideoMakerModa>(isForTwo ? VideoType::TalkAboutModa : VideoType::Outfit,
                                                    channel, id, ModaLibraryDAO::GetOwnedSets(0, 1, -1).at(0),
                                                    ModaLibraryDAO::GetAllAtrezzos().at(0));
        default:
            return std::make_shared<VideoMakerGaming>(
                isForTwo ? VideoType::Live_GamingWFriends : VideoType::Gameplay, channel, id,
                &Videos::NewestGame());
    }
}

// Passes its settings to Studio as texts of the form key=value, so house 2 becomes "house=2". The
// helpers below rely on them: BeginTheirs needs the team, and Plan needs the games, recipes,
// outfits, backdrops and tools.
struct Workplace : Studio {
    explicit Workplace(ChannelType type, int house = 2)
        : Studio(type, {platform::Join("house=", house), "level=20", "learnt=1", "skilled=1", "furnished=1",
                        "team=1", "games=1", "recipes=3", "outfits=3", "backdrops=1", "wardrobe=4",
                        "workbench=6", "fashionable=1", "quiet=1", "untaught=Decoracion"}) {}

    // By a teammate, who is on holiday and will go on with it.
    Engine::Video BeginTheirs() {
        // Index 1 is the second player in the house, and at() throws if there is no teammate.
        PlayerStateManager& teammate = *Game::instance->player.at(1);
        const Engine::Video video = Plan(teammate);
        video->data->Automatic = 1;
        Videos::SetUp(*video);
        VideoOrder::Begin(teammate, video);
        // Moves the video one step on while its maker is still here. Only then is the teammate
        // sent away, so the holiday meets a video already begun.
        video->NextStep();
        engine().collaborators->SendToVacation(*teammate.vidstar);
        return video;
    }
    // As a concert or a restaurant night leaves it: it is cut at home.
    Engine::Video BringFilm() {
        // The film goes through its steps without VideoOrder::Begin, and stops as soon as its
        // status is Editing. It gets its clip before that, so there is something to cut.
        const Engine::Video film = Plan(player());
        Videos::SetUp(*film);
        Videos::AddClip(*film);
        while (film->status != VideoMaker::EState::Editing) film->NextStep();
        // Handed over before ComeHome, so that the film is already pending while the room loads.
        engine().pendingWorkingVideoMaker = film;
        ComeHome();
        return film;
    }
    // With the editor open, the video is paused by closing that screen, otherwise by pausing what
    // the player does. The two seconds afterwards give the game time to act on it.
    void Pause() {
        if (Ui::IsScreenActive(EPopup::CreateVideo))
            dynamic_cast<UIVideoEditor&>(*UIController::instance->GetScreen(EPopup::CreateVideo))
                .OnButtonClose();
        else
            player().PauseCurrentAction();
        LiveSeconds(2);
    }
    void ComeHome() {
        Game& game = *Game::instance;
        game.CleanSceneBeforeLeavingHouse(*engine().vidstar);
        Game::currentEngine = game.engine;
        // Set before the room loads, because AwaitHouse waits for this flag to be cleared. Without
        // it, the state from before the journey could pass for an arrival.
        game.loading = true;
        Loader::LoadRoom();
        AwaitHouse(engine().current_house);
    }
    // Waits up to 120 seconds for the house with this number, and ends the test if it doesn't
    // come. Arrival means that loading is over, a player exists and the first one has left the
    // state PS_EnterHouse.
    void AwaitHouse(int number) {
        REQUIRE(LiveUndisturbedUntil(
            *this,
            [number] {
                // Fetched anew on each call and tested for null first, as the instance may change
                // or be absent during loading.
                const auto game = Game::instance;
                return game && game->loaded && !game->loading && game->num_house == number &&
                       !game->player.empty() && game->player.front()->currentStateEnum != PS_EnterHouse;
            },
            120));
        // The condition is never true, so this lets the full five seconds pass, and its result is
        // not required.
        LiveUndisturbedUntil(*this, [] { return false; }, 5);
    }
    // After a save another object stands for the same video.
    static std::string Describe(const Engine::Video& video) {
        const DAO::Video& row = *video->data;
        // Clips are added in their order in the video, so the same clips in another order give
        // another text.
        std::string clips;
        for (const auto& clip : video->clips)
            clips +=
                platform::Join(" ", clip->card->Id, ":", clip->in_val, clip->out_val, clip->Skill_points);
        return platform::Join(row.Id_vidstar, " ", platform::NameOf(video->videoType), " ", row.Extra_id, " ",
                              row.Extra_id2, " ", row.Tactic, " ", platform::NameOf(video->status), " ",
                              row.Id_group_pc, " ", row.Cam_resolution, clips);
    }
    // Sorted, so two lists compare equal even if the videos have changed places. Videos with the
    // same description stay in the list as often as they occur.
    std::vector<std::string> VideosInWork() const {
        std::vector<std::string> all;
        for (const Engine::Video& video : engine().videoMaker) all.push_back(Describe(video));
        std::ranges::sort(all);
        return all;
    }

private:
    static constexpr auto PS_EnterHouse = EPlayerStates::PS_EnterHouse;
};
