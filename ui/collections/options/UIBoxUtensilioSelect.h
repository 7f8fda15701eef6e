// A kitchen tool to choose, or one that was chosen.
#pragma once
#include "ui/collections/options/UIAnswerRow.h"

namespace DAO {
struct Cocina_utensilio_data;
}

class UIBoxUtensilioSelect : public UIAnswerRow {
public:
    void ShowFitOf(const DAO::Cocina_utensilio_data& tool, std::int64_t cuisine);
};
