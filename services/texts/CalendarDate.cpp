#include "services/texts/CalendarDate.h"

#include "platform/core/Unbuilt.h"

CalendarDate CalendarDate::Now() {
    return UNBUILT;
}
CalendarDate CalendarDate::FromDays(std::int64_t daysSince1970) {
    return UNBUILT;
}
std::int64_t CalendarDate::Days() const {
    return UNBUILT;
}
int CalendarDate::DayOfWeek() const {
    return UNBUILT;
}
bool CalendarDate::IsValid() const {
    return UNBUILT;
}
CalendarDate CalendarDate::PlusMonths(int months) const {
    return UNBUILT;
}
std::string CalendarDate::Format(std::string_view pattern) const {
    return UNBUILT;
}
