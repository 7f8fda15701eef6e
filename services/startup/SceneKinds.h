// Scenes that are alike: each has several, from small to large.
#pragma once
#include "services/startup/Escenario.h"

constexpr bool IsFair(Escenario scene) {
    return scene >= Escenario::Feria1 && scene <= Escenario::Feria3;
}
constexpr bool IsConcertHall(Escenario scene) {
    return scene >= Escenario::Conciertos1 && scene <= Escenario::Conciertos3;
}
constexpr bool IsRestaurant(Escenario scene) {
    return scene >= Escenario::Restaurante1 && scene <= Escenario::Restaurante3;
}
constexpr bool IsCatwalk(Escenario scene) {
    return scene >= Escenario::Pasarela1 && scene <= Escenario::Pasarela3;
}
