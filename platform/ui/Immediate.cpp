#include "platform/ui/Immediate.h"

#include "platform/input/Input.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform::Immediate {
namespace {

constexpr int above = 2000;  // all other canvases
constexpr float gap = 4, side = 8;

struct Item {
    Rect box;
    std::string text;
    Skin skin;
    bool isButton = false, isHovered = false, isPressed = false;
    friend bool operator==(const Item&, const Item&) = default;
};

std::vector<Item> asked;  // in this frame
Rect column;              // what is left of it
vec2 pressedAt{-1};

vec2 Pointer() {
    return Input::PointerPosition() / Interface::GetScale();
}

TextBlock Shaped(const Item& item) {
    TextBlock block;
    block.Set(item.text, {.size = item.skin.fontSize,
                          .bold = item.skin.bold,
                          .wraps = item.skin.wraps,
                          .align = item.skin.align});
    block.Fit(item.box.width - (item.skin.fill.IsClear() ? 0 : 2 * side));
    return block;
}

// Paints what was asked for, and stops the pointer on buttons.
class View : public Widget {
public:
    View() {
        width = fill;
        height = fill;
        takesPointer = true;
    }
    void Show(std::vector<Item>& items) {
        if (items != items_) Changed(false);
        std::swap(items, items_);
        items.clear();
    }
    bool IsEmpty() const { return items_.empty(); }

protected:
    void Paint(Painter& painter, const Rect&) override {
        for (const Item& item : items_) {
            const float inside = item.skin.fill.IsClear() ? 0 : side;
            if (!item.skin.fill.IsClear()) {
                painter.Box(item.box, 8, item.skin.fill);
                if (item.isHovered) painter.Box(item.box, 8, Style::ink.Alpha(item.isPressed ? .16f : .08f));
            }
            const Rect box{item.box.x + inside, item.box.y, item.box.width - 2 * inside, item.box.height};
            const TextBlock block = Shaped(item);
            if (item.isButton)
                painter.TextInMiddle(block, box, item.skin.text);
            else
                painter.Text(block, {box.x, box.y + inside / 2}, item.skin.text);
        }
    }
    bool Hits(vec2 point, const Rect&) const override {
        return std::ranges::any_of(
            items_, [&](const Item& item) { return item.isButton && item.box.Contains(point); });
    }

private:
    std::vector<Item> items_;
};

Ref<View> view;

Rect NextInColumn(float height) {
    const Rect box{column.x, column.y, column.width, height};
    column.y += height + gap;
    column.height -= height + gap;
    return box;
}

}  // namespace

Skin& SkinOf(std::string_view name) {
    static std::map<std::string, Skin, std::less<>> skins = {
        {"label", {}},
        {"button", {.bold = true, .fill = Style::white, .align = 1, .wraps = false}},
        {"box", {.fill = Style::paper.Alpha(.92f)}}};
    const auto found = skins.find(name);
    return found != skins.end() ? found->second : skins[std::string(name)];
}

void Label(const Rect& box, std::string_view text, std::string_view skin) {
    asked.push_back({box, std::string(text), SkinOf(skin)});
}

void Box(const Rect& box, std::string_view text, std::string_view skin) {
    Label(box, text, skin);
}

bool Button(const Rect& box, std::string_view text, std::string_view skin) {
    const bool isHovered = box.Contains(Pointer());
    if (Input::WasPressed(Input::MouseButton::Left)) pressedAt = Pointer();
    const bool isMine = isHovered && box.Contains(pressedAt);
    asked.push_back({box, std::string(text), SkinOf(skin), true, isHovered,
                     isMine && Input::IsHeld(Input::MouseButton::Left)});
    return isMine && Input::WasReleased(Input::MouseButton::Left);
}

void BeginColumn(const Rect& box) {
    column = box;
}
void EndColumn() {
    column = {};
}

void Label(std::string_view text, std::string_view skin) {
    const Item item{{0, 0, column.width, 0}, std::string(text), SkinOf(skin)};
    Label(NextInColumn(Shaped(item).GetSize().y), text, skin);
}

bool Button(std::string_view text, std::string_view skin) {
    return Button(NextInColumn(SkinOf(skin).fontSize * 1.25f + 2 * side), text, skin);
}

void Show() {
    if (asked.empty() && (!view || view->IsEmpty())) return;
    if (!view) {
        SceneObject& object = World::Get().GetScene().AddChild("Developer's view");
        World::Get().KeepAcrossScenes(object);
        object.AddComponent<Canvas>().order = above;
        view = object.AddChild("View").AddComponent<View>();
    }
    view->Show(asked);
}

}  // namespace platform::Immediate
