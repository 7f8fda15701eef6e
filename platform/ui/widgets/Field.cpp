#include "platform/ui/widgets/Field.h"

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/system/System.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Popup.h"

namespace platform {

COMPONENT_FROM(Field, Control, text, hint, problem, icon, size, lines, most, isSecret, allowed,
               clickSelectsAll, needsReturn)

namespace {

constexpr float blinks = .53f, problemLine = 26;
constexpr const char* secretLetter = "•";

bool IsLetterStart(char byte) {
    return (byte & 0xC0) != 0x80;
}
bool IsWordLetter(char byte) {
    return (byte & 0x80) || std::isalnum((unsigned char)byte);
}
int CountLetters(std::string_view text) {
    return int(std::count_if(text.begin(), text.end(), IsLetterStart));
}

}  // namespace

Field::Field() {
    clickSound.clear();
}
Field::~Field() = default;

// ---------------------------------------------------------------- Text

// Gives the caret's place after a step by a letter or a word. It is never within a letter of several bytes.
unsigned Field::Next(unsigned at, int way, bool word) const {
    const std::string& all = text;
    const unsigned end = way > 0 ? unsigned(all.size()) : 0;
    const auto step = [&] {
        do at += unsigned(way);
        while (at != end && !IsLetterStart(all[at]));
    };
    const auto isWordNext = [&] { return IsWordLetter(all[way > 0 ? at : at - 1]); };
    if (!word && at != end) step();
    while (word && at != end && !isWordNext()) step();
    while (word && at != end && isWordNext()) step();
    return at;
}

void Field::Apply(std::string next, unsigned caret) {
    const bool isNew = next != text.Get();
    text = std::move(next);
    caret_ = anchor_ = std::min(caret, unsigned(text->size()));
    blinkFrom_ = Time::RealNow();
    Changed(false);
    if (isNew) changed.Raise(text);
}

void Field::Write(std::string_view added) {
    const unsigned from = std::min(caret_, anchor_), to = std::max(caret_, anchor_);
    std::string next = text.Get().substr(0, from), end = text.Get().substr(to);
    int room = most > 0 ? most - CountLetters(next) - CountLetters(end) : 1 << 30;
    for (std::size_t at = 0; at < added.size();) {
        std::size_t after = at + 1;
        while (after < added.size() && !IsLetterStart(added[after])) ++after;
        std::string_view letter = added.substr(at, after - at);
        at = after;
        if (letter == "\n" && lines <= 1) letter = " ";
        const bool isControl = letter.size() == 1 && (unsigned char)letter[0] < 32 && letter != "\n";
        if (isControl || room <= 0 || (!allowed.empty() && allowed.find(letter) == allowed.npos)) continue;
        next += letter;
        --room;
    }
    const unsigned caret = unsigned(next.size());
    Apply(next + end, caret);
}

void Field::MoveCaret(unsigned to, bool selects) {
    caret_ = to;
    if (!selects) anchor_ = to;
    blinkFrom_ = Time::RealNow();
    Changed(false);
}

void Field::Correct(std::string next) {
    const std::size_t behind = text->size() - std::min<std::size_t>(caret_, text->size());
    text = std::move(next);
    MoveCaret(unsigned(text->size() - std::min(behind, text->size())), false);
}

void Field::SelectAll() {
    anchor_ = 0;
    MoveCaret(unsigned(text->size()), true);
}

// ---------------------------------------------------------------- Typing

void Field::StartTyping() {
    if (isTyping_ || IsDisabled()) return;
    isTyping_ = isStickPushed_ = true;
    before_ = text;
    blinkFrom_ = Time::RealNow();
    Input::StartTyping(GetScreenRect());
    Changed(false);
}

void Field::StopTyping() {
    if (!std::exchange(isTyping_, false)) return;
    Input::StopTyping();
    anchor_ = caret_;
    Changed(false);
    if (before_ != text.Get()) entered.Raise(text);
}

void Field::LeaveTyping() {
    if (!isTyping_) return;
    if (needsReturn) return TakeBack();
    // Keep the word that an input method hasn't finished. An empty text would delete what is selected.
    if (const std::string word = Input::Composition(); !word.empty()) Write(word);
    StopTyping();
}

void Field::OnClicked() {  // called for Return and the gamepad; a mouse click places the caret instead
    if (!isTyping_) SelectAll();
    StartTyping();
}
void Field::OnFocusChanged(bool focused) {
    if (!focused) LeaveTyping();
}
void Field::OnDisable() {
    LeaveTyping();
    Control::OnDisable();
}

void Field::UseKey(int key, bool shift, bool control) {
    const unsigned from = std::min(caret_, anchor_), to = std::max(caret_, anchor_);
    const auto erase = [&](int way) {
        if (from == to) anchor_ = Next(caret_, way, control);
        Write("");
    };
    const auto copy = [&] {
        if (from != to && !isSecret) System::SetClipboard(text.Get().substr(from, to - from));
    };
    const auto upOrDown = [&](float way) {
        const vec2 at = block_.CaretAt(caret_) + vec2(0, (way + .5f) * block_.GetLineHeight());
        MoveCaret(at.y < 0 ? 0 : std::min(block_.ByteAt(at), unsigned(text->size())), shift);
    };
    switch (Key(key)) {
        case Key::Left:
            return MoveCaret(from != to && !shift ? from : Next(caret_, -1, control), shift);
        case Key::Right:
            return MoveCaret(from != to && !shift ? to : Next(caret_, 1, control), shift);
        case Key::Up:
            return lines > 1 ? upOrDown(-1) : MoveCaret(0, shift);
        case Key::Down:
            return lines > 1 ? upOrDown(1) : MoveCaret(unsigned(text->size()), shift);
        case Key::Home:
            return MoveCaret(0, shift);
        case Key::End:
            return MoveCaret(unsigned(text->size()), shift);
        case Key::Backspace:
            return erase(-1);
        case Key::Delete:
            return erase(1);
        case Key::Return:
        case Key::KeypadEnter:
            return lines > 1 ? Write("\n") : Enter();
        case Key::Escape:
            return TakeBack();
        case Key::Tab:
            return LeaveTyping();
        case Key::A:
            return control ? SelectAll() : void();
        case Key::C:
            return control ? copy() : void();
        case Key::X:
            return control ? (copy(), isSecret || from == to ? void() : Write("")) : void();
        case Key::V:
            return control ? Write(System::Clipboard()) : void();
        default:
            return;
    }
}

// Ends the typing. In a popup, the focus then moves to the answer, so that the next Return chooses it.
void Field::Enter() {
    const Ref<Popup> question = GetObject().FindComponentAbove<Popup>();
    StopTyping();
    if (!question) return;
    question->FocusAnswer();
    Focus::ShowRing(true);
}

void Field::TakeBack() {
    Apply(before_, unsigned(before_.size()));
    StopTyping();
}

// Any button of the gamepad or a push of its stick ends the typing, because a gamepad has no Return key.
void Field::UsePad() {
    if (Input::WasPressed(PadButton::B)) return TakeBack();
    const vec2 stick(Input::Value(PadAxis::LeftX), Input::Value(PadAxis::LeftY));
    const bool isPushed = glm::length(stick) > .6f, wasPushed = std::exchange(isStickPushed_, isPushed);
    const auto wasPressed = [](const EnumMember& one) { return Input::WasPressed(PadButton(one.value)); };
    if ((isPushed && !wasPushed) || std::ranges::any_of(AllOf<PadButton>(), wasPressed)) StopTyping();
}

void Field::Update() {
    if (std::max(caret_, anchor_) > text->size())
        MoveCaret(unsigned(text->size()), false);  // other code may have set a shorter text
    if (!isTyping_) return;
    const std::vector<Input::Keystroke>& typed = Input::Typed();
    for (const Input::Keystroke& stroke : typed) {
        if (!isTyping_) break;
        if (stroke.key == Key::None)
            Write(stroke.text);
        else
            UseKey(int(stroke.key), stroke.shift, stroke.control);
    }
    if (isTyping_) UsePad();
    const bool shown = std::fmod(Time::RealNow() - blinkFrom_, 2 * blinks) < blinks;
    if (std::exchange(isCaretShown_, shown) != shown || !Input::Composition().empty()) Changed(false);
}

// ---------------------------------------------------------------- Mouse

unsigned Field::PlaceOf(const PointerEvent& event) {
    const vec2 size = GetSize();
    const Rect inside = Inside(Frame({0, 0, size.x, size.y}));
    const vec2 at = ToLocal(event.position) - vec2(inside.x - scrolled_, inside.y);
    const unsigned byte = block_.ByteAt(at);
    if (!isSecret) return std::min(byte, unsigned(text->size()));
    unsigned real = 0;
    for (unsigned letters = byte / 3; letters > 0; --letters) real = Next(real, 1, false);
    return real;
}

void Field::OnPointerDown(PointerEvent& event) {
    Control::OnPointerDown(event);
    if (!event.used || IsDisabled()) return;
    const bool begins = !isTyping_;
    StartTyping();
    const bool isSlowDoubleClick = Time::RealNow() <= selectedAt_ + Pointer::slowDoubleClick &&
                                   glm::distance(event.position, selectedFrom_) < Pointer::dragDistance;
    if (event.clicks > 1 || (clickSelectsAll && begins)) {
        SelectAll();
        selectedAt_ = Time::RealNow();
        selectedFrom_ = event.position;
    } else if (!isSlowDoubleClick) {  // which leaves all selected
        MoveCaret(PlaceOf(event), Input::IsShiftHeld());
    }
}
void Field::OnPointerClick(PointerEvent& event) {
    event.used = true;
}
void Field::OnBeginDrag(PointerEvent& event) {
    event.used = isTyping_;
}
void Field::OnDrag(PointerEvent& event) {
    MoveCaret(PlaceOf(event), true);
}

// ---------------------------------------------------------------- Painting

Rect Field::Frame(const Rect& box) const {
    return {box.x, box.y, box.width, box.height - (problem->empty() ? 0 : problemLine)};
}

Rect Field::Inside(const Rect& box) const {
    const float left = icon->empty() ? 16 : 44, up = lines > 1 ? 10 : 0;
    return {box.x + left, box.y + up, box.width - left - 16, box.height - 2 * up};
}

vec2 Field::MeasureContent(vec2 room) {
    const float one = size == FieldSize::Small ? 40 : 48;
    return {240, (lines > 1 ? 20 + 24 * float(lines) : one) + (problem->empty() ? 0 : problemLine)};
}

std::string Field::Shown() const {
    std::string shown = text;
    if (isSecret) {
        shown.clear();
        for (int i = CountLetters(text.Get()); i > 0; --i) shown += secretLetter;
    }
    return shown;
}

void Field::Paint(Painter& painter, const Rect& whole) {
    using namespace Style;
    const Rect box = Frame(whole);
    const Corners corners = FocusRadius();
    const bool isOff = IsDisabled(), isUsed = isTyping_ || IsPressed();
    if (isUsed) painter.Box(box.Grown(3), corners.Grown(3), tealTint);
    const Tone rim = isOff               ? flat
                     : !problem->empty() ? badFill
                     : isUsed            ? teal
                                         : Mix(lip, dim, HoverAmount());
    painter.Box(box, corners, rim);
    painter.Box(box.Grown(-2), corners.Grown(-2), isOff ? flat : white);
    if (!icon->empty()) painter.Icon(icon.Get(), {box.x + 26, box.Centre().y}, 20, dim);

    std::string shown = Shown();
    unsigned caret = caret_, from = std::min(caret_, anchor_), to = std::max(caret_, anchor_);
    if (isSecret) {
        const auto place = [&](unsigned byte) {
            return 3 * unsigned(CountLetters(std::string_view(text.Get()).substr(0, byte)));
        };
        caret = place(caret), from = place(from), to = place(to);
    }
    const std::string composed = isTyping_ ? Input::Composition() : "";
    if (!composed.empty()) {  // it will replace what is selected
        from = std::min(from, unsigned(shown.size()));
        shown.replace(from, to - from, composed);
        to = from;
        caret = from + unsigned(composed.size());
    }
    const bool isHint = shown.empty();
    block_.Set(isHint ? hint.Get() : shown,
               {.size = size == FieldSize::Small ? 17.f : 18.f, .wraps = lines > 1, .hasTags = false});
    const Rect inside = Inside(box);
    block_.Fit(lines > 1 ? inside.width : endless);

    // While the player types, scroll a long line so that the caret can be seen, but not beyond the end.
    const vec2 caretAt = isHint ? vec2(0) : block_.CaretAt(caret);
    if (lines > 1 || !isTyping_)
        scrolled_ = 0;
    else {
        const float beyond = block_.CaretAt(unsigned(shown.size())).x - inside.width + 2;
        scrolled_ = std::min(scrolled_, std::max(beyond, 0.f));
        scrolled_ = std::clamp(scrolled_, std::max(caretAt.x - inside.width + 2, 0.f), caretAt.x);
    }
    const float height = block_.GetLineHeight();
    const vec2 at(inside.x - scrolled_, lines > 1 ? inside.y : box.Centre().y - block_.GetSize().y / 2);
    const Painter::State before = painter.state;
    painter.Clip({inside.x - 2, box.y, inside.width + 4, box.height});
    if (from != to && isTyping_)
        for (unsigned start = from; start < to;) {  // a box for each line of the selection
            const vec2 left = block_.CaretAt(start);
            unsigned end = start + 1;
            while (end < to && block_.CaretAt(end).y == left.y) ++end;
            const vec2 right = block_.CaretAt(end);
            const float width = right.y == left.y ? right.x - left.x : block_.GetSize().x - left.x;
            painter.Box({at.x + left.x, at.y + left.y, width, height}, 4, tealTint);
            start = end;
        }
    painter.Text(block_, at, isOff ? dim : isHint ? placeholder : ink);
    if (!composed.empty()) {
        const vec2 left = block_.CaretAt(caret - unsigned(composed.size()));
        painter.Box({at.x + left.x, at.y + left.y + height - 2, caretAt.x - left.x, 2}, 0, teal);
    }
    if (isTyping_ && isCaretShown_)
        painter.Box({at.x + caretAt.x - 1, at.y + caretAt.y + height * .08f, 2, height * .84f}, 1, teal);
    painter.state = before;

    if (!problem->empty()) {
        TextBlock line;
        line.Set(problem.Get(), {.size = 15});
        painter.Text(line, {box.x + 4, box.Bottom() + 6}, bad);
    }
}

}  // namespace platform
