#include "tools/debug/TestObjetivos.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestObjetivos)

void TestObjetivos::Test(VidstarDAO::Perks perk) {
    UNBUILT;
}
void TestObjetivos::DebugAllRewards() {
    UNBUILT;
}
void TestObjetivos::TestSuperstar() {
    UNBUILT;
}
void TestObjetivos::TestRicachon() {
    UNBUILT;
}
void TestObjetivos::TestEnrollado() {
    UNBUILT;
}
void TestObjetivos::TestLumbreras() {
    UNBUILT;
}
void TestObjetivos::TestJuerguista() {
    UNBUILT;
}
void TestObjetivos::TestRomantico() {
    UNBUILT;
}
void TestObjetivos::Update() {
    UNBUILT;
}
