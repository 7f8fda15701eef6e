// Something that stops while the game is paused: AddPausableElement of Game. It leaves by itself.
#pragma once

class IPausable {
public:
    virtual ~IPausable();
    virtual void OnPause() = 0;
    virtual void OnResum() = 0;
};
