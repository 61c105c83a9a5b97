// A web server on this machine that answers each path with a prepared response and closes the connection.
#pragma once

#include <map>
#include <mutex>
#include <string>
#include <thread>

#include "tests/engine/loopback.h"

namespace engine {

class SmallServer {
public:
    explicit SmallServer(std::map<std::string, std::string> answers = {})
        : answers_(std::move(answers)), thread_([this] { serve(); }) {}
    SmallServer(const SmallServer&) = delete;
    SmallServer& operator=(const SmallServer&) = delete;
    ~SmallServer() {
        // Wakes the thread from accept, which then fails and ends its loop. Without this, join
        // would wait forever; the listener itself is closed later, when place_ is destroyed.
        shutdown(place_.listener, SHUT_RDWR);
        thread_.join();
    }

    std::string operator()(const std::string& path) const { return place_.address + path; }

    void serve(const std::string& path, const std::string& content) {  // adds or replaces an answer
        const std::lock_guard lock(lock_);
        answers_[path] = "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(content.size()) + "\r\n\r\n" + content;
    }
    int requests() const {
        const std::lock_guard lock(lock_);
        return requests_;
    }

private:
    void serve() {
        int caller;
        while ((caller = accept(place_.listener, nullptr, nullptr)) >= 0) {
            std::string request;
            char part[1024];
            ssize_t length;
            // TCP may deliver a request in pieces, so reading goes on until the blank line that
            // ends the headers, or until the client stops sending.
            while (request.find("\r\n\r\n") == std::string::npos && (length = read(caller, part, sizeof part)) > 0) {
                request.append(part, static_cast<std::size_t>(length));
            }
            // Cuts the path out of the first line: in "GET /a HTTP/1.1" it starts at 4 and the
            // next space is at 6, which leaves "/a".
            const std::string answer = answerTo(request.substr(4, request.find(' ', 4) - 4));
            send(caller, answer.data(), answer.size(), MSG_NOSIGNAL);
            close(caller);
        }
    }

    std::string answerTo(const std::string& path) {
        const std::lock_guard lock(lock_);
        ++requests_;
        // An unknown path gets an empty answer, so its caller sees the connection close without a
        // response, yet it counts as a request.
        return answers_[path];
    }

    std::map<std::string, std::string> answers_;
    int requests_ = 0;
    mutable std::mutex lock_;
    Loopback place_;
    std::thread thread_;  // declared last, because it uses the other members
};

}  // namespace engine
