/*
 * Keeps one list of registered canvases and runs them together: widgets are sought from the top
 * canvas down, and each frame the shapes of the visible canvases are gathered for one layer that
 * is laid over the window. Draw paints that layer anew only when the visible canvases, their
 * order, their paint counts or the window size differ from what it painted last. The list, the
 * layer, the record of what it shows and the measured costs are shared by the functions here.
 */
#include "platform/ui/Interface.h"

#include <ctime>

#include "platform/core/Sort.h"
#include "platform/input/Pointer.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "platform/scene/PartOf.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Immediate.h"
#include "platform/ui/Tooltips.h"
#include "platform/ui/draw/DrawList.h"
#include "platform/ui/draw/Layer.h"
#include "platform/ui/draw/Stock.h"

namespace platform::Interface {
namespace {

constexpr vec2 designSize(1280, 720);

// Draw compares whole lists of these, so a canvas that was added, hidden, reordered or painted
// again makes them differ. The pointer kept here is only compared, never followed.
struct Shown {  // a canvas as the layer shows it now
    const Canvas* canvas;
    int paints;
    friend bool operator==(const Shown&, const Shown&) = default;
};

std::vector<Canvas*> canvases;
std::vector<Shown> shown;
std::unique_ptr<Layer> layer;
Cost cost;

class Stopwatch {  // measures the time of this thread alone, so that other programs don't count
public:
    // The result is written on destruction, so early returns are measured too; `result` must
    // outlive the stopwatch.
    explicit Stopwatch(double& result) : result_(result) {}
    ~Stopwatch() { result_ = Now() - start_; }

private:
    static double Now() {
        timespec time{};
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
        return double(time.tv_sec) + double(time.tv_nsec) * 1e-9;
    }
    double& result_;
    double start_ = Now();
};

void FindUnderPointer(vec2 at, std::vector<Pointer::Hit>& hits) {
    for (Widget* widget : WidgetsAt(at)) hits.push_back({widget->GetObject(), vec3(0), true});
}

}  // namespace

void Add(Canvas& canvas) {
    // The initialiser of a static runs once, so the finder is registered with the first canvas and
    // not again with later ones.
    static const bool isKnown = (Pointer::AddFinder(0, FindUnderPointer), true);
    (void)isKnown;
    canvases.push_back(&canvas);
}

void Remove(Canvas& canvas) {
    std::erase(canvases, &canvas);
}

std::vector<Canvas*> Canvases() {
    std::vector<Canvas*> sorted = canvases;
    SortInOrder(sorted, [](const Canvas* canvas) { return canvas->order.Get(); });
    return sorted;
}

float GetScale() {
    // Use the smaller factor, so that the whole design fits into the window.
    const vec2 factors = vec2(Screen::Size()) / designSize;
    // A window of 1280 x 1440 gives the factors 1 and 2, so the scale is 1 and GetSize() returns
    // 1280 x 1440. The floor of .1 keeps GetSize() from dividing by zero if the window has no
    // size.
    return std::max(std::min(factors.x, factors.y), .1f);
}

vec2 GetSize() {
    return vec2(Screen::Size()) / GetScale();
}

// ---------------------------------------------------------------- Finding widgets

std::vector<Widget*> WidgetsAt(vec2 pixels) {
    std::vector<Widget*> found;
    const std::vector<Canvas*> all = Canvases();
    // The index is compared before it is decremented, so 0 is still visited and an empty list is
    // skipped.
    for (std::size_t i = all.size(); i-- > 0;)
        if (all[i]->IsOnScreen())
            for (Widget* widget : all[i]->WidgetsAt(pixels)) found.push_back(widget);
    return found;
}

// Makes up to two passes over all canvases, first by name or path, then by text. So a name on a
// low canvas wins over a text on a higher one. Returns null if neither matches.
Widget* Find(std::string_view nameOrText, const SceneObject* passedOver) {
    const std::vector<Canvas*> all = Canvases();
    const auto counts = [&](const Widget& widget) {
        return widget.IsVisible() && !(passedOver && IsPartOf(widget.GetObject(), *passedOver));
    };
    const auto find = [&](auto&& matches) -> Widget* {  // the uppermost visible widget
        for (std::size_t i = all.size(); i-- > 0;) {
            const std::vector<Widget*>& painted = all[i]->GetPainted();
            for (std::size_t k = painted.size(); k-- > 0;)
                if (matches(*painted[k]) && counts(*painted[k])) return painted[k];
        }
        return nullptr;
    };
    const bool isPath = nameOrText.find('/') != nameOrText.npos;
    // The slash in front makes a path match whole names only: "Menu/Play" finds "Main/Menu/Play",
    // but not "Main/SubMenu/Play".
    const std::string end = Join("/", nameOrText);
    Widget* named = find([&](const Widget& widget) {
        const SceneObject& object = widget.GetObject();
        return isPath ? Join("/", object.Path()).ends_with(end) : object.name == nameOrText;
    });
    return named ? named : find([&](const Widget& widget) { return widget.ShownText() == nameOrText; });
}

// ---------------------------------------------------------------- Running a frame

void Update() {
    const Stopwatch stopwatch(cost.updateSeconds);
    Focus::Update();
    Tooltips::Update();
    Immediate::Show();
}

// Takes the largest box of a single canvas, not a union: of two canvases that cover half the
// window each, only one counts. The result is empty if nothing is covered.
Rect GetCovered() {
    Rect covered;
    for (Canvas* canvas : canvases) {
        const Rect box = canvas->IsOnScreen() ? canvas->GetCovered() : Rect();
        if (box.width * box.height > covered.width * covered.height) covered = box;
    }
    return covered;
}

void Draw() {
    const Stopwatch stopwatch(cost.drawSeconds);
    if (!Screen::IsOpen()) return;
    std::vector<Shown> now;
    std::vector<const DrawList*> lists;
    const std::vector<Canvas*> all = Canvases();
    // Refresh all canvases again if the atlas was full and was emptied, because then the earlier ones have
    // lost their pictures.
    for (int round = 0; round < 3; ++round) {
        const int generation = Stock::Get().GetGeneration();
        for (Canvas* canvas : all) canvas->RefreshShapes();
        // An unchanged generation means that no picture was lost in this round. The limit of three
        // rounds ends the loop even if the atlas is emptied each time.
        if (generation == Stock::Get().GetGeneration()) break;
    }
    cost.shapes = cost.pixelsPainted = 0;
    for (const Canvas* canvas : all) {
        if (!canvas->IsOnScreen()) continue;
        now.push_back({canvas, canvas->GetPaints()});
        lists.push_back(&canvas->GetShapes());
        cost.shapes += canvas->GetShapes().CountQuads();
    }
    const ivec2 size = Screen::Size();
    if (!layer) layer = std::make_unique<Layer>();
    // If nothing differs, the painting is skipped and pixelsPainted stays 0, but the finished
    // texture is still laid over the new picture of the window.
    if (now != shown || !layer->GetTexture() || layer->GetTexture()->GetSize() != size) {
        layer->Update(lists, size);
        cost.pixelsPainted = layer->GetPixelsPainted();
        shown = std::move(now);
    }
    Screen::LayOver(layer->GetTexture());
}

void Refresh() {
    layer.reset();
    shown.clear();
}

void Close() {
    Refresh();
    Layer::FreeShaders();
    Stock::Get().Free();
}

const Cost& LastCost() {
    return cost;
}

}  // namespace platform::Interface
