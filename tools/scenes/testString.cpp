#include "tools/scenes/testString.h"

#include "data/DAOExcel.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"

using namespace platform;

COMPONENT(testString, plaformid, date)

void testString::Start() {
    DAO::DAOExcel::loadGame({});
    platf = DAO::DAOExcel::Gaming_platform->getByid(plaformid);
    if (!platf) return LogWarning("There is no console with the number ", plaformid);
    LogInfo(platf->Image, " ", platf->Anounce_date, " ", platf->Retire_date);
}
void testString::Update() {
    if (!platf) return;
    LogInfo(date, " ", GamingGameLibraryDAO::getConsoleTrending(*platf, date));
    ++date;
}
