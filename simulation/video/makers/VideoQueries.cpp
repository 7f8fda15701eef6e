// Simple questions about videos: their step, their maker's level and energy, the kinds of video, and lists.
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/cards/VideoCreator.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using DAO::Video;
using platform::Join;
using platform::Lower;
using platform::NameOf;

namespace {

int ClipsAtLevel(int level) {
    return 2 + std::clamp(level / 2, 0, 10);
}

template <class Test>
VideoMaker::Videos NewestFirst(Test&& test) {
    VideoMaker::Videos found;
    for (Video* video : DAOExcel::Video->fill())
        if (test(*video)) found.push_back(video);
    std::ranges::sort(found, std::greater{}, [](auto* video) { return std::int64_t(video->Id); });
    return found;
}

}  // namespace

// ---- Steps.

bool VideoMaker::CanCreateNewVideo(EState state) {
    using enum EState;
    return state >= None && state <= Canceled && state != Thinking && state != Recording &&
           state != Editing && state != WaitingNeeds;
}
bool VideoMaker::IsVideoPostProducing(EState state) {
    return state == EState::Rendering || state == EState::Uploading;
}
bool VideoMaker::IsVideoPublished(const VideoMaker* video) {
    return video && video->status > EState::Editing;
}
void VideoMaker::SetAsCanceled() {
    SetStatus(EState::Canceled);
    videoComments->Withdraw();
}

platform::Ref<PlayerStateManager> VideoMaker::PlayerManager() {
    return Game::instance->GetPlayerFromId(data->Id_vidstar, true);
}
bool VideoMaker::IsWithFriend() const {
    return collaborator && KindOf(videoType).showsGuest;
}
void VideoMaker::addClip(std::shared_ptr<ClipData> clip) {
    clips.push_back(std::move(clip));
}
void VideoMaker::ResetClips() {
    clips.clear();
}

// ---- Levels and energy.

int VideoMaker::getVidstarChannelLevel() const {
    return getAnyVidstarChannelLevel(*vidstar);
}
int VideoMaker::getAnyVidstarChannelLevel(const DAO::Vidstar& row) {
    return std::max(1, int(row.Main_level));
}
int VideoMaker::GetMaxClips() const {
    return ClipsAtLevel(getVidstarChannelLevel());
}
int VideoMaker::GetMaxClipsMyChannel() {
    return ClipsAtLevel(getAnyVidstarChannelLevel(*Engine::Get()->vidstar->data));
}
float VideoMaker::getMaxEnergyPoints(float level) {
    return std::min(100.f, std::floor(std::pow(std::max(0.f, level) * .5f, .7f) * 10));
}
std::int64_t VideoMaker::getEnergyPoints(float level, float percent) {
    constexpr float least = 2, enough = .9f;
    return std::int64_t((getMaxEnergyPoints(level) - least) * std::clamp(percent / enough, 0.f, 1.f) + least);
}
std::int64_t VideoMaker::GetCurrentEnergyVidstar(const VidstarController& controller) {
    return getEnergyPoints(float(std::max(1, controller.mainLevel)),
                           (controller.energy() + controller.hunger()) * .5f / 100);
}

// ---- Kinds of videos.

static std::vector<VideoType> OnWall(ChannelType channel) {
    std::vector<VideoType> types;
    for (const VideoKind& kind : videoKinds)
        if (kind.isOnWall && kind.channel == channel) types.push_back(kind.type);
    return types;
}
const std::vector<VideoType> VideoMaker::GamingVideoTypes = OnWall(ChannelType::Gaming),
                             VideoMaker::MusicVideoTypes = OnWall(ChannelType::Music),
                             VideoMaker::CocinaVideoTypes = OnWall(ChannelType::Cocina),
                             VideoMaker::ModaVideoTypes = OnWall(ChannelType::Moda);

std::string VideoMaker::GetVideoTypeName(VideoType type) {
    return LocaleManager::getLiteral(KindOf(type).name);
}
VideoMaker::Sprite VideoMaker::GetVideoTypeIcon(VideoType type) {
    const std::string name = Lower(NameOf(type));
    const auto icon = [&]() -> std::string {
        switch (KindOf(type).channel) {
            case ChannelType::Gaming:
                return "Gaming/icon_128_tipo_" + name;
            case ChannelType::Music:
                return "Musica/" + name;
            case ChannelType::Cocina:
                return "Cocina/icon_tipovideo_" + name + "_128";
            case ChannelType::Moda:
                return "Moda/icon_128_tipo_" + name;
            default:
                return "Generic/icon_128_tipo_" + name;
        }
    };
    return AssetsLoader::Instance().GetImage("GUI2.0/VideoTypes/" + icon()).sprite;
}
DAO::Link<const DAO::Video_type> VideoMaker::GetVideoTypeDAO(VideoType type) {
    return DAOExcel::Video_type->getByid(std::int64_t(type));
}

// ---- Lists of videos.

VideoMaker::Videos VideoMaker::GetVideosDone(std::int64_t id_channel, int maxResults) {
    Videos videos = GetVideosDoneSinceDate(id_channel, 0);
    if (maxResults >= 1 && std::ssize(videos) > maxResults) videos.resize(std::size_t(maxResults));
    return videos;
}
VideoMaker::Videos VideoMaker::GetVideosDoneSinceDate(std::int64_t id_channel, float minDate) {
    return NewestFirst(
        [&](const Video& video) { return video.Id_channel == id_channel && video.Publish_date > minDate; });
}
VideoMaker::Videos VideoMaker::GetVideosDoneFromCollaborators(std::int64_t id_channel,
                                                              std::int64_t id_vidstar) {
    return NewestFirst([&](const Video& video) {
        return video.Id_channel == id_channel && video.Id_vidstar != id_vidstar && video.Publish_date > 0;
    });
}
void VideoMaker::DeleteVideoFromDatabase(std::int64_t id) {
    const auto video = DAOExcel::Video->getByid(id);
    if (!video) return;
    // Forget what is saved about the video, because another one may get its id after the game is loaded.
    DAOExcel::Video_comment->DeleteData(
        [id](const DAO::Video_comment& comment) { return comment.Id_video == id; });
    if (DAO::SavedNumber(VideoCreator::recordedVideo) == id) DAO::SaveNumber(VideoCreator::recordedVideo, 0);
    video->Delete();
}
void VideoMaker::CheckEngineStuff_EndVideo() {
    const platform::Ref<Engine> engine = Engine::Get();
    engine->narrativa->OnVideoEndEvent();
    engine->storyFactory->CheckCreateStories(Story::StoryEvent::VideoEnd);
}
