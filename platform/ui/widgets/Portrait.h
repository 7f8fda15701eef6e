// A face in a circle.      <Portrait picture="people/mia" width="92"/>     portrait->texture = camera.target;
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class Picture;
class Texture;

class Portrait : public Widget {
public:
    Portrait();
    ~Portrait() override;

    Look<std::shared_ptr<Picture>> picture{this};
    Look<std::shared_ptr<Texture>> texture{this};  // instead: one drawn in the game
    Look<std::string> icon{this, "person"};        // while there is no picture; a person is a silhouette
    Look<Tone> backing{this, Style::accentMid};

    static void Paint(Painter& painter, const Rect& box, const std::shared_ptr<Picture>& picture,
                      const std::shared_ptr<Texture>& texture, float alpha = 1,
                      Tone backing = Style::accentMid, std::string_view icon = "person");

protected:
    vec2 MeasureContent(vec2 room) override { return vec2(44); }
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
