#include "ui/info/talents/UITalentTree.h"

#include <map>

#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Counter.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/talents/UITalent.h"
#include "ui/info/talents/UITalentInfo.h"

using namespace platform;

COMPONENT_FROM(UITalentTree, Widget, talentPoints, info, isByLevel)

namespace {

// Draws a line from one card to another. If they aren't at the same height, the line goes up
// or down halfway between them.
void PaintLink(Painter& painter, const Rect& from, const Rect& to, Tone tone) {
    constexpr float width = 4, half = width / 2;
    const float start = from.Centre().y, end = to.Centre().y, between = (from.Right() + to.x) / 2;
    painter.Box({from.Right(), start - half, between - from.Right(), width}, 0, tone);
    painter.Box({between - half, std::min(start, end) - half, width, std::abs(end - start) + width}, half,
                tone);
    painter.Box({between, end - half, to.x - between, width}, 0, tone);
}

}  // namespace

void UITalentTree::OnEnable() {
    Widget::OnEnable();
    if (!Engine::Get()) return;
    if (talentBoxes.empty()) PlaceTalents();
    UpdateData();
    UpdateLastTalenthovered(FirstOfInterest());
    pointerAtOpening_ = Input::PointerPosition();
}

void UITalentTree::PlaceTalents() {
    std::map<std::pair<int, int>, TalentTree::TalentType> places;
    for (const auto& [kind, talent] : Engine::Get()->talentController->talentTree->talentsData) {
        if ((talent.talentType == ::TalentType::AUTOMATIC) != isByLevel) continue;
        const bool isInGrid = talent.row >= 1 && talent.column >= 1 && talent.column <= columns;
        if (!isInGrid || !places.try_emplace({talent.row, talent.column}, kind).second)
            LogError("assets/tables/Talent_tree.tsv: ", talent.literal, " needs a free Row and Column (1 to ",
                     columns.Get(), ") on the talents screen");
    }
    for (int row = 1; !places.empty() && row <= places.rbegin()->first.first; ++row)
        for (int column = 1; column <= columns; ++column) {
            const auto found = places.find({row, column});
            if (found == places.end()) {
                GetObject().AddChild("Free").AddComponent<Widget>();
                continue;
            }
            UITalent& box = GetObject().AddChild(std::string(NameOf(found->second))).AddComponent<UITalent>();
            box.talentID = found->second;
            box.isLarge = isByLevel;
            talentBoxes.push_back(&box);
        }
}

void UITalentTree::UpdateData() {
    const auto engine = Engine::Get();
    talentPoints->text = Join(engine->vidstar->talentPoints);
    auto& talents = engine->talentController->talentTree->talentsData;
    for (UITalent* const box : talentBoxes) {
        const auto found = talents.find(box->talentID);
        if (found == talents.end()) continue;
        box->UpdateData(found->second);
        box->SetRankUp([this](Talent& wanted) { rankUp(wanted); });
    }
    if (LastTalentHovered) UpdateLastTalenthovered(*LastTalentHovered);
    Changed(false);
}

void UITalentTree::rankUp(Talent& talent) {
    if (!Engine::Get()->talentController->rankUp(talent.id, false)) return;
    Pointer::EndClicks();  // so that a double click doesn't also spend a point on the second rank
    SoundManager::playSound("levelup");
    UpdateData();
}

UITalent& UITalentTree::FirstOfInterest() const {
    const auto found = std::ranges::find_if(talentBoxes, &UITalent::CanBeBought);
    return found != talentBoxes.end() ? **found : *talentBoxes.front();
}

void UITalentTree::UpdateLastTalenthovered(UITalent& hovered) {
    LastTalentHovered = hovered;
    if (hovered.talent) info->UpdateData(hovered);
}

void UITalentTree::Update() {
    // Ignore the pointer until it moves, because a card may appear under it when the screen opens.
    if (!Focus::IsRingShown() && Input::PointerPosition() == pointerAtOpening_) return;
    for (UITalent* const box : talentBoxes)
        if (LastTalentHovered != box && (Focus::IsRingShown() ? box->IsFocused() : box->IsHovered()))
            return UpdateLastTalenthovered(*box);
}

// Draws the lines that begin at fully learned talents last, so that they lie above the others.
void UITalentTree::Paint(Painter& painter, const Rect&) {
    for (const bool isOpen : {false, true})
        for (const UITalent* const to : talentBoxes)
            for (const UITalent* const from : talentBoxes) {
                if (!from->talent || !to->talent) continue;
                if (isOpen != (from->talent->rank == from->talent->rankMax)) continue;
                if (!std::ranges::count(to->talent->conditions.requirementTalents, from->talent->id))
                    continue;
                const Rect start = from->GetPlaceIn(*this), end = to->GetPlaceIn(*this);
                if (start.Right() < end.x)
                    PaintLink(painter, start, end, isOpen ? Style::accent : Style::lip);
            }
}
