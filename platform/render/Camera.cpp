/*
 * Works out where things are in a camera's picture, and draws that picture into the window or a
 * texture. Enabled cameras stand in `active`, from which Main and AllActive choose. LightSubject
 * sets up the shared Stage around one camera's subject, and DrawAgain then draws with that Stage,
 * so RefreshStage or Draw has to come first. The picture is kept in `view_` between frames, and
 * `copied_` remembers where it went, so that an unchanged picture needn't be copied in full.
 */
#include "platform/render/Camera.h"

#include <epoxy/gl.h>

#include <glm/gtc/matrix_transform.hpp>

#include "platform/core/Time.h"
#include "platform/render/Eye.h"
#include "platform/render/Gpu.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "platform/render/Shader.h"
#include "platform/render/Shaders.h"
#include "platform/render/Stage.h"
#include "platform/render/View.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"

namespace platform {

COMPONENT(Camera, fieldOfView, height, nearest, farthest, order, layers, area, background, backgroundColour,
          filter, lights)

namespace {
// Holds plain pointers in the order of enabling. OnDisable takes them out again.
std::vector<Camera*> active;
}

Camera::Camera() = default;
Camera::~Camera() = default;

void Camera::Awake() {
    // An empty list leaves `mask_` alone, which is all layers unless SetLayers has changed it.
    if (!layers.empty()) mask_ = Layers::Mask(layers);
}

void Camera::OnEnable() {
    active.push_back(this);
}
void Camera::OnDisable() {
    std::erase(active, this);
    // A disabled camera keeps no picture; DrawAgain makes a new View when it needs one.
    view_.reset();
}

// Returns a sorted copy, so a caller may enable or disable cameras while walking through it. The
// stable sort keeps cameras of equal `order` in the order of enabling.
std::vector<Camera*> Camera::AllActive() {
    std::vector<Camera*> all = active;
    std::stable_sort(all.begin(), all.end(),
                     [](const Camera* a, const Camera* b) { return a->order < b->order; });
    return all;
}

// A tagged camera wins even if it draws into a texture; the fallback must draw into the window.
// Null if neither exists.
Camera* Camera::Main() {
    Camera* first = nullptr;
    for (Camera* camera : AllActive()) {
        if (camera->GetObject().tag == "MainCamera") return camera;
        if (!first && !camera->target) first = camera;
    }
    return first;
}

// ---- Where things are in the camera's picture

mat4 Camera::GetView() const {
    const SceneObject& object = GetObject();
    const vec3 from = object.GetPosition();
    return glm::lookAt(from, from + object.GetForward(), object.GetUp());
}

mat4 Camera::GetProjection() const {
    const vec2 size(GetPictureSize());
    const float aspect = size.x / std::max(size.y, 1.f);
    // With a height of 10 and a picture of 1600 by 900, this shows 10 metres from top to bottom
    // and about 17.8 across.
    if (height > 0)
        return glm::ortho(-height * aspect / 2, height * aspect / 2, -height / 2, height / 2, nearest,
                          farthest);
    // The shift is applied after the projection, so it moves the finished picture and doesn't tilt
    // the view. With `raises` at .2, a picture 900 pixels high moves up by 90. It has no effect
    // with `height` above 0.
    return glm::translate(mat4(1), {0, raises, 0}) *
           glm::perspective(glm::radians(std::clamp(fieldOfView, 1.f, 170.f)), aspect, nearest, farthest);
}

// Rounds the edges and not the size, so that areas side by side share an edge: split at .256, a
// target 100 wide gives 0 to 26 and 26 to 100.
Rect Camera::GetArea() const {
    const vec2 size(target ? target->GetSize() : Screen::Size());
    const vec2 from = glm::round(vec2(area.x, area.y) * size),
               to = glm::round(vec2(area.x + area.z, area.y + area.w) * size);
    return {from.x, from.y, to.x - from.x, to.y - from.y};
}

ivec2 Camera::GetPictureSize() const {
    const Rect rect = GetArea();
    // At least one pixel each way, so that an empty area can't lead to a picture without size.
    return glm::max(ivec2(int(rect.width), int(rect.height)), ivec2(1));
}

// The y axis is turned round, because clip space counts upwards and the window downwards. The
// third value is the distance along the forward axis, not a depth between 0 and 1; check it before
// using x and y, which mean nothing for a point behind the camera.
vec3 Camera::WorldToScreen(vec3 point) const {
    const vec4 clip = GetProjection() * GetView() * vec4(point, 1);
    const Rect rect = GetArea();
    // Keeps the division defined for a point in the plane of the camera.
    const float w = std::abs(clip.w) < 1e-6f ? 1e-6f : clip.w;
    const float distance = glm::dot(point - GetObject().GetPosition(), GetObject().GetForward());
    return {rect.x + (clip.x / w + 1) / 2 * rect.width, rect.y + (1 - clip.y / w) / 2 * rect.height,
            distance};
}

// The opposite of WorldToScreen. It takes the pixel back to the near and the far plane, which
// works with and without perspective. The ray therefore starts on the near plane, not at the
// camera.
Ray Camera::ScreenToRay(vec2 pixel) const {
    const Rect rect = GetArea();
    const vec2 place((pixel.x - rect.x) / rect.width * 2 - 1, 1 - (pixel.y - rect.y) / rect.height * 2);
    const mat4 back = glm::inverse(GetProjection() * GetView());
    const vec4 from = back * vec4(place, -1, 1), to = back * vec4(place, 1, 1);
    const vec3 start = vec3(from) / from.w;
    return {start, glm::normalize(vec3(to) / to.w - start)};
}

Eye Camera::GetEye() const {
    Eye eye;
    eye.view = GetView();
    eye.matrix = GetProjection() * eye.view;
    eye.place = GetObject().GetPosition();
    eye.forward = GetObject().GetForward();
    eye.size = GetPictureSize();
    return eye;
}

// ---- Drawing

void Camera::LightSubject() const {
    const SceneObject& object = GetObject();
    // The second point lies `subject` metres ahead, 8 by default.
    Stage::Get().Refresh(object.GetPosition(), object.GetPosition() + object.GetForward() * subject,
                         Shaders::Level().shadowSize);
}

// Does nothing when no camera is active.
void Camera::RefreshStage() {
    const Camera* main = Main();
    // Without a main camera, use one that draws into a texture.
    if (!main && !AllActive().empty()) main = AllActive().front();
    if (main) main->LightSubject();
}

void Camera::Draw() {
    if (!Gpu::IsReady()) return;
    (Main() ? Main() : this)->LightSubject();
    DrawAgain();
}

// The next DrawAgain finds no View and starts from nothing.
void Camera::Refresh() {
    view_.reset();
}

ivec2 Camera::CountTiles() const {
    return view_ ? ivec2(view_->GetTiles(), view_->GetAllTiles()) : ivec2(0);
}

void Camera::DrawAgain(const Rect& covered) {
    // Uses the Stage as it was last refreshed; nothing here refreshes it.
    const Stage& stage = Stage::Get();
    if (!view_) view_ = std::make_unique<View>();
    View::Look look;
    look.layers = mask_;
    look.hasSky = background == Background::Sky;
    // For Sky and Keep the plain colour is fully transparent.
    look.plain = background == Background::Plain ? backgroundColour : Colour{0, 0, 0, 0};
    look.showsInsides = showsInsides;
    if (lights) look.ownLight = Lighting::Below(*lights);
    const Rect rect = GetArea();
    // `covered` comes in pixels of the window, but the View counts from the corner of its own
    // area.
    view_->Draw(stage, GetEye(), look,
                {covered.x - rect.x, covered.y - rect.y, covered.width, covered.height});

    RenderTexture& to = target ? *target : Screen::Frame();
    // OpenGL counts rows from the bottom: in a target 900 high, an area from 0 to 300 starts at
    // row 600.
    const ivec2 from(int(rect.x), to.GetSize().y - int(rect.Bottom())), size = GetPictureSize();
    const bool isOpaque = look.hasSky || look.plain.a >= 1;
    // The last copy still stands if it went to the same target and area and the target's count of
    // changes is the same.
    const bool isThere = to.GetChanges() == copied_.changes && copied_.to == &to && copied_.area == rect;
    const bool isPlain = filter == CameraFilter::None && (isOpaque || background == Background::Plain);
    // Nothing has changed, so leave the texture as it is.
    if (target && isPlain && isThere && !view_->GetTiles()) return;
    // Forgotten until a plain copy succeeds, so a filtered or blended picture is never taken for
    // one that can be completed in parts.
    copied_ = {};
    if (isPlain) {
        to.Bind();
        view_->Finish(to.GetFramebuffer(), from, isThere);
        // The count is read after Finish, so that the camera's own copy doesn't look like somebody
        // else's drawing.
        copied_ = {&to, to.GetChanges(), rect};
        glViewport(from.x, from.y, size.x, size.y);
    } else {
        // Fetched before `to` is bound, so that the quad lands in `to` whatever GetPicture leaves
        // bound.
        const unsigned picture = view_->GetPicture();
        to.Bind();
        glViewport(from.x, from.y, size.x, size.y);
        const Shader& shader = Shaders::Get("piece.vert", "filter.frag", Join("FILTER ", int(filter)));
        if (shader.Use()) {
            glDisable(GL_DEPTH_TEST);
            // The factor GL_ONE expects colours already multiplied by their alpha. Other
            // backgrounds replace what was there.
            if (background == Background::Keep)
                glEnable(GL_BLEND), glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
            shader.Set("from", vec2(-1));
            shader.Set("to", vec2(1));
            // Wraps at 64, so 130 becomes 2: a float would lose its fine steps as the time grows.
            shader.Set("time", float(std::fmod(Time::Now(), 64)));
            shader.Set("size", vec2(size));
            shader.SetTexture("picture", GL_TEXTURE_2D, picture, 0);
            Gpu::DrawQuad();
            glDisable(GL_BLEND);
        }
    }
    // Outlines, and the sprites and lines that nothing may hide, are drawn only in the
    // window, not in textures.
    if (!target && view_->DrawOver(stage)) copied_ = {};
}

}  // namespace platform
