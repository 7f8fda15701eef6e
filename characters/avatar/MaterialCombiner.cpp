/*
 * Replaces the separate "_MainTex" pictures of the listed renderers by one square atlas.
 * PackMaterials, run from Start, walks the surfaces twice: the first walk collects the pictures,
 * keyed by texture so that a shared one is stored once, and the second points the materials at the
 * atlas. In between, Arrange is tried at smaller and smaller scales until it finds room, and Paint
 * copies the pictures to the places it chose.
 */
#include "characters/avatar/MaterialCombiner.h"

#include <map>

#include "platform/render/Material.h"
#include "platform/render/ModelRenderer.h"
#include "platform/render/Picture.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(MaterialCombiner, renderers, color, glossiness, metallic, textureSize)

namespace {

constexpr int gap = 2;  // pixels between two pictures, so that none shines into its neighbour

struct Piece {
    Picture picture;
    ivec2 at{0}, size{0};
};
using Pieces = std::map<std::shared_ptr<Texture>, Piece>;

// Shelf upon shelf, the highest pictures first. False if they don't fit.
bool Arrange(Pieces& pieces, float scale, int side) {
    std::vector<Piece*> highestFirst;
    for (auto& [texture, piece] : pieces) {
        // A strongly shrunk picture keeps at least one pixel each way, so it still has something
        // to copy.
        piece.size = glm::max(ivec2(vec2(piece.picture.GetSize()) * scale), ivec2(1));
        highestFirst.push_back(&piece);
    }
    std::ranges::stable_sort(highestFirst, std::greater{}, [](const Piece* piece) { return piece->size.y; });
    ivec2 at(0);
    int shelf = 0;
    for (Piece* piece : highestFirst) {
        // With side 1024 and pictures 512 wide, the first lies at x 0 and the second at 514. The
        // third would start at 1028, so it opens a new shelf.
        if (at.x + piece->size.x > side) at = {0, at.y + shelf + gap}, shelf = 0;
        if (piece->size.x > side || at.y + piece->size.y > side) return false;
        piece->at = at;
        at.x += piece->size.x + gap;
        shelf = std::max(shelf, piece->size.y);
    }
    return true;
}

Picture Paint(const Pieces& pieces, int side) {
    Picture atlas(ivec2(side), {1, 1, 1, 1});
    for (const auto& [texture, piece] : pieces) {
        const Picture scaled = piece.picture.Scaled(piece.size);
        for (int y = 0; y < piece.size.y; ++y)
            std::copy_n(&scaled.Pixels()[std::size_t(y * piece.size.x) * 4], piece.size.x * 4,
                        &atlas.Pixels()[std::size_t((piece.at.y + y) * side + piece.at.x) * 4]);
    }
    return atlas;
}

}  // namespace

void MaterialCombiner::Start() {
    PackMaterials();
}

void MaterialCombiner::PackMaterials() {
    const int side = int(textureSize);
    Pieces pieces;
    // Surfaces that already show the atlas are passed over, so packing again doesn't pack the
    // atlas into itself.
    const auto forEachSurface = [&](auto&& visit) {
        for (const Ref<ModelRenderer>& renderer : renderers)
            for (int i = 0; renderer && i < renderer->CountMaterials(); ++i)
                if (const auto picture = renderer->GetSharedMaterial(i).GetTexture("_MainTex"))
                    if (picture != atlas_) visit(*renderer, i, picture);
    };
    forEachSurface([&](ModelRenderer&, int, const std::shared_ptr<Texture>& picture) {
        if (!pieces.contains(picture)) pieces[picture].picture = picture->Read();
    });
    if (pieces.empty()) return;
    // One scale for all pictures: 1, then .9, then .81 and so on.
    float scale = 1;
    while (!Arrange(pieces, scale, side)) scale *= .9f;
    const auto atlas = std::make_shared<Texture>(Paint(pieces, side));

    forEachSurface([&](ModelRenderer& renderer, int surface, const std::shared_ptr<Texture>& picture) {
        const Piece& piece = pieces[picture];
        // A picture 512 wide at x 514 in an atlas of 1024 has size .5 and corner .502, so a tiling
        // of 1 becomes .5 and an offset of 0 becomes .502.
        const vec2 size = vec2(piece.size) / float(side), corner = vec2(piece.at) / float(side);
        Material& material = renderer.GetMaterial(surface);
        const vec2 tiling = material.GetTiling("_MainTex"), offset = material.GetOffset("_MainTex");
        material.SetTexture("_MainTex", atlas);
        material.SetTiling("_MainTex", tiling * size);
        material.SetOffset("_MainTex", offset * size + corner);
        material.SetColour("_Color", color);
        material.SetNumber("_Glossiness", glossiness);
        material.SetNumber("_Metallic", metallic);
    });
    // Set only after the second walk: until then atlas_ must name the earlier atlas, or surfaces
    // that show it would be visited without having a piece.
    atlas_ = atlas;
}
