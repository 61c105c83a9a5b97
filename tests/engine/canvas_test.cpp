/*
 * Draws small scenes into memory and compares single pixels, so that positions, bars, scaling and
 * the handling of damaged files are judged by what is seen. A test fills the fixture's scene,
 * draw() hands it to the director and makes a view, and drawAgain() repeats the drawing after a
 * change. The pictures are written into a folder of the test's own, which serves as the resource
 * folder meanwhile. Much of the state touched is global, so every test has to leave it as it was.
 */
#include "engine/canvas.h"

#include <SDL_image.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <set>

#include "engine/director.h"
#include "engine/files.h"
#include "engine/pictures.h"
#include "engine/platform.h"
#include "engine/sdl/memory_canvas.h"
#include "engine/stand_ins/stand_ins.h"
#include "engine/view.h"
#include "tests/engine/own_folder.h"

namespace engine {
namespace {

// Draws a screen of 200 x 100 pixels with its own resource folder.
class Drawn : public testing::Test {
protected:
    void SetUp() override {
        savePlain("red.png", 40, 40, {255, 0, 0, 255});
        savePlain("blue.png", 200, 100, {0, 0, 255, 255});
        ASSERT_TRUE(hasStandIn("black_screen.png"));  // loads the stand-ins before the resource folder changes
        resources_ = resourcePath();
        setResourcePath(folder_);
        // The function captures the fixture, so TearDown() has to replace the platform before the
        // fixture goes.
        platform().log = [this](const std::string& line) { log.push_back(line); };
    }

    // Puts back the shared state: scene, view, plan, visible size, resource folder and platform.
    // Whatever a new test changes beyond these it must restore itself, as the photo test does with
    // the writable folder.
    void TearDown() override {
        director().run(nullptr);
        director().frame();
        closeView();
        planView({});
        director().setVisibleSize({1024, 768});
        setResourcePath(resources_);
        platform() = Platform();
    }

    // Returns nothing because an ASSERT macro leaves its function with a plain return. The colour
    // is mapped through the surface's own format, as the order of its channels depends on that.
    void savePlain(const std::string& file, int width, int height, Colour colour) {
        const Surface plain(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888));
        SDL_FillRect(plain.get(), nullptr, SDL_MapRGBA(plain->format, colour.r, colour.g, colour.b, colour.a));
        ASSERT_EQ(IMG_SavePNG(plain.get(), (folder_ + file).c_str()), 0);
    }

    // Moves the scene away, so the member is null afterwards. A test that goes on must keep a
    // pointer or reference to the scene or its nodes, or set a new scene before it draws again.
    // The plan has to be set before the view is made from it.
    void draw(Size size = {200, 100}) {
        director().run(std::move(scene));
        planView({ViewPlan::Kind::picture, size});
        ASSERT_TRUE(makeView(""));
        drawAgain();
    }

    void drawAgain() {
        director().draw(view()->canvas());
        // The cast throws if the view draws into anything but memory, so these tests depend on the
        // picture kind of plan.
        drawn_ = surfaceOf(dynamic_cast<MemoryCanvas&>(view()->canvas()).pixels());
        // One pixel must match one unit of the scene, or the coordinates used in the tests would
        // mean other places.
        ASSERT_EQ(static_cast<float>(drawn_->w), director().visibleSize().width);
    }

    Uint32 colourAt(int x, int y) const {  // the origin is the lower left corner
        // Rows are stored from the top: in a picture 100 high, y = 85 is row 14. The pitch counts
        // bytes, hence the step through a byte pointer before the cast back.
        const auto* line = reinterpret_cast<const Uint32*>(static_cast<const Uint8*>(drawn_->pixels) +
                                                           (drawn_->h - 1 - y) * drawn_->pitch);
        // Drops the highest byte, alpha, and leaves red, green and blue.
        return line[x] & 0xffffffU;
    }

    char at(int x, int y) const {  // r, g, b, k for black, or ? for any other colour
        // Only pure colours have a letter. A pixel blended at an edge gives '?', so probes have to
        // keep away from borders.
        switch (colourAt(x, y)) {
            case 0xff0000: return 'r';
            case 0x0000ff: return 'b';
            case 0: return 'k';
            default: return '?';
        }
    }

