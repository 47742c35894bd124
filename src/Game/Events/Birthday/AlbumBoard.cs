using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One photograph and the cards that still lie on it.</summary>
public sealed class AlbumBoard : Node
{
    public const float Wide = 880,
        Tall = 646;
    public const int Across = 4;

    /// <summary>So that nothing of the photograph shows between them.</summary>
    const float Overlap = 3;

    /// <summary>The resort's own people, each on two cards.</summary>
    static readonly string[] faces = ["pang", "luna", "aily", "mei", "meshi", "wei", "harold", "vin"];

    readonly Data_Polaroid photo;
    readonly Dictionary<Data_PolaroidCard, FlipCard> cards = [];
    readonly List<Data_PolaroidCard> chosen = [];
    double looksUntil;

    /// <summary>A card is turned over, and the player must choose its partner.</summary>
    public bool Open => chosen.Count > 0;

    /// <summary>The cards show what they are, and none can be chosen.</summary>
    public bool Peeks { get; private set; }

    /// <summary>Nothing lies on the photograph any more.</summary>
    public bool Bare { get; private set; }

    public AlbumBoard(Data_Polaroid photo)
    {
        (this.photo, Size, Bare) = (photo, new(Wide, Tall), photo.Polaroid_Complete == 1);
        Add(new Sprite($"album/{photo.index:00}", Wide, Tall));
        Lay();
    }

    /// <summary>What a damaged save has left unpaid is made up for.</summary>
    protected override void Start()
    {
        if (Album.Finish(photo) is { Presents.Length: > 0 } due)
            Run(Celebrate(due.Presents, due.Money));
    }

    void Lay(bool faceUp = false)
    {
        Album.Deal(photo);
        foreach (var card in cards.Values)
            card.Destroy();
        cards.Clear();
        foreach (var (card, at) in Covering(photo))
            cards[card] = Add(Face(card, faceUp)).At(at.X * Wide, at.Y * Tall);
    }

    /// <summary>The cards that still lie on a photograph, and where: as parts of its width and height.</summary>
    public static IEnumerable<(Data_PolaroidCard Card, Vector2 At)> Covering(Data_Polaroid photo) =>
        from place in Album.Cards(photo).Index()
        where place.Item.Card_Complete == 0
        select (place.Item, new Vector2(place.Index % Across + .5f, place.Index / Across + .5f) / Across);

    FlipCard Face(Data_PolaroidCard card, bool faceUp)
    {
        var (wide, tall) = (Wide / Across + Overlap, Tall / Across + Overlap);
        var front = new Skin("card", wide, tall) { Kids = [new Sprite("head/business/" + faces[card.Card_Type], tall - 14)] };
        return new FlipCard(front, new Sprite("album/back", wide, tall), flipped: !faceUp) { Tap = () => Select_Card(card) };
    }

    void Select_Card(Data_PolaroidCard card)
    {
        if (Peeks || chosen.Count > 1 || cards[card] is { Moves: true } or { Flipped: false })
            return;
        if (chosen.Count == 0 && Money.Card.Owned < 1)
        {
            UIManager.Open<Screen>(UI_Popup_1stAnniversary_Album.MoreCards);
            return;
        }
        Sfx.Anniversary_Card_Flip.Play();
        cards[card].Flip();
        chosen.Add(card);
        if (chosen.Count == 2)
            Run(Check_Fair(chosen[0], chosen[1]));
    }

    /// <summary>What the pair brings is the player's at once; he sees it when the second card has turned.</summary>
    IEnumerator Check_Fair(Data_PolaroidCard one, Data_PolaroidCard other)
    {
        var (match, presents, money) = Album.Judge(photo, one, other);
        yield return Wait.Seconds(1.1);
        if (match)
        {
            Sfx.Anniversary_Card_Success.Play();
            foreach (var card in new[] { cards[one], cards[other] })
            {
                Effects.Rise(card, "fx/heart", 4);
                card.ScaleTo(0, .3f, Ease.InBack).Then(card.Destroy);
            }
        }
        else
        {
            Sfx.Anniversary_Card_Fail.Play();
            cards[one].Flip();
            cards[other].Flip();
        }
        if (presents.Length > 0)
            yield return Celebrate(presents, money);
        chosen.Clear();
    }

    /// <summary>First the photograph and its joke, then what it brings: sooner for whoever wants to go on.</summary>
    IEnumerator Celebrate(Present[] presents, Delivery[] money)
    {
        yield return Wait.Seconds(.5);
        (Bare, looksUntil) = (true, World.Time + 3);
        Sfx.Anniversary_Attend_Stamp.Play();
        Confetti();
        yield return Wait.Until(() => World.Time >= looksUntil);
        var card = UIManager.Open<UI_Popup_Present>("UI-Popup_1stAnniversary_Album_GetReward")!;
        card.Show_Given(presents, money);
        card.Closed += why =>
        {
            if (why != Closing.Replaced)
                Album.Tell();
        };
    }

    public void Hurry() => looksUntil = 0;

    /// <summary>It falls over the whole picture.</summary>
    void Confetti()
    {
        var rain = Add(
            new Emitter
            {
                Pictures = Feast.Birthday.Falls,
                Size = new(Size.X, 30),
                Position = new(0, -Size.Y * .5f),
                Large = 40,
                LargeSpread = 12,
                Life = 2.4f,
                Speed = new(0, 250),
                SpeedSpread = new(50, 70),
                Spin = 160,
                Rate = 30,
            }
        );
        rain.After(2.5, () => rain.Rate = 0);
        rain.After(5, rain.Destroy);
    }

    /// <summary>One after the other looks up for a moment.</summary>
    public void Hint_Card() => Run(CardFliping_Delay());

    IEnumerator CardFliping_Delay()
    {
        const double Look = 1.2;
        Peeks = true;
        yield return Wait.Until(() => !cards.Values.Any(card => card.Moves));
        foreach (var card in cards.Where(x => x.Key.Card_Complete == 0).Select(x => x.Value))
        {
            Sfx.Anniversary_Card_Flip.Play();
            card.Flip();
            card.After(Look, card.Flip);
            yield return Wait.Seconds(.5);
        }
        yield return Wait.Seconds(Look + .6);
        Peeks = false;
    }

    /// <summary>The new faces can be seen while they turn over.</summary>
    public void Reset_Cards()
    {
        Bare = false;
        Album.Cover(photo);
        Lay(faceUp: true);
        foreach (var card in cards.Values)
            card.Flip();
    }
}
