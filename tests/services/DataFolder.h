// An empty folder for settings and saves while a test runs.
#pragma once
#include <unistd.h>

#include "platform/core/Files.h"
#include "platform/system/Settings.h"

struct DataFolder {
    platform::Path path;
    DataFolder() {
        std::string name = (std::filesystem::temp_directory_path() / "services-test-XXXXXX").string();
        path = mkdtemp(name.data());
        platform::Files::SetData(path);
        platform::Settings::Forget();
    }
    ~DataFolder() { platform::Files::Remove(path); }
};
