// From which day to which a season lasts, both included.
#pragma once
#include <string>

struct SeasonDates {
    std::string season;  // a SeasonName
    int start_month = 1, start_day = 1, end_month = 1, end_day = 1;
};
