// The window through which the archer climbs.
#pragma once
#include "world/objects/TObject.h"

class TWindow : public TObject {
public:
    Node trStartOuter, trEndInner;
};
