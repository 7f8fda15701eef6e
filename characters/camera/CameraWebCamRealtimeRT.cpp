#include "characters/camera/CameraWebCamRealtimeRT.h"

#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"

using namespace platform;

COMPONENT(CameraWebCamRealtimeRT)

namespace {
constexpr ivec2 still(512, 256);
constexpr int largeWindow = 900;  // shows the film at twice that size
}  // namespace

void CameraWebCamRealtimeRT::Awake() {
    if (Camera* own = GetObject().GetComponent<Camera>()) own->SetEnabled(false);  // never in the window
}

void CameraWebCamRealtimeRT::Setup() {
    GetObject().SetActive(true);
    if (childCam) return;
    rendertext = std::make_shared<RenderTexture>(Screen::Size().y < largeWindow ? still : 2 * still);
    Camera& made = GetObject().AddChild("WebcamEye").AddComponent<Camera>();
    made.SetEnabled(false);  // it draws when it is asked to
    if (const Camera* own = GetObject().GetComponent<Camera>()) {
        made.fieldOfView = own->fieldOfView;
        made.nearest = own->nearest;
        made.farthest = own->farthest;
        made.SetLayers(own->GetLayers());
        made.lights = own->lights;
    }
    made.target = rendertext;
    childCam = made;
}

Routine CameraWebCamRealtimeRT::CaptureCamIntoSprite(Ref<Image> targetImage) {
    if (!childCam) co_return;
    childCam->Refresh();  // a still is looked at for longer than a frame of a moving camera
    childCam->Draw();
    const auto picture = std::make_shared<Picture>(rendertext->Read().Scaled(still));
    co_await NextFrame();
    if (targetImage) targetImage->picture = picture;
}

std::shared_ptr<RenderTexture> CameraWebCamRealtimeRT::Film() {
    childCam->isOnlyWatched = true;
    childCam->SetEnabled(true);
    return rendertext;
}

void CameraWebCamRealtimeRT::Release() {
    GetObject().SetActive(false);
}
void CameraWebCamRealtimeRT::DestroyChildCam() {
    if (childCam) childCam->GetObject().Destroy();
    childCam = nullptr;
}
