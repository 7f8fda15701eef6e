// Looks after the event that the player is at. `eventController` of Engine.
#pragma once

class EventController {
public:
    void Init();
};
