// Which key or gamepad button does something, by the device in hand. It shows while one plays by gamepad or
// keys, with `withMouse` also beside the mouse, and with `isAlways` as it is written, whatever one plays
// with.
//     <Button text="Delete"><KeyHint key="Y"/></Button>      <KeyHint key="LB" withMouse="true"/>
#pragma once
#include <map>
#include <string_view>

#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class KeyHint : public Widget {
public:
    KeyHint();
    Property<std::string> key{this};   // of the gamepad. A, B, X and Y have their colours
    Property<bool> isPad{this, true};  // a round one
    Property<bool> withMouse{this, false}, isAlways{this, false};
    void Update() override;

    // Gives what the player's language calls a key ("Space"), or the name itself where none differs ("F1").
    using Translation = std::string (*)(std::string_view name);
    static void TranslateNames(Translation translate);
    // What is printed on the buttons of the gamepad in hand, where that isn't A, B, LB …
    static void NamePadButtons(std::map<std::string_view, std::string_view> printed);
    static std::string_view OnPad(std::string_view button);

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    bool IsForPad() const;
    std::string_view GetName() const;  // empty: it doesn't show
    std::string shown_;
    TextBlock block_;
};

}  // namespace platform
