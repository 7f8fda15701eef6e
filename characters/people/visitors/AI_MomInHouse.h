// The mother stays for a while and cleans.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class TObject;

class AI_MomInHouse : public AI_Base {
public:
    void Init() override;
    void Update() override;

    void GoClean();

    bool end = false;
    platform::Ref<TObject> lastcleaned;
    float time = 0;  // left to stay, game days

private:
    bool hasBegun_ = false;  // to scrub
};
