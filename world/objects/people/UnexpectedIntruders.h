// Who comes without being asked: the mother, the technician, the archer, a spouse, the flatmate.
// One for each running game: `unexpectedIntruders` of Engine.
#pragma once
#include "characters/people/visitors/AI_Mom.h"
#include "world/SceneRefs.h"

class TObject;
namespace DAO {
struct Friend_data;
}

class UnexpectedIntruders {
public:
    // Kinds of visitors; any other number above 0 is the id of a Vidstar.
    static constexpr int Nobody = -1, Xaxa = 200, Mom = 201, Technician = 202, Arrow = 203;

    UnexpectedIntruders();
    void Init();    // in every new scene
    void Update();  // every game hour

    // Each gives false if such a visit is under way already, or a scene is loading.
    bool MakeMomAppearence(AI_Mom::WhatToDo behaviour);
    bool MakeTechnicianAppearence(platform::Ref<TObject> object);
    bool MakeArrowAppearence();
    void MakeAppearence(int code);

    void ExpectMom(AI_Mom::WhatToDo behaviour);  // she is on a visit; who says so brings her in

    void ResetMom();
    void ResetTechnician();
    void ResetArrow();
    bool IsThereIntruder() const;

    int currentIntruder = Nobody;
    bool isThereIntruder = false;
    bool willShow = false, isGeneratingIntruder = false;
    bool oneTimeMom = false, oneTimeTechnician = false, oneTimeArrow = false;  // a visit is under way
    AI_Mom::WhatToDo momBehaviour{};
    platform::Ref<TObject> tObject;  // what the technician repairs
    // In game days.
    float lastCompanionEntrance = 0, nextCompanionentrance = 0;
    float lastLoverEntrance = 0, nextLoverentrance = 0;
    bool companionInit = false, loveInit = false;
    DAO::Friend_data* lover = nullptr;  // the spouse

private:
    void Request(int code);
};
