/*
 * Lists the courses on offer to one student as cards and starts the one that is clicked. FillData
 * asks Courses for the offer, leaves out what is above the player's level and gives each card a
 * callback that enrols and closes the screen. GetStudent looks the student up anew on each use, so
 * list, hint and enrolment agree only while its two sources stay unchanged. The cards kept in
 * shownItems also decide which empty text appears and whether a lesson lets the player close the
 * screen.
 */
#include "ui/info/profile/UICorusesScreen.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Course.h"
#include "data/tables/Course_state.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/info/profile/UICourseItem.h"
#include "ui/widgets/ShowPurse.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TShelvesBooks.h"

using namespace platform;

COMPONENT_FROM(UICorusesScreen, UIWindowScreen, origianlBoxItem, trContent, emptyPanel, emptyText, money,
               hint)

namespace {

// An id of 0 in vidstarCourse means that nobody was set, and then the selected Vidstar is the
// student.
std::int64_t GetStudent() {
    const Engine& engine = *Engine::Get();
    return engine.courses->vidstarCourse != 0 ? engine.courses->vidstarCourse : engine.vidstarSelected();
}

// What the cards promise but don't always keep: the star's days, and a teammate's skills.
std::string HintFor(std::int64_t student) {
    // May be null; then, as for a teammate who isn't yet as good as the player, the hint is empty
    // and FillData hides it.
    const Ref<VidstarController> vidstar = VidstarDAO::GetVidstarController(student);
    if (student == Engine::Get()->vidstar->GetID()) return LocaleManager::getLiteral("courses_hint");
    return vidstar && vidstar->IsAsGoodAsPlayer()
               ? LocaleManager::getLiteral("courses_hint_caught_up", "name", vidstar->name())
               : "";
}

}  // namespace

UICourseItem* UICorusesScreen::GetBoxItem() {
    return &AddBox<UICourseItem>(origianlBoxItem, *trContent);
}

void UICorusesScreen::FillData() {
    const Engine& engine = *Engine::Get();
    ShowPurse(*money);
    Clear(*trContent);
    shownItems.clear();
    const std::vector<const DAO::Course*> offer = engine.courses->GetOffer(GetStudent());
    Button* first = nullptr;
    for (const DAO::Course* course : offer) {
        // The level that counts is the player's own, even if a teammate is the student.
        if (course->RequiredLevel > engine.vidstar->mainLevel) continue;
        UICourseItem* card = GetBoxItem();
        // The callback keeps the pointer after the vector is gone, so the Course itself has to
        // outlive the card.
        card->SetData(*course, [this, course] {
            if (HouseRules::WhyNotLearn()) return;
            Enrol(*course);
            Out({});
        });
        shownItems.emplace_back(card);
        // CanStart reads the button, which SetData has just updated, so this can't come earlier in
        // the loop.
        if (!first && card->CanStart()) first = card->buttonStartCourse.Get();
    }
    Show(emptyPanel, shownItems.empty());
    hint->text = HintFor(GetStudent());
    Show(hint, !shownItems.empty() && !hint->text->empty());
    if (shownItems.empty()) SayWhyEmpty(offer);
    BeginAt(first ? *first : *closeButton);
}

void UICorusesScreen::SayWhyEmpty(const std::vector<const DAO::Course*>& later) {
    // With no card shown, all that is left in the offer is above the player's level. Required
    // levels 7, 4 and 9 give "4"; an empty offer gives end(), meaning that no course remains.
    const auto next = std::ranges::min_element(later, {}, &DAO::Course::RequiredLevel);
    emptyText->text =
        next == later.end()
            ? LocaleManager::getLiteral("courses_all_done")
            : LocaleManager::getLiteral("courses_next_level", "n",
                                        LocaleManager::formatNumber(std::int64_t((*next)->RequiredLevel)));
}

// The course counts as begun as soon as it is paid, so that the money isn't lost if the order to
// study is refused or cancelled.
void UICorusesScreen::Enrol(const DAO::Course& course) {
    Engine& engine = *Engine::Get();
    // Read before vidstarCourse is written below; from then on GetStudent keeps returning this
    // same student.
    const std::int64_t id = GetStudent();
    if (!engine.PurchaseCourse(course)) return;
    engine.courses->vidstarCourse = id;
    engine.courses->StartCourse(course, id);
    const Ref<PlayerStateManager> student = Game::instance->GetPlayerInSceneWithId(id);
    // A student who isn't in the scene has begun the course all the same, but gets no order to
    // walk to the shelf.
    if (!student) return;
    // Set before the order is queued, so that the course is known by the time the order runs.
    student->vidstar->futureCourse = &course;
    student->EnqueueAction({EOrderActions::OA_Course, student, Ref<TObject>(FindThing<TShelvesBooks>())});
    Tutorial::CompleteObjective(EObjective::SeleccionarCurso);
}

// During a lesson, the player may close the screen only if there is no course that can begin.
void UICorusesScreen::OnButtonClose() {
    const bool canStart = std::ranges::any_of(shownItems, [](const auto& card) { return card->CanStart(); });
    if (Tutorial::IsRunning() && canStart) return Tutorial::RemindOfTask();
    Out({});
    Tutorial::CompleteObjective(EObjective::SeleccionarCurso);
}
