// Puts the pictures on a group of things together into one, so that drawing them changes textures less often.
//     <MaterialCombiner renderers="Poster1,Poster2" textureSize="TEX_1024x1024"/>
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class ModelRenderer;
class Texture;
}  // namespace platform

class MaterialCombiner : public platform::Component {
public:
    ENUM_IN_CLASS(TextureSize, int, TEX_32x32 = 32, TEX_64x64 = 64, TEX_128x128 = 128, TEX_256x256 = 256,
                  TEX_512x512 = 512, TEX_1024x1024 = 1024, TEX_2048x2048 = 2048, TEX_4096x4096 = 4096)
    void PackMaterials();

    std::vector<platform::Ref<platform::ModelRenderer>> renderers;
    platform::Colour color;
    float glossiness = 0, metallic = 0;
    TextureSize textureSize = TextureSize::TEX_1024x1024;  // the most it may have on a side
    void Start() override;

private:
    std::shared_ptr<platform::Texture> atlas_;
};
