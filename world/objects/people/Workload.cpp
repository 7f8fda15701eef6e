#include "world/objects/people/Workload.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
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
    const bool learns =
        engine->courses->GetIsCourseActive(id) || (character.vidstar && character.vidstar->futureCourse);
    isFree = !learns && !cannotCreate && std::ranges::none_of(engine->videoMaker, IsMadeByHand);
    isVideoBusy = cannotCreate || isPendingToPublish || engine->IsManualVideoInProgress();
    using enum EObjective;
    isBeingTaught =
        std::ranges::any_of(std::array{SeleccionarColaborador_Video, SeleccionarColaborador_ModaCurso,
                                       SeleccionarColaborador_ModaCreate, SeleccionarColaborador_ModaResult},
                            Tutorial::IsActiveObjective);
    isLeaving = character.currentAction == EPlayerActions::PA_ExitHouse;
}
