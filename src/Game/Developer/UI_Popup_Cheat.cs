/*
 * Lays out the developer panel: a bar of seven tabs above one page that is emptied and filled
 * again for the chosen tab. The entries come from the other halves of the class and are made with
 * Do, Entry, Amount and Count, which also save the tables after a successful action. Do without a
 * name takes the caption from the method, so Cheat_GetAll_Fishes reads "GetAll Fishes" and
 * renaming the method renames the button; a lambda needs a name of its own.
 */
using System.Globalization;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Everything that would take weeks to reach, at a tap. For those who make and test the game, in their own words.</summary>
[Popup("UI-Popup_Cheat")]
public sealed partial class UI_Popup_Cheat : Popup
{
    const float Half = 450;
    readonly Node page = new() { Size = new(944, 1180) };

    static Data_User User => Json_UserData.instance.UserData;
    static GameManager Game => GameManager.instance;

    protected override Node Layout()
    {
        var tabs = new TabBar(
            944,
            [.. new[] { "Game", "Money", "Events", "Guests", "Staff", "Things", "Outside" }.Select(n => new Label(Type.Name, n))],
            Select_Cheat_Page
        );
        tabs.Select(0);
        return Panel(new Label(Type.Title, "Developer"), 1060, Space(1, 10), tabs, page);
    }

    void Select_Cheat_Page(int number)
    {
        page.Clear();
        // The numbers follow the order of the tab names in Layout, so a new tab has to be added in
        // both places. Whatever is above 5 lands on the last page.
        Node[] entries = number switch
        {
            0 => Cheat_Menu,
            1 => Cheat_Menu_Money,
            2 => Cheat_Menu_Event_Money,
            3 => Cheat_Menu_Special,
            4 => Cheat_Menu_BusinessLv,
            5 => Cheat_Menu_Objects,
            _ => Cheat_Menu_Outside,
        };
        page.Add(new ListView(page.Size.X, page.Size.Y, Stack.Grid(2, 12, entries)));
    }

    /// <summary>A button that is called like what it does.</summary>
    static SoapButton Do(Action action) => Do(action.Method.Name.Replace("Cheat_", "").Replace("Get_", "").Replace('_', ' '), action);

    static SoapButton Do(string name, Action action) =>
        PlainButton(
            name,
            () =>
            {
                // Saving comes after the action; if that throws, nothing is saved here.
                action();
                JsonManager.instance?.SaveAll();
            },
            Tone.Quiet,
            Half
        );

    /// <summary>A line for a value and a button that uses it. What `take` refuses stays in the line.</summary>
    static Stack Entry(string name, string button, Func<string, bool> take)
    {
        var field = Field(Half - 130, name, Type.Name);
        return Row(
            field,
            PlainButton(
                button,
                () =>
                {
                    // Leaves before the field is emptied, so a mistyped value can be corrected,
                    // and nothing is saved.
                    if (!take(field.Text))
                        return;
                    field.Text = "";
                    JsonManager.instance.SaveAll();
                },
                Tone.Use,
                110
            )
        );
    }

    /// <summary>
    /// "1e3" adds 1000 and "-5" takes the negative way through, but "1,000", "NaN" and numbers too
    /// large for a double are refused.
    /// </summary>
    static Stack Amount(string name, Action<double> add) =>
        Entry(name, "+", text =>
            double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double n) && double.IsFinite(n) && Done(add, n)
        );

    /// <summary>
    /// Only digits with an optional sign pass: "-5" does, while "1.5", " 5" and 2147483648, one
    /// above the largest int, don't.
    /// </summary>
    static Stack Count(string name, Action<int> add) =>
        Entry(name, "+", text => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int n) && Done(add, n));

    /// <summary>
    /// Returns true so that the call can end the chain of conditions: add runs only once the text
    /// has been parsed.
    /// </summary>
    static bool Done<T>(Action<T> add, T value)
    {
        add(value);
        return true;
    }
}
