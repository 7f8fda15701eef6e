#include "world/objects/people/UnexpectedIntruders.h"

#include "platform/core/Unbuilt.h"

void UnexpectedIntruders::Init() {
    UNBUILT;
}
void UnexpectedIntruders::Update() {
    UNBUILT;
}
bool UnexpectedIntruders::MakeMomAppearence(AI_Mom::WhatToDo) {
    return UNBUILT;
}
bool UnexpectedIntruders::MakeTechnicianAppearence(platform::Ref<TObject>) {
    return UNBUILT;
}
bool UnexpectedIntruders::MakeArrowAppearence() {
    return UNBUILT;
}
void UnexpectedIntruders::MakeAppearence(int) {
    UNBUILT;
}
void UnexpectedIntruders::ResetMom() {
    UNBUILT;
}
void UnexpectedIntruders::ResetTechnician() {
    UNBUILT;
}
void UnexpectedIntruders::ResetArrow() {
    UNBUILT;
}
bool UnexpectedIntruders::IsThereIntruder() const {
    return UNBUILT;
}
