// A TCP port on this machine. Clients can connect, but get no answer until the test accepts them.
#pragma once

#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include <string>

namespace engine {

struct Loopback {
    int listener = socket(AF_INET, SOCK_STREAM, 0);
    std::string address;
    Loopback() {
        sockaddr_in own{};
        own.sin_family = AF_INET;
        own.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t length = sizeof own;
        bind(listener, reinterpret_cast<sockaddr*>(&own), length);
        listen(listener, 8);
        getsockname(listener, reinterpret_cast<sockaddr*>(&own), &length);
        address = "http://127.0.0.1:" + std::to_string(ntohs(own.sin_port));
    }
    Loopback(const Loopback&) = delete;
    Loopback& operator=(const Loopback&) = delete;
    ~Loopback() { close(listener); }
};

}  // namespace engine
