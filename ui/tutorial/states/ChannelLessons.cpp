#include "ui/tutorial/states/ChannelLessons.h"

#include "platform/core/Unbuilt.h"

void TutorialStateCrearConcierto::Init() {
    UNBUILT;
}
void TutorialStateCrearRestaurante::Init() {
    UNBUILT;
}
void TutorialStateModaMaquillaje::Init() {
    UNBUILT;
}
void TutorialStateModaMaquillaje::NextStepHighlightModaDesk() {
    UNBUILT;
}
void TutorialStateModaPasarela::Init() {
    UNBUILT;
}
void TutorialStateModaPeluqueria::Init() {
    UNBUILT;
}
void TutorialStateModaTintes::Init() {
    UNBUILT;
}
void TutorialStateModaComprarMesa::Init() {
    UNBUILT;
}