    OwnFolder own_;
    // Refers into own_ and therefore has to be declared after it.
    const std::string& folder_ = own_.path;
    std::vector<std::string> log;
    std::unique_ptr<Scene> scene = std::make_unique<Scene>();

private:
    std::string resources_;
    Surface drawn_;
};

TEST_F(Drawn, PicturesLieWhereTheirNodesAre) {
    scene->addSprite("blue.png", {100, 50});
    Sprite* turned = scene->addSprite("red.png", {50, 50});
    turned->scale = {2, 0.5f};  // 80 x 20 before it is turned
    turned->rotation = 90;
    scene->addSprite("red.png", {150, 50})->visible = false;
    draw();
    // Turned by 90 degrees, the picture covers x from 40 to 60 and y from 10 to 90. The first two
    // probes lie near its ends, the third just beside it.
    EXPECT_EQ(at(50, 85), 'r');
    EXPECT_EQ(at(50, 15), 'r');
    EXPECT_EQ(at(65, 50), 'b');
    EXPECT_EQ(at(150, 50), 'b');
}

TEST_F(Drawn, WhatComesOntoTheScreenIsThereAtOnce) {
    Sprite* red = scene->addSprite("red.png", {-100, 50});
    Sprite* blue = scene->addSprite("blue.png", {400, 50});
    draw();
    // The red picture ends at x = -80 and the blue one begins at 300, so both are outside at
    // first. After the move they reach from -20 to 20 and from 150 to 350.
    EXPECT_EQ((std::string{at(5, 50), at(195, 50)}), "kk");
    red->position = {0, 50};
    blue->position = {250, 50};
    drawAgain();
    EXPECT_EQ((std::string{at(5, 50), at(195, 50)}), "rb");
}

TEST_F(Drawn, TheNextSceneIsNotSeenBeforeItFadesIn) {
    scene->addSprite("blue.png", {100, 50});
    draw();
    director().replace(1, [] {
        auto next = std::make_unique<Scene>();
        next->addSprite("red.png", {100, 50});
        return next;
    });
    // Replacing alone changes nothing on the screen, as no frame has run yet.
    drawAgain();
    EXPECT_EQ(at(100, 50), 'b');
    // The fade of 1 s takes 60 frames; ten more make sure that it is over. The black pixel at x =
    // 20 then shows that the old blue background has gone.
    for (int i = 0; i < 70; ++i) director().frame();
    drawAgain();
    EXPECT_EQ((std::string{at(100, 50), at(20, 50)}), "rk");
}

TEST_F(Drawn, BarsShowTheirShareOfThePicture) {
    const auto add = [&](Fill fill, float x, float percentage) {
        scene->addProgressBar("red.png", fill, {x, 50})->setPercentage(percentage);
    };
    add(Fill::fromLeft, 30, 50);
    add(Fill::fromBottom, 80, 25);
    add(Fill::radial, 130, 30);  // 30 %, clockwise from the top
    draw();
    // Half of the bar from 10 to 50 ends at x = 30. A quarter of the upright bar, which begins at
    // y = 30, ends at y = 40.
    EXPECT_EQ((std::string{at(15, 50), at(45, 50)}), "rk");
    EXPECT_EQ((std::string{at(80, 35), at(80, 45)}), "rk");
    // 30 % is 108 degrees. The second probe lies about 97 degrees from the top and is still
    // filled, the third about 146 degrees and is not.
    EXPECT_EQ((std::string{at(140, 65), at(146, 48), at(140, 35), at(120, 35), at(120, 65)}), "rrkkk");
}

TEST_F(Drawn, ASpriteMayShowAPartOfItsPicture) {
    savePlain("both.png", 40, 40, {255, 0, 0, 255});
    {
        const Surface both(IMG_Load((folder_ + "both.png").c_str()));
        const SDL_Rect right{20, 0, 20, 40};
        SDL_FillRect(both.get(), &right, SDL_MapRGBA(both->format, 0, 0, 255, 255));
        ASSERT_EQ(IMG_SavePNG(both.get(), (folder_ + "both.png").c_str()), 0);
    }
    for (const float x : {50.0f, 150.0f}) {
        Sprite* piece = scene->addSprite("both.png", {x, 50});
        // The part leaves out the left 10 columns, so 10 red and 20 blue ones remain. Doubled,
        // they cover x from 20 to 80 and change colour at 40; the flipped piece has blue from 120
        // to 160 and red up to 180.
        piece->showPart({10, 0, 30, 20});
        piece->scale = 2;
        piece->flippedX = x > 100;
    }
    draw();
    EXPECT_EQ((std::string{at(15, 50), at(25, 50), at(35, 50), at(75, 50), at(85, 50), at(50, 75)}), "krrbkk");
    EXPECT_EQ((std::string{at(115, 50), at(125, 50), at(165, 50), at(175, 50), at(185, 50)}), "kbrrk");
}

TEST_F(Drawn, PicturesThatMeetLeaveNoLineBetweenThem) {
    scene->scale = 1.33f;
    // The two backgrounds meet at x = 60, which the scale moves to 79.8, between two pixels. The
    // red squares meet at fractions as well, for instance at 41.3 * 1.33 = 54.9.
    for (const float x : {60 - 512.0f, 60 + 512.0f}) scene->addSprite("wa1_bg_2.png", {x, 384 - 20});  // painted
    for (int i = 0; i < 4; ++i) scene->addSprite("red.png", {21.3f + 40 * static_cast<float>(i), 55});
    draw();
    for (int x = 3; x < 197; ++x) {
        EXPECT_EQ(at(x, 75), 'r') << x;
        // Row 20 lies below the red squares and shows only the background, whose colour must not
        // change where the two pictures meet.
        EXPECT_EQ(colourAt(x, 20), colourAt(3, 20)) << x;
    }
}

TEST_F(Drawn, ATutorialsDimmerReachesTheScreensBorderWithoutALine) {
    for (const Size size : {Size{1024, 768}, {1366, 768}, {1920, 1080}, {768, 1024}}) {
        const Point middle{size.width / 2, size.height / 2};
        scene = std::make_unique<Scene>();
        // Enlarged to 2400 units, the red picture fills every one of these screens. Wherever the
        // dimmer fell short of the border, even by part of a pixel, red would shine through.
        scene->addSprite("red.png", middle)->scale = 60;
        scene->addSprite("bu_raw_indication.png", middle)->scale = {size.width / 1024, size.height / 768};
        draw(size);
        const int right = static_cast<int>(size.width) - 1, top = static_cast<int>(size.height) - 1;
        std::set<Uint32> colours;
        for (int x = 0; x <= right; ++x) colours.insert({colourAt(x, 0), colourAt(x, top)});
        for (int y = 0; y <= top; ++y) colours.insert({colourAt(0, y), colourAt(right, y)});
        // The set holds the colours of all four edges, so a single member means an even border.
        EXPECT_EQ(colours.size(), 1) << size.width;
    }
}

TEST_F(Drawn, ABrightShapeHasNoDarkOutlineWhereItIsEnlarged) {
    savePlain("white.png", 200, 100, {255, 255, 255, 255});
    // The dot's border is transparent but black. Smoothing that mixed this black into the white
    // without regard to alpha would leave a grey rim on the white background.
    savePlain("dot.png", 20, 20, {0, 0, 0, 0});
    const Surface dot(IMG_Load((folder_ + "dot.png").c_str()));
    const SDL_Rect inside{5, 5, 10, 10};
    SDL_FillRect(dot.get(), &inside, SDL_MapRGBA(dot->format, 255, 255, 255, 255));
    ASSERT_EQ(IMG_SavePNG(dot.get(), (folder_ + "dot.png").c_str()), 0);
    scene->addSprite("white.png", {100, 50});
    scene->addSprite("dot.png", {50, 50})->scale = 3.3f;
    scene->addSprite("dot.png", {150, 50})->rotation = 30;
    draw();
    // The row crosses both dots. Blue may fall short of 255 by 2, which leaves room for rounding.
    for (int x = 0; x < 200; ++x) EXPECT_GE(colourAt(x, 50) & 0xffU, 0xfdU) << x;
}

// Looks at no pixel: the labels of 15 to 40 points count as drawn if nothing was logged.
TEST_F(Drawn, ATurnedTextIsThereOnEveryScreen) {
    for (int size = 15; size < 45; size += 5)
        scene->addLabel("12/25", {.size = static_cast<float>(size)}, {300, 300})->rotation = -30;
    director().run(std::move(scene));
    planView({ViewPlan::Kind::picture, {1280, 800}});
    director().draw(makeView("")->canvas());
    EXPECT_EQ(log, std::vector<std::string>{});
}

TEST_F(Drawn, ADamagedFileGetsItsStandInAndIsNamedOnce) {
    std::ofstream(folder_ + "black_screen.png") << "no picture";
    scene->addSprite("red.png", {50, 50});
    EXPECT_EQ(scene->addSprite("black_screen.png", {512, 384})->size(), (Size{1024, 768}));
    draw();
    EXPECT_EQ(at(50, 50), 'k');
    EXPECT_EQ(std::ranges::count_if(log, [](const auto& line) { return line.find("black_screen.png") != line.npos; }),
              1);
}

TEST_F(Drawn, APictureWhoseFileHasChangedIsReadAnewOnceItIsForgotten) {
    // The reference stays good after draw() has moved the pointer, since the scene itself lives on
    // with the director.
    Scene& shown = *scene;
    shown.addSprite("red.png", {50, 50});
    draw();
    savePlain("red.png", 20, 40, {0, 0, 255, 255});
    forgetPicture("red.png");
    shown.addSprite("red.png", {150, 50});
    drawAgain();
    // The older sprite turns blue too. The new one is 20 wide and begins at x = 140, so 141 is
    // blue and 139 black; with the old width it would begin at 130.
    EXPECT_EQ((std::string{at(40, 50), at(141, 50), at(139, 50)}), "bbk");
}

TEST_F(Drawn, APhotoOfTheSceneNeedsNoView) {
    scene->addSprite("blue.png", {100, 50});
    director().run(std::move(scene));
    director().setVisibleSize({300, 100});
    const std::string formerPath = writablePath();
    setWritablePath(folder_);
    EXPECT_FALSE(savePhoto(folder_ + "missing/photo.jpg"));
    ASSERT_TRUE(savePhoto(folder_ + "photo.jpg"));
    // These three bytes open every JPEG file.
    EXPECT_TRUE(readFile(folder_ + "photo.jpg")->starts_with("\xff\xd8\xff"));
    EXPECT_EQ(pictureSize("photo.jpg"), (Size{300, 100}));
    scene = std::make_unique<Scene>();
    scene->addSprite("photo.jpg", {150, 50});
    draw();
    const Uint32 colour = colourAt(50, 50);
    // JPEG does not keep colours exactly, so a range is allowed: blue above 240 and, as the shift
    // leaves red in the higher byte, red below 16.
    EXPECT_TRUE((colour & 0xffU) > 0xf0U && colour >> 8 < 0x1000U) << colour;
    setWritablePath(formerPath);
}

TEST_F(Drawn, OnlyPngFilesOfASaneSizeAreDecoded) {
    // The limit is 4096 pixels for either side, and that length itself is still accepted.
    savePlain("widest.png", 4096, 1, {255, 0, 0, 255});
    savePlain("too_wide.png", 4097, 1, {255, 0, 0, 255});
    savePlain("too_high.png", 1, 4097, {255, 0, 0, 255});
    EXPECT_TRUE(isPicture(folder_ + "widest.png"));
    EXPECT_FALSE(isPicture(folder_ + "too_wide.png"));
    EXPECT_FALSE(isPicture(folder_ + "too_high.png"));

    // The content decides and not the name: a bitmap and an SVG text are refused although their
    // files end in ".png".
    const Surface plain(SDL_CreateRGBSurfaceWithFormat(0, 10, 10, 32, SDL_PIXELFORMAT_ARGB8888));
    ASSERT_EQ(SDL_SaveBMP(plain.get(), (folder_ + "bitmap.png").c_str()), 0);
    ASSERT_EQ(IMG_SaveJPG(plain.get(), (folder_ + "elsewhere.jpg").c_str(), 90), 0);
    ASSERT_TRUE(writeFile(folder_ + "black_screen.png", "<svg width='10' height='10'/>"));
    for (const char* file : {"bitmap.png", "elsewhere.jpg", "black_screen.png"})
        EXPECT_FALSE(isPicture(folder_ + file));
    EXPECT_EQ(pictureSize("black_screen.png"), (Size{1024, 768})) << "a refused file gets its stand-in's size";
}

TEST_F(Drawn, AFileThatWasCutOffGetsItsStandInToo) {
    savePlain("black_screen.png", 1024, 768, {255, 0, 0, 255});
    // The first 33 bytes hold the signature and the header with the size, so the size can still be
    // read although no image follows.
    std::filesystem::resize_file(folder_ + "black_screen.png", 60);
    EXPECT_EQ(scene->addSprite("black_screen.png", {512, 384})->size(), (Size{1024, 768}));
    scene->addSprite("red.png", {50, 50});
    draw();
    EXPECT_EQ((std::string{at(50, 50), at(150, 50)}), "rk");
    EXPECT_EQ(log, (std::vector<std::string>{"damaged picture: " + folder_ + "black_screen.png"}));
}

TEST_F(Drawn, AFileThatWasCutOffBeforeItsImageDataDoesNotStopTheGame) {
    savePlain("black_screen.png", 1024, 768, {255, 0, 0, 255});
    // Signature (8 bytes) and header chunk (25 bytes) make 33.
    const std::string header = readFile(folder_ + "black_screen.png")->substr(0, 33);
    // The length has to be given because the text contains zero bytes; read as a plain C string,
    // it would end at the first of them.
    const std::string more("\0\0\0\1sRGB\0\xae\xce\x1c\xe9\0\0\0\4gAMA\0\0\xb1\x8f\x0b\xfc\x61\5\0\0\0\11pHYs\0\0", 39);
    ASSERT_TRUE(writeFile(folder_ + "black_screen.png", header + more));
    scene->addSprite("black_screen.png", {512, 384});
    draw();
    EXPECT_EQ(log, (std::vector<std::string>{"damaged picture: " + folder_ + "black_screen.png"}));
}

}  // namespace
}  // namespace engine
