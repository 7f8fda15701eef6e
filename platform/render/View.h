// The picture of one camera, kept from frame to frame: only tiles in which something changed are drawn again.
#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <vector>

#include "platform/core/Math.h"
#include "platform/render/Eye.h"
#include "platform/render/FlatBatch.h"
#include "platform/render/Lighting.h"
#include "platform/render/Solid.h"

namespace platform {

class Shader;
class Stage;
struct QualityLevel;
struct ShadowTaps;

class View {
public:
    View();
    ~View();

    struct Look {
        std::uint32_t layers = ~0u;
        bool hasSky = true;
        Colour plain{0, 0, 0, 0};          // the background if it has no sky
        bool showsInsides = false;         // both sides of every face
        std::optional<Lighting> ownLight;  // instead of the scene's
        friend bool operator==(const Look&, const Look&) = default;
    };
    // Tiles that are wholly `covered` (pixels from the upper left) wait until they can be seen.
    void Draw(const Stage& stage, const Eye& eye, const Look& look, const Rect& covered = {});
    // Puts it into a larger picture, there from `from` on, with smooth edges. Only what the last Draw
    // changed, if the rest is there already.
    void Finish(unsigned framebuffer, ivec2 from, bool onlyChanged) const;
    unsigned GetPicture();  // finished, as a texture; colours are multiplied by alpha
    // Outlines and what nothing hides, over the picture that is bound. False if there is none.
    bool DrawOver(const Stage& stage);

    int GetTiles() const { return int(changed_.size()); }
    int GetAllTiles() const { return tiles_.x * tiles_.y; }

private:
    struct Target {
        unsigned framebuffer = 0, colour = 0, depth = 0;
        int samples = 0;
    };
    struct Item {
        const Solid* solid;
        float distance;
        std::size_t firstRun, endRun;  // of `runs_`
        bool isFine;                   // many small triangles
    };
    static void Make(Target& target, ivec2 size, int samples);
    static void AddDepth(Target& target, ivec2 size);
    static void Free(Target& target);
    void Prepare(ivec2 size, const QualityLevel& level);
    void FindChangedTiles(const Stage& stage);
    void Mark(vec3 centre, float radius);
    void LeaveOut(const Rect& covered);
    bool IsTouched(const Box& box) const;  // by a changed tile
    void Add(const Solid& solid);
    std::span<const Solid::Run> RunsOf(const Item& item) const;
    bool ToTiles(const Box& box, ivec2& from, ivec2& to) const;
    void DrawTiles(const Shader& shader, float depth) const;
    void DrawBackground();
    void DrawInsides(const Stage& stage);
    void DrawSolids(const Stage& stage);
    void DrawDepths() const;
    bool IsFar(const Solid& solid) const;
    Solid::Run AsSeen(const Solid& solid, const Solid::Run& run) const;
    void DrawRun(const Shader& shader, const Solid::Run& run) const;
    void DrawSeeThrough(const Stage& stage);
    void DrawFlats(const Stage& stage);
    bool DrawOutlines(const Stage& stage);
    ShadowTaps Taps() const;
    const Shader& UseSolidShader(const Stage& stage, const Solid& solid, bool pictures, bool seeThrough);

    Eye eye_;
    Look look_;
    Lighting lighting_;
    const QualityLevel* level_ = nullptr;
    bool drawnBefore_ = false;
    bool isHasty_ = false, glides_ = false;  // the camera moves, and that slowly
    std::uint64_t seenChange_ = 0;

    Target drawn_, finished_, mask_;
    ivec2 size_{0}, tiles_{0};
    ivec2 drawnSize_{0};  // smaller while the camera moves
    std::vector<bool> marked_, waiting_;
    vec2 zoom_{1};
    bool isFlat_ = false;
    std::vector<glm::u8vec2> changed_;
    ivec2 changedFrom_{0}, changedTo_{0};
    unsigned tileArray_ = 0, tileBuffer_ = 0;
    std::vector<Item> order_;
    std::vector<Solid::Run> runs_;  // that lie in the picture
    FlatBatch flats_, over_;
};

}  // namespace platform
