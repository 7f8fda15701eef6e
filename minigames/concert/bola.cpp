#include "minigames/concert/bola.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(bola, notaEstadoNormal, notaEstadoCombo, notaPequeEstadoNormal, notaPequeEstadoCombo,
          barraEstadoNormal, barraEstadoCombo, actionButton, direcciones, cxbox, cswitch, cps4, cpc)

void bola::Init(int) {
    UNBUILT;
}
void bola::Direccion(int) {
    UNBUILT;
}
void bola::ApagarDirecciones() {
    UNBUILT;
}
