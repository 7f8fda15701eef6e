// What stands in a .glb file: its JSON, its nodes, and its numbers by accessor. Models and clips are made
// from it.
//     const GlbFile glb(file);                       // a Resources::File; refuses a broken one with the
//     reason for (const GlbFile::Node& node : glb.nodes) ... const std::vector<float> points =
//     glb.Floats(accessor, 3);
#pragma once
#include <nlohmann/json_fwd.hpp>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

class GlbFile {
public:
    struct Node {
        std::string name;
        int parent = -1, mesh = -1, skin = -1;
        vec3 position{0}, scale{1};  // as seen from the parent
        quat turn{1, 0, 0, 0};
    };

    explicit GlbFile(const Resources::File& file);
    ~GlbFile();
    GlbFile(const GlbFile&) = delete;
    GlbFile& operator=(const GlbFile&) = delete;

    const nlohmann::json& Json() const { return *json_; }  // include <nlohmann/json.hpp> to look into it
    std::vector<Node> nodes;                               // a parent may stand after its children

    // All values of an accessor, one after the other; `width` is how many belong together (3 for a point).
    std::vector<float> Floats(int accessor, int width) const;  // normalised ones become 0 to 1
    std::vector<std::uint32_t> Wholes(int accessor, int width = 1) const;
    [[noreturn]] void Refuse(std::string_view reason) const;

private:
    struct View;
    View Find(int accessor, int width) const;

    const Resources::File& file_;
    std::string_view bytes_;  // belongs to the file
    std::unique_ptr<nlohmann::json> json_;
};

}  // namespace platform
