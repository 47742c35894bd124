using Mewbay.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Microsoft.Xna.Framework.Input.Touch;
using Input = Mewbay.Engine.Input;
using Vector2 = System.Numerics.Vector2;

namespace Mewbay.Desktop;

/// What the player's hands do: mouse, finger, wheel and keys.
sealed class Player
{
    const float Notch = 120;
    static readonly (Keys, Key)[] keys =
    [
        (Keys.Escape, Key.Back),
        (Keys.Left, Key.Left),
        (Keys.Right, Key.Right),
        (Keys.Up, Key.Up),
        (Keys.Down, Key.Down),
    ];

    readonly Input input;
    MouseState mouse;
    KeyboardState keyboard;
    Vector2 at;
    bool down;

    /// Whether a text is being typed.
    public bool Typing;

    public Player(Input input, Microsoft.Xna.Framework.GameWindow window)
    {
        this.input = input;
        window.TextInput += (_, letter) => input.Type(letter.Character.ToString());
        TouchPanel.EnableMouseTouchPoint = false;
    }

    public void Look((float Scale, Vector2 Corner) view)
    {
        var touches = TouchPanel.GetState();
        var now = Mouse.GetState();
        var finger = touches.FirstOrDefault(t => t.State != TouchLocationState.Released);
        bool pressed =
            touches.Count > 0 ? finger.State is TouchLocationState.Pressed or TouchLocationState.Moved : now.LeftButton == ButtonState.Pressed;
        var place = touches.Count > 0 && pressed ? finger.Position.ToNumerics() : new Vector2(now.X, now.Y);
        var to = (place - view.Corner) / view.Scale;
        if (touches.Count > 0 && !pressed)
            to = at;
        if (pressed && !down)
            input.Down(to);
        else if (!pressed && down)
            input.Up(to);
        else if (to != at)
            input.Move(to);
        (at, down) = (to, pressed);

        if (now.ScrollWheelValue != mouse.ScrollWheelValue)
            input.Wheel((now.ScrollWheelValue - mouse.ScrollWheelValue) / Notch);
        mouse = now;

        var board = Keyboard.GetState();
        foreach (var (key, meaning) in keys)
            if (board.IsKeyDown(key) && !keyboard.IsKeyDown(key))
                input.Press(meaning);
        keyboard = board;
    }
}
