using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>How something works, in a few lines.</summary>
[Popup("UI-Popup_Event_Help")]
public sealed class UI_Popup_Event_Help : Popup
{
    readonly Words title = new(Type.Title, "Popup_Guide_Title"),
        content = Say("");

    protected override Node Layout() => Panel(title, 820, content);

    public void Show_Help(string title, string content)
    {
        this.title.Set(title);
        this.content.Set(content);
    }
}
