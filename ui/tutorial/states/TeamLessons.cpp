#include "ui/tutorial/states/TeamLessons.h"

#include "platform/core/Unbuilt.h"

void TutorialStateColaborador::Init() {
    UNBUILT;
}
void TutorialStateColaborador::NextOpenStats() {
    UNBUILT;
}
void TutorialStateColaborador::NextCloseStats() {
    UNBUILT;
}
void TutorialStateColaboradorVideoEnd::Init() {
    UNBUILT;
}
void TutorialStateColaboradorContratar::Init() {
    UNBUILT;
}
void TutorialStateColaboradorContratar::NextStateCenter() {
    UNBUILT;
}
void TutorialStateModaCrearColaborador_Curso::Init() {
    UNBUILT;
}
void TutorialStateModaCrearColaborador_CrearStart::Init() {
    UNBUILT;
}
void TutorialStateModaCrearColaborador_CrearEnd::Init() {
    UNBUILT;
}
void TutorialStateModaCrearColaborador_CrearEnd::NextStepStartCourse() {
    UNBUILT;
}
