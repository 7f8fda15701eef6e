/*
 * Builds the lessons about teammates: hiring one, making a video with them, and letting them learn
 * and do fashion design. IsNeeded looks through the collaborators or their videos, CanBegin adds
 * what must be true at the start, and CanGoOn watches that the open task can still be done. Most
 * of the lessons need a teammate at home, and their Init ends by outlining that person and sending
 * the view there. Helpers at the top hold the searches, in which the player's own star doesn't
 * count as a teammate.
 */
#include "ui/tutorial/states/TeamLessons.h"

#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/people/Visits.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/states/ChannelSuffix.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TDoor.h"

namespace {

// Three lessons share these keys, and their texts are numbered on: 1 to 4 for the course, 5 for
// starting an outfit, 6 and 7 for its result. The title is spelled differently from the prefix, so
// it can't be built from it.
const std::string designTitle = "narrativa_moda_casa3_tutorial_colaborator_set_title",
                  design = "narrativa_moda_casa3_tutorial_colaborador_set_";

// Does nothing if no teammate is at home. The list of outlines can have empty places, which are
// skipped.
void LookAtTeammate() {
    PlayerStateManager* const teammate = HudRules::TeammateAtHome();
    if (!teammate) return;
    for (const auto& outline : teammate->outlines)
        if (outline) outline->SetTutorialOutline(10);
    Engine::Get()->tutorial->BorrowView();
    HudRules::GoAndLookAt(*teammate);
}

// Gives the first collaborator who isn't the player's star and passes the test, or null. Without a
// test anyone else will do. The test is a plain function pointer, so a lambda passed here can't
// capture anything.
VidstarController* FirstTeammate(bool (*isMeant)(const VidstarController&) = nullptr) {
    const Engine& engine = *Engine::Get();
    for (const auto& person : engine.collaborators->collaborators)
        if (person && person->GetID() != engine.vidstar->GetID() && (!isMeant || isMeant(*person)))
            return person.Get();
    return nullptr;
}

bool HasBegunToLearnDesign(const VidstarController& teammate) {
    return bool(Engine::Get()->courses->GetCourseState(int(CourseType::CrearModaSet_bas), teammate.GetID()));
}
// The teammate must have the course and be free: no outfit in the making, and none waiting to be
// collected.
bool CanDesign(const VidstarController& teammate) {
    return Engine::Get()->courses->HasCourse(int(CourseType::CrearModaSet_bas), teammate.GetID()) &&
           !teammate.GetCreateModaSetInfo() && !teammate.hasModaSetReady;
}

// Entries without a video or without data are passed over, and these checks must stay in front of
// the one that reads the data.
bool HasTeammateVideo(bool (*isMeant)(const VideoMaker&)) {
    const Engine& engine = *Engine::Get();
    return std::ranges::any_of(engine.videoMaker, [&](const Engine::Video& video) {
        return video && video->data && video->data->Id_vidstar != engine.vidstar->GetID() && isMeant(*video);
    });
}

}  // namespace

bool TeammateLesson::CanBegin() const {
    return HudRules::TeammateAtHome();
}
// A teammate who leaves stops the lesson only while the current step has an open objective. Plain
// texts can be read to the end without them, and before the first step there is nothing left to
// do.
bool TeammateLesson::CanGoOn() const {
    const bool isLeftToDo = actualStep && actualStep->FirstOpen();
    return !isLeftToDo || HudRules::TeammateAtHome();
}

bool TutorialStateColaborador::IsNeeded() const {
    return FirstTeammate();
}
// Ask this only when IsNeeded is true, because the result of FirstTeammate is used without a null
// check.
bool TutorialStateColaborador::CanBegin() const {
    // A fashion channel needs at least one outfit for the video.
    const bool hasNothingToWear =
        Engine::GetChannelType() == ChannelType::Moda && ModaSetOwnedDAO::GetSetsOwnedCount() < 1;
    const bool isFilming = Engine::Get()->GetCurrentWorkingVideo(FirstTeammate()->GetID()) != nullptr;
    return !hasNothingToWear && !isFilming && TeammateLesson::CanBegin();
}
bool TutorialStateColaborador::CanGoOn() const {
    const auto isToBeSetUp = [](const VideoMaker& video) {
        return video.status == VideoMaker::EState::Thinking;
    };
    // While the creativity task is open, a teammate's video must still be in its Thinking stage,
    // or there would be nothing to set up.
    return TeammateLesson::CanGoOn() &&
           (!Tutorial::IsActiveObjective(Creatividad) || HasTeammateVideo(isToBeSetUp));
}
void TutorialStateColaborador::Init() {
    // Opens the teammate's stats, and the next text comes only when that screen calls back. The
    // following texts are shown with the page open, until the last of them hides it.
    Say("tutorial_colab_contratado_1").callback = [this] {
        UIController::instance->ShowStats(FirstTeammate(), EPopup::Stats, false, [this] { NextStep(); });
    };
    Say("_manage_collab_tutorial_text_5");
    Say("_manage_collab_tutorial_text_6");
    Say("_manage_collab_tutorial_text_7").callback = [this] {
        UIController::instance->HideScreen(EPopup::Stats);
        NextStep();
    };
    const std::string task = "tutorial_task_colab_contratado_",
                      hint = "tutorial_reminder_colaborador_contratado_";
    Ask(2, "tutorial_task_title_colab_contratado", "",
        {{SeleccionarColaborador_Video, task + "1", 10, hint + "1"},
         {EscogeJuego, task + "2", 10, hint + "2"}});
    Ask(2, "", "tutorial_colab_contratado_2", {{Creatividad, "", 40, hint + "3"}});
    NextStep();
    LookAtTeammate();
}

