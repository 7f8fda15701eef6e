// Small white pictures for particles, drawn by arithmetic: they take any colour and need no files.
#pragma once
#include <memory>
#include <string_view>

namespace platform {

class Texture;

namespace ParticlePictures {

// heart, star, spark, smoke, ring, thumb, note, bubble, flake; none for another name.
std::shared_ptr<Texture> Get(std::string_view name);

}  // namespace ParticlePictures
}  // namespace platform
