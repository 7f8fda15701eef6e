// Makes a Model of a .glb file.
#pragma once
#include <memory>

#include "platform/resources/Resources.h"

namespace platform {

class Model;
std::shared_ptr<Model> ReadModel(const Resources::File& file);  // refuses a broken one with the reason

}  // namespace platform
