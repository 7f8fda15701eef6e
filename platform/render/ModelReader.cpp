#include "platform/render/ModelReader.h"

#include <nlohmann/json.hpp>

#include "platform/core/Log.h"
#include "platform/core/Math.h"
#include "platform/render/Material.h"
#include "platform/render/Mesh.h"
#include "platform/render/Model.h"
#include "platform/resources/GlbFile.h"

namespace platform {

namespace {

using nlohmann::json;

class Reader {
public:
    explicit Reader(const Resources::File& file)
        : file_(file), glb_(file), model_(std::make_shared<Model>()) {}

    std::shared_ptr<Model> Read() {
        try {
            model_->mesh = std::make_unique<Mesh>();
            ReadMaterials();
            ReadJoints();
            ReadNodes();
            Finish();
        } catch (const json::exception& error) {
            file_.Refuse(error.what());
        } catch (const std::out_of_range&) {
            file_.Refuse("it names something that isn't in it");
        }
        return model_;
    }

private:
    static const json& Section(const json& in, const char* name) {
        static const json none;
        const auto found = in.find(name);
        return found == in.end() ? none : *found;
    }

    void ReadMaterials() {
        for (const json& from : Section(glb_.Json(), "materials"))
            model_->materials.push_back(ReadMaterial(from));
        if (model_->materials.empty()) model_->materials.push_back(std::make_shared<Material>("plain"));
        if (model_->materials.size() > Mesh::mostMaterials)
            file_.Refuse(Join("it has more than ", Mesh::mostMaterials, " materials"));
    }

    std::shared_ptr<Material> ReadMaterial(const json& from) {
        auto material = std::make_shared<Material>(from.value("name", ""));
        const json& extras = Section(from, "extras");
        const json& surface = Section(from, "pbrMetallicRoughness");
        const std::vector<float> base = surface.value("baseColorFactor", std::vector<float>{1, 1, 1, 1});
        material->tint = extras.is_object() ? extras.value("tint", 0) : 0;
        Colour colour;
        if (const std::string hex = extras.is_object() ? extras.value("colour", "") : ""; !hex.empty())
            colour = Colour::FromHex(hex);
        static constexpr const char* names[] = {"_Color", "_Color", "_Color2", "_Color3", "_Color4"};
        const int tint = std::clamp(material->tint, 0, 4);
        if (tint > 1) material->SetColour("_Color", Colour{1, 1, 1, base.at(3)});
        material->SetColour(names[tint], colour.WithAlpha(tint > 1 ? 1 : base.at(3)));
        material->SetNumber("_Mode", from.value("alphaMode", "OPAQUE") == "BLEND" ? 1.f : 0.f);
        // Reduce the gloss, because surfaces of medium roughness should look matt in our light.
        material->SetNumber("_Glossiness",
                            std::clamp(1 - 1.3f * surface.value("roughnessFactor", 1.f), 0.f, 1.f));
        material->SetNumber("_Metallic", surface.value("metallicFactor", 0.f));
        material->SetNumber("_Grain", extras.is_object() ? extras.value("grain", 0.f) : 0.f);
        if (const auto glow = from.find("emissiveFactor"); glow != from.end()) {
            const vec3 light(glow->at(0).get<float>(), glow->at(1).get<float>(), glow->at(2).get<float>());
            const vec3 seen = glm::pow(light, vec3(1 / 2.2f));
            material->SetColour("_EmissionColor", {seen.x, seen.y, seen.z});
        }
        return material;
    }

    void ReadJoints() {
        const json& skins = Section(glb_.Json(), "skins");
        if (skins.empty()) return;
        const json& skin = skins.at(0);
        for (const json& node : skin.at("joints"))
            model_->joints.push_back({glb_.nodes.at(node.get<std::size_t>()).name});
        if (model_->joints.size() > Mesh::mostPlaces)
            file_.Refuse(Join("it has more than ", Mesh::mostPlaces, " joints"));
        if (const auto inverse = skin.find("inverseBindMatrices"); inverse != skin.end()) {
            const std::vector<float> numbers = glb_.Floats(inverse->get<int>(), 16);
            for (std::size_t i = 0; i < model_->joints.size(); ++i)
                for (int k = 0; k < 16; ++k)
                    model_->joints[i].inverseBind[k / 4][k % 4] = numbers.at(i * 16 + std::size_t(k));
        }
    }

