#include "platform/ui/widgets/DropDown.h"

#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Option.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ScrollView.h"

namespace platform {

COMPONENT_FROM(DropDown, Control, options, chosen, hint, isMultiple, longest)

namespace {
constexpr float full = 48, side = 16, gapBelow = 8;
}

DropDown::DropDown() = default;

const std::vector<DropDown::Entry>& DropDown::GetOptions() {
    if (optionsSeen_ != options.Get()) {
        optionsSeen_ = options;
        entries_.clear();
        for (const std::string& option : optionsSeen_) entries_.push_back({option, "", 0, true, false});
    }
    return entries_;
}

void DropDown::SetOptions(std::vector<Entry> entries) {
    Close();
    optionsSeen_ = options;
    entries_ = std::move(entries);
    Changed();
}

std::string DropDown::ShownText() const {
    if (isMultiple) {
        std::string ticked;
        for (const Entry& entry : entries_)
            if (entry.isTicked) ticked += (ticked.empty() ? "" : ", ") + entry.text;
        return ticked.empty() ? hint.Get() : ticked;
    }
    const int index = chosen;
    if (index < 0) return hint;
    if (index < int(entries_.size())) return entries_[index].text;
    return index < int(options->size()) ? options.Get()[index] : hint.Get();
}

// ---------------------------------------------------------------- The list

void DropDown::Open() {
    if (IsOpen() || IsDisabled() || GetOptions().empty()) return;
    SceneObject& object = GetObject().AddChild("List");
    list_ = object;
    Panel& panel = object.AddComponent<Panel>();
    panel.fill = Style::white;
    panel.corners = 16;
    panel.shadow = ShadowStyle::Raised;
    panel.padding = 6;
    panel.layout = Layout::Column;
    panel.onTop = true;
    panel.width = fill;
    ScrollView& view = object.AddChild("Options").AddComponent<ScrollView>();
    view.maxHeight = longest;
    Focus::Enter(panel);  // before an option gets the focus, so that closing gives it back to the field
    for (int i = 0; i < int(entries_.size()); ++i) {
        const Entry& entry = entries_[i];
        Option& option = view.GetObject().AddChild(entry.text).AddComponent<Option>();
        option.text = entry.text;
        option.icon = entry.icon;
        option.badge = entry.badge;
        option.interactable = entry.isUsable;
        option.isChosen = isMultiple ? entry.isTicked : i == chosen;
        clicks_.push_back(option.clicked.Subscribe([this, i] { Pick(i); }));
        if (i == std::max(chosen.Get(), 0)) Focus::Set(&option);
    }

    // Open the list below the field, or above it if there is room only there.
    const float below = GetSize().y + gapBelow, length = panel.GetSize().y;
    const bool fits = GetRect().y + below + length <= Interface::GetSize().y - 8 || GetRect().y < length;
    panel.margin = Sides(fits ? below : -length - gapBelow, 0, 0, 0);
    panel.alpha = 0;
    panel.offset = vec2(0, fits ? -8 : 8);
    panel.FadeTo(1, .1f);
    panel.MoveTo(vec2(0), .16f);
    Changed(false);
}

void DropDown::Close() {
    if (!IsOpen()) return;
    SceneObject& object = *list_;
    list_ = nullptr;
    if (Widget* panel = object.GetComponent<Widget>()) Focus::Leave(*panel);
    object.SetActive(false);
    object.Destroy();
    Changed(false);
}

void DropDown::Pick(int index) {
    const Ref<DropDown> self = this;
    if (isMultiple) {
        entries_[index].isTicked = !entries_[index].isTicked;
        if (Widget* view = list_ ? list_->FindComponent<ScrollView>() : nullptr)
            view->GetChildWidgets().at(index)->GetObject().NeedComponent<Option>().isChosen =
                entries_[index].isTicked;
    } else {
        chosen = index;
        Close();
    }
    if (self) picked.Raise(index);
}

void DropDown::OnClicked() {
    if (IsOpen()) return Close();
    Open();
    Pointer::EndClicks(Pointer::slowDoubleClick);  // so that a double click doesn't also close the list
}

bool DropDown::OnBack() {
    const bool wasOpen = IsOpen();
    Close();
    return wasOpen;
}

void DropDown::Update() {
    if (!IsOpen()) {
        clicks_.clear();  // cleared here, because one of them may have been running while the list closed
        return;
    }
    // Close the list when the player presses Escape, or clicks outside the list and its field.
    if (!Input::WasPressed(Input::MouseButton::Left) && !Input::WasPressed(Key::Escape)) return;
    for (const Widget* widget : Interface::WidgetsAt(Input::PointerPosition()))
        for (const SceneObject* at = &widget->GetObject(); at; at = at->GetParent())
            if (at == &GetObject() && !Input::WasPressed(Key::Escape)) return;
    Close();
}

void DropDown::OnDisable() {
    Close();
    Control::OnDisable();
}

// ---------------------------------------------------------------- Painting

vec2 DropDown::MeasureContent(vec2 room) {
    float widest = 80;
    for (const Entry& entry : GetOptions()) {
        block_.Set(entry.text, {.size = 17, .bold = true, .wraps = false});
        widest = std::max(widest, std::ceil(block_.GetSize().x));
    }
    return {widest + 2 * side + 34, full};
}

void DropDown::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    GetOptions();
    const Corners corners = FocusRadius();
    const bool isOff = IsDisabled(), isUsed = IsOpen() || IsPressed();
    if (isUsed) painter.Box(box.Grown(3), corners.Grown(3), tealTint);
    painter.Box(box, corners, isOff ? flat : isUsed ? teal : Mix(lip, dim, HoverAmount()));
    painter.Box(box.Grown(-2), corners.Grown(-2), isOff ? flat : white);
    painter.Icon(IsOpen() ? "up" : "down", {box.Right() - 26, box.Centre().y}, 20, isOff ? dim : ink);
    block_.Set(ShownText(), {.size = box.height < full ? 17.f : 18.f,
                             .bold = true,
                             .wraps = false,
                             .maxLines = 1,
                             .smallest = smallestText});
    block_.Fit(box.width - 2 * side - 26);
    painter.TextInMiddle(block_, {side, box.y, box.width, box.height}, isOff ? dim : ink);
}

}  // namespace platform