// Needed when a teammate's video is waiting in the Pending status.
bool TutorialStateColaboradorVideoEnd::IsNeeded() const {
    return HasTeammateVideo(
        [](const VideoMaker& video) { return video.status == VideoMaker::EState::Pending; });
}
bool TutorialStateColaboradorVideoEnd::CanGoOn() const {
    // The teammate is to be chosen for their pending video, so the lesson stops if there is none
    // any more.
    if (Tutorial::IsActiveObjective(SeleccionarColaborador_Video) && !IsNeeded()) return false;
    // With the lesson shown and no screen open, the result page has been closed, and the
    // publishing task can't be done from there.
    const bool isResultGone = IsShown() && !UIController::instance->IsSomeScreenOpen();
    return TeammateLesson::CanGoOn() && !(Tutorial::IsActiveObjective(Publicar) && isResultGone);
}
void TutorialStateColaboradorVideoEnd::Init() {
    Ask(2, "", "tutorial_colab_contratado_3_1",
        {{SeleccionarColaborador_Video, "", 10, "tutorial_reminder_colab_contratado_3_1"}});
    Ask(2, "", "tutorial_colab_contratado_3_2",
        {{Publicar, "", 10, "tutorial_reminder_colab_contratado_3_2"}});
    // The closing text differs by channel, for example "tutorial_colab_contratado_4_music".
    Say("tutorial_colab_contratado_4" + ChannelSuffix());
    NextStep();
    LookAtTeammate();
}

// The opposite of TutorialStateColaborador: needed while there is no teammate yet.
bool TutorialStateColaboradorContratar::IsNeeded() const {
    return !FirstTeammate();
}
bool TutorialStateColaboradorContratar::CanBegin() const {
    return Visits::IsRightTime();  // a candidate comes to the house for this lesson
}
void TutorialStateColaboradorContratar::Init() {
    // The player's star is sent to the door, and then the hiring tasks open.
    Say("_manage_collab_tutorial_text_1").callback = [this] {
        GoTo(FindThing<TDoor>());
        NextStep();
    };
    // The number gives both keys: "1" makes "_manage_collab_tutorial_text_2_1" and the same with
    // "_hint".
    const auto task = [](EObjective id, const std::string& number) {
        const std::string key = "_manage_collab_tutorial_text_2_" + number;
        return TutorialObjective{id, key, 10, key + "_hint"};
    };
    Ask(2, "_manage_collab_tutorial_title_text_2", "",
        {task(SeleccionarColaborador_Video, "1"), task(AbrirContratoColaborador, "2"),
         task(ContratarColaborador, "3")});
    NextStep();
}

// One teammate who has begun the course is enough to make the lesson needless, even if others
// haven't.
bool TutorialStateModaCrearColaborador_Curso::IsNeeded() const {
    return FirstTeammate() && !FirstTeammate(HasBegunToLearnDesign);
}
void TutorialStateModaCrearColaborador_Curso::Init() {
    Say(design + "1");
    // When the tasks are done, the callback checks whether a course was really begun. If not, the
    // lesson ends at once and the text after it is never shown.
    Ask(2, designTitle, design + "1",
        {{SeleccionarColaborador_ModaCurso, design + "2", 10, ""}, {SeleccionarCurso, design + "3", 10, ""}})
        .callback = [this] {
        // The player may have closed the page because they can't pay for the course.
        FirstTeammate(HasBegunToLearnDesign) ? NextStep() : OnCompleted();
    };
    Say(design + "4");
    NextStep();
    LookAtTeammate();
}

bool TutorialStateModaCrearColaborador_CrearStart::IsNeeded() const {
    return FirstTeammate(CanDesign);
}
bool TutorialStateModaCrearColaborador_CrearStart::CanBegin() const {
    // A new outfit needs a free place to be kept.
    return ModaSetOwnedDAO::FreeSetsSpace() > 0 && TeammateLesson::CanBegin();
}
bool TutorialStateModaCrearColaborador_CrearStart::CanGoOn() const {
    // The free place matters only until the teammate has been chosen for the design; after that a
    // full shelf doesn't stop the lesson.
    const bool isLeftToDo = Tutorial::IsActiveObjective(SeleccionarColaborador_ModaCreate);
    return TeammateLesson::CanGoOn() && !(isLeftToDo && ModaSetOwnedDAO::FreeSetsSpace() < 1);
}
void TutorialStateModaCrearColaborador_CrearStart::Init() {
    Ask(2, designTitle, design + "5", {{SeleccionarColaborador_ModaCreate, "", 10, ""}});
    NextStep();
    LookAtTeammate();
}

bool TutorialStateModaCrearColaborador_CrearEnd::IsNeeded() const {
    // This is the flag that CanDesign requires to be unset, so for the same teammate the two
    // lessons are never needed together.
    return FirstTeammate([](const VidstarController& teammate) { return teammate.hasModaSetReady; });
}
void TutorialStateModaCrearColaborador_CrearEnd::Init() {
    Ask(2, designTitle, design + "6", {{SeleccionarColaborador_ModaResult, "", 10, ""}});
    Say(design + "7");
    NextStep();
    LookAtTeammate();
}