    // Reads the nodes, parents first. Joints are left out, because `ReadJoints` has already read them.
    void ReadNodes() {
        const std::vector<GlbFile::Node>& all = glb_.nodes;
        std::vector<int> placeOf(all.size(), -1), waiting;
        std::vector<bool> isJoint(all.size(), false);
        for (const json& skin : Section(glb_.Json(), "skins"))
            for (const json& node : skin.at("joints")) isJoint.at(node.get<std::size_t>()) = true;
        for (std::size_t i = 0; i < all.size(); ++i)
            if (all[i].parent < 0) waiting.push_back(int(i));
        for (std::size_t w = 0; w < waiting.size(); ++w) {
            const std::size_t i = std::size_t(waiting[w]);
            for (std::size_t child = 0; child < all.size(); ++child)
                if (all[child].parent == int(i)) waiting.push_back(int(child));
            if (isJoint[i]) continue;
            const GlbFile::Node& from = all[i];
            Model::Node node{from.name, from.parent < 0 ? -1 : placeOf[std::size_t(from.parent)]};
            node.position = from.position, node.scale = from.scale, node.turn = from.turn;
            const json& extras = Section(glb_.Json().at("nodes").at(i), "extras");
            if (extras.is_object() && extras.contains("hides"))
                node.hides = extras.at("hides").get<std::vector<std::string>>();
            placeOf[i] = int(model_->nodes.size());
            node.hasTriangles = from.mesh >= 0;
            model_->nodes.push_back(node);
            if (from.mesh >= 0)
                ReadTriangles(glb_.Json().at("meshes").at(std::size_t(from.mesh)), placeOf[i]);
        }
        if (model_->nodes.size() > Mesh::mostPlaces)
            file_.Refuse(Join("it has more than ", Mesh::mostPlaces, " nodes"));
    }

    void ReadTriangles(const json& mesh, int node) {
        const json& names = Section(Section(mesh, "extras"), "targetNames");
        for (const json& primitive : mesh.at("primitives")) {
            if (primitive.value("mode", 4) != 4) file_.Refuse("it holds something else than triangles");
            const json& values = primitive.at("attributes");
            const std::vector<float> points = glb_.Floats(values.at("POSITION").get<int>(), 3);
            const std::vector<float> normals = glb_.Floats(values.at("NORMAL").get<int>(), 3);
            const std::size_t count = points.size() / 3;
            std::vector<float> colours, pictures;
            if (values.contains("COLOR_0")) colours = ReadColours(values.at("COLOR_0").get<int>());
            if (values.contains("TEXCOORD_0")) pictures = glb_.Floats(values.at("TEXCOORD_0").get<int>(), 2);
            Mesh& to = *model_->mesh;
            const std::uint32_t first = std::uint32_t(to.vertices.size());
            const int material = primitive.value("material", 0);
            if (std::size_t(material) >= model_->materials.size()) throw std::out_of_range("material");
            for (std::size_t i = 0; i < count; ++i) {
                Mesh::Vertex vertex{};
                for (int k = 0; k < 3; ++k) {
                    vertex.position[k] = points[i * 3 + std::size_t(k)];
                    vertex.normal[k] = normals.at(i * 3 + std::size_t(k));
                }
                for (std::size_t k = 0; k < 4; ++k)
                    vertex.colour[k] =
                        colours.empty()
                            ? 255
                            : std::uint8_t(std::clamp(colours.at(i * 4 + k), 0.f, 1.f) * 255 + .5f);
                vertex.material = std::uint8_t(material);
                vertex.node = std::uint8_t(node);
                to.vertices.push_back(vertex);
            }
            if (!pictures.empty() || !to.places.empty()) {
                to.places.resize(first, vec2(0));
                for (std::size_t i = 0; i < count; ++i)
                    to.places.push_back(pictures.empty() ? vec2(0)
                                                         : vec2(pictures.at(i * 2), pictures.at(i * 2 + 1)));
            }
            if (!model_->joints.empty()) ReadHolds(values, count);
            ReadIndices(primitive, first, count, node, material);
            ReadMorphs(primitive, names, first, count);
        }
    }

