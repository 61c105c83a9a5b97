/*
 * Checks the pop-ups fed by a web service, the settings panel and the end screen, using a small
 * local server and a folder of its own for what gets downloaded. A test serves an answer, opens a
 * pop-up over a screen whose touches are off, and plays frames until no download is left. A pop-up
 * that closes, by its button or by itself, has to turn the touches on again. What was fetched
 * stays in the state and the folder, so later openings in the same test can do without the server.
 */
#include <SDL_image.h>
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "core/publisher.h"
#include "engine/download.h"
#include "engine/files.h"
#include "engine/menu.h"
#include "engine/pictures.h"
#include "engine/text_format.h"
#include "screens/main_screen.h"
#include "screens/register_screens.h"
#include "screens/unopened/last_screen.h"
#include "screens/unopened/ring_alert.h"
#include "screens/unopened/ring_alert_more_game.h"
#include "screens/unopened/setting_panel.h"
#include "tests/engine/own_folder.h"
#include "tests/engine/small_server.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// The order of the members matters: the former path is read before the constructor's body changes
// it. They are destroyed after the destructor's body, so the folder and the server are still there
// while downloads are being cancelled.
struct Unopened : testing::Test {
    Play play;
    engine::OwnFolder device;
    std::string formerPath = writablePath();
    engine::SmallServer web;

    Unopened() {
        registerScreens();
        setWritablePath(device.path);
        publisher().webService = web("");
        platform().log = [](const std::string&) {};
        web.serve("/icon.png", picture(60, 40));
    }
    ~Unopened() override {
        // Downloads end first, while the writable path still points to the test's folder.
        cancelDownloads();
        setWritablePath(formerPath);
    }

    // Returns the bytes of a plain PNG. It goes through a file, made.png in the test's folder,
    // which stays there afterwards; another test relies on that for a file address that leads to a
    // real picture.
    std::string picture(int width, int height) const {
        SDL_Surface* plain = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888);
        SDL_FillRect(plain, nullptr, 0xff3f7fd0U);
        const std::string file = device.path + "made.png";
        IMG_SavePNG(plain, file.c_str());
        SDL_FreeSurface(plain);
        return *readFile(file);
    }

    // A game in the web service's answer.
    std::string entry(const std::string& name, const std::string& icon = "/icon.png") const {
        return engine::format(R"({"icon": "%s", "ituneslink": "https://store/%s", "appname": "%s"})", web(icon), name,
                              name);
    }

    // Each round plays a frame and sleeps a millisecond, so that both the game and the server get
    // on. After 5000 rounds a download that is still running fails the test instead of hanging it.
    void untilAnswered() {
        for (int i = 0; i < 5000 && downloading(); ++i) {
            play.frame();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        ASSERT_FALSE(downloading());
    }

    // Opens a pop-up and waits for its downloads.
    template <class PopUp, class... Kind>
    void openOverScreen(Kind... kind) {
        auto* screen = play.open(std::make_unique<LastScreen>());
        // The screen is silenced as its pop-up's opener is expected to do, which lets the tests
        // see whether closing turns the touches on again.
        screen->TouchStatus(false);
        screen->add(std::make_unique<PopUp>(kind...), 55, popUpTag);
        // A pop-up whose answer is no good may already have removed itself when this returns, so
        // callers look it up by its tag and keep no pointer.
        untilAnswered();
        play.pass(1);
    }
    static constexpr int popUpTag = 1001;
    static bool popUpOpen() { return director().scene()->children().front()->child(popUpTag) != nullptr; }
    // The cast is unchecked: the scene's first child has to be a Layer, as the screens opened here
    // are.
    static bool screenAnswers() { return static_cast<Layer&>(*director().scene()->children().front()).touchOn(); }
};

const std::string banner = "/webservice/api/banner/74";
const std::string moreGames = "/webservice/api/moregames/74";
const std::string singleGame = "/webservice/api/singlegame/74";

