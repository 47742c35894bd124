/*
 * Turns the name a popup was opened under into a row of a table, and from that row into the guest,
 * his picture and the price of his offer. SpecialGuest.Offer opens it by prefix plus key, so each
 * key used there needs a row here. Accepting only sets a flag; the guest gets his answer when the
 * popup closes.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What a special guest offers. However this closes, he learns once what has become of it.</summary>
public sealed class UI_SpecialGuest : UI_AdReward
{
    /// <summary>`Ad` is the placement of the ad that his help costs; a first game costs none. Who `Insists` wants a yes or a no.</summary>
    sealed record Proposal(int Guest, string Ad = "", bool Insists = false);

    public const string Names = "UI-Popup_Special_";

    /// <summary>
    /// Keys match the Offer strings in Stories, and the number is compared with
    /// SpecialGuest.Number.
    /// </summary>
    static readonly Dictionary<string, Proposal> rows = new()
    {
        ["Humanbird"] = new(5, "SpecialGuest_Humanbird"),
        ["Polibear"] = new(12, "SpecialGuest_Polibear", Insists: true),
        ["Muffler"] = new(20, "SpecialGuest_Muffler"),
        ["SpaceRabbit"] = new(10),
        ["SpaceRabbitToAD"] = new(10, "SpecialGuest_SpaceRabbit", Insists: true),
        ["Duke"] = new(21),
        ["DukeToAD"] = new(21, "SpecialGuest_Duke", Insists: true),
        ["Albatross"] = new(16),
        ["AlbatrossToAD"] = new(16, "SpecialGuest_Albatross", Insists: true),
        ["Pumpkin"] = new(17),
        ["PumpkinToAD"] = new(17, "SpecialGuest_Pumpkin", Insists: true),
    };
    bool agreed;

    public static IEnumerable<string> Offers => rows.Keys;

    /// <summary>
    /// "UI-Popup_Special_Muffler" gives "Muffler", whose row leads to guest 20.
    /// </summary>
    string Short => Name[Names.Length..];
    Proposal Offer => rows[Short];
    SpecialGuest Guest => SpecialGuestManager.instance.All.First(guest => guest.Number == Offer.Guest);

    protected override AdReward Reward =>
        new(Guest.Row.Guest_Name, $"Special_{Short}_Message", Offer.Ad, Offer.Ad.Replace("Guest", ""), () => agreed = true);

    protected override Node Picture =>
        new Skin("stage", 640, 300) { Clips = true, Kids = [new Sprite($"portrait/{Guest.Row.Look}/happy", 330) { Position = new(0, 16) }] };

    protected override SoapButton Yes => Offer.Ad == "" ? Button("Minigame_Play", Accept, Tone.Buy) : base.Yes;

    protected override Node Layout()
    {
        var panel = base.Layout();
        ClosesOnBack = !Offer.Insists;
        // The flag is read only on closing, so a popup closed without acceptance counts as a
        // refusal.
        Closed += _ =>
        {
            if (agreed)
                Guest.Agreed();
            else
                Guest.Refused();
        };
        return panel;
    }

    void Accept()
    {
        // Set before Leave, because the Closed handler decides by it.
        agreed = true;
        Leave();
    }
}
