/*
 * Builds the first lessons of a new game, from walking around to the first outfit, recipe and
 * video, school and the shop. An Init queues its steps and then picks where to start: NextStep for
 * a fresh start, or BeginAt with a step number if the game state shows that the player has already
 * done part of it. Those numbers are positions in the queue, counted from 0, so adding, removing
 * or moving a step means changing them too. Most resumed lessons return before LookAt, since the
 * place where the work starts no longer matters.
 */
#include "ui/tutorial/states/MainTutorial.h"

#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Exam.h"
#include "platform/scene/Show.h"
#include "services/interface/EPopup.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/tutorial/UITutorial.h"
#include "ui/tutorial/states/ChannelSuffix.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/collections/TModaSetShelf.h"
#include "world/objects/collections/TMusicShelf.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/ways/TDoor.h"
#include "world/objects/work/TModaDesk.h"

// Does nothing while there is no camera.
static void AllowCamera(bool allowed) {
    if (CameraMove::instance) CameraMove::instance->CanMoveAndClick(allowed);
}

// There is one text while the recipe or outfit is invented, one when it is ready, one once its screen opens.
static std::function<std::string()> WordsForIdea(const std::string& key, const bool& isReady, EPopup page) {
    // The key is copied, because the caller's string is gone when Init ends, but the flag is kept
    // by reference so that each call sees its present value. It must therefore outlive the step.
    // The open screen wins over the flag: for a key "x" the result is "x_keep" with the page open,
    // else "x_ready" if the flag is set, else "x".
    return [key, &isReady, page] {
        return key + (Ui::IsScreenActive(page) ? "_keep" : isReady ? "_ready" : "");
    };
}

void TutorialStateMove::Init() {
    lingers = 2;
    // Both ways into the lesson need this: the end of the welcome text, and a resumed lesson that
    // never shows that text.
    const auto letLookAround = [] {
        AllowCamera(true);
        UITutorial::Get()->ShowSkiptutorial();
    };
    Say("tutorial_bienvenida").callback = [this, letLookAround] {
        letLookAround();
        NextStep();
    };
    // The name picks both texts: "cam_zoom" gives "tutorial_task_cam_zoom" and
    // "tutorial_reminder_cam_zoom", each with the suffix.
    const auto task = [](EObjective id, const std::string& name) {
        return TutorialObjective{id, "tutorial_task_" + name + sufix, 10,
                                 "tutorial_reminder_" + name + sufix};
    };
    Ask(1, "tutorial_task_title_controls", "tutorial_information_control" + sufix,
        {task(MuevePersonaje, "char_move"), task(DesplazaCamara, "cam_move"), task(RotaCamara, "cam_rotate"),
         task(HazZoom, "cam_zoom")})
        .firstOpensPage = false;
    // The welcome is skipped here, so the camera has to be freed by hand. The last step is the one
    // with the four controls, number 1. If one of them is still open the lesson goes on there,
    // otherwise at 2, which is past the end of the queue.
    if (KeepTicks("LookAroundTicks")) {
        letLookAround();
        return BeginAt(steps.back()->FirstOpen() ? 1 : 2);
    }
    // Locked until the welcome text is closed, when its callback frees the camera.
    AllowCamera(false);
    NextStep();
    // Fills up the star on a fresh start; a resumed lesson has returned before this.
    Engine::Get()->vidstar->Eat(100);
    Engine::Get()->vidstar->Sleep(100);
}

void TutorialStateModaCrear::Init() {
    const std::string key = "narrativa_moda_casa1_tutorial_conjunto_", title = key + "task_title";
    const VidstarController& me = *Engine::Get()->vidstar;
    Say(key + "1");
    Ask(3, title, key + "task_1", {{AbreMesaModa, "", 10, ""}});
    Ask(3, title, key + "task_2", {{ModaCrearPaso1, "", 10, ""}}).SpeaksOf(EPopup::CreateModaSet);
    Ask(3, title, key + "task_3", {{ModaCrearPaso2, "", 10, ""}}).wording =
        WordsForIdea(key + "task_3", me.hasModaSetReady, EPopup::CreateModaSetResult);
    Say(key + "2");
    // An outfit already owned leads to the closing text, step 4, and one that is ready but not yet
    // kept leads to step 3. Ownership is asked first, so a player who has both goes to the closing
    // text.
    if (ModaSetOwnedDAO::GetSetsOwnedCount() > 0) return BeginAt(4);
    if (me.hasModaSetReady) return BeginAt(3);
    NextStep();
    LookAt(FindThing<TModaDesk>());
}

void TutorialStateCrearReceta::Init() {
    const std::string title = "tutorial_task_title_creation_recipe_cocina",
                      task = "tutorial_task_creation_recipe_cocina_",
                      hint = "tutorial_reminder_creation_recipe_cocina_";
    Say("tutorial_introduction_creation_recipe_cocina");
    // One step with three objectives, from opening the page to choosing the ingredients.
    Ask(2, title, "tutorial_information_icon_creation_recipe_cocina",
        {{AbreCrearReceta, task + "1", 10, hint + "1" + sufix},
         {RecetaEligeGastronomia, task + "2", 10, hint + "2"},
         {RecetaEligeIngredientes, task + "3", 10, hint + "3"}});
    Ask(2, title, task + "4", {{RecetaGuardaNueva, "", 10, hint + "4"}});
    const VidstarController& me = *Engine::Get()->vidstar;
    Ask(2, title, task + "5", {{RecetaFinalizaCreacion, "", 10, hint + "5"}}).wording =
        WordsForIdea(task + "5", me.hasRecetaReady, EPopup::CrearReceta);
    // Step 3 is the finishing of the recipe, the last one queued above.
    if (me.hasRecetaReady) return BeginAt(3);
    NextStep();
    LookAt(FindThing<TReceiptShelf>());
}

