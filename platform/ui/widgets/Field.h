// Text that the player writes.
//     <Field name="channel" hint="Name of your channel" text="Mia Plays" most="30"/>
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

ENUM(FieldSize, int, Small, Normal)

class Field : public Control {
public:
    Field();
    ~Field() override;

    Look<std::string> text{this}, hint{this};
    Property<std::string> problem{this};  // shown below it, with a red edge
    Property<std::string> icon{this};
    Property<FieldSize> size{this, FieldSize::Normal};
    Property<int> lines{this, 1};  // more: Return begins a new one
    int most = 0;                  // letters; 0: any number
    Look<bool> isSecret{this, false};
    std::string allowed;           // only these letters, as "0123456789"
    bool clickSelectsAll = false;  // the first one: whoever types replaces an address or a proposed name
    bool needsReturn = false;      // whoever leaves it without one finds the old text again: a search

    Event<const std::string&> changed;  // with each letter
    Event<const std::string&> entered;  // with Return, or when it is left after a change

    void StartTyping();
    void StopTyping();
    void LeaveTyping();  // without Return
    bool IsTyping() const { return isTyping_; }
    void SelectAll();
    void Correct(std::string text);  // what stood behind the caret is still behind it
    std::string ShownText() const override { return text->empty() ? hint : text; }

    float FocusRadius() const override { return size == FieldSize::Small ? 13 : 15; }
    Rect FocusBox(Rect box) const override { return Frame(box); }
    void Update() override;
    void OnPointerDown(PointerEvent& event) override;
    void OnPointerClick(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnFocusChanged(bool focused) override;
    void OnDisable() override;

protected:
    void OnClicked() override;
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    Rect Frame(const Rect& box) const;  // without the line of a problem
    Rect Inside(const Rect& frame) const;
    std::string Shown() const;  // with what an input method puts together
    unsigned Next(unsigned at, int way, bool word) const;
    unsigned PlaceOf(const PointerEvent& event);
    void Write(std::string_view added);
    void UseKey(int key, bool shift, bool control);
    void UsePad();
    void TakeBack();  // what was typed
    void Enter();
    void MoveCaret(unsigned to, bool selects);
    void Apply(std::string next, unsigned caret);

    TextBlock block_;
    unsigned caret_ = 0, anchor_ = 0;  // what lies between them is selected
    float scrolled_ = 0;
    bool isTyping_ = false;
    std::string before_;  // when typing began
    double blinkFrom_ = 0;
    double selectedAt_ = -1;  // when a click has selected all the text
    vec2 selectedFrom_{0};    // the place of that click
    bool isCaretShown_ = false;
    bool isStickPushed_ = false;
};

}  // namespace platform
