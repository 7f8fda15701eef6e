#include "ui/fashion/shows/UIModaEndOfSeason.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaEndOfSeason)

int UIModaEndOfSeason::SeasonCalendar::DateInfo::GetHash() const {
    return UNBUILT;
}
void UIModaEndOfSeason::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaEndOfSeason::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaEndOfSeason::FillData() {
    UNBUILT;
}
void UIModaEndOfSeason::InitializeCalendar() {
    UNBUILT;
}
void UIModaEndOfSeason::SetValues(const DAO::Moda_seasons_data& season) {
    UNBUILT;
}
void UIModaEndOfSeason::OnContinue() {
    UNBUILT;
}
UIModaEndOfSeason::ECalendarSeason UIModaEndOfSeason::GetCalendarSeason(
    const DAO::Moda_seasons_data& season) const {
    return UNBUILT;
}
UIModaEndOfSeason::ECalendarSeason UIModaEndOfSeason::GetCalendarSeason(ModaSeason previous,
                                                                        ModaSeason current) {
    return UNBUILT;
}
ModaSeason UIModaEndOfSeason::GetModaSeason(ECalendarSeason season) {
    return UNBUILT;
}
const UIModaEndOfSeason::SeasonCalendar* UIModaEndOfSeason::GetCalendarInfo(ECalendarSeason calendar) const {
    return UNBUILT;
}
void UIModaEndOfSeason::GetTrendings(const DAO::Moda_seasons_data& season, std::string& winter,
                                     std::string& midSeason, std::string& summer) const {
    UNBUILT;
}
void UIModaEndOfSeason::GetPrices(const DAO::Moda_seasons_data& season, std::string& winter,
                                  std::string& midSeason, std::string& summer) const {
    UNBUILT;
}
