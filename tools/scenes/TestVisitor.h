// Brings a visitor into a house that is ready, as the surprise visitor who is there now.
//     <TestMom/>  Mom, who dances      <TestChacha/>  somebody to help in the house
#pragma once
#include <string_view>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class PlayerStateManager;

class TestVisitor : public platform::Component {
public:
    void Start() override;

protected:
    virtual std::string_view Template() const = 0;
    virtual int Kind() const = 0;  // of UnexpectedIntruders
    virtual void Greet(PlayerStateManager&) {}

private:
    platform::Routine cStart();
};

class TestMom : public TestVisitor {
protected:
    std::string_view Template() const override { return "Prefabs/Player_final_mom"; }
    int Kind() const override;
    void Greet(PlayerStateManager& mom) override;
};

class TestChacha : public TestVisitor {
protected:
    std::string_view Template() const override { return "Prefabs/Player_final_chacha"; }
    int Kind() const override;
};
