// A player who only clicks where the arrow points completes these lessons, without money. More lessons are
// in `tests/play/lessons_*.play`. The arrow finds its way by the texts that are shown, so run this test in
// other languages, too: unit-tests --language ja -sf='*LessonsByArrow*'
#include <doctest/doctest.h>

#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/tutorial/TutorialArrow.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/UITutorial.h"
#include "world/objects/TActionObject.h"

using namespace platform;

namespace {

SceneObject* ArrowPointsAt() {
    const std::vector<TutorialArrow*> arrows =
        UIController::instance->GetObject().FindComponents<TutorialArrow>();
    return arrows.empty() ? nullptr : arrows.front()->GetTarget();
}

void Click(SceneObject& target) {
    if (auto* const control = target.FindComponentAbove<Control>())
        control->Click();
    else if (auto* const thing = target.FindComponentAbove<TActionObject>())
        thing->ClickedObject(target.GetPosition());
    else if (auto* const person = target.FindComponentAbove<PlayerStateManager>())
        person->GetObject().FindComponent<TActionObject>()->ClickedObject(target.GetPosition());
}

std::string OpenTask() {  // empty while a card waits to be read
    const TutorialState* const state = Engine::Get()->tutorial->actualTutorial;
    const TutorialObjective* const open =
        state && state->actualStep ? state->actualStep->FirstOpen() : nullptr;
    return open ? std::string(NameOf(open->id)) : std::string();
}

}  // namespace

TEST_SUITE("lessons by arrow") {
    TEST_CASE("whoever follows the arrow gets to the end of each lesson, without any money") {
        struct Course {
            PostTutorial lesson;
            ChannelType type;
            std::vector<std::string> settings;
            std::string_view choice = "none";  // the task in which the player has to choose, without an arrow
        };
        using enum PostTutorial;
        using enum ChannelType;
        const Course courses[] = {
            {Dormir, Gaming, {"energy=15", "lesson=Dormir"}},
            {ComerInicio, Gaming, {"food=18", "lesson=ComerInicio"}},
            {Reparar, Gaming, {"worn=1", "lesson=Reparar"}},
            {Decoracion, Gaming, {"level=4", "lesson=Decoracion"}},
            {Fiesta, Gaming, {"lesson=Fiesta"}},
            {Evento, Gaming, {"invited=10", "lesson=Evento"}},
            {House, Gaming, {"level=5", "lesson=House"}},
            {Casa2Inicio, Gaming, {"house=1", "level=5", "lesson=Casa2Inicio"}},
            {Casa2Inicio, Cocina, {"house=1", "level=5", "lesson=Casa2Inicio"}},
            {Muro, Gaming, {"house=1", "level=5", "phone=1", "lesson=Muro"}},
            {Selfie, Gaming, {"house=3", "level=20", "phone=2", "lesson=Selfie"}},
            {CrearConcierto,
             Music,
             {"house=1", "level=12", "subs=20000", "lesson=CrearConcierto"},
             "CrearConciertoSiguiente"},
            {CrearRestaurante,
             Cocina,
             {"house=1", "level=5", "lesson=CrearRestaurante"},
             "CrearConciertoSiguiente"},
            {ModaPasarela,
             Moda,
             {"house=2", "level=14", "furnished=1", "lesson=ModaPasarela"},
             "CrearPasarela"},
            {ModaComprarMesa, Moda, {"house=1", "level=5", "lesson=ModaComprarMesa"}},
            {ModaMaquillaje, Moda, {"house=1", "level=5", "workbench=13", "lesson=ModaMaquillaje"}},
            {ModaCrearColaborador_Curso,
             Moda,
             {"house=2", "level=10", "team=1", "lesson=ModaCrearColaborador_Curso"}},
        };
        constexpr int patience = 90, longEnough = 15;  // seconds
        for (const auto& [lesson, type, settings, choice] : courses) {
            const std::string name = Join(NameOf(type), " ", NameOf(lesson));
            std::vector<std::string> all{"money=0", "quiet=1"};
            all.insert(all.end(), settings.begin(), settings.end());
            LivingHouse house(type, 1, all);
            CHECK_MESSAGE(house.LiveUntil([=] { return Tutorial::IsRunning(lesson); }, 10), name);
            int inVain = 0;
            std::string task;
            for (int second = 0; second < patience && Tutorial::IsRunning(lesson) && task != choice;
                 ++second) {
                house.LiveSeconds(1);
                Ui::HideAllPopups();  // closes refusals, because the test may click too often
                inVain = std::exchange(task, OpenTask()) == task ? inVain + 1 : 0;
                SceneObject* const target = ArrowPointsAt();
                if (task.empty())
                    UITutorial::Get()->ButtonPopupOK();
                else if (Widget* const way = Interface::Find("Close"); way && inVain > longEnough)
                    Click(way->GetObject());  // leave a shop in which everything is too expensive
                else if (target)
                    Click(*target);
            }
            CHECK_MESSAGE((task == choice || Tutorial::IsPostTutorialfinished(lesson)), name, " stops at ",
                          task);
        }
    }
}
