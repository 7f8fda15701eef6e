// The sheet that widgets lie on: the topmost widget of a screen, the HUD, a popup.
//     <Canvas name="HUD" order="10"> ... </Canvas>
// It is at least 1280 x 720 design pixels and grows with the shape of the window. With a `picture` size
// it isn't on the screen: it draws into a texture of that size, for a monitor or a sign in the scene.
#pragma once
#include <memory>

#include "platform/ui/Widget.h"

namespace platform {

class DrawList;
class Layer;

class Canvas : public Widget {
public:
    Canvas();
    ~Canvas() override;

    Look<int> order{this, 0};         // higher ones lie above
    Property<vec2> picture{this};     // design pixels; 0 0: it is on the screen
    Look<float> sharpness{this, 1};   // of such a picture: real pixels for each design pixel

    float GetScale() const { return scale_; }  // real pixels for each design pixel
    bool IsOnScreen() const { return picture.Get() == vec2(0); }
    unsigned GetTexture();  // of a canvas with a picture size; OpenGL's number, alpha premultiplied

    // The uppermost widget there that takes the pointer, or none. In real pixels from its upper left corner.
    Widget* WidgetAt(vec2 pixels);
    void Refresh();  // brings the places of its widgets up to date

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Widget;
    friend class WidgetTree;
    friend class ScreenInterface;
    bool Repaint();  // true if its list of shapes is new

    float scale_ = 1;
    vec2 size_{1280, 720};
    bool layoutIsStale_ = true, lookIsStale_ = true;
    unsigned treeSeen_ = 0;
    std::unique_ptr<DrawList> list_;
    std::unique_ptr<Layer> layer_;  // only with a picture size
    std::vector<Widget*> onTop_;    // painted last
};

}  // namespace platform
