#include "ui/tutorial/Curriculum.h"

#include <map>

#include "simulation/channel/ChannelType.h"
#include "ui/tutorial/states/ChannelLessons.h"
#include "ui/tutorial/states/HouseLessons.h"
#include "ui/tutorial/states/MainTutorial.h"
#include "ui/tutorial/states/OutingLessons.h"
#include "ui/tutorial/states/TeamLessons.h"

namespace {

using enum PostTutorial;

template <class State>
std::unique_ptr<TutorialState> Make() {
    return std::make_unique<State>();
}

const std::map<PostTutorial, std::unique_ptr<TutorialState> (*)()> lessons{
    {Dormir, Make<TutorialStateDormir>},
    {ComerInicio, Make<TutorialStateComerInicio>},
    {ComerNevera, Make<TutorialStateComer>},
    {Reparar, Make<TutorialStateReparar>},
    {Decoracion, Make<TutorialStateDecoracion>},
    {Trabajar, Make<TutorialStateTrabajar>},
    {Cine, Make<TutorialStateCine>},
    {House, Make<TutorialStateNewHouse>},
    {Casa2Inicio, Make<TutorialStateCasa2Inicio>},
    {Muro, Make<TutorialStateMuro>},
    {Selfie, Make<TutorialStateSelfie>},
    {Fiesta, Make<TutorialStateFiesta>},
    {Dresscolor, Make<TutorialStateDresscolor>},
    {ColaboradorVideo, Make<TutorialStateColaborador>},
    {ColaboradorVideoEnd, Make<TutorialStateColaboradorVideoEnd>},
    {PantallaCartas, Make<TutorialStatePantallaCartas>},
    {CrearConcierto, Make<TutorialStateCrearConcierto>},
    {CrearRestaurante, Make<TutorialStateCrearRestaurante>},
    {Evento, Make<TutorialStateEvento>},
    {ContratarColaborador, Make<TutorialStateColaboradorContratar>},
    {ModaCrearColaborador_Curso, Make<TutorialStateModaCrearColaborador_Curso>},
    {ModaCrearColaborador_CrearStart, Make<TutorialStateModaCrearColaborador_CrearStart>},
    {ModaCrearColaborador_CrearEnd, Make<TutorialStateModaCrearColaborador_CrearEnd>},
    {ModaMaquillaje, Make<TutorialStateModaMaquillaje>},
    {ModaPasarela, Make<TutorialStateModaPasarela>},
    {ModaPeluqueria, Make<TutorialStateModaPeluqueria>},
    {ModaTintes, Make<TutorialStateModaTintes>},
    {ModaComprarMesa, Make<TutorialStateModaComprarMesa>},
};

}  // namespace

std::vector<std::unique_ptr<TutorialState>> Curriculum::MainTutorial(ChannelType type) {
    std::vector<std::unique_ptr<TutorialState>> states;
    if (type == ChannelType::Life || type == ChannelType::Undefined) return states;
    states.push_back(Make<TutorialStateMove>());
    if (type == ChannelType::Moda) states.push_back(Make<TutorialStateModaCrear>());
    if (type == ChannelType::Cocina) states.push_back(Make<TutorialStateCrearReceta>());
    states.push_back(Make<TutorialStateVideo>());
    states.push_back(Make<TutorialStateEstudiar>());
    states.push_back(Make<TutorialStateTienda>());
    return states;
}

bool Curriculum::HasLesson(PostTutorial key) {
    return lessons.contains(key);
}
std::unique_ptr<TutorialState> Curriculum::Lesson(PostTutorial key) {
    return lessons.at(key)();
}
