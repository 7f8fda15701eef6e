#include "platform/ui/Immediate.h"

#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform::Immediate {
namespace {

constexpr int above = 2000;  // the order of this canvas, above all others

struct Item {
    Rect box;
    std::string text;
    Skin skin;
    friend bool operator==(const Item&, const Item&) = default;
};

std::vector<Item> asked;  // the labels of this frame

class View : public Widget {
public:
    View() {
        width = fill;
        height = fill;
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
            TextBlock block;
            block.Set(item.text, {.size = item.skin.fontSize, .wraps = item.skin.wraps});
            block.Fit(item.box.width);
            painter.Text(block, {item.box.x, item.box.y}, item.skin.text);
        }
    }

private:
    std::vector<Item> items_;
};

Ref<View> view;

}  // namespace

void Label(const Rect& box, std::string_view text, const Skin& skin) {
    asked.push_back({box, std::string(text), skin});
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
