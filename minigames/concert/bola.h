// A note of the rhythm game on its way to the marker.
#pragma once
#include <vector>

#include "minigames/concert/BolaData.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class bola : public platform::Component {
public:
    void Init(int button);
    void Direccion(int button);  // 1 right, 2 left, 3 up, 4 down, 5 action
    void ApagarDirecciones();

    int direccion = 0;
    bool iniciarPulsada = false;
    int sostenido = 0;  // 1 begins a held note, 2 ends it
    Node notaEstadoNormal, notaEstadoCombo, notaPequeEstadoNormal, notaPequeEstadoCombo;
    Node barraEstadoNormal, barraEstadoCombo;
    Node actionButton;
    std::vector<Node> direcciones;
    Node cxbox, cswitch, cps4, cpc;
    BolaData data;
};
