/*
 * Builds the steps of the lessons about concerts, restaurants and the fashion desk. An Init queues
 * its steps with Say and Ask, calls NextStep to open the first and turns the view to the thing
 * where the work starts, so the queue has to be complete before NextStep runs. Two shared Teach
 * methods build a whole lesson from a key prefix, and the other lessons lay out their own steps.
 */
#include "ui/tutorial/states/ChannelLessons.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "services/texts/ShortNumber.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/ways/TDoor.h"
#include "world/objects/work/TModaDesk.h"

// The prefix has to end in an underscore: "narrativa_cocinar_restaurante_" gives the title
// "narrativa_cocinar_restaurante_titulo_1".
void EveningLesson::Teach(const std::string& key, LocaleManager::Labels labels) {
    const std::string title = key + "titulo_1", hint = key + "reminder_";
    // The labels go to this step alone, so a placeholder such as "amount" is filled in here and
    // not in the later texts.
    Ask(2, title, key + "1", {{ComePuerta1, "", 10, hint + "1" + sufix}}).labels = std::move(labels);
    Say(key + "2_1");
    // The restaurant lesson waits for these same two concert objectives, because both lessons run
    // through this method.
    Ask(2, title, key + "2_2", {{CrearConciertoSiguiente, "", 10, hint + "2_2" + sufix}});
    Ask(2, title, key + "3", {{CrearConciertoFin, "", 10, hint + "3" + sufix}});
    Say(key + "4");
    NextStep();
    LookAt(FindThing<TDoor>());
}

void WorkshopLesson::Teach(const std::string& key, EObjective use) {
    Say(key + "1");
    Ask(3, key + "title", key + "2", {{AbreMesaModa, "", 10, ""}});
    Ask(3, key + "title", key + "3", {{use, "", 10, ""}});
    Say(key + "4");
    NextStep();
    LookAt(FindThing<TModaDesk>());
}

bool TutorialStateCrearConcierto::IsNeeded() const {
    return ConcertDAO::CanCreateConcert();
}
void TutorialStateCrearConcierto::Init() {
    // The number comes from the balance table, so the text follows a change of the requirement.
    const std::int64_t subscribers =
        DAO::DAOExcel::Game_balance_narrativa->RequisitoSubscriptores_IrCasa3->Value;
    Teach("narrativa_crear_concierto_", {{"amount", ShortNumber(double(subscribers))}});
}

bool TutorialStateCrearRestaurante::IsNeeded() const {
    return DesafioDAO::CanCreateDesafio();
}
void TutorialStateCrearRestaurante::Init() {
    Teach("narrativa_cocinar_restaurante_");
}

void TutorialStateModaMaquillaje::Init() {
    const std::string key = "narrativa_casa1_tutorial_maquillaje_";
    // Serves as the start of the lesson and as the callback after shopping. NextStep must come
    // first, because the choice depends on the new step number: 0 is the shopping at the computer,
    // anything later belongs to the desk.
    const auto goOn = [this] {
        NextStep();
        actualStepNum == 0 ? LookAt(FindThing<TComputer>()) : LookAt(FindThing<TModaDesk>());
    };
    TutorialStep& buying = Ask(3, key + "title", key + "1",
                               {{AbreTienda, key + "2", 10, ""}, {CompraCosmetico, key + "3", 10, ""}});
    buying.wayOut = CierraTienda;
    buying.callback = goOn;
    Ask(3, key + "title", key + "4", {{AbreMesaModa, key + "5", 10, ""}}).beginsInRoom = true;
    Say(key + "6");
    Say(key + "7");
    goOn();
}

bool TutorialStateModaPasarela::IsNeeded() const {
    return ModaCatwalkDAO::CanCreateCatwalk();
}
void TutorialStateModaPasarela::Init() {
    const std::string key = "narrativa_moda_casa2_organizar_pasarela_",
                      task = "narrativa_moda_casa2_tutorial_pasarela_task_";
    Say(key + "1");
    // The step has no text of its own, because its two objectives bring theirs.
    Ask(2, task + "title", "", {{ComePuerta1, task + "1", 10, ""}, {CrearPasarela, task + "2", 10, ""}});
    Say(key + "2");
    Say(key + "3");
    NextStep();
    LookAt(FindThing<TDoor>());
}

void TutorialStateModaPeluqueria::Init() {
    Teach("narrativa_casa1_tutorial_peluqueria_", ModaCambiaPeinado);
}

void TutorialStateModaTintes::Init() {
    Teach("narrativa_casa1_tutorial_tintes_", ModaTintarRopa);
}

void TutorialStateModaComprarMesa::Init() {
    const std::string key = "narrativa_moda_casa2_mesa_trabajo_";
    Say(key + "1");
    Ask(2, key + "task_title", "",
        {{AbreTienda, key + "task_1", 10, ""}, {ModaComprarMesa, key + "task_2", 10, ""}})
        .wayOut = CierraTienda;
    Say(key + "2");
    NextStep();
    LookAt(FindThing<TComputer>());
}
