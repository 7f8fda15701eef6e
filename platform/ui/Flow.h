// Where the children of a widget go, by its layout, gaps, alignment and their wishes.
#pragma once
#include <vector>

#include "platform/ui/Widget.h"

namespace platform {

class Flow {
public:
    // `room` is what lies inside the widget's padding; a side may be endless: then only the size counts.
    Flow(const Widget& widget, vec2 room);

    vec2 size{0};  // what the children take together
    struct Item {
        Widget* widget;
        Rect box;  // from the upper left corner of the room, without its margin
    };
    std::vector<Item> items;

private:
    void LineUp(const Widget& widget, vec2 room, int along);
    float Squeeze(float beyond, vec2 room);
    void FillGrid(const Widget& widget, vec2 room);
    void PutAtAnchors(const Widget& widget, vec2 room);
};

}  // namespace platform
