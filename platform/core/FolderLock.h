// While one of these lives, no other game that asks for the same folder goes on: of two games on one folder,
// one looks and writes after the other.
#pragma once
#include "platform/core/Files.h"

namespace platform {

class FolderLock {
public:
    explicit FolderLock(const Path& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

private:
    int folder_ = -1;
};

}  // namespace platform
