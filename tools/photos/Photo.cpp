/*
 * Aims a camera at a box and saves what it sees as a PNG. Aim has to come before Take, which draws
 * from wherever the camera stands.
 */
#include "tools/photos/Photo.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

static constexpr ivec2 drawnSize{1280, 1280};  // much larger than the finished picture, for smooth edges

void Photo::Aim(Camera& camera, const Box& bounds) {
    const vec3 size = bounds.Size();
    // A thing counts as flat below a quarter of its shorter side: .2 high on a base of 1 by 1
    // does, and is seen from higher up.
    const bool liesFlat = size.y < .25f * std::min(size.x, size.z);
    Aim(camera, bounds, vec3(.45f, liesFlat ? 1.1f : .35f, 1));
}
void Photo::Aim(Camera& camera, const Box& bounds, vec3 from) {
    // Only the direction of `from` matters, so it must not be zero; the distance is 2.6 times the
    // box's diagonal.
    camera.GetObject().SetPosition(bounds.Centre() +
                                   glm::normalize(from) * glm::length(bounds.Size()) * 2.6f);
    camera.GetObject().LookAt(bounds.Centre());
}

void Photo::Take(Camera& camera, const std::string& picture, ivec2 size) {
    camera.target = std::make_shared<RenderTexture>(drawnSize);
    camera.Refresh();
    camera.Draw();
    const auto file = Files::Assets() / (picture + ".png");
    if (!Files::MakeFolder(file.parent_path()) ||
        !Files::Write(file, camera.target->Read().Framed(size).ToPng()))
        LogError(Files::Problem());
}
