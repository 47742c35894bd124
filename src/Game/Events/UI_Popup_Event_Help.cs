using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>How something works, in a few lines.</summary>
[Popup("UI-Popup_Event_Help")]
public sealed class UI_Popup_Event_Help : Popup
{
    const string Guide = "Popup_Guide_Title";

    readonly Words title = new(Type.Title, Guide),
        content = Say("");

    protected override Node Layout() => Panel(title, 820, content);

    /// <summary>The button of a screen that needs a word.</summary>
    public static RoundButton Button(string content) => new("question", "lilac", Says(content));

    /// <summary>The same in the corner of a panel, where it is in nobody's way.</summary>
    public static void Corner(Node panel, string content, float y = 54, string title = Guide) => Corner(panel, Says(content, title), y);

    public static void Corner(Node panel, Action help, float y = 54) =>
        panel.Add(
            new RoundButton("question", "lilac", help, 84)
            {
                Loose = true,
                Anchor = default,
                Position = new(66, y),
            }
        );

    static Action Says(string content, string title = Guide) => () =>
    {
        Click();
        UIManager.Open<UI_Popup_Event_Help>().Show_Help(title, content);
    };

    /// <summary>Who meets a feast for the first time is told by itself what there is to do.</summary>
    public static void Explain(string content, string seen)
    {
        if (World.Current.Platform.Preferences.IsFirst(seen))
            UIManager.Open<UI_Popup_Event_Help>().Show_Help(Guide, content);
    }

    public void Show_Help(string title, string content)
    {
        this.title.Set(title);
        this.content.Set(content);
    }
}
