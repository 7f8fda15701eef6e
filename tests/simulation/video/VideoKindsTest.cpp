#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Talent_tree.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"

// Makes a video of this kind, about the newest game or about the player's first song or recipe.
static Engine::Video Begin(const VideoKind& kind) {
    const std::int64_t channel = ChannelDAO::getChannel()->Id, star = Engine::Get()->vidstar->GetID();
    switch (kind.channel) {
        case ChannelType::Gaming:
            return Videos::OfNewestGame(kind.type);
        case ChannelType::Music: {
            DAO::Music_song& song = *MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
            const auto instrument = InstrumentDAO::GetInstrument(int(Instrument::Micro1));
            return std::make_shared<VideoMakerMusic>(kind.type, channel, star, &song, &*instrument,
                                                     int(song.Id_genre));
        }
        case ChannelType::Cocina: {
            const auto tool = UtensilioDAO::GetUtensilio(int(UtensilioDAO::Utensilio::Knife0));
            return std::make_shared<VideoMakerCocina>(
                kind.type, channel, star, CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0), &*tool, &*tool);
        }
        case ChannelType::Moda:
            return std::make_shared<VideoMakerModa>(kind.type, channel, star, nullptr, nullptr);
        default:
            return std::make_shared<VideoMakerGeneric>(kind.type, channel, star);
    }
}

TEST_CASE("each kind of video has a row, a name, a picture, and viewers who know what to think of it") {
    for (const auto channel :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        NewGame newGame(channel);
        for (const VideoKind& kind : videoKinds) {
            if (kind.type == VideoType::AllVideoTypes) continue;
            if (kind.channel != channel && !IsForEveryChannel(kind.type)) continue;
            CAPTURE(platform::NameOf(kind.type));
            const auto row = VideoMaker::GetVideoTypeDAO(kind.type);
            REQUIRE_MESSAGE(row, "assets/tables/Video_type.tsv has no row for it");
            CHECK(row->Channel_type == int(kind.channel));
            CHECK_MESSAGE(LocaleManager::existsLiteral(kind.name), kind.name, " is no text");
            using Talent = VideoKind::Talent;
            if (kind.moreFans != Talent::Undefined || kind.moreLikes != Talent::Undefined) {
                const std::string many = platform::Join(kind.name, "_many");
                CHECK_MESSAGE(LocaleManager::existsLiteral(many), many, " is no text: a talent names it");
            }
            if (kind.talent != Talent::Undefined)
                CHECK_MESSAGE(DAO::DAOExcel::Talent_tree->getByid(int(kind.talent)),
                              "assets/tables/Talent_tree.tsv has no row for its talent");
            CHECK_MESSAGE(VideoMaker::GetVideoTypeIcon(kind.type), "assets/GUI2.0/VideoTypes has no picture");
            const Engine::Video video = Begin(kind);
            Videos::SetUp(*video);
            video->getInterestSpecific();  // logs an error if it doesn't know the kind
        }
    }
}
