/*
 * Takes an exclusive flock on the folder's descriptor and keeps it open until destruction; the
 * constructor blocks while another holder has it.
 */
#include "platform/core/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

namespace platform {

FolderLock::FolderLock(const Path& folder) {
    if (!Files::MakeFolder(folder)) return;
    folder_ = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (folder_ >= 0) flock(folder_, LOCK_EX);
}

FolderLock::~FolderLock() {
    if (folder_ >= 0) close(folder_);  // ends the lock too
}

}  // namespace platform
