#include "services/utilities/TestBrem.h"

#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"

COMPONENT(TestBrem)

void TestBrem::ButtonReturnToRoom0() {
    Loader::LoadScene("habitacio_tavo_house0");
}
