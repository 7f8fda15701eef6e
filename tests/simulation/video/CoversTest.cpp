// Covers and the pictures of videos.
#include <doctest/doctest.h>

#include <set>

#include "data/tables/Music_song.h"
#include "platform/render/Picture.h"
#include "services/startup/Escenario.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/video/studio/CoverDesign.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"

using Sprite = CoverDesign::Sprite;

TEST_SUITE_BEGIN("videos");

TEST_CASE("covers that are asked for all at once each come to their own game, and are kept") {
    NewGame game(ChannelType::Gaming);
    const auto games = GamingGameLibraryDAO::GetNotOwnedGames();
    std::vector<Sprite> covers(games.size());
    for (std::size_t i = 0; i < games.size(); ++i)
        CaratulaGenerator::Instance().GetCaratulaForGame(
            *games[i], [&, i](Sprite cover) { covers[i] = cover; }, false);
    for (std::size_t i = 0; i <= games.size(); ++i) game.Frame(.001f);

    std::set<std::vector<std::uint8_t>> looks;
    for (std::size_t i = 0; i < games.size(); ++i) {
        CAPTURE(games[i]->Name);
        REQUIRE(covers[i]);
        looks.insert(covers[i]->Pixels());
        Sprite again;
        CaratulaGenerator::Instance().GetCaratulaForGame(*games[i], [&](Sprite cover) { again = cover; });
        CHECK(again == covers[i]);
        for (const auto shape : {CoverDesign::Square, CoverDesign::Wide}) {
            const CoverDesign design = CoverDesign::Of(*games[i], shape);
            CHECK((design.background.Exists() && design.logo.Exists() && design.figures.at(0).Exists()));
        }
    }
    CHECK(looks.size() == games.size());
}

TEST_CASE("pictures with words are painted anew in another language, but those of older videos stay") {
    NewGame game(ChannelType::Gaming);
    const VidstarController& star = *game.engine().vidstar;
    const auto games = GamingGameLibraryDAO::GetNotOwnedGames();
    const auto forComputers = std::ranges::find_if(
        games, [](const auto* one) { return one->Id_platform == GamingPlatformDAO::pc; });
    REQUIRE(forComputers != games.end());  // consoles have one name in all languages
    DAO::Video& video = *DAO::DAOExcel::Video->New();
    video.Video_type = int(VideoType::Gameplay);
    video.Extra_id = (*forComputers)->Id;
    video.Look = VideoCaratulaGenerator::LookOf(star);
    const auto paint = [&] {
        std::vector<Sprite> pictures(2);
        CaratulaGenerator::Instance().GetCaratulaForGame(**forComputers,
                                                         [&](Sprite cover) { pictures[0] = cover; });
        game.Frame(.001f);
        VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
            game.engine().vidstar.get(), video, [&](Sprite picture) { pictures[1] = picture; });
        game.Frame(.001f);
        return std::pair(pictures[0]->Pixels(), pictures[1]->Pixels());
    };
    const std::string before = LocaleManager::currentLanguage;
    const auto [cover, picture] = paint();
    LocaleManager::ChooseLanguage(before == "ja" ? "en" : "ja");
    const auto [coverNow, pictureNow] = paint();
    CHECK(coverNow != cover);
    CHECK(pictureNow == picture);
    video.Look = VideoCaratulaGenerator::LookOf(star);  // as of a new video
    CHECK(paint().second != picture);
    LocaleManager::ChooseLanguage(before);
}

TEST_CASE("the covers of songs have figures, and hardly two of them the same") {
    NewGame game(ChannelType::Music);
    for (int i = 0; i < 130; ++i)
        MusicLibraryDAO::GenerateNewRandomSong(0, MusicLibraryDAO::Generes(), -1, -1);
    const auto songs = DAO::DAOExcel::Music_song->fill();
    std::set<std::string> looks;
    for (const DAO::Music_song* song : songs) {
        CAPTURE(song->Name);
        const CoverDesign design = CoverDesign::Of(*song, CoverDesign::Square);
        REQUIRE(design.figures.size() == 2);
        CHECK((design.figures[0].Exists() && design.figures[1].Exists()));
        looks.insert(design.background.GetPath() + design.figures[0].GetPath() + design.figures[1].GetPath());
    }
    CHECK(looks.size() > songs.size() * 9 / 10);
}

TEST_CASE("two kinds of video of one song have two pictures") {
    NewGame game(ChannelType::Music);
    DAO::Video& video = *DAO::DAOExcel::Video->New();
    video.Extra_id = DAO::DAOExcel::Music_song->fill().front()->Id;
    std::vector<Sprite> pictures;
    for (const VideoType type : {VideoType::Cover, VideoType::VideoClip}) {
        video.Video_type = int(type);
        VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
            game.engine().vidstar.get(), video, [&](Sprite picture) { pictures.push_back(picture); });
        game.Frame(.001f);
    }
    REQUIRE(pictures.size() == 2);
    CHECK(pictures[0]->Pixels() != pictures[1]->Pixels());
}

TEST_CASE("a vlog shows the place where it was filmed") {
    NewGame game(ChannelType::Gaming);
    std::set<std::vector<std::uint8_t>> looks;
    using enum Escenario;
    for (const Escenario place : {Casa1, cine, Feria1, Feria2, Feria3, Disco, Photocall_Present, Conciertos1,
                                  Conciertos2, Conciertos3, Restaurante1, ModaStudio}) {
        CAPTURE(platform::NameOf(place));
        DAO::Video& video = *DAO::DAOExcel::Video->New();
        video.Video_type = int(VideoType::Vlog);
        video.Scene = int(place);
        VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
            game.engine().vidstar.get(), video,
            [&](const Sprite& picture) { CHECK(looks.insert(picture->Pixels()).second); });
        game.Frame(.001f);
    }
    CHECK(looks.size() == 12);
}

TEST_SUITE_END();
