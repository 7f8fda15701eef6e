// Which videos somebody is working on, and which instruments they need.
#include <algorithm>

#include "data/tables/Instrument_data.h"
#include "data/tables/Video.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/Story.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"

using EState = VideoMaker::EState;

static bool IsInWork(EState state) {
    return state == EState::None || state == EState::Thinking || state == EState::Recording ||
           state == EState::Editing;
}

static bool IsBy(const Engine::Video& video, std::int64_t vidstarId) {
    return video && video->data && video->data->Id_vidstar == vidstarId;
}

template <class Test>
static Engine::Video NewestInList(const Engine& engine, Test&& test) {
    for (auto video = engine.videoMaker.rbegin(); video != engine.videoMaker.rend(); ++video)
        if (*video && (*video)->data && test(*video)) return *video;
    return nullptr;
}

// Returns the pending video if it passes the test, or else the newest one in the list that does.
template <class Test>
static Engine::Video Newest(const Engine& engine, Test&& test) {
    const Engine::Video& pending = engine.pendingWorkingVideoMaker;
    return pending && pending->data && test(pending) ? pending : NewestInList(engine, test);
}

// Returns the video that this Vidstar is making. Looks first at the pending video, then through the list
// from the newest to the oldest.
Engine::Video Engine::GetCurrentWorkingVideo(std::int64_t vidstarId) const {
    const auto isMaking = [&](const Video& video) {
        return IsBy(video, vidstarId) && (IsInWork(video->status) || video->status == EState::Pending);
    };
    if (isMaking(pendingWorkingVideoMaker)) return pendingWorkingVideoMaker;
    return NewestInList(*this, [&](const Video& video) {
        return isMaking(video) || (IsBy(video, vidstarId) && video->status == EState::WaitingNeeds);
    });
}

Engine::Video Engine::GetMyVidstarWorkingVideo() const {
    return GetCurrentWorkingVideo(vidstar->GetID());
}
// Returns the finished video that waits until the player publishes it. The Vidstar may have filmed an evening
// out since then, so this isn't always the video in work.
Engine::Video Engine::GetVideoToPublish(std::int64_t vidstarId) const {
    return Newest(*this, [&](const Video& video) {
        return IsBy(video, vidstarId) && video->status == EState::Pending && !video->data->Publish_asap;
    });
}
Engine::Video Engine::GetVideoInProgressByID(std::int64_t videoId) const {
    return Newest(*this, [&](const Video& video) { return video->data->Id == videoId; });
}
Engine::Video Engine::GetVideoInProgressByVidstar(std::int64_t vidstarId) const {
    return Newest(*this, [&](const Video& video) { return IsBy(video, vidstarId); });
}
Engine::Video Engine::GetVideoInProgressByVidstarStory(std::int64_t vidstarId, const Story* story) const {
    if (!story || !story->data) return nullptr;
    return Newest(*this,
                  [&](const Video& video) { return IsBy(video, vidstarId) && story->IsValidVideo(*video); });
}

void Engine::CancelVideo(Video video) {
    video->SetAsCanceled();
    video->GiveBackBorrowed();  // only a canceled video no longer needs it
    video->FireEvent_VideoNextStep();
    VideoMaker::DeleteVideoFromDatabase(video->data->Id);
    std::erase(videoMaker, video);
}

void Engine::ThrowAway(const Video& video) {
    CancelVideo(video);
    vidstar->motivationAction(VidstarController::VidstarMotivationLevels::Bad);
}

void Engine::CancelCurrentWorkingVideo(std::int64_t vidstarId) {
    if (const Video video = GetCurrentWorkingVideo(vidstarId)) ThrowAway(video);
    if (IsBy(pendingWorkingVideoMaker, vidstarId)) {
        vidstar->motivationAction(VidstarController::VidstarMotivationLevels::Bad);
        pendingWorkingVideoMaker->FireEvent_VideoNextStep();
        pendingWorkingVideoMaker.reset();
    }
    currentWorkingVideoMaker.reset();
}

bool Engine::IsManualVideoInProgress() const {
    return std::ranges::any_of(videoMaker, [](const Video& video) {
        return video && video->data && !video->data->Automatic &&
               !VideoMaker::CanCreateNewVideo(video->status);
    });
}

bool Engine::IsPlayerVideoInProgress() const {
    return std::ranges::any_of(videoMaker, [player = vidstar->GetID()](const Video& video) {
        return IsBy(video, player) && !VideoMaker::CanCreateNewVideo(video->status);
    });
}

bool Engine::IsPlayerVideoPostProducing() const {
    return std::ranges::any_of(videoMaker, [player = vidstar->GetID()](const Video& video) {
        return IsBy(video, player) && VideoMaker::IsVideoPostProducing(video->status);
    });
}

// ---- Instruments.

bool Engine::IsVideoUsingInstrument(const VideoMaker* video, std::int64_t instrument) {
    const auto* music = dynamic_cast<const VideoMakerMusic*>(video);
    if (!music || !(IsInWork(music->status) || music->status == EState::WaitingNeeds)) return false;
    return (music->instrument && music->instrument->Id == instrument) ||
           (music->instrument2 && music->instrument2->Id == instrument);
}

bool Engine::IsVideoInProgressWithInstrument(std::int64_t instrument) const {
    const auto uses = [&](const Video& video) { return IsVideoUsingInstrument(video.get(), instrument); };
    return uses(pendingWorkingVideoMaker) || std::ranges::any_of(videoMaker, uses);
}
