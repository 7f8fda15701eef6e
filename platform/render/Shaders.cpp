#include "platform/render/Shaders.h"

#include "platform/core/Text.h"
#include "platform/render/Drawing.h"
#include "platform/render/Shader.h"

namespace platform::Shaders {

namespace {
constexpr QualityLevel levels[] = {
    {0, {6, 12}, 1024, .7f, {4, 6}}, {0, {10, 20}, 2048, .85f, {6, 8}}, {4, {16, 32}, 2048, 1, {16, 32}}};
std::map<std::string, std::unique_ptr<Shader>, std::less<>> all;
}  // namespace

const QualityLevel& Level() {
    return levels[int(Drawing::GetQuality())];
}

const Shader& Get(std::string_view vertex, std::string_view fragment, std::string_view defines) {
    const std::string name = Join(vertex, " ", fragment, " ", defines);
    std::unique_ptr<Shader>& shader = all[name];
    if (!shader) shader = std::make_unique<Shader>(vertex, fragment, defines);
    return *shader;
}

void FreeAll() {
    all.clear();
}

}  // namespace platform::Shaders
