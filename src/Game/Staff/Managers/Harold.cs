using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Keeps the dock. He stands where he has always stood, and watches the water. Whoever taps him may look into his book.</summary>
public sealed class Harold : BusinessStaff
{
    static readonly Vector2 place = new(706, 966);

    /// <summary>There is something new in the book.</summary>
    readonly Badge news = new() { Anchor = new(.5f, 0), Position = new(44, 6) };

    public Harold()
        : base(Role.Harold, RoomPlan.Dock, place)
    {
        (Solid, Touch) = (true, new Touch(this, Open));
        Add(news);
    }

    static void Open()
    {
        Kit.Click();
        UIManager.Open<UI_Popup_Fishing_Tablet>();
    }

    protected override void Live() => news.On = Json_Fishing_Fishes.instance.Rows.Exists(fish => fish.Notice);

    protected override IEnumerator Day()
    {
        while (true)
        {
            Clip = "Watch";
            yield return Wait.Seconds(World.Chance.Range(6f, 14f));
            Clip = "Wave";
            yield return Wait.Seconds(1.8);
        }
    }
}
