using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The wall where the friends' posters hang. Who takes a closer look finds a present.</summary>
[Popup("UI-Popup_MoreGames")]
public sealed class UI_Popup_MoreGames : Popup
{
    const int Abreast = 3;

    protected override Node Layout()
    {
        var posters = Friend.All.Select((friend, n) => new UI_Popup_MoreGamesItem(friend, n % 2 == 0 ? -2 : 1.5f)).ToArray();
        int rows = (posters.Length + Abreast - 1) / Abreast;
        int First(int row) => (int)MathF.Round((float)posters.Length * row / rows);
        return Panel("Menu_MoreGames", 1030, [.. Enumerable.Range(0, rows).Select(row => Stack.Row(12, posters[First(row)..First(row + 1)]))]);
    }
}

/// <summary>A small poster with its present, or how much Honor the next one waits for, or its code as long as that is worth something, or the mark
/// that all has been taken.</summary>
public sealed class UI_Popup_MoreGamesItem : Button
{
    const float Width = 296;
    readonly Friend friend;
    readonly Sprite mark = new("", 84) { Anchor = new(1, 0), Position = new(-14, 18) };
    readonly Skin needs = new("pill", 150, 56) { Anchor = new(1, 0), Position = new(-66, 26) };

    public UI_Popup_MoreGamesItem(Friend friend, float turn)
    {
        (this.friend, Name) = (friend, friend.Name);
        Size = new(Width, Width * 4 / 3);
        Tap = Go_CorssPromo;
        var poster = Add(new Sprite(friend.Poster, Size.X, Size.Y) { Turn = turn });
        poster.Add(new Words(Type.Name with { Wrap = false }, friend.Name) { Size = new(Width - 18, 50), Anchor = new(.5f, .895f) });
        Add(mark);
        Add(needs);
        Check_GotReward();
    }

    void Check_GotReward()
    {
        var (reward, later) = (friend.Reward, friend.Needs);
        (mark.Picture, mark.Tint) =
            reward != null ? ("icon/gift", Rgba.White)
            : Codes.Used(friend.Code) ? ("icon/check", Ink.Leaf)
            : ("icon/ticket", Rgba.White);
        mark.On = reward != null || later == null;
        needs.On = !mark.On;
        needs.Clear();
        needs.Add(Line(Type.Number, later ?? ""));
    }

    void Go_CorssPromo()
    {
        Click();
        var poster = UIManager.Open<UI_Popup_Friend>();
        poster.Show(friend);
        poster.Closed += _ => RewardUser();
    }

    /// <summary>The furniture comes as soon as the letter has been read.</summary>
    void RewardUser()
    {
        if (friend.Reward is Keepsake letter)
        {
            // A new report shows itself where one is on screen.
            UIManager.Open<UI_Report_Result>("UI-Popup_MoreGames_GetReward")!.Closed += _ => RewardUser();
            letter.Give();
        }
        else if (friend.Reward is { } furniture)
            UIManager.Open<UI_Popup_Present>().Show_GetItems(furniture);
        Check_GotReward();
    }
}