TEST_F(Unopened, TheMakersGamesLeadToTheStoreAndAreFetchedOnce) {
    // Between the two good games stand a number, an entry with a wrong type, one without icon and
    // link, and one whose link is no https address. They are left out and take no number: the
    // icons are moregame0 and moregame1, so there is no moregame2.
    web.serve(moreGames, R"({"moregame": [)" + entry("Soup") + R"(, 7, {"icon": 3}, {"appname": "no more"},
        {"icon": "https://a/b", "ituneslink": "market://evil", "appname": "x"},)" +
                             entry("Cake") + "]}");
    openOverScreen<RingAlert_MoreGame>();
    ASSERT_TRUE(play.find("Soup") && play.find("Cake"));
    EXPECT_TRUE(play.find(device.path + "moregame1.png"));
    EXPECT_FALSE(play.find(device.path + "moregame2.png"));
    // The label itself isn't the button; its parent is.
    play.tap(play.find("Cake")->parent());
    EXPECT_EQ(play.activity->calls.back(), "showMoreApps https://store/Cake");
    // Going to the store leaves the pop-up open, so the screen below still has to be silent.
    EXPECT_FALSE(screenAnswers());
    play.tap(play.find("web_close.png"));
    play.pass(1.2);
    EXPECT_FALSE(popUpOpen());
    EXPECT_TRUE(screenAnswers());

    const int requests = web.requests();
    // Without a connection the list comes from the state and the icons from the folder, so the
    // server's count doesn't move.
    play.activity->connected = false;
    openOverScreen<RingAlert_MoreGame>();
    EXPECT_TRUE(play.find("Cake") && play.find(device.path + "moregame1.png"));
    EXPECT_EQ(web.requests(), requests);
}

TEST_F(Unopened, PostersTakeTurnsAndAreFetchedWhenTheirLinkHasChanged) {
    const auto serve = [&](const std::string& link) {
        web.serve(banner, engine::format(R"({"banner5": [{"bannerlandscape": "%s", "ituneslink": "https://store/first"},
            {"bannerlandscape": "%s", "ituneslink": "https://store/%s"}]})",
                                         web("/missing.png"), web("/icon.png"), link));
    };
    const struct {
        const char* link;
        // The first opening asks for the list and the picture, which makes 2. With the same link
        // the list alone is asked for, 1, and the picture in the folder is used. A changed link
        // fetches the picture again, so 2.
        int requests;
    } openings[] = {{"Soup", 2}, {"Soup", 1}, {"Cake", 2}};
    for (const auto& [link, requests] : openings) {
        SCOPED_TRACE(link);
        serve(link);
        // The turn picks the list banner5 and the file webPoster5.png. It is set again in each
        // round because showing the poster moves it on: 5 is the last turn, and 1 follows.
        saved().setInt("getPosterTurnIndex", 5);
        const int before = web.requests();
        openOverScreen<RingAlert>(NextPoster);
        EXPECT_EQ(web.requests() - before, requests);
        ASSERT_TRUE(play.find(device.path + "webPoster5.png"));
        play.tap({512, 384});
        EXPECT_EQ(play.activity->calls.back(), engine::format("showMoreApps https://store/%s", link));
        play.tap(play.find("web_close.png"));
        play.pass(1.6);
        EXPECT_FALSE(popUpOpen());
        EXPECT_TRUE(screenAnswers());
        EXPECT_EQ(saved().getInt("lastPosterWas"), 5);
        EXPECT_EQ(saved().getInt("getPosterTurnIndex"), 1);
    }
    play.activity->connected = false;
    // LastPoster goes by lastPosterWas, which is 5 by now, and shows the file from the folder
    // without a connection.
    openOverScreen<RingAlert>(LastPoster);
    EXPECT_TRUE(play.find(device.path + "webPoster5.png"));
}

TEST_F(Unopened, TheTitleShowsANewGameOnceItsIconIsThere) {
    web.serve(singleGame, R"({"singlegame": [)" + entry("Soup") + "]}");
    for (int opened = 0; opened < 2; ++opened) {
        play.open(std::make_unique<MainScreen>())->requestNewGameIconWeb();
        // The first title has just asked and has no icon yet, so it shows no frame. The second
        // finds the icon in the folder and shows it before any frame has been played.
        EXPECT_EQ(play.find("web_New_Game_Frame.png") != nullptr, opened == 1);
        untilAnswered();
        EXPECT_TRUE(play.find(device.path + "singlegame.png"));
    }
    // One request for the answer and one for the icon, both from the first round; the second title
    // asks for nothing.
    EXPECT_EQ(web.requests(), 2);
}

