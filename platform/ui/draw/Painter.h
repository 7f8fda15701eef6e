// What a widget draws with, in design pixels from its own upper left corner.
//     painter.Shadow(box, 18, Style::rest);
//     painter.Box(box, 18, Style::white);
//     painter.Icon("lock", box.Centre(), 20, Style::dim);
#pragma once
#include <memory>
#include <string_view>

#include "platform/core/Math.h"
#include "platform/ui/Length.h"
#include "platform/ui/Style.h"
#include "platform/ui/draw/DrawList.h"

namespace platform {

class Picture;
class TextBlock;
class Texture;
struct CornerMark;

enum class PictureFit { Stretch, Cover, Contain };

class Painter {
public:
    Painter(DrawList* list, float scale, vec2 size);  // without a list it draws nothing, but keeps its state

    // ---- Shapes.
    void Box(const Rect& box, const Corners& corners, Tone fill) { Box(box, corners, fill, fill); }
    void Box(const Rect& box, const Corners& corners, Tone top, Tone bottom);
    void Ring(const Rect& box, const Corners& corners, float width, Tone tone);  // inside the edge of the box
    void Shadow(const Rect& box, const Corners& corners, const Style::Shadow& shadow);
    void Disc(vec2 centre, float radius, Tone tone);
    // A part of a disc or ring, clockwise from the top; turns from 0 to 1.
    void Pie(vec2 centre, float innerRadius, float outerRadius, float from, float to, Tone tone);
    void Line(vec2 from, vec2 to, float width, Tone tone);

    // ---- Pictures.
    void Picture(const std::shared_ptr<platform::Picture>& picture, const Rect& box, const Corners& corners,
                 PictureFit fit = PictureFit::Cover, Tone tint = Style::white);
    // One that is drawn in the game: a portrait, a camera. `part` is what of it is shown, 0 to 1.
    void Picture(const std::shared_ptr<const Texture>& texture, const Rect& box, const Corners& corners,
                 const Rect& part = {0, 0, 1, 1}, Tone tint = Style::white);
    // Corners keep their size, edges and middle stretch. `edges` are pixels of the picture.
    void Sliced(const std::shared_ptr<platform::Picture>& picture, const Rect& box, const Sides& edges,
                Tone tint);

    // ---- Signs and texts. A name is that of a glyph, of a thing in Icons.h, or an emoji itself.
    void Icon(std::string_view name, vec2 centre, float size, Tone tone = Style::ink, float line = 0);
    void Text(const TextBlock& text, vec2 at, Tone tone);                  // from its upper left corner
    void TextInMiddle(const TextBlock& text, const Rect& box, Tone tone);  // of the height; at the left
    void TextInCentre(const TextBlock& text, const Rect& box, Tone tone);

    // ---- State; Widget's painting keeps it.
    struct State {
        glm::mat2 turn{1};  // and scale
        vec2 origin{0};     // pixels
        Rect clip;          // pixels
        float alpha = 1;
        Accent accent = Accent::Gaming;
        bool isPlain = true;  // neither turned nor scaled: edges lie on whole pixels
        bool isGrey = false;
        DrawList::Mask mask;
        float sector = 1;  // only that part around `sectorCentre`, clockwise from the top
        vec2 sectorCentre{0};
    };
    State state;
    void Enter(vec2 place, vec2 offset, vec2 size, vec2 pivot, float scale, float degrees);
    void Shift(vec2 by);  // what follows, children too, lies there
    void Clip(const Rect& box);
    void ClipRound(const Rect& box, float radius);  // the innermost one counts
    void ClipToSector(vec2 centre, float turns);
    bool IsClippedAway(const Rect& box) const;
    void SetOwner(const void* owner) { owner_ = owner; }
    float GetScale() const { return scale_; }  // real pixels for each design pixel
    Rect ToPixels(const Rect& box) const;      // what encloses it on the screen

private:
    struct Corner4 {
        const CornerMark* marks[4];  // from the upper left one clockwise
    };
    struct Source {  // which part of a texture lies on the whole box, in texels or 0 to 1
        vec2 from{0}, to{0};
    };
    Rect Snapped(const Rect& box) const;  // in pixels, before turning
    void Patch(const Rect& pixels, const Corner4& corners, vec2 extent, Colour top, Colour bottom,
               const Source& source, bool isHollow);
    void Plain(const Rect& pixels, Colour top, Colour bottom, const Source& source, vec2 markFrom,
               vec2 markTo);
    void Quad(const vec2 (&at)[4], const vec2 (&picture)[4], const vec2 (&mark)[4],
              const Colour (&colours)[4]);
    void AddSector(const DrawList::Vertex (&corners)[4]);
    void Put(const struct Sprite& sprite, vec2 corner, vec2 size, Colour colour);
    Colour Real(Tone tone) const;
    Source White() const;
    void Fill(const Rect& box, const Corners& corners, Tone top, Tone bottom, const Source& source);

    DrawList* list_;
    float scale_;
    const void* owner_ = nullptr;
    std::shared_ptr<const Texture> texture_;
};

}  // namespace platform
