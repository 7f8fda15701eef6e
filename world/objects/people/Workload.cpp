#include "world/objects/people/Workload.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/CommissionVideos.h"
#include "data/tables/Video.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using enum VideoMaker::EState;

static bool IsMadeByHand(const Engine::Video& video) {
    return video && video->data->Automatic != 1 &&
           (video->status == Recording || video->status == Editing || video->status == Pending);
}

Workload::Workload(const PlayerStateManager& character) {
    const auto engine = Engine::Get();
    const int id = character.vidstarID;
    video = engine->GetCurrentWorkingVideo(id);
    if (video && Loader::IsInHouse() && !video->data->Publish_asap) {
        cannotCreate = !VideoMaker::CanCreateNewVideo(video->status);
        isPendingToPublish = video->data->Id_vidstar == id && video->status == Pending;
        isDiscardable = video->status == Thinking || video->status == WaitingNeeds;
    }
    // A friend's course is on hold until they are hired again, so it doesn't keep them busy.
    const bool learns = !character.isFriend && (engine->courses->GetIsCourseActive(id) ||
                                                (character.vidstar && character.vidstar->futureCourse));
    const std::string name = character.vidstar ? character.vidstar->name() : "";
    const Refusal missing =
        cannotCreate && video->status == WaitingNeeds ? CommissionVideos::WhatIsMissing(*video) : Refusal{};
    whyNotFree = learns    ? Refusal{"refused_learns", name}
                 : missing ? missing
                 : cannotCreate
                     ? Refusal{"refused_busy", name}
                     : RefuseIf(Loader::IsInHouse() && std::ranges::any_of(engine->videoMaker, IsMadeByHand),
                                "refused_video");  // at home, such a video must be finished first
    isFree = !whyNotFree;
    isLeaving = character.currentAction == EPlayerActions::PA_ExitHouse;
    if (isLeaving)
        whyNotMeet = {"refused_leaving", name};
    else if (!missing)
        whyNotMeet = whyNotFree;
    whyNotWork = whyNotFree           ? whyNotFree
                 : isPendingToPublish ? Refusal{"refused_publish", name}
                                      : RefuseIf(engine->IsManualVideoInProgress(), "refused_video");
    using enum EObjective;
    isBeingTaught =
        std::ranges::any_of(std::array{SeleccionarColaborador_Video, SeleccionarColaborador_ModaCurso,
                                       SeleccionarColaborador_ModaCreate, SeleccionarColaborador_ModaResult},
                            Tutorial::IsActiveObjective);
}
