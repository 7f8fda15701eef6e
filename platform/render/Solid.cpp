#include "platform/render/Solid.h"

#include <epoxy/gl.h>

#include "platform/render/Gpu.h"
#include "platform/render/Material.h"
#include "platform/render/Model.h"

namespace platform {

Solid::~Solid() {
    Gpu::Free(Gpu::Kind::Buffer, buffer_);
}

void Solid::SetModel(std::shared_ptr<Model> newModel, bool itBends) {
    Gpu::Free(Gpu::Kind::Buffer, std::exchange(buffer_, 0));
    model = std::move(newModel);
    bends = itBends;
    places.assign(model ? std::max(bends ? model->joints.size() : model->nodes.size(), std::size_t(1)) : 0,
                  mat4(1));
    hiddenNodes.assign(model ? model->nodes.size() : 0, false);
    balls.clear();
    ++hidings;
    hasMoved = true;
    looksAreNew_ = placesAreNew_ = true;
}

int Solid::CountPlaces() const {
    return !bends && places.size() <= 16 ? 16 : Mesh::mostPlaces;
}

Box Solid::InWorld(const Box& box, int node) const {
    const mat4& p = places[std::size_t(node)];
    const vec3 half = box.Size() * .5f, centre(p * vec4(box.Centre(), 1));
    const vec3 reach =
        glm::abs(vec3(p[0])) * half.x + glm::abs(vec3(p[1])) * half.y + glm::abs(vec3(p[2])) * half.z;
    return {centre - reach, centre + reach};
}

void Solid::AddWanted(const Run& run, const std::function<bool(const Box&)>& isWanted,
                      std::vector<Run>& to) const {
    const std::vector<Mesh::Piece>& pieces = model->mesh->pieces;
    if (pieces.empty()) return to.push_back(run);
    bool goesOn = false;
    for (const Mesh::Piece& piece : pieces) {
        if (piece.first < run.first || piece.first >= run.first + run.count) continue;
        const bool continues = std::exchange(goesOn, isWanted(InWorld(piece.box, piece.node)));
        if (!goesOn) continue;
        if (continues)
            to.back().count += piece.count;
        else
            to.push_back({piece.first, piece.count, run.material});
    }
}

void Solid::MeasureBounds() {
    placesAreNew_ = true;
    bounds = {vec3(1e9f), vec3(-1e9f)};
    const auto add = [&](const Box& box) {
        bounds.low = glm::min(bounds.low, box.low), bounds.high = glm::max(bounds.high, box.high);
    };
    if (bends) {
        balls.clear();
        for (std::size_t i = 0; i < model->joints.size(); ++i) {
            const Model::Joint& joint = model->joints[i];
            if (joint.radius <= 0) continue;
            const mat4 place = places[i] * glm::inverse(joint.inverseBind);
            const float scale = glm::length(vec3(place[1]));
            balls.push_back({vec3(place * vec4(joint.centre, 1)), joint.radius * scale, joint.colour,
                             vec3(place * vec4(joint.centre + joint.radius * .577f, 1))});
            const Ball& ball = balls.back();
            add({ball.centre - ball.radius, ball.centre + ball.radius});
        }
    } else {
        for (std::size_t i = 0; i < places.size(); ++i) {
            const Box& box = model->mesh->boxes.at(i);
            if (box.low.x <= box.high.x) add(InWorld(box, int(i)));
        }
    }
    if (bounds.low.x > bounds.high.x)
        bounds = {vec3(places.empty() ? vec4(0) : places[0][3]),
                  vec3(places.empty() ? vec4(0) : places[0][3])};
}

bool Solid::IsNearlyAsSeen() const {
    constexpr float tolerance = .004f;  // metres; more would misplace the shadows of the body on itself
    if (!bends || balls.size() != seenBalls.size()) return false;
    for (std::size_t i = 0; i < balls.size(); ++i)
        if (glm::distance(balls[i].centre, seenBalls[i].centre) > tolerance ||
            glm::distance(balls[i].edge, seenBalls[i].edge) > tolerance)
            return false;
    return true;
}

bool Solid::FollowLooks(const std::vector<std::shared_ptr<Material>>& materials, float nowAlpha) {
    std::uint64_t state = hidings;
    for (const auto& material : materials)
        state = state * 1099511628211u + material->GetChanges() +
                reinterpret_cast<std::uintptr_t>(material.get());
    if (state == looksAreOf_ && nowAlpha == alpha) return false;
    looksAreOf_ = state;
    alpha = nowAlpha;
    looks_.assign(std::size_t(Mesh::mostMaterials) * 3, vec4(0));
    for (std::size_t i = 0; i < materials.size() && i < std::size_t(Mesh::mostMaterials); ++i) {
        const Material::Look& look = materials[i]->GetLook();
        looks_[i * 3] = vec4(vec3(look.tint), look.tint.w * alpha);
        looks_[i * 3 + 1] = look.emission;
        looks_[i * 3 + 2] = vec4(look.gloss, look.grain, look.metal, 0);
    }
    looksAreNew_ = true;
    MakeRuns(materials);
    return true;
}

// Joins neighbouring parts into runs, so that fewer calls draw them. Parts with textures are joined only if
// they have the same material.
void Solid::MakeRuns(const std::vector<std::shared_ptr<Material>>& materials) {
    const std::vector<Run> castBefore = std::exchange(casting, {});
    opaque.clear(), seeThrough.clear();
    for (const Mesh::Part& part : model->mesh->parts) {
        if (std::size_t(part.node) < hiddenNodes.size() && hiddenNodes[std::size_t(part.node)]) continue;
        const Material& material = *materials.at(std::size_t(part.material));
        const Material::Look& look = material.GetLook();
        const Material* pictures =
            (look.texture || look.emissionMap) && !model->mesh->places.empty() ? &material : nullptr;
        const auto add = [&](std::vector<Run>& runs, const Material* with) {
            if (!runs.empty() && runs.back().material == with &&
                runs.back().first + runs.back().count == part.first)
                runs.back().count += part.count, runs.back().farCount += part.farCount;
            else
                runs.push_back({part.first, part.count, with,
                                int(model->mesh->indices.size()) + part.farFirst, part.farCount});
        };
        if (!look.seeThrough) add(casting, nullptr);
        if (look.tint.w * alpha > .01f) add(alpha < .995f || look.seeThrough ? seeThrough : opaque, pictures);
    }
    castsOtherwise |= casting != castBefore;
}

void Solid::Bind() const {
    if (ownArray)
        glBindVertexArray(ownArray);
    else
        model->mesh->Bind();
    const GLsizeiptr looksSize = Mesh::mostMaterials * 3 * sizeof(vec4);
    if (!buffer_) {
        glGenBuffers(1, &buffer_);
        glBindBuffer(GL_UNIFORM_BUFFER, buffer_);
        glBufferData(GL_UNIFORM_BUFFER, looksSize + GLsizeiptr(CountPlaces() * sizeof(mat4)), nullptr,
                     GL_DYNAMIC_DRAW);
    }
    glBindBufferBase(GL_UNIFORM_BUFFER, 0, buffer_);
    if (looksAreNew_) glBufferSubData(GL_UNIFORM_BUFFER, 0, looksSize, looks_.data());
    if (placesAreNew_)
        glBufferSubData(GL_UNIFORM_BUFFER, looksSize, GLsizeiptr(places.size() * sizeof(mat4)),
                        places.data());
    looksAreNew_ = placesAreNew_ = false;
}

}  // namespace platform