    std::vector<float> ReadColours(int accessor) {
        const std::string kind =
            glb_.Json().at("accessors").at(std::size_t(accessor)).at("type").get<std::string>();
        if (kind == "VEC4") return glb_.Floats(accessor, 4);
        const std::vector<float> three = glb_.Floats(accessor, 3);
        std::vector<float> four;
        for (std::size_t i = 0; i + 2 < three.size(); i += 3)
            four.insert(four.end(), {three[i], three[i + 1], three[i + 2], 1.f});
        return four;
    }

    void ReadHolds(const json& values, std::size_t count) {
        std::vector<std::uint32_t> joints;
        std::vector<float> weights;
        if (values.contains("JOINTS_0")) {
            joints = glb_.Wholes(values.at("JOINTS_0").get<int>(), 4);
            weights = glb_.Floats(values.at("WEIGHTS_0").get<int>(), 4);
        }
        for (std::size_t i = 0; i < count; ++i) {
            Mesh::Hold hold{{0, 0, 0, 0}, {255, 0, 0, 0}};
            if (!joints.empty()) {
                int rest = 255;  // the weights add up to exactly one
                std::size_t strongest = 0;
                for (std::size_t k = 0; k < 4; ++k) {
                    if (joints.at(i * 4 + k) >= model_->joints.size()) throw std::out_of_range("joint");
                    hold.joints[k] = std::uint8_t(joints[i * 4 + k]);
                    hold.weights[k] = std::uint8_t(std::clamp(weights.at(i * 4 + k), 0.f, 1.f) * 255 + .5f);
                    if (weights[i * 4 + k] > weights[i * 4 + strongest]) strongest = k;
                    rest -= hold.weights[k];
                }
                hold.weights[strongest] = std::uint8_t(std::clamp(hold.weights[strongest] + rest, 0, 255));
            }
            model_->mesh->holds.push_back(hold);
        }
    }

    void ReadIndices(const json& primitive, std::uint32_t first, std::size_t count, int node, int material) {
        std::vector<std::uint32_t> corners;
        if (primitive.contains("indices"))
            corners = glb_.Wholes(primitive.at("indices").get<int>());
        else
            for (std::uint32_t i = 0; i < count; ++i) corners.push_back(i);
        corners.resize(corners.size() / 3 * 3);
        for (std::uint32_t& corner : corners) {
            if (corner >= count) throw std::out_of_range("vertex");
            corner += first;
        }
        if (!corners.empty()) pieces_.push_back({node, material, std::move(corners)});
    }

    void ReadMorphs(const json& primitive, const json& names, std::uint32_t first, std::size_t count) {
        std::size_t number = 0;
        for (const json& target : Section(primitive, "targets")) {
            const std::string name = number < names.size() ? names.at(number).get<std::string>()
                                                           : Join("morph ", std::int64_t(number));
            ++number;
            const std::vector<float> moved = glb_.Floats(target.at("POSITION").get<int>(), 3);
            std::vector<Mesh::Morph>& all = model_->mesh->morphs;
            auto morph = std::find_if(all.begin(), all.end(),
                                      [&](const Mesh::Morph& one) { return one.name == name; });
            if (morph == all.end()) morph = all.insert(all.end(), Mesh::Morph{name, {}, {}});
            for (std::size_t i = 0; i < count; ++i) {
                const vec3 offset(moved.at(i * 3), moved.at(i * 3 + 1), moved.at(i * 3 + 2));
                if (glm::dot(offset, offset) < 1e-12f) continue;
                morph->vertices.push_back(first + std::uint32_t(i));
                morph->offsets.push_back(offset);
            }
        }
    }

