// A texture that one draws into: a portrait, a screen in the room, a part of the interface.
//     auto portrait = std::make_shared<RenderTexture>(ivec2(256, 256));
//     camera.target = portrait;  camera.Draw();  Picture face = portrait->Read();
// Its rows run from bottom to top, as OpenGL draws them; sprites and images turn it by themselves.
#pragma once
#include "platform/render/Texture.h"

namespace platform {

class RenderTexture : public Texture {
public:
    explicit RenderTexture(ivec2 size);
    ~RenderTexture() override;

    void Bind();  // everything drawn from here on lands in it, over its whole size
    using Texture::Bind;
    void Clear(Colour colour = {0, 0, 0, 0});
    void Resize(ivec2 size);
    Picture Read() const override;
    // The two steps of Read(): only the first needs the graphics card, and the second takes longer.
    void ReadAsDrawn(Picture& into) const;  // which is as large
    static Picture Upright(Picture drawn);
    bool IsUpsideDown() const override { return true; }
    unsigned GetFramebuffer() const { return framebuffer_; }

private:
    void Make();
    void Free();
    unsigned framebuffer_ = 0;
};

}  // namespace platform
