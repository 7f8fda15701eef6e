// Small things that happen by chance. `miniHistorias` of Engine.
#pragma once

class MiniHistorias {
public:
    void Init();
    void Update();  // every hour
};
