// A flat picture in the scene: an icon over a head, a poster, a screen that shows a RenderTexture.
//     <SpriteRenderer texture="icons/heart" size="0.2 0.2" facesCamera="true"/>
#pragma once
#include <memory>

#include "platform/render/Renderer.h"
#include "platform/render/Texture.h"

namespace platform {

class SpriteRenderer : public Renderer {
public:
    SpriteRenderer();

    std::shared_ptr<Texture> texture;
    vec2 size{0};           // metres; 0: 100 pixels are one metre
    Colour colour;          // multiplies it
    vec4 part{0, 0, 1, 1};  // left, top, width, height of the picture that is shown
    bool facesCamera = false;
    bool isOnTop = false;  // nothing hides it
    int order = 0;         // among see-through things: higher ones lie in front

    vec2 GetSize() const;
    Box GetBounds() const override;

private:
    std::uint64_t GetStamp() const override;
    bool IsOnTop() const override { return isOnTop; }
    void Fill(FlatBatch& batch, const Eye& eye) const override;
};

}  // namespace platform
