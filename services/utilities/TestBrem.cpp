#include "services/utilities/TestBrem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestBrem)

void TestBrem::ButtonReturnToRoom0() {
    UNBUILT;
}
