// Texts, buttons and animations that several boards share.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

TextStyle brownText(float size);   // for numbers on a board
TextStyle purpleText(float size);  // for notes and clocks

Sprite* addDimmer(Node* on, int opacity, int zOrder = 0);  // darkens the whole screen

Action squash(Scale full);  // for a tapped button
Action bounceOpen();        // for a board whose full scale is state().minscale
Action bounceShut();

void fadeInLate(Sprite* glow);       // shows the glow behind a board after the board has opened
void burstLate(Particles* burst);    // starts the particles behind a board after the board has opened
void celebrate(Node* on, Point at);  // shows particles and plays a sound where the player has won something

// Enables or disables a button. A disabled button is grey.
void switchButton(Sprite* button, bool on, const std::string& onPicture, const std::string& offPicture);

void addLevelTitle(Node* board, float y);  // "Level 7 - 2"

// A small note with a text on it, hidden until it pops up for two seconds.
Sprite* addNote(Node* on, const std::string& text, float textSize, Point at, int zOrder = 0);
void popUp(Sprite* note);

std::string taskPicture(int task, int stage);  // with the text of the task's stage, such as "Serve 400 burgers"

// A text such as "150/1200". The slash stays in place when the numbers change.
struct ProgressText {
    Label* reached;
    Label* slash;
    Label* goal;
    void show(int numberReached, int numberOfGoal) const;
};
ProgressText addProgressText(Node* on, int reached, int goal, const TextStyle& style, Point slashAt, int zOrder);

}  // namespace game
