// A temporary folder that is deleted after the test.
#pragma once

#include <stdlib.h>

#include <filesystem>
#include <string>

namespace engine {

struct OwnFolder {
    std::string path;  // ends with "/"
    OwnFolder() {
        std::string name = (std::filesystem::temp_directory_path() / "test-XXXXXX").string();
        path = std::string(mkdtemp(name.data())) + "/";
    }
    OwnFolder(const OwnFolder&) = delete;
    OwnFolder& operator=(const OwnFolder&) = delete;
    ~OwnFolder() { std::filesystem::remove_all(path); }
};

}  // namespace engine
