using System.Text.RegularExpressions;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Somebody who has all he needs presses the buttons of every screen. A power cut right after that must find him with what he did.</summary>
public partial class KeptTests
{
    /// <summary>They lead out of the game, or belong to its title.</summary>
    static readonly string[] others = ["Cheat", "Delete", "Cloud", "GDPR", "AgeGate"];

    readonly Resort resort = new Resort().Open();
    readonly SortedSet<string> faults = [];

    [Fact]
    public void Whatever_a_button_does_is_on_disk_at_once_and_honor_comes_only_from_things()
    {
        var world = resort.World;
        foreach (var name in world.Screens.Names.Where(name => !others.Any(name.Contains)).ToArray())
        for (int example = 0, examples = 1; example < Math.Min(examples, 40); example++)
        for (int number = 0, buttons = 1; number < Math.Min(buttons, 6); number++)
        {
            Rich();
            var screen = world.Screens.Get(name)!;
            var fill = Examples.Of(screen);
            examples = Math.Max(1, fill.Length);
            fill.ElementAtOrDefault(example)?.Invoke();
            screen.Show();
            world.Play(.4);
            GameManager.instance.GameSave();
            world.Tick();
            var all = screen.Below<SoapButton>().Where(button => button.Showing).ToArray();
            buttons = all.Length;
            if (number < buttons)
                Press(all[number], $"{name} {example}, button {number}");
            world.Screens.HideAll();
            world.Play(.2);
            if (GameManager.instance is not { isGameInitialize: true })
                resort.Open();
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    void Press(SoapButton button, string where)
    {
        double others = Others;
        resort.World.Input.Tap(button.Middle);
        for (int tick = 0; tick < 3; tick++)
            resort.World.Tick();
        // Who is asked says yes.
        if (resort.World.Screens.Visible.LastOrDefault() is UI_IAPStore_CheckPurchase question)
        {
            resort.World.Play(.5);
            resort.World.Input.Tap(question.Below<PriceButton>().Single().Middle);
            resort.World.Tick();
        }
        ItemManager.instance.Settle();
        resort.World.Tick();
        // Only the quests of the day pay in Honor itself.
        if (Math.Abs(Others - others) > .01 && !where.StartsWith("UI-Popup_Quest"))
            faults.Add($"{where}: {Others - others:0} Honor from nowhere");
        var disk = resort.Files.All.Where(f => f.Key.Contains("JsonData")).Select(f => Plain(f.Key.StartsWith("Save/") ? Envelope.Open(f.Value) : f.Value)).ToHashSet();
        foreach (var table in JsonManager.instance.Children.OfType<ITable>().Where(table => !disk.Contains(Plain(table.Set_CloudData()))))
            faults.Add($"{where}: {table.GetType().Name} isn't saved");
    }

    /// <summary>Honor that no thing explains.</summary>
    static double Others =>
        Money.Honor.Owned - Json_UserData.HonorOfThings() - ClothShop.All.SelectMany(shop => shop.Clothes).Where(cloth => cloth.Get == 1).Sum(cloth => cloth.Add_Honor);

    /// <summary>Money, practice, half of the managers, and three masseurs: one sleeps, one is tired.</summary>
    static void Rich()
    {
        foreach (var kind in Money.All.Where(kind => kind != Money.Honor && kind != Money.Ticket))
            kind.Get(Math.Max(0, 1_000_000 - kind.Owned));
        Money.Honor.Get(Math.Max(0, 5000 - Money.Honor.Owned));
        foreach (var skill in Json_Skill_Massage.instance.Rows)
            skill.Skill_massage_exp = 1000;
        foreach (var manager in Json_Staff_Business.instance.Rows)
            (manager.Staff_Business_time, manager.Staff_Business_get) = (1e9, 1 + manager.index % 2);
        Served.Cushions(2);
        for (int i = 0; i < 3; i++)
            if (StaffKind.Massage.Roster[i].get == 0)
                StaffKind.Massage.Roster[i].Begin(3 + i, 1, i);
        StaffKind.Massage.Slots[0].inven_index = 0;
        StaffKind.Massage.Roster[2].tired = 5;
        if (RestManager.instance.List_Cushions[0].Staff == null)
            RestManager.instance.List_Cushions[0].Rest_Staff(0, 0);
    }

    /// <summary>A table without its fractions: those are clocks, which are saved now and then.</summary>
    static string Plain(string text) => Clock().Replace(text.StartsWith('[') ? text : $"[{text}]", "~");

    [GeneratedRegex(@"-?\d+\.\d+(E[+-]?\d+)?")]
    private static partial Regex Clock();
}
