#include "simulation/shops/ToolLine.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Instrument_data.h"

using DAO::DAOExcel;

static auto Before(const DAO::Cocina_utensilio_data& tool) {
    return DAOExcel::Cocina_utensilio_data->getByid(tool.Previous_utensilio);
}
static auto Before(const DAO::Instrument_data& instrument) {
    return DAOExcel::Instrument_data->getByid(instrument.Previous_instrument);
}

template <class Row>
bool ToolLine::IsBetter(const Row& one, const Row& other) {
    for (auto before = Before(one); before; before = Before(*before))
        if (before->Id == other.Id) return true;
    return false;
}

template bool ToolLine::IsBetter(const DAO::Cocina_utensilio_data&, const DAO::Cocina_utensilio_data&);
template bool ToolLine::IsBetter(const DAO::Instrument_data&, const DAO::Instrument_data&);
