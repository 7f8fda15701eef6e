#include "platform/ui/Canvas.h"

#include "platform/core/Log.h"
#include "platform/core/Sort.h"
#include "platform/render/Material.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Renderer.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Seen.h"
#include "platform/ui/draw/DrawList.h"
#include "platform/ui/draw/Layer.h"
#include "platform/ui/draw/Stock.h"

namespace platform {

COMPONENT_FROM(Canvas, Widget, order, picture, shownOn, sharpness)

struct Canvas::Waiting {
    Widget* widget;
    Painter::State state;
    bool isUsable, takesPointer, isBadge = false;
};

namespace {

// Says if the widget is a floating part of the focused control, such as its price, while the focus ring is
// shown. Such a part is painted over the ring.
bool IsBadgeOfFocused(const Widget& widget) {
    const Control* const focused = widget.floating && Focus::IsRingShown() ? Focus::Get() : nullptr;
    if (!focused) return false;
    const SceneObject* at = widget.GetObject().GetParent();
    while (at && at != &focused->GetObject()) at = at->GetParent();
    return at;
}

std::uint32_t widgetChanges = 0;

std::uint64_t TreeNow() {
    return std::uint64_t(widgetChanges) << 32 | SceneObject::CountRearrangements();
}

// Logs the error of one widget and goes on with the others. Only a full atlas stops the whole painting.
template <class Paint>
void PaintPart(const Widget& widget, Paint&& paint) {
    try {
        paint();
    } catch (const AtlasFull&) {
        throw;
    } catch (const std::exception& error) {
        LogError(widget.Path(), ": ", error.what());
    }
}

}  // namespace

Canvas::Canvas() : shapes_(std::make_unique<DrawList>()) {
    ignoresPointer = false;
}
Canvas::~Canvas() = default;

void Canvas::WidgetsChanged() {
    ++widgetChanges;
}

void Canvas::OnEnable() {
    Widget::OnEnable();
    Interface::Add(*this);
}

void Canvas::OnDisable() {
    Widget::OnDisable();
    Interface::Remove(*this);
}

// ---------------------------------------------------------------- Refreshing

void Canvas::Refresh() {
    if (isRefreshing_ || !IsActive()) return;
    isRefreshing_ = true;
    Follow();
    if (lookIsStale_) PaintAll(nullptr);
    isRefreshing_ = false;
}

Rect Canvas::GetCovered() {
    Rect covered;
    for (const Widget* widget : GetPainted()) {
        if (!widget->IsOpaque() || widget->seen_->state.alpha < 1) continue;
        const Rect box = widget->GetScreenRect();
        if (box.width * box.height > covered.width * covered.height) covered = box;
    }
    return covered;
}

std::vector<Widget*> Canvas::LocateAll() {
    Refresh();
    if (isRefreshing_ || !IsActive()) return painted_;
    isRefreshing_ = locatesAll_ = true;
    PaintAll(nullptr);
    isRefreshing_ = locatesAll_ = false;
    lookIsStale_ = true;  // list the widgets again at the next look, because this list also holds hidden ones
    return painted_;
}

void Canvas::RefreshShapes() {
    if (isRefreshing_ || !IsActive()) return;
    isRefreshing_ = true;
    Follow();
    if (stockSeen_ != Stock::Get().GetGeneration() || accentSeen_ != Style::CurrentAccent())
        shapesAreStale_ = true;
    // Paint again if a texture that is shown here has changed, such as the picture of a camera.
    for (const DrawList::Run& run : shapes_->Runs())
        if (run.texture && run.texture->GetChanges() != run.textureChanges) shapesAreStale_ = true;
    if (lookIsStale_ || shapesAreStale_) {
        for (int i = 0; i < 4; ++i) try {  // if the atlas is full, empty it and paint again
                PaintAll(shapes_.get());
                break;
            } catch (const AtlasFull&) {
                Stock::Get().Clear();
            }
        stockSeen_ = Stock::Get().GetGeneration();
        accentSeen_ = Style::CurrentAccent();
    }
    isRefreshing_ = false;
}

void Canvas::Follow() {
    canvas_ = this;
    const vec2 size = IsOnScreen() ? Interface::GetSize() : picture.Get();
    const float scale = IsOnScreen() ? Interface::GetScale() : sharpness.Get();
    if (treeSeen_ != TreeNow()) {
        treeSeen_ = TreeNow();
        children_.clear();
        Collect(GetObject(), *this);
        layoutIsStale_ = true;
    }
    if (size != size_ || scale != scale_) {
        size_ = size;
        scale_ = scale;
        layoutIsStale_ = true;
    }
    if (layoutIsStale_) Lay();
}

// Makes the nearest widgets below `object` the children of `parent`, and does the same for each of them.
// Canvases are left out, because they collect their own widgets.
void Canvas::Collect(SceneObject& object, Widget& parent) {
    for (const auto& child : object.GetChildren()) {
        if (!child->IsActive() || child->IsDying()) continue;
        Widget* widget = child->GetComponent<Widget>();
        if (!widget) {
            Collect(*child, parent);
            continue;
        }
        if (!widget->IsActive() || dynamic_cast<Canvas*>(widget)) continue;
        widget->canvas_ = this;
        widget->children_.clear();
        parent.children_.push_back(widget);
        Collect(*child, *widget);
    }
}

void Canvas::Lay() {
    const auto forget = [](auto& self, Widget& widget) -> void {
        for (Measured& measured : widget.measured_) measured.room = vec2(-1);
        for (Widget* child : widget.children_) self(self, *child);
    };
    forget(forget, *this);
    layoutIsStale_ = false;
    lookIsStale_ = true;
    Guarded([&] { Place({0, 0, size_.x, size_.y}); }, [&] { return Path(); });
}

// ---------------------------------------------------------------- Painting

void Canvas::PaintAll(DrawList* into) {
    ++paints_;
    lookIsStale_ = false;  // set first, so that a change made while painting shows in the next frame
    shapesAreStale_ = !into;
    painted_.clear();
    onTop_.clear();
    if (into) into->Clear();
    Painter painter(into, scale_, size_);
    PaintWidget(*this, painter, true, true);
    const auto paintWaiting = [&](bool badges) {
        for (std::size_t i = 0; i < onTop_.size(); ++i) {
            const Waiting waiting = onTop_[i];
            if (waiting.isBadge != badges) continue;
            painter.state = waiting.state;
            PaintWidget(*waiting.widget, painter, waiting.isUsable, waiting.takesPointer);
        }
    };
    paintWaiting(false);
    painter.state = Painter(into, scale_, size_).state;
    painter.SetOwner(&onTop_);
    Focus::PaintRing(painter, *this);
    paintWaiting(true);
}

void Canvas::PaintWidget(Widget& widget, Painter& painter, bool isUsable, bool takesPointer) {
    const float alpha = widget.alpha;
    if (alpha <= 0) return;
    const Painter::State before = painter.state;
    const Rect box{0, 0, widget.box_.width, widget.box_.height};
    painter.Enter({widget.box_.x, widget.box_.y}, widget.offset, {box.width, box.height}, widget.pivot,
                  widget.scale, widget.turn);
    constexpr float shadows = 80;  // pixels that shadows may reach beyond a box
    if (locatesAll_ || !painter.IsClippedAway(box.Grown(shadows))) {
        painter.state.alpha *= alpha;
        painter.state.isGrey |= widget.grey;
        if (!widget.accent->empty()) {
            if (const auto accent = FromName<Accent>(widget.accent.Get())) painter.state.accent = *accent;
        }
        isUsable &= widget.interactable;
        takesPointer &= !widget.ignoresPointer;
        const bool isPointedAt = widget.takesPointer || !widget.tooltip->empty();
        *widget.seen_ = {painter.state, scale_, paints_, isUsable, takesPointer && isPointedAt};
        painted_.push_back(&widget);

        painter.SetOwner(&widget);
        PaintPart(widget, [&] { widget.Paint(painter, box); });
        const Rect clip = painter.state.clip;
        const DrawList::Mask mask = painter.state.mask;
        if (widget.clip || widget.clipRadius > 0) painter.ClipRound(box, widget.clipRadius);
        const std::vector<Widget*>* order = &widget.children_;
        std::vector<Widget*> sorted;
        if (std::any_of(order->begin(), order->end(),
                        [](const Widget* child) { return child->depth != 0; })) {
            sorted = *order;
            SortInOrder(sorted, [](const Widget* child) { return child->depth.Get(); });
            order = &sorted;
        }
        for (Widget* child : *order) {
            const bool isBadge = !child->onTop && IsBadgeOfFocused(*child);
            if (!child->onTop && !isBadge) {
                PaintWidget(*child, painter, isUsable, takesPointer);
                continue;
            }
            onTop_.push_back({child, painter.state, isUsable, takesPointer, isBadge});
            if (isBadge) continue;
            onTop_.back().state.clip = {0, 0, size_.x * scale_, size_.y * scale_};
            onTop_.back().state.mask = {};
        }
        painter.state.clip = clip;
        painter.state.mask = mask;
        // The part above the children has an owner of its own, so that it isn't taken for the part below.
        painter.SetOwner(reinterpret_cast<const char*>(&widget) + 1);
        PaintPart(widget, [&] { widget.PaintAbove(painter, box); });
    }
    painter.state = before;
}

// ---------------------------------------------------------------- Pointer and events

std::vector<Widget*> Canvas::WidgetsAt(vec2 pixels) {
    Refresh();
    std::vector<Widget*> found;
    for (std::size_t i = painted_.size(); i-- > 0;) {
        Widget& widget = *painted_[i];
        const Seen& seen = *widget.seen_;
        if (!seen.takesPointer || seen.state.alpha <= .01f || !seen.state.clip.Contains(pixels)) continue;
        if (widget.Hits(seen.ToLocal(pixels), {0, 0, widget.box_.width, widget.box_.height}))
            found.push_back(&widget);
    }
    return found;
}

void Canvas::LateUpdate() {
    if (IsOnScreen() || !shownOn) return;
    const std::shared_ptr<Texture> texture = GetTexture();
    if (shownTexture_ == texture) return;
    shownTexture_ = texture;
    if (SpriteRenderer* sprite = shownOn->FindComponent<SpriteRenderer>()) {
        sprite->texture = texture;
        return;
    }
    Renderer* renderer = shownOn->FindComponent<Renderer>();
    if (!renderer) throw std::runtime_error(Join(shownOn->Path(), " has nothing to show a canvas on"));
    renderer->GetMaterial().SetTexture("_MainTex", texture);
}

std::shared_ptr<Texture> Canvas::GetTexture() {
    if (!layer_) layer_ = std::make_unique<Layer>();
    RefreshShapes();
    if (std::exchange(texturePaints_, paints_) != paints_)
        layer_->Update({shapes_.get()}, ivec2(glm::round(size_ * scale_)));
    return layer_->GetTexture();
}

}  // namespace platform
