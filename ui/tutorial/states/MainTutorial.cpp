#include "ui/tutorial/states/MainTutorial.h"

#include "platform/core/Unbuilt.h"

void TutorialStateMove::Init() {
    UNBUILT;
}
void TutorialStateModaCrear::Init() {
    UNBUILT;
}
void TutorialStateCrearReceta::Init() {
    UNBUILT;
}
void TutorialStateVideo::Init() {
    UNBUILT;
}
void TutorialStateEstudiar::Init() {
    UNBUILT;
}
void TutorialStateTienda::Init() {
    UNBUILT;
}
