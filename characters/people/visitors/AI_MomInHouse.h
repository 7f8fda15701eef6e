// The mother stays for a while and cleans.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Routine.h"

class TObject;

class AI_MomInHouse : public AI_Base {
public:
    void Init() override;

    void GoClean();

    bool end = false;
    platform::Ref<TObject> lastcleaned;
    float time = 0;  // left to stay, game days

private:
    static platform::Routine cUpdate(platform::Ref<AI_MomInHouse> self);
    static platform::Routine cStep(platform::Ref<AI_MomInHouse> self);
};
