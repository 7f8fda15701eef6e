/*
 * Shows learned hints one at a time, each built up from two subjects to a result. ShowHint puts a
 * hint in the queue and starts BuildUp only if the queue was empty. BuildUp draws the front hint,
 * lets its parts appear in turn and goes on to the next, until none is left and the box hides. A
 * filled queue therefore stands for a running routine, which is why HideHint empties it as it
 * hides the box.
 */
#include "ui/video/comments/UIBoxCommentsHintsLearned.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "simulation/channel/ChannelDAO.h"
#include "ui/video/comments/GameSeconds.h"

using namespace platform;

COMPONENT(UIBoxCommentsHintsLearned, hintSubject, hintSubject2, hintResult, plusGo, equalGo, hintResultBox,
          hintCalidad)

namespace {

void ShowSubject(Widget& place, const LearnedHint::Subject& subject) {
    const SceneObject& object = place.GetObject();
    Icon& tile = *object.FindComponent<Icon>();
    tile.icon = std::string(subject.icon);
    tile.backing = subject.backing;
    object.FindComponent<Image>()->picture = subject.picture;
    Label& name = *object.FindComponent<Label>();
    name.text = subject.name;
    name.GetObject().SetActive(!subject.name.empty());
}

}  // namespace

void UIBoxCommentsHintsLearned::ShowHint(LearnedHint hint) {
    if (std::ranges::find(hints_, hint) != hints_.end()) return;
    hints_.push_back(std::move(hint));
    if (hints_.size() > 1) return;
    GetObject().SetActive(true);
    // If the box is still inactive after being switched on, the queue is emptied again, so that a
    // later hint counts as the first and can start the routine.
    if (!IsActive()) return HideHint();
    StartRoutine(BuildUp());
}

void UIBoxCommentsHintsLearned::Draw(const LearnedHint& hint) {
    ShowSubject(*hintSubject, hint.first);
    ShowSubject(*hintSubject2, hint.second);
    Show(hintCalidad, hint.level.has_value());
    Show(hintResult, !hint.level);
    hintResult->icon = hint.isGood ? "like" : "dislike";
    std::size_t index = 0;
    for (Panel* bar : hintCalidad->GetObject().FindComponents<Panel>()) {
        const auto& colours = ChannelDAO::colorAdecuation;
        // With level 3, the first three bars take colours 0 to 2 and the others the last colour.
        const auto [red, green, blue, alpha] =
            std::int64_t(index) < hint.level.value_or(0) ? colours[index] : colours.back();
        bar->fill = Tone(unsigned(red << 16 | green << 8 | blue));
        ++index;
    }
}

Routine UIBoxCommentsHintsLearned::BuildUp() {
    const std::pair<Ref<Widget>, float> steps[] = {
        {hintSubject, .5f}, {plusGo, .2f}, {hintSubject2, .5f}, {equalGo, .2f}, {hintResultBox, 3.f}};
    // A hint leaves the queue only after its last wait, 4.4 game seconds in all, so ShowHint still
    // recognises a repeat of the one on the screen.
    for (; !hints_.empty(); hints_.pop_front()) {
        Draw(hints_.front());
        for (const auto& step : steps) step.first->alpha = 0;
        for (const auto& step : steps) {
            step.first->Appear();
            co_await WaitForGameSeconds(step.second);
        }
    }
    HideHint();
}

// The routine that hides the hint stops when the box is hidden, for example because another floor is shown.
// So hide the hint now, or it would still be there when the box appears again.
void UIBoxCommentsHintsLearned::OnDisable() {
    HideHint();
}

void UIBoxCommentsHintsLearned::HideHint() {
    hints_.clear();
    GetObject().SetActive(false);
}