TEST_F(Unopened, ABadAnswerClosesWhatHasAskedForIt) {
    web.serve("/text.png", "no picture");
    web.serve("/large.png", picture(60, 40) + std::string(5 << 20, 'x'));
    // One document with the same entry under all three names, so that it can answer each of the
    // three requests.
    const auto list = [&](const std::string& icon) {
        const std::string entry = engine::format(
            R"([{"icon": "%s", "bannerlandscape": "%s", "ituneslink": "https://a/b", "appname": "Soup"}])", icon, icon);
        return engine::format(R"({"moregame": %s, "banner1": %s, "singlegame": %s})", entry, entry, entry);
    };
    // Each document spoils one thing: the types, the end of the text, its length, its depth, or
    // the address or content of the picture. The one with 307,200 spaces behind it would be good
    // if it were shorter. The file address leads to a real picture and is still refused, and the
    // large picture is a proper PNG with 5 MB added behind it.
    const std::string documents[] = {"",
                                     "{}",
                                     R"({"moregame": 3, "banner1": "", "singlegame": {}})",
                                     list(web("/icon.png")).substr(0, 200),
                                     list(web("/icon.png")) + std::string(300 << 10, ' '),
                                     std::string(200 << 10, '['),
                                     list("http://example.org/icon.png"),
                                     list("file://" + device.path + "made.png"),
                                     list(web("/missing.png")),
                                     list(web("/text.png")),
                                     list(web("/large.png"))};
    for (const std::string& document : documents) {
        SCOPED_TRACE(document.substr(0, 100));
        for (const std::string& path : {banner, moreGames, singleGame}) web.serve(path, document);
        openOverScreen<RingAlert_MoreGame>();
        // The pop-up has closed by itself and given the touches back, so a bad answer doesn't
        // leave the player in front of a dead screen.
        EXPECT_TRUE(!popUpOpen() && screenAnswers());
        openOverScreen<RingAlert>(NextPoster);
        EXPECT_TRUE(!popUpOpen() && screenAnswers());
        play.open(std::make_unique<MainScreen>())->requestNewGameIconWeb();
        untilAnswered();
        EXPECT_FALSE(play.find("web_New_Game_Frame.png"));
    }
}

TEST_F(Unopened, WithoutAServiceOrAConnectionNothingIsAsked) {
    int told = 0;
    platform().showMessage = [&](const std::string&, const std::string&) { ++told; };
    for (const bool connected : {false, true}) {
        play.activity->connected = connected;
        if (connected) publisher().webService = "";
        openOverScreen<RingAlert_MoreGame>();
        EXPECT_TRUE(!popUpOpen() && screenAnswers());
        for (const PosterKind kind : {NextPoster, LastPoster}) {
            openOverScreen<RingAlert>(kind);
            EXPECT_TRUE(!popUpOpen() && screenAnswers());
        }
    }
    // Counted over both rounds: six openings bring two messages, and none of them reaches the
    // server.
    EXPECT_EQ(told, 2);
    EXPECT_EQ(web.requests(), 0);
}

TEST_F(Unopened, AnAnswerThatNobodyWaitsForAnyMoreChangesNothing) {
    web.serve(moreGames, R"({"moregame": [)" + entry("Soup") + "]}");
    auto* screen = play.open(std::make_unique<LastScreen>());
    // The pop-up is removed before its answer arrives. The answer then finds nobody: the list has
    // been requested, but its icon isn't fetched.
    screen->add(std::make_unique<RingAlert_MoreGame>())->remove();
    play.frame();
    untilAnswered();
    EXPECT_EQ(web.requests(), 1);

    screen->add(std::make_unique<RingAlert_MoreGame>(), 55, popUpTag);
    // The state changes while the download is running, so the pop-up gives up when the answer
    // comes and closes.
    state().isSplash = false;  // the player has pressed Play
    untilAnswered();
    play.frame();
    EXPECT_FALSE(popUpOpen());
}

TEST_F(Unopened, TheSettingsPanelComesOutAndLeadsHome) {
    // Anything but the title's 0 will show that the way home really opens the title again.
    state().indexScene = 1;  // the title screen is closed
    auto* panel = play.open(std::make_unique<SettingPanel>());
    EXPECT_FALSE(play.find("BT_Home.png"));
    play.tap(play.find("BT_Menu.png"));
    play.pass(0.3);
    play.tap(play.find("BT_Sound.png"));
    play.pass(0.5);
    // One tap has to change three things together: the saved setting, the volume and the picture
    // on the button.
    EXPECT_FALSE(saved().getBool("isSound"));
    EXPECT_EQ(audio().musicVolume(), 0);
    EXPECT_TRUE(play.find("BT_Mute.png"));
    play.tap(play.find("BT_Level_MoreApps.png"));
    play.pass(0.5);
    EXPECT_EQ(play.activity->count("showMoreApps " + publisher().developerPage), 1);

    // The back key opens a board over the panel; after it closes, the panel must take touches
    // again.
    play.back();
    play.pass(0.3);
    play.tap(play.find("alert_close.png"));
    play.pass(0.4);
    EXPECT_TRUE(panel->touchOn());

    state().isAdActive = true;
    // The item is hidden on the panel by itself, so the test shows it before tapping. The same
    // goes for the pause and camera items.
    panel->nextItem()->visible = true;
    play.tap(panel->nextItem());
    EXPECT_EQ(play.activity->calls.back(), "loadAdmob");

    panel->pauseItem()->visible = true;
    play.tap(panel->pauseItem());
    // The director stands still from here on, yet the home button has to work and get the game
    // running again, or the title would never appear.
    EXPECT_TRUE(director().paused());
    play.tap(play.find("BT_Home.png"));
    play.pass(3);
    EXPECT_TRUE(play.find("play_btn.png"));
}

TEST_F(Unopened, TheEndScreenSharesAPhotoAndShowsItTheNextTime) {
    auto* panel = play.open(std::make_unique<SettingPanel>());
    panel->cameraItem()->visible = true;
    play.tap(panel->cameraItem());
    play.pass(1.2);
    ASSERT_TRUE(play.find("whiteFrame.png"));
    const std::string photo = device.path + "RenderedImage.jpg";
    // The photo is made when Share is tapped, not when the end screen opens, so there is none in
    // the folder yet.
    EXPECT_FALSE(play.find(photo));
    play.tap(play.find("BT_Share.png"));
    play.pass(0.6);
    EXPECT_EQ(play.activity->calls.back(), "ShareImageJNI");
    EXPECT_EQ(play.activity->count("loadChartboost"), 1);

    // Both ways out lead to the title. The photo lies in the folder rather than in the screen, so
    // each new end screen finds it.
    for (const bool byKey : {true, false}) {
        play.open(std::make_unique<LastScreen>());
        play.pass(1);
        EXPECT_TRUE(play.find(photo));
        byKey ? play.back() : play.tap(play.find("BT_Home.png"));
        play.pass(1.2);
        EXPECT_TRUE(play.find("splash_bg.png"));
    }
}

// The same in portrait.
TEST_F(Unopened, EverythingIsDrawn) {
    web.serve(moreGames, R"({"moregame": [)" + entry("Soup") + "," + entry("Cake") + "]}");
    web.serve(banner,
              engine::format(
                  R"({"banner1": [{"bannerlandscape": "%s", "bannerportrait": "%s", "ituneslink": "https://a/b"}]})",
                  web("/icon.png"), web("/icon.png")));
    web.serve(singleGame, R"({"singlegame": [)" + entry("Soup") + "]}");
    // Downloaded pictures count as present if their file is in the folder, so they are taken off
    // the list; whatever remains is a picture the game can't show.
    const auto check = [&] {
        auto missing = play.notDrawn();
        std::erase_if(missing, fileExists);
        EXPECT_EQ(missing, std::set<std::string>{});
    };
    for (const Size screen : {Size{1024, 768}, Size{768, 1024}}) {
        director().setVisibleSize(screen);
        // The scales are worked out from the size, so the two calls belong together, here and when
        // landscape is set again below.
        setLayoutScales(screen);
        // Without this the second size would reuse the first one's list, and the pop-up would
        // never be seen while it is loading.
        state().moreGames.clear();
        play.open(std::make_unique<LastScreen>())->add(std::make_unique<RingAlert_MoreGame>());
        // Checked before the answer has come, so this covers what the pop-up shows while it waits;
        // the next check covers the filled list.
        check();
        openOverScreen<RingAlert_MoreGame>();
        check();
        openOverScreen<RingAlert>(NextPoster);
        check();
    }
    director().setVisibleSize({1024, 768});
    setLayoutScales({1024, 768});
    auto* title = play.open(std::make_unique<MainScreen>());
    title->requestNewGameIconWeb();
    untilAnswered();
    check();
    play.open(std::make_unique<SettingPanel>());
    play.tap(play.find("BT_Menu.png"));
    play.pass(0.3);
    check();
    play.open(std::make_unique<LastScreen>());
    check();
}

}  // namespace
}  // namespace game