// Gives the step where this lesson goes on if the player has already begun a video.
static int StepOf(VideoMaker::EState status) {
    // These numbers must match the order in which TutorialStateVideo::Init queues its steps: 0
    // introduces, 1 is the shelf, 2 to 4 are the three stages of work, 5 is publishing and 6 the
    // closing text. A status other than the three stages leads to 6, so publishing is never a
    // place to resume.
    enum { creativity = 2, gameplay, edition, theEnd = 6 };
    switch (status) {
        case VideoMaker::EState::Thinking:
            return creativity;
        case VideoMaker::EState::Recording:
            return gameplay;
        case VideoMaker::EState::Editing:
            return edition;
        default:
            return theEnd;
    }
}

void TutorialStateVideo::Init() {
    const ChannelType type = Engine::GetChannelType();
    const bool isFashion = type == ChannelType::Moda, isCooking = type == ChannelType::Cocina;
    // For a music channel kind is "_creation_music" and the title
    // "tutorial_task_title_creation_music".
    const std::string kind = "_creation" + ChannelSuffix(), stand = "_creation_stand" + ChannelSuffix(),
                      start = "_creation_start" + ChannelSuffix(), title = "tutorial_task_title" + kind;
    Say("tutorial_introduction" + kind).AddTitle(title);
    // Fashion has its own prefix for the task text, and the reminder for choosing has no suffix in
    // fashion and cooking, so the keys of the texts differ between channels.
    Ask(2, title, (isFashion ? "tutorial_task_desc" : "tutorial_information_icon") + kind,
        {{Estanteria, "tutorial_task" + stand, 10, "tutorial_reminder" + stand + sufix},
         {EscogeJuego, "tutorial_task" + start, 10,
          "tutorial_reminder" + start + (isFashion || isCooking ? "" : sufix)}});
    // Queues a step about one screen of the video work, with a title and text made from the same
    // name: "edition" gives "tutorial_instructions_edition_title" and
    // "tutorial_instructions_edition".
    const auto instruct = [this](int id, const std::string& name, EPopup page, TutorialObjective objective) {
        Ask(id, "tutorial_instructions_" + name + "_title", "tutorial_instructions_" + name,
            {std::move(objective)})
            .SpeaksOf(page);
    };
    instruct(2, "creativity", type == ChannelType::Music ? EPopup::CreativityMusic : EPopup::Creativity,
             {Creatividad, "", 15, "tutorial_reminder_creation_creativity"});
    instruct(2, "gameplay", EPopup::VideoCardsGame,
             {MiniJuego, "", 15, "tutorial_reminder_creation_gameplay"});
    instruct(3, "edition", EPopup::CreateVideo,
             {Editar, "", 10, "tutorial_reminder_instructions_edition" + sufix});
    instruct(2, "publicar", EPopup::VideoResult,
             {Publicar, "", 10, "tutorial_reminder_instructions_publicar"});
    Say("tutorial_instructions_end_video");

    const Engine& engine = *Engine::Get();
    const Engine::Video begun = engine.GetVideoInProgressByVidstar(engine.vidstar->GetID());
    // A video in the recording stage, for example, resumes at step 3.
    begun ? BeginAt(StepOf(begun->status)) : NextStep();
    // In the last step, frame the list of videos in the HUD, because the text is about it.
    platform::Show(UITutorial::Get()->marcoVideo, actualStep == steps.back().get());
    // With a video under way there is no need to be led to the shelf.
    if (begun) return;

    // The shelf of games is the default, and the three other kinds of channel replace it with
    // their own.
    TActionObject* shelf = FindThing<TCollectionGames>();
    if (isFashion) shelf = FindThing<TModaSetShelf>();
    if (type == ChannelType::Music) shelf = FindThing<TMusicShelf>();
    if (isCooking) shelf = FindThing<TReceiptShelf>();
    LookAt(shelf);
}

void TutorialStateEstudiar::Init() {
    Say("tutorial_introduction_events_study_001");
    Ask(2, "tutorial_task_title_study", "tutorial_task_information_study",
        {{Estudiar, "", 10, "tutorial_reminder_study" + sufix}});
    WaitFor(Estudiar2);
    Say("tutorial_introduction_events_study_002");
    // Studying already done this month leads to the closing text, step 3. This is asked before the
    // queue, so that finished study counts more than a waiting order. There may be no next exam,
    // hence the null check.
    if (ExamDAO::nextExam && ExamDAO::nextExam->Times_study_month > 0) return BeginAt(3);
    // The order is already given, so the lesson goes straight to step 2, the wait for Estudiar2.
    if (HouseRules::GetPlayer().is_action_in_queue(EOrderActions::OA_Job)) return BeginAt(2);
    NextStep();
    LookAt(FindThing<TDoor>());
}

void TutorialStateTienda::Init() {
    Say("tutorial_introduction_store");
    Ask(2, "tutorial_task_title_store", "tutorial_task_store_icon",
        {{AbreTienda, "", 10, "tutorial_reminder_store_icon" + sufix}});
    // Holds the ending text back until the shop is closed.
    WaitFor(CierraTienda);
    Say("tutorial_ending");
    LookAt(FindThing<TComputer>());
    NextStep();
}
