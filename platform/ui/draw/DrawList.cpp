#include "platform/ui/draw/DrawList.h"

#include "platform/render/Picture.h"
#include "platform/render/Texture.h"

namespace platform {

void DrawList::Clear() {
    vertices_.clear();
    runs_.clear();
}

void DrawList::Begin(const void* owner, const std::shared_ptr<const Texture>& texture, const Mask& mask) {
    if (!runs_.empty()) {
        const Run& last = runs_.back();
        if (last.owner == owner && last.texture == texture && last.mask == mask) return;
        if (last.count == 0) runs_.pop_back();
    }
    runs_.push_back({owner, texture, mask, texture ? texture->GetChanges() : 0, CountQuads(), 0, {}});
}

void DrawList::Add(const Vertex (&corners)[4]) {
    Run& run = runs_.back();
    vec2 low = corners[0].position, high = low;
    for (const Vertex& corner : corners) {
        low = glm::min(low, corner.position);
        high = glm::max(high, corner.position);
    }
    if (run.count > 0) {
        low = glm::min(low, vec2(run.bounds.x, run.bounds.y));
        high = glm::max(high, vec2(run.bounds.Right(), run.bounds.Bottom()));
    }
    run.bounds = {low.x, low.y, high.x - low.x, high.y - low.y};
    ++run.count;
    vertices_.insert(vertices_.end(), corners, corners + 4);
}

void DrawList::Append(const std::vector<const DrawList*>& lists) {
    std::size_t count = vertices_.size();
    for (const DrawList* list : lists) count += list->vertices_.size();
    vertices_.reserve(count);
    for (const DrawList* list : lists) {
        const int first = CountQuads();
        vertices_.insert(vertices_.end(), list->vertices_.begin(), list->vertices_.end());
        for (const Run& run : list->runs_) {
            if (run.count == 0) continue;
            runs_.push_back(run);
            runs_.back().first += first;
        }
    }
}

}  // namespace platform
