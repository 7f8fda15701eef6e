#include "services/interface/Errands.h"

#include "data/OfThisGame.h"

Errands& Errands::Get() {
    static DAO::OfThisGame<Errands> errands;
    return *errands;
}
