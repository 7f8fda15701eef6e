// A texture that holds what canvases show. Only what changed since the last time is drawn again.
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Math.h"
#include "platform/ui/draw/DrawList.h"

namespace platform {

class RenderTexture;
class Shader;

class Layer {
public:
    Layer();
    ~Layer();

    void Update(const std::vector<const DrawList*>& lists, ivec2 size);  // the lowest first
    const std::shared_ptr<RenderTexture>& GetTexture() const { return texture_; }
    int GetPixelsPainted() const { return pixelsPainted_; }
    static void FreeShaders();  // before the window closes

private:
    struct Tiles {  // of a grid over the texture
        ivec2 count{0};
        std::vector<char> marked;
        void Resize(ivec2 pixels);
        void Clear();
        void Mark(const Rect& pixels);
        std::vector<Rect> Rects(ivec2 pixels) const;  // that cover what is marked
    };
    void FindChanges(const DrawList& now);
    struct Part {  // of the stream: quads that are drawn at once
        std::size_t first, count;
        const Texture* texture;
        DrawList::Mask mask;
        int place;
    };
    std::vector<Part> Gather(const std::vector<Rect>& where);
    void Send();  // the stream, to the graphics card
    void DrawPart(const Part& part);
    void Paint(const std::vector<Rect>& where);

    std::shared_ptr<RenderTexture> texture_;
    DrawList drawn_, next_;
    Tiles changed_;
    std::vector<DrawList::Vertex> stream_;
    unsigned vertices_ = 0, indices_ = 0, array_ = 0;
    int indexedQuads_ = 0, pixelsPainted_ = 0;
    bool forgotten_ = true;
};

}  // namespace platform
