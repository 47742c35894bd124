/*
 * Compares the honor the player owns with the honor last told, and shows a card with what opened
 * in between. Tick does this by itself once the player is free, while Tell_Next shows the coming
 * step on request. Both draw on Openings, which gathers thresholds from rooms, games, massages and
 * furniture, and both end in Show, which fills the card and lets it grow and shrink again. The
 * card stays On throughout; its scale alone hides it.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Honor opens rooms, massages and furniture. What it has just opened is worth a small feast, and a tap on the medal tells what comes
/// next.</summary>
public sealed class HonorNews : Manager<HonorNews>, ITicks
{
    /// <summary>So many pictures have room.</summary>
    const int Most = 4;
    const float Stays = 4.5f;
    static readonly Vector2 window = new(112, 92);

    readonly Words heading = new(Type.Heading.Left(), "Honor_Next", 0) { Size = new(470, 56) };
    readonly Node pictures = new() { Size = new(470, window.Y) };
    /// <summary>
    /// Comparisons with NaN are false, so nothing counts as news before Tick has stored a first
    /// value.
    /// </summary>
    double told = double.NaN;

    public HonorNews()
    {
        (On, Deaf, Size) = (true, true, new(660, 190));
        Scale = default;
        Add(new Skin("card-done") { Grow = new(1) });
        Add(new Sprite("fx/ray", 230) { Tint = Rgba.Hex("#FFD76A") }).At(92, 92).TurnTo(360, 24).Loop();
        Add(new Sprite("icon/honor", 136)).At(92, 92);
        Add(heading).At(405, 42);
        Add(pictures).At(405, 124);
    }

    /// <summary>What Honor opens, and at how much; the greatest first.</summary>
    static IEnumerable<(double Honor, string Name, Func<Node> Picture)> Openings()
    {
        foreach (var room in RoomPlan.All)
            if (room.Opening is { } opening)
                yield return (opening.Honor, room.Name, () => new Sprite("icon/" + opening.Icon, window.Y));
        yield return (Roulette.Honor, "Roulette_Title", () => new Sprite("icon/roulette", window.Y));
        yield return (Palm.Honor, "Palm_Title", () => new Sprite("icon/gacha", window.Y));
        // The index is taken before the filter, so pictures go by the row's place in the whole
        // table: the row at index 4 uses skill/05, even if rows before it are skipped.
        foreach (var (place, skill) in Json_Skill_Massage.instance.Rows.Index())
            if (skill.Skill_Massge_type == 0)
                yield return (skill.Skill_massage_honor, skill.Skill_Massage_name, () => new Sprite($"skill/{place + 1:00}", window.Y));
        foreach (var room in ScreenControl.instance.Rooms.Where(room => room.Open))
        foreach (var piece in room.Plan.Furniture().All)
            if (piece is { money_kind: 0, @event: 0 })
                yield return (piece.need_honor, piece.name, () => FurniturePicture.Make(piece, window));
    }

    /// <summary>It is to be seen, or will be in a moment.</summary>
    public bool Speaks => Scale.X > 0 || Money.Honor.Owned > told;

    /// <summary>
    /// Until the game is initialized, told merely follows the honor, so what a player already had
    /// isn't announced. Afterwards it stays behind while he is busy, and several gains end up in
    /// one card.
    /// </summary>
    public void Tick()
    {
        double honor = Money.Honor.Owned;
        if (!GameManager.instance.isGameInitialize)
            told = honor;
        else if (honor > told && GameManager.instance.PlayerIsFree && !World.Screens.AnyVisible)
        {
            // Open below, closed above: going from 100 to 250 announces what opens at 250, but not
            // again what opened at 100.
            var news = Openings().Where(thing => thing.Honor > told && thing.Honor <= honor).ToList();
            told = honor;
            if (news.Count == 0)
                return;
            Show("Honor_Reached", news.Max(thing => thing.Honor), news);
            Sfx.Event_Chrismas_Success.Play();
            Effects.Rise(this, "fx/sparkle", 12);
        }
    }

    /// <summary>At the next step. Who has reached the last sees that one.</summary>
    public void Tell_Next()
    {
        Kit.Click();
        // Things with the same threshold form one step. Roulette and palm are always among the
        // openings, so there is a last step to fall back on.
        var steps = Openings().GroupBy(thing => thing.Honor).OrderBy(step => step.Key).ToList();
        if (steps.Find(step => step.Key > Money.Honor.Owned) is { } next)
            Show("Honor_Next", next.Key, next);
        else
            Show("Honor_Reached", steps[^1].Key, steps[^1]);
    }

    void Show(string key, double honor, IEnumerable<(double, string Name, Func<Node> Picture)> things)
    {
        heading.Set(key, honor);
        pictures.Clear();
        // Centres lie at 56, 174, 292 and 410, so the fourth picture ends at 466, within the 470
        // of the row. Things of the same name take one place.
        foreach (var (place, thing) in things.DistinctBy(thing => thing.Name).Take(Most).Index())
            pictures.Add(thing.Picture()).At(window.X / 2 + place * (window.X + 6), window.Y / 2);
        // A card still up has its shrinking pending, which would otherwise close the new one too
        // early.
        this.StopTweens(Channel.Scale);
        this.ScaleTo(1, .45f, Ease.OutBack).Then(() => this.ScaleTo(0, .25f, Ease.InBack).After(Stays));
    }
}