    void Finish() {
        Mesh& mesh = *model_->mesh;
        if (!mesh.places.empty()) mesh.places.resize(mesh.vertices.size(), vec2(0));
        std::sort(pieces_.begin(), pieces_.end(), [](const Piece& a, const Piece& b) {
            return std::pair(a.material, a.corners[0]) < std::pair(b.material, b.corners[0]);
        });
        for (const Piece& piece : pieces_) {
            mesh.parts.push_back(
                {piece.node, piece.material, int(mesh.indices.size()), int(piece.corners.size())});
            mesh.indices.insert(mesh.indices.end(), piece.corners.begin(), piece.corners.end());
        }
        mesh.vertices.shrink_to_fit(), mesh.indices.shrink_to_fit();
        MeasureBounds();
        if (model_->joints.empty()) return mesh.Measure(int(model_->nodes.size()));
        MeasureJoints();
        mesh.MakeFarTriangles();
    }

    void MeasureBounds() {
        std::vector<mat4> places;
        for (const Model::Node& node : model_->nodes)
            places.push_back(node.parent < 0 ? node.Place()
                                             : places[std::size_t(node.parent)] * node.Place());
        Box& box = model_->bounds;
        box = {vec3(1e9f), vec3(-1e9f)};
        for (const Mesh::Vertex& vertex : model_->mesh->vertices) {
            const vec3 at(places[vertex.node] * vec4(vertex.position, 1));
            box.low = glm::min(box.low, at), box.high = glm::max(box.high, at);
        }
        if (model_->mesh->vertices.empty()) box = {};
    }

    // For each joint, finds a ball around the vertices that it moves, and their average colour. Vertices that
    // the joint hardly moves don't count.
    void MeasureJoints() {
        const Mesh& mesh = *model_->mesh;
        std::vector<vec4> sums(model_->joints.size(), vec4(0)), colours(model_->joints.size(), vec4(0));
        const auto each = [&](auto&& call) {
            for (std::size_t i = 0; i < mesh.vertices.size(); ++i)
                for (std::size_t k = 0; k < 4; ++k)
                    if (const int weight = mesh.holds[i].weights[k]; weight > 25) {
                        const std::size_t joint = mesh.holds[i].joints[k];
                        const vec3 at(model_->joints[joint].inverseBind * vec4(mesh.vertices[i].position, 1));
                        call(joint, at, float(weight), mesh.vertices[i]);
                    }
        };
        each([&](std::size_t joint, vec3 at, float weight, const Mesh::Vertex& vertex) {
            sums[joint] += vec4(at, 1) * weight;
            const vec4 tint = model_->materials[vertex.material]->GetLook().tint;
            const vec3 colour(vertex.colour[0], vertex.colour[1], vertex.colour[2]);
            colours[joint] += vec4(glm::pow(colour / 255.f, vec3(2.2f)) * vec3(tint), 1) * weight;
        });
        for (std::size_t i = 0; i < sums.size(); ++i)
            if (sums[i].w > 0) {
                model_->joints[i].centre = vec3(sums[i]) / sums[i].w;
                model_->joints[i].colour = vec3(colours[i]) / colours[i].w;
            }
        each([&](std::size_t joint, vec3 at, float, const Mesh::Vertex&) {
            Model::Joint& to = model_->joints[joint];
            to.radius = std::max(to.radius, glm::length(at - to.centre));
        });
    }

    struct Piece {
        int node, material;
        std::vector<std::uint32_t> corners;
    };
    const Resources::File& file_;
    GlbFile glb_;
    std::shared_ptr<Model> model_;
    std::vector<Piece> pieces_;
};

}  // namespace

std::shared_ptr<Model> ReadModel(const Resources::File& file) {
    return Reader(file).Read();
}

}  // namespace platform
