// Videos for tests, made as the screens would make them.
#pragma once
#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Channel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "platform/render/FilmStrip.h"
#include "platform/render/RenderTexture.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/vidstar/VidstarController.h"

namespace Videos {

using Step = VideoMaker::EState;

inline DAO::Gaming_game& NewestGame() {
    return *GamingGameLibraryDAO::GetOwnedGames(0).front();
}
inline Engine::Video OfNewestGame(VideoType type, std::int64_t maker = Engine::Get()->vidstar->GetID()) {
    return std::make_shared<VideoMakerGaming>(type, ChannelDAO::getChannel()->Id, maker, &NewestGame());
}
inline void SetUp(VideoMaker& video) {
    video.CreateVideo(1, 0, 1, 1, int(video.vTypeDAO->Best_sound_set), -1);
}
inline void AddClip(VideoMaker& video) {
    const auto card =
        CardsDAO::getRandomOwnedCard(CardsDAO::CardSection::MidVideo, Engine::savegame, video.channelType);
    video.addClip(std::make_shared<ClipData>(card, nullptr, 0, ClipData::Modifier{}, ClipData::Modifier{}));
}
// Films so many frames of a clip: red and blue ones in turns.
inline void Film(ClipData& clip, int frames) {
    platform::RenderTexture live(platform::ivec2(64, 32));
    if (!clip.film) clip.film = std::make_shared<platform::FilmStrip>();
    while (clip.film->GetLength() < frames) {
        live.Clear(clip.film->GetLength() % 2 ? platform::Colour{0, 0, 1, 1} : platform::Colour{1, 0, 0, 1});
        clip.film->Take(live, {0, 0, 1, 1});
    }
}

// Cut, and waiting for "publish".
inline Engine::Video Edited(Engine::Video video) {
    Engine::Get()->videoMaker.push_back(video);
    SetUp(*video);
    while (video->status != Step::Editing) video->NextStep();
    AddClip(*video);
    AddClip(*video);
    video->calculateEditionScore(video->clips, {});
    return video;
}
// It begins to render.
inline Engine::Video Sent(Engine::Video video) {
    video->readyToPublish();
    video->NextStep();
    video->finishPublish(Engine::Get()->current_day);
    return video;
}

}  // namespace Videos
