// What a cook has to learn before cooking for somebody.
#pragma once
#include <optional>

#include "simulation/market/Courses.h"

namespace Cuisines {

std::optional<CourseType> CourseFor(int gastronomia);  // none: everybody can

}  // namespace Cuisines
