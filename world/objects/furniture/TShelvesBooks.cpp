#include "world/objects/furniture/TShelvesBooks.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Course.h"
#include "data/tables/Course_state.h"
#include "data/tables/Exam.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/work/PieceHolder.h"

COMPONENT_FROM(TShelvesBooks, TActionObject, book)

static constexpr int startCourse = 0, continueCourse = 1, study = 2, examInfo = 3;

void TShelvesBooks::Start() {
    TActionObject::Start();
    SetName("bookshelf");
    if (!book) return;
    originalBookPos = book->GetPosition();
    originalBookRot = book->GetTurn();
    if (book->GetChildren().empty()) return;
    book_l = book->GetChildren().front().get();
    originalBookPos2 = book_l->GetPosition();
    originalBookRot2 = book_l->GetTurn();
}

static OrderQueue StudyOrder(TShelvesBooks& shelf) {
    return {EOrderActions::OA_Study, Game::instance->GetSelectedPlayerStateManager(),
            platform::Ref<TObject>(shelf)};
}

std::vector<MenuData> TShelvesBooks::Offer() {
    if (!IsPlayerFree()) return {};
    const auto engine = Engine::Get();
    std::vector<MenuData> options;
    const Refusal whyNotLearn = HouseRules::WhyNotLearn();
    const auto selected = engine->GetSelectedVidstar();
    const bool goesOn = selected && engine->courses->IsCourseActive(selected->GetID());
    options.push_back(
        Option(goesOn ? "continue_course" : "start_course", goesOn ? continueCourse : startCourse)
            .Unless(whyNotLearn ? whyNotLearn
                    : goesOn    ? Refusal{}
                                : HouseRules::WhyNotNow()));
    if (engine->current_house == 0) {
        if (ExamDAO::CanStudy(engine->current_day))
            options.push_back(LongOption("OA_Study", study, ExamDAO::DaysToReadLesson())
                                  .Unless(HouseRules::GetPlayer().WhyNot(StudyOrder(*this))));
        if (ExamDAO::nextExam) options.push_back(Option("_info_examen_title", examInfo));
    }
    return AllUnless(HouseRules::WhyNotBeforeOuting(), options);
}

static void ContinueCourse() {
    const auto engine = Engine::Get();
    engine->courses->vidstarCourse = 0;
    const Character student = Game::instance->GetSelectedPlayerStateManager();
    const auto begun = engine->courses->GetActualCourseState(student->vidstarID);
    if (!begun) return;
    student->vidstar->futureCourse = engine->courses->GetCourse(int(begun->Course_type));
    for (const auto& order : student->actionQueue)
        if (order->order == EOrderActions::OA_Course) return student->ResumAction(order->id);
    if (TShelvesBooks* shelf = FindThing<TShelvesBooks>([](TShelvesBooks& one) { return !one.isBeingUsed; }))
        student->EnqueueAction({EOrderActions::OA_Course, student, platform::Ref<TObject>(shelf)});
}

void TShelvesBooks::OnActionClicked(int action) {
    NotClickedObject();
    const auto engine = Engine::Get();
    if (action == continueCourse) ContinueCourse();
    if (action == startCourse) {
        engine->courses->vidstarCourse = 0;
        Ui::ShowScreen(EPopup::Courses);
    }
    if (action == study) {
        HouseRules::GetPlayer().EnqueueAction(StudyOrder(*this));
        HouseRules::EndTutorialOutline(FindThing<TShelvesBooks>());
    }
    if (action == examInfo) Ui::ShowScreen(EPopup::ExamPreview);
}

void TShelvesBooks::SetBookToPlayer(Character character) {
    const BipedBones* bones = character ? character->GetBipedbones() : nullptr;
    if (!book || !bones || !bones->bookBone) return;
    PieceHolder::PutExactly(*book, *bones->bookBone);
    if (book_l && !bones->bookBone->GetChildren().empty())
        PieceHolder::PutExactly(*book_l, *bones->bookBone->GetChildren().front());
}

void TShelvesBooks::RestoreBook() {
    if (!book) return;
    book->SetParent(GetObject());
    book->SetPosition(originalBookPos);
    book->SetTurn(originalBookRot);
    if (!book_l) return;
    book_l->SetParent(*book);
    book_l->SetPosition(originalBookPos2);
    book_l->SetTurn(originalBookRot2);
}
