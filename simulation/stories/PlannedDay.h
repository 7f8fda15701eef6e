// The day on which something is tried next. It is kept in the save, so loading neither hurries nor delays it.
//     static constexpr PlannedDay nextStory{"next_request"};
//     if (!nextStory.IsPlanned()) nextStory.Plan(today + 5);
#pragma once
#include <cmath>
#include <string_view>

#include "data/tables/Player_dataQueries.h"

class PlannedDay {
public:
    constexpr explicit PlannedDay(std::string_view savedAs) : name_(savedAs) {}

    bool IsPlanned() const { return Day() > 0; }
    bool HasCome(float today) const { return IsPlanned() && today > Day(); }
    float Day() const { return float(double(DAO::SavedNumber(name_)) / parts); }
    void Plan(float day) const { DAO::SaveNumber(name_, std::llround(double(day) * parts)); }
    void Forget() const { Plan(0); }

private:
    static constexpr double parts = 1000;  // of a day: saves hold whole numbers
    std::string_view name_;
};
