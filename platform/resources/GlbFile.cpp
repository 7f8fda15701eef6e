/*
 * Splits a binary glTF file into its JSON and its block of numbers, and turns accessors into plain
 * vectors. The constructor fills `nodes` and links children to parents; later Floats and Wholes
 * let Find check an accessor and give its place, then read from there number by number. What
 * doesn't fit ends in Refuse, which throws with the file's path. The object refers to the caller's
 * File and its content, so both must outlive it.
 */
#include "platform/resources/GlbFile.h"

#include <cstring>
#include <nlohmann/json.hpp>

#include "platform/core/Text.h"

namespace platform {

struct GlbFile::View {  // the place of an accessor's values in the file
    const char* first;
    // `stride` counts the bytes from one value to the next, `width` the numbers in a value:
    // tightly packed VEC3s of Float have 12 and 3.
    std::size_t count, stride, width;
    int type;
    bool normalised;
};

namespace {

// The codes of `componentType`. Counting goes on from the last one given, so UnsignedShort is 5123
// and Float 5126.
enum Type { Byte = 5120, UnsignedByte, Short, UnsignedShort, UnsignedInt = 5125, Float };

std::size_t SizeOf(int type) {
    switch (type) {
        case Byte:
        case UnsignedByte:
            return 1;
        case Short:
        case UnsignedShort:
            return 2;
        case UnsignedInt:
        case Float:
            return 4;
        default:
            // Find refuses a size of 0, so the default in ReadNumber is left with Float alone.
            return 0;
    }
}

std::size_t WidthOf(std::string_view kind) {
    if (kind == "SCALAR") return 1;
    if (kind == "MAT4") return 16;
    // "VEC3" gives '3' - '0' = 3. Other kinds, such as MAT3, give 0 and are refused by Find.
    return kind.size() == 4 && kind.starts_with("VEC") ? std::size_t(kind[3] - '0') : 0;
}

template <class T>
T ReadAs(const char* from) {
    // Copied, because a number in the file needn't be aligned for T.
    T value;
    std::memcpy(&value, from, sizeof value);
    return value;
}

// A double holds all of these types exactly, even the largest UnsignedInt, so indices come through
// Wholes unchanged.
double ReadNumber(const char* from, int type) {
    switch (type) {
        case Byte:
            return ReadAs<std::int8_t>(from);
        case UnsignedByte:
            return ReadAs<std::uint8_t>(from);
        case Short:
            return ReadAs<std::int16_t>(from);
        case UnsignedShort:
            return ReadAs<std::uint16_t>(from);
        case UnsignedInt:
            return ReadAs<std::uint32_t>(from);
        default:
            return ReadAs<float>(from);
    }
}

double LargestOf(int type) {
    return type == Byte            ? 127
           : type == UnsignedByte  ? 255
           : type == Short         ? 32767
           : type == UnsignedShort ? 65535
                                   : 1;
}

// A missing key leaves `to` at its default. Too short a list makes at() throw, which the
// constructor turns into a refusal.
template <int Count, class Vector>
void ReadVector(const nlohmann::json& node, const char* key, Vector& to) {
    const auto found = node.find(key);
    if (found == node.end()) return;
    for (int i = 0; i < Count; ++i) to[i] = found->at(std::size_t(i)).get<float>();
}

}  // namespace

GlbFile::GlbFile(const Resources::File& file) : file_(file), json_(std::make_unique<nlohmann::json>()) {
    // The file has a header of 12 bytes, then pieces, each with its size, kind and content. The first piece
    // is the JSON, the second holds the numbers.
    const std::string_view all = file.content;
    if (all.size() < 20 || !all.starts_with("glTF")) Refuse("this is no .glb file");
    std::size_t at = 12;
    // Gives the content of the piece at `at` and moves on: a size of 100 read at 12 gives bytes 20
    // to 119 and leaves `at` at 120. With fewer than 8 bytes left the result is empty, so a file
    // without a second piece still loads.
    const auto next = [&] {
        if (all.size() - at < 8) return std::string_view();
        const std::size_t size = ReadAs<std::uint32_t>(all.data() + at);
        if (size > all.size() - at - 8) Refuse("the file is cut off");
        const std::string_view piece = all.substr(at + 8, size);
        at += 8 + size;
        return piece;
    };
    const std::string_view text = next();
    bytes_ = next();
    try {
        *json_ = nlohmann::json::parse(text);
        if (const auto list = json_->find("nodes"); list != json_->end()) {
            // Sized before the loop, since a child may stand after its parent and is written to by
            // index.
            nodes.resize(list->size());
            for (std::size_t i = 0; i < nodes.size(); ++i) {
                const nlohmann::json& from = list->at(i);
                Node& node = nodes[i];
                node.name = from.value("name", "");
                node.mesh = from.value("mesh", -1);
                node.skin = from.value("skin", -1);
                ReadVector<3>(from, "translation", node.position);
                ReadVector<3>(from, "scale", node.scale);
                vec4 turn(0, 0, 0, 1);
                ReadVector<4>(from, "rotation", turn);
                // The file puts w last, quat takes it first. Without a rotation, w = 1 means no
                // turn.
                node.turn = quat(turn.w, turn.x, turn.y, turn.z);
                if (const auto children = from.find("children"); children != from.end())
                    for (const nlohmann::json& child : *children)
                        nodes.at(child.get<std::size_t>()).parent = int(i);
            }
        }
    } catch (const std::exception& error) {
        Refuse(error.what());
    }
    // Climbing from parent to parent must come to an end. Without a loop a chain has fewer steps
    // than there are nodes, so more steps prove a loop.
    for (const Node& node : nodes) {
        std::size_t steps = 0;
        for (const Node* at = &node; at->parent >= 0; at = &nodes[std::size_t(at->parent)])
            if (++steps > nodes.size()) Refuse(Join("the node \"", node.name, "\" is its own parent"));
    }
}

// Defined here because deleting `json_` needs the complete type, which the header only declares.
GlbFile::~GlbFile() = default;

void GlbFile::Refuse(std::string_view reason) const {
    file_.Refuse(reason);
}

GlbFile::View GlbFile::Find(int accessor, int width) const {
    try {
        const nlohmann::json& from = json_->at("accessors").at(std::size_t(accessor));
        const nlohmann::json& view = json_->at("bufferViews").at(from.at("bufferView").get<std::size_t>());
        View found;
        found.type = from.at("componentType").get<int>();
        found.count = from.at("count").get<std::size_t>();
        found.width = WidthOf(from.at("type").get_ref<const std::string&>());
        found.normalised = from.value("normalized", false);
        const std::size_t size = SizeOf(found.type) * found.width;
        found.stride = view.value("byteStride", size);
        const std::size_t offset =
            view.value("byteOffset", std::size_t(0)) + from.value("byteOffset", std::size_t(0));
        if (size == 0 || found.width != std::size_t(width))
            Refuse(Join("accessor ", accessor, " doesn't hold ", width, " numbers at a time"));
        // The last value needs its own size, not a whole stride. With size 12, stride 16 and count
        // 3, 44 bytes must follow the offset: (44 - 12) / 16 = 2 passes, while 43 bytes give 1 and
        // are refused. Dividing keeps a huge count from overflowing a product.
        if (offset > bytes_.size() ||
            (found.count &&
             (bytes_.size() - offset < size ||
              (bytes_.size() - offset - size) / std::max<std::size_t>(found.stride, 1) < found.count - 1)))
            Refuse(Join("accessor ", accessor, " reaches beyond the end of the file"));
        found.first = bytes_.data() + offset;
        return found;
    } catch (const nlohmann::json::exception& error) {
        // The refusals above aren't JSON exceptions, so they pass this catch with their own text.
        Refuse(Join("accessor ", accessor, ": ", error.what()));
    }
}

std::vector<float> GlbFile::Floats(int accessor, int width) const {
    const View view = Find(accessor, width);
    std::vector<float> values(view.count * view.width);
    const std::size_t size = SizeOf(view.type);
    const double unit = view.normalised ? 1 / LargestOf(view.type) : 1;
    float* to = values.data();
    // Signed types reach one step further below zero: a normalised Byte of -128 would give -1.008
    // and is raised to -1.
    for (std::size_t i = 0; i < view.count; ++i)
        for (std::size_t k = 0; k < view.width; ++k)
            *to++ = float(std::max(ReadNumber(view.first + i * view.stride + k * size, view.type) * unit,
                                   view.normalised ? -1. : -1e30));
    return values;
}

std::vector<std::uint32_t> GlbFile::Wholes(int accessor, int width) const {
    const View view = Find(accessor, width);
    std::vector<std::uint32_t> values(view.count * view.width);
    const std::size_t size = SizeOf(view.type);
    std::uint32_t* to = values.data();
    for (std::size_t i = 0; i < view.count; ++i)
        for (std::size_t k = 0; k < view.width; ++k)
            *to++ = std::uint32_t(ReadNumber(view.first + i * view.stride + k * size, view.type));
    return values;
}

}  // namespace platform
