// From which day to which a season lasts, both included.
#pragma once

struct SeasonDates {
    int start_month, start_day, end_month, end_day;
};
