/*
 * Joins a camera to the sprite beside it through a texture that both share.
 */
#include "platform/render/CameraPicture.h"

#include "platform/core/Log.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(CameraPicture, camera, size)

void CameraPicture::Start() {
    SpriteRenderer* sprite = GetObject().GetComponent<SpriteRenderer>();
    if (!sprite || !camera) return LogError(Path(), ": needs a SpriteRenderer beside it and a camera");
    // Replaces the camera's earlier target. At least one pixel each way, even if `size` is 0.
    camera->target = std::make_shared<RenderTexture>(glm::max(ivec2(size), ivec2(1)));
    sprite->texture = camera->target;
}

}  // namespace platform
