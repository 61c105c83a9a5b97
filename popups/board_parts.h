// What several boards show, and the moves they have in common.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

TextStyle brownText(float size);   // numbers on a board
TextStyle purpleText(float size);  // notes and clocks

Sprite* addDimmer(Node* on, int opacity, int zOrder = 0);  // darkens the whole screen under what is added later

Action squash(Scale full);  // a button gives way under a tap
Action bounceOpen();        // a board that is scaled to the screen
Action bounceShut();

void fadeInLate(Sprite* glow);       // behind a board: once the board has opened
void burstLate(Particles* burst);    // the same for the stars that fly out from behind it
void celebrate(Node* on, Point at);  // a burst and its sound where something has just been won

// A button that is off for a while is grey and does not answer.
void switchButton(Sprite* button, bool on, const std::string& onPicture, const std::string& offPicture);

void addLevelTitle(Node* board, float y);  // "Level 7 - 2"

// A small note with a text on it, hidden until it pops up for two seconds.
Sprite* addNote(Node* on, const std::string& text, float textSize, Point at, int zOrder = 0);
void popUp(Sprite* note);

std::string taskPicture(int task, int stage);  // says what the stage asks

// "150/1200": what was reached, a slash that keeps its place, and the goal.
struct ProgressText {
    Label* reached;
    Label* slash;
    Label* goal;
    void show(int numberReached, int numberOfGoal) const;
};
ProgressText addProgressText(Node* on, int reached, int goal, const TextStyle& style, Point slashAt, int zOrder);

}  // namespace game
