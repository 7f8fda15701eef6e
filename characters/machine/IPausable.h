// What Game pauses and resumes.
#pragma once

class IPausable {
public:
    virtual ~IPausable() = default;
    virtual void OnPause() = 0;
    virtual void OnResum() = 0;
};
