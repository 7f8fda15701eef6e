// The sheet that widgets lie on: the topmost widget of a screen, the HUD, a popup.
//     <Canvas name="HUD" order="10"> ... </Canvas>
// It is at least 1280 x 720 design pixels and grows with the shape of the window. With a `picture` size
// it isn't on the screen: it draws into a texture of that size, for a monitor or a sign in the scene.
//     <Canvas picture="640 360" shownOn="Monitor"> ... </Canvas>
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

#include "platform/ui/Widget.h"

namespace platform {

class DrawList;
class Layer;
class Texture;

class Canvas : public Widget {
public:
    Canvas();
    ~Canvas() override;

    Look<int> order{this, 0};        // higher ones lie above
    Property<vec2> picture{this};    // design pixels; 0 0: it is on the screen
    Ref<SceneObject> shownOn;        // whose SpriteRenderer or material shows that picture
    Look<float> sharpness{this, 1};  // of such a picture: real pixels for each design pixel

    float GetScale() const { return scale_; }     // real pixels for each design pixel
    vec2 GetCanvasSize() const { return size_; }  // design pixels
    bool IsOnScreen() const { return picture.Get() == vec2(0); }
    // What a canvas with a picture size shows; its colours are multiplied by alpha. It follows by itself.
    std::shared_ptr<Texture> GetTexture();

    void Refresh();        // brings the places of its widgets up to date
    void RefreshShapes();  // and what is drawn of them
    // What takes the pointer there, the uppermost first; real pixels from its upper left corner.
    std::vector<Widget*> WidgetsAt(vec2 pixels);
    const std::vector<Widget*>& GetPainted() {  // all that is shown now, the lowest first
        Refresh();
        return painted_;
    }
    Rect GetCovered();                 // the largest part of the window behind which nothing can be seen
    std::vector<Widget*> LocateAll();  // those that are scrolled away, too, each where it would be painted
    const DrawList& GetShapes() const { return *shapes_; }
    int GetPaints() const { return paints_; }  // grows whenever something looks different

    void LateUpdate() override;
    static void WidgetsChanged();  // one came, went, or was switched on or off

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Widget;
    void Collect(SceneObject& object, Widget& parent);
    void Lay();
    void Follow();                  // whatever changed since the last time
    void PaintAll(DrawList* into);  // without a list it only notes where the widgets are
    void PaintWidget(Widget& widget, Painter& painter, bool isUsable, bool takesPointer);

    float scale_ = 1;
    vec2 size_{1280, 720};
    bool layoutIsStale_ = true, lookIsStale_ = true, shapesAreStale_ = true, isRefreshing_ = false;
    bool locatesAll_ = false;
    std::uint64_t treeSeen_ = 0;  // what it was made for
    int stockSeen_ = -1, paints_ = 0;
    Accent accentSeen_ = Accent::Gaming;
    std::unique_ptr<DrawList> shapes_;
    std::unique_ptr<Layer> layer_;  // only with a picture size
    std::shared_ptr<Texture> shownTexture_;
    int texturePaints_ = -1;
    std::vector<Widget*> painted_;
    struct Waiting;
    std::vector<Waiting> onTop_;  // painted last
};

}  // namespace platform
