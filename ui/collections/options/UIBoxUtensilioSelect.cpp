/*
 * Rates a kitchen tool for a cuisine, once a hint has made the match known.
 */
#include "ui/collections/options/UIBoxUtensilioSelect.h"

#include "data/tables/Cocina_utensilio_data.h"
#include "platform/scene/ComponentType.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/cooking/UtensilioDAO.h"

COMPONENT_FROM(UIBoxUtensilioSelect, UIAnswerRow)

void UIBoxUtensilioSelect::ShowFitOf(const DAO::Cocina_utensilio_data& tool, std::int64_t cuisine) {
    // Hints go by the tool's family, so one hint reveals the rating of all its tools, though each
    // is rated by itself.
    const bool isKnown = ChannelDAO::existsHint(tool.Id_family, cuisine, int(CommentHintType::Item));
    ShowFit(isKnown ? std::optional(UtensilioDAO::GetUtensilioGastronomiaAdecuation(tool, cuisine))
                    : std::nullopt,
            "cook_tool_fit");
}
