// The kitchen tools that one can own together: does one stand in another?
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/render/Mesh.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/World.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "world/furnishing/Placing.h"

using namespace platform;

namespace {

struct Shape {
    std::string name;
    std::int64_t family;
    std::vector<vec3> corners;  // three for each triangle
    Box box{vec3(1e9f), vec3(-1e9f)};

    Shape(const DAO::Cocina_utensilio_data& row, const SceneObject& tool)
        : name(row.Name), family(row.Id_family) {
        for (const ModelRenderer* part : tool.FindComponents<ModelRenderer>(false)) {
            std::vector<mat4> places;
            for (const Model::Node& node : part->model->nodes)
                places.push_back(
                    (node.parent < 0 ? part->GetObject().GetMatrix() : places[std::size_t(node.parent)]) *
                    node.Place());
            for (const std::uint32_t index : part->model->mesh->indices) {
                const Mesh::Vertex& vertex = part->model->mesh->vertices[index];
                corners.emplace_back(places[vertex.node] * vec4(vertex.position, 1));
                box = {glm::min(box.low, corners.back()), glm::max(box.high, corners.back())};
            }
        }
    }
    bool IsNear(const Shape& other) const {
        return glm::all(glm::lessThan(box.low, other.box.high)) &&
               glm::all(glm::lessThan(other.box.low, box.high));
    }
    // Whether an edge goes through a triangle of the other shape. Things may touch, so 4 millimetres don't
    // count.
    bool Cuts(const Shape& other) const {
        constexpr float touch = .004f;
        for (std::size_t t = 0; t < other.corners.size(); t += 3) {
            const vec3 &a = other.corners[t], &b = other.corners[t + 1], &c = other.corners[t + 2];
            const vec3 across = glm::cross(b - a, c - a);
            const float twiceArea = glm::length(across);
            if (twiceArea < 1e-9f) continue;
            const vec3 up = across / twiceArea;
            for (std::size_t i = 0; i < corners.size(); ++i) {
                const vec3 &from = corners[i], &to = corners[i % 3 == 2 ? i - 2 : i + 1];
                const float above = glm::dot(from - a, up), below = glm::dot(to - a, up);
                if (above < touch || below > -touch) continue;  // the other triangle at this edge goes back
                const vec3 at = glm::mix(from, to, above / (above - below));
                if (glm::dot(glm::cross(b - a, at - a), up) >= 0 &&
                    glm::dot(glm::cross(c - b, at - b), up) >= 0 &&
                    glm::dot(glm::cross(a - c, at - c), up) >= 0)
                    return true;
            }
        }
        return false;
    }
};

}  // namespace

TEST_CASE("no kitchen tool stands in another or in the worktop, in any house") {
    for (int number = 0; number < 6; ++number) {
        LivingHouse house(ChannelType::Cocina, 5, {Join("house=", number)});
        std::vector<Shape> shapes;
        for (const auto* row : DAO::DAOExcel::Cocina_utensilio_data->fill()) {
            if (row->Min_house > number) continue;
            const auto family = UtensilioDAO::UtensilioFamilyType(int(row->Id_family));
            const std::string_view name = NameOf(UtensilioDAO::Utensilio(std::int64_t(row->Id)));
            const Node tool = Placing::Create(
                Join("Cocina/Cocina_kitsUtils/kitUtils_", name, row->Size ? "" : "_ENREPOSO"));
            REQUIRE(tool);
            Placing::PutByOffset(*tool, World::Get().GetScene().Need(Join("Tools/", NameOf(family))));
            shapes.emplace_back(*row, *tool);
            tool->SetActive(false);
            constexpr float worktop = .7f;  // metres above the floor
            if (family != UtensilioDAO::UtensilioFamilyType::Oven)
                CHECK_MESSAGE(shapes.back().box.low.y > worktop - .01f, name, " is sunk into the worktop");
        }
        for (const Shape& one : shapes)
            for (const Shape& other : shapes)  // tools of one family replace each other
                if (one.family != other.family && one.IsNear(other))
                    CHECK_MESSAGE(!one.Cuts(other), one.name, " is in ", other.name, " in house ", number);
    }
}
