// All shaders of the scene, by kind; each is made at its first use. How good they are follows the quality.
#pragma once
#include <string>
#include <string_view>

namespace platform {

class Shader;

struct ShadowTaps {  // the more, the finer is the grain of soft shadows
    int blocker, edge;
};

struct QualityLevel {
    int samples;  // MSAA; 0 smooths edges afterwards
    ShadowTaps taps;
    int shadowSize;
    // While the camera moves, nobody sees so much; only without MSAA.
    float movingScale;  // size of the picture
    ShadowTaps movingTaps;
};

namespace Shaders {

const QualityLevel& Level();
// The defines are separated by line breaks.
const Shader& Get(std::string_view vertex, std::string_view fragment, std::string_view defines = {});
void FreeAll();  // after a change of quality, and before the screen closes

}  // namespace Shaders
}  // namespace platform
