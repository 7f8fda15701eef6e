// Draws what it sees, along its object's forward axis, every frame while it is active.
//     <Object name="Camera" position="5 4 7" degrees="25 215 0"><Camera fieldOfView="30"/></Object>
//     vec3 bubble = camera.WorldToScreen(head);       // pixels from the upper left; z < 0: behind it
//     Ray ray = camera.ScreenToRay(pointer);
// With a `target` it draws into that texture instead of the window; a camera that isn't enabled draws when
// Draw() is called.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

class RenderTexture;
class View;
struct Eye;

ENUM(Background, int,
     Sky,    // the Ambience's colours
     Plain,  // backgroundColour; with alpha 0 the picture can be laid over others
     Keep)   // what earlier cameras drew stays
ENUM(CameraFilter, int, None, Grey, Sepia, Night, Vivid, Webcam, Dream)

class Camera : public Component {
public:
    Camera();
    ~Camera() override;

    float fieldOfView = 30;  // degrees from top to bottom
    float height = 0;        // above 0: no perspective, so many metres from top to bottom
    float nearest = .2f, farthest = 80;
    float raises = 0;   // moves its picture up by so many of its halves, and leaves all that is upright so
    float subject = 8;  // so many metres ahead is what it shows: that has shadows and lamps
    int order = 0;      // lower ones draw first
    std::vector<std::string> layers;  // names of the layers it sees; empty: all
    vec4 area{0, 0, 1, 1};            // left, top, width, height in parts of the picture
    Background background = Background::Sky;
    Colour backgroundColour{0, 0, 0, 0};
    CameraFilter filter = CameraFilter::None;
    std::shared_ptr<RenderTexture> target;
    bool isOnlyWatched = false;  // nobody reads its target, so it rests in frames that aren't shown
    bool showsInsides = false;   // of open things, such as a sleeve that nobody wears
    Ref<SceneObject> lights;     // a studio: only what is below it lights the picture, active or not

    void SetLayers(unsigned mask) { mask_ = mask; }
    unsigned GetLayers() const { return mask_; }
    void Draw();  // now, once

    mat4 GetView() const;
    mat4 GetProjection() const;
    ivec2 GetPictureSize() const;  // of the area it draws
    vec3 WorldToScreen(vec3 point) const;
    Ray ScreenToRay(vec2 pixel) const;

    // The one that shows the scene in the window: tagged "MainCamera", or else the first.
    static Camera* Main();

    // ---- For the drawing of a whole frame.
    static std::vector<Camera*> AllActive();  // in the order of drawing
    static void RefreshStage();
    void DrawAgain(const Rect& covered = {});  // without that part of the window
    void Refresh();            // gives back the memory of its picture: the next one is drawn anew
    ivec2 CountTiles() const;  // drawn anew in the last frame, and all

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void LightSubject() const;
    Eye GetEye() const;
    Rect GetArea() const;  // pixels in its target
    unsigned mask_ = ~0u;
    std::unique_ptr<View> view_;  // its picture, kept from frame to frame
    // Where it was last copied to. While nobody else draws there, what changed is enough.
    struct {
        const RenderTexture* to = nullptr;
        std::uint32_t changes = 0;
        Rect area;
    } copied_;
};

}  // namespace platform
