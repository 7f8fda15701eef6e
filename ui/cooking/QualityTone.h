// An ingredient's name in the colour of its quality, dark enough to be read on white.
#pragma once
#include "platform/ui/Style.h"
#include "simulation/shops/cooking/IngredienteDAO.h"

inline platform::Tone QualityTone(std::int64_t ingredient) {
    return platform::Mix(IngredienteDAO::getIngredientQualityColor(ingredient), platform::Style::ink, .3f);
}
