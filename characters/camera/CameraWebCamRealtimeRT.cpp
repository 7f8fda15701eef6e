#include "characters/camera/CameraWebCamRealtimeRT.h"

#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"

using namespace platform;

COMPONENT(CameraWebCamRealtimeRT)

Ref<Camera> CameraWebCamRealtimeRT::eyeOnAir;

namespace {
constexpr ivec2 largestStill(768, 384);
}  // namespace

void CameraWebCamRealtimeRT::Awake() {
    // Keep this camera off at first. `Webcam` switches it on when the window should show its picture.
    if (Camera* own = GetObject().GetComponent<Camera>()) own->SetEnabled(false);
}

void CameraWebCamRealtimeRT::Setup() {
    GetObject().SetActive(true);
    if (childCam) return;
    rendertext = std::make_shared<RenderTexture>(largestStill);
    Camera& made = GetObject().AddChild("WebcamEye").AddComponent<Camera>();
    made.SetEnabled(false);  // Film() switches it on; stills are drawn one by one
    if (const Camera* own = GetObject().GetComponent<Camera>()) {
        made.fieldOfView = own->fieldOfView;
        made.nearest = own->nearest;
        made.farthest = own->farthest;
        made.SetLayers(own->GetLayers());
        made.lights = own->lights;
    }
    // Videos show no signs over people's heads.
    made.SetLayers(made.GetLayers() & ~Layers::Mask(Layers::Named("Signs")));
    made.target = rendertext;
    childCam = made;
}

Routine CameraWebCamRealtimeRT::CaptureCamIntoSprite(Ref<Image> targetImage) {
    if (!childCam) co_return;
    childCam->Refresh();  // draw all of a still anew, because its flaws would be seen for long
    childCam->Draw();
    const Picture whole = rendertext->Read();
    const vec2 size = vec2(whole.GetSize()), part = size * closeUp;
    auto picture = std::make_shared<Picture>(whole.Cut(ivec2((size.x - part.x) / 2, 0), ivec2(part)));
    if (int(part.x) > largestStill.x) *picture = picture->Scaled(largestStill);
    co_await NextFrame();
    if (targetImage) targetImage->picture = picture;
}

std::shared_ptr<RenderTexture> CameraWebCamRealtimeRT::Film(ivec2 size) {
    rendertext->Resize(glm::max(size, ivec2(1)));
    childCam->isOnlyWatched = true;
    childCam->SetEnabled(true);
    eyeOnAir = childCam;
    return rendertext;
}

void CameraWebCamRealtimeRT::Release() {
    GetObject().SetActive(false);
}
void CameraWebCamRealtimeRT::DestroyChildCam() {
    if (childCam) childCam->GetObject().Destroy();
    childCam = nullptr;
}
