#include "ui/cooking/Cuisines.h"

#include "simulation/shops/cooking/CocinaLibraryDAO.h"

std::optional<CourseType> Cuisines::CourseFor(int gastronomia) {
    using enum CocinaLibraryDAO::Gastronomia;
    switch (CocinaLibraryDAO::Gastronomia(gastronomia)) {
        case Pastalovers:
            return CourseType::Gastronomia_Pastalovers;
        case PasionCupcake:
            return CourseType::Gastronomia_PasionCupcake;
        case Healthies:
            return CourseType::Gastronomia_Healthies;
        case Creativos:
            return CourseType::Gastronomia_Molecular;
        default:
            return std::nullopt;
    }
}
