#include "ui/channel/VideoFacts.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"

namespace {

using Choices = std::vector<VideoChoice>;

void AddGame(Choices& choices, const DAO::Video& video) {
    using Games = GamingGameLibraryDAO;
    const auto game = Games::GetGameForID(video.Extra_id);
    if (!game) return;
    choices.push_back(
        {"game_genere", Games::getGenreName(game->Id_genre), Games::GetGenereSprite(game->Id_genre)});
    if (const auto console = GamingPlatformDAO::GetPlatformById(game->Id_platform))
        choices.push_back({"game_genre_gamingplatform", Games::getConsoleFullName(console->Name),
                           GamingPlatformDAO::GetPlatformImage(*console)});
}

void AddMusic(Choices& choices, const DAO::Video& video) {
    const auto addGenre = [&](std::string_view title, std::int64_t genre) {
        choices.push_back(
            {title, MusicLibraryDAO::getGenreName(genre), MusicLibraryDAO::GetGenereSprite(genre)});
    };
    if (VideoType(video.Video_type) != VideoType::Music_Lessons) {
        if (const auto song = MusicLibraryDAO::GetSongForID(video.Extra_id))
            addGenre("game_genere", song->Id_genre);
        addGenre("genre_selected", video.Extra_id3);
    }
    if (const auto instrument = InstrumentDAO::GetInstrument(video.Extra_id2))
        choices.push_back({"_instrument", InstrumentDAO::GetInstrumentName(video.Extra_id2),
                           InstrumentDAO::GetInstrumentImage(*instrument)});
}

void AddCooking(Choices& choices, const DAO::Video& video) {
    const auto addTool = [&](std::string_view title, std::int64_t tool) {
        if (UtensilioDAO::GetById(tool))
            choices.push_back(
                {title, UtensilioDAO::GetUtensilioName(tool), UtensilioDAO::getUtensilioIcon(tool)});
    };
    const auto type = VideoType(video.Video_type);
    if (type == VideoType::Restaurant) return;
    if (type == VideoType::RepasandoTecnica) return addTool("cook_tool_title_singular", video.Extra_id2);
    if (const auto recipe = CocinaLibraryDAO::GetRecetaForID(video.Extra_id))
        choices.push_back({"cook_gastronomy_title",
                           CocinaLibraryDAO::getGastronomyName(recipe->Id_gastronomia),
                           CocinaLibraryDAO::GetGenereSprite(recipe->Id_gastronomia)});
    addTool("cook_create_video_tool_preparation", video.Extra_id2);
    addTool("cook_create_video_tool_burning", video.Extra_id3);
}

}  // namespace

std::vector<VideoChoice> ChoicesOf(const DAO::Video& video) {
    const auto type = VideoType(video.Video_type);
    Choices choices{
        {"choose_videotype", VideoMaker::GetVideoTypeName(type), VideoMaker::GetVideoTypeIcon(type)}};
    if (IsForEveryChannel(type)) return choices;
    const ChannelType channel = Engine::GetChannelType();
    if (channel == ChannelType::Gaming) AddGame(choices, video);
    if (channel == ChannelType::Music) AddMusic(choices, video);
    if (channel == ChannelType::Cocina) AddCooking(choices, video);
    return choices;
}

std::array<VideoTrend, 2> TrendsOf(const DAO::Video& video) {
    const auto type = VideoType(video.Video_type);
    // Most trends were multiplied by `percent` before they were saved, so divide by it.
    const auto both = [&](std::string_view first, std::string_view second, std::int64_t percent) {
        const auto plain = [](std::int64_t trend, std::int64_t by) {
            return by > 0 ? std::clamp(int(trend * 100 / by), 0, 100) : 0;
        };
        // How well the menu of a restaurant night fits was saved as it is.
        const std::int64_t percentOfFirst = type == VideoType::Restaurant ? 100 : percent;
        return std::array<VideoTrend, 2>{{{first, plain(video.Starting_trending_1, percentOfFirst)},
                                          {second, plain(video.Starting_trending_2, percent)}}};
    };
    if (IsForEveryChannel(type))
        return both("video_interest_vlog_scenario",
                    type == VideoType::Interview ? "video_interest_interview_character" : "", 100);
    const auto& balance = *DAO::DAOExcel::Game_balance;
    switch (Engine::GetChannelType()) {
        case ChannelType::Gaming:
            return both("video_interest_popularity_game", "video_interest_popularity_console",
                        balance.videomaker_trending_game_mult->Value);
        case ChannelType::Moda:
            return both("_ui_moda_video_result_set_popularity", "_ui_moda_video_result_attrezzo_affinity",
                        balance.videomaker_trending_moda_mult->Value);
        case ChannelType::Cocina:
            return both("video_interest_popularity_recipe", "video_interest_effectiveness_tools",
                        balance.videomaker_trending_recipe_mult->Value);
        case ChannelType::Music:
            if (type == VideoType::Music_Lessons)
                return both("", "video_interest_practice", balance.videomaker_trending_song_mult->Value);
            return both("video_interest_popularity_song", "video_interest_effectiveness_instrument",
                        balance.videomaker_trending_song_mult->Value);
        default:
            return {};
    }
}
