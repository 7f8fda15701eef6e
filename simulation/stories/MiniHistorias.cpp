#include "simulation/stories/MiniHistorias.h"

#include "platform/core/Unbuilt.h"

void MiniHistorias::Init() {
    UNBUILT;
}
void MiniHistorias::Update() {
    UNBUILT;
}
