// The cover of a recipe without its strip, for screens that name the cuisine themselves.
#pragma once
#include "platform/core/Ref.h"

namespace DAO {
struct Cocina_receta;
}
namespace platform {
class Image;
}

namespace RecipeCover {

void Show(const DAO::Cocina_receta& receta, const platform::Ref<platform::Image>& image, bool persist);

}  // namespace RecipeCover
