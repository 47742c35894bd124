using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A massage table: the guest lies on it, and wishes for one of the massages that are known.</summary>
public sealed class Data_MassageTable : ServicePlace
{
    /// <summary>The table top lies this far above the foot of the mat.</summary>
    public const float Top = 112;

    /// <summary>Who sees his first massage has time to look, and to find out that taps hurry it.</summary>
    const double FirstTime = 30;

    readonly Masseur masseur = new();

    /// <summary>The place in the skill table of what the guest wishes. It stays until the next guest has a wish.</summary>
    public int Behaviour_Skill_Id { get; private set; }

    public Data_MassageTable(ServiceRoom service, Place place)
        : base(service, place, Top, "prop/sign-table")
    {
        Add(masseur).At(Seat.X + Masseur.Place.X, Seat.Y + Masseur.Place.Y);
        masseur.ToBack();
        Add(masseur.Paws).At(masseur.X, masseur.Y);
        float[] gaps = X < World.Design.X / 2 ? [-216, -160, -104, -48, 140] : [-160, -104, -48, 140, 200];
        PayPlaces = Array.ConvertAll(gaps, x => Position + new Vector2(x, 0));
    }

    /// <summary>What the guest wishes for.</summary>
    public Data_Skill_Massage Skill => Json_Skill_Massage.instance.Rows[Behaviour_Skill_Id];

    public override bool NeedsStaff => true;
    public override string? Refusal => Skill.Skill_massage_get == 1 ? null : Texts.Get("Popup_Guest_Message_02", Texts.Get(Skill.Skill_Massage_name));
    protected override double Seconds =>
        !Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Massage)
            ? FirstTime
            : (float)Skill.Skill_massage_time / ((float)InCharge_Staff!.speed + 1 + (float)Guest!.data_Guest.Guest_Time);
    protected override double Hurry => (Skill.Skill_Massge_shorten + 1) / 100d;
    protected override int Tip => Skill.Tip;
    public override string Waits => "Lie";
    public override string Enjoys => "LieMassaged";

    /// <summary>Wishes weigh more than what everybody gets; who has no wish takes any skill that is learned. What is new is asked for
    /// first.</summary>
    protected override string Draw(Data_Guest guest)
    {
        var skills = Json_Skill_Massage.instance.Rows;
        var draw = new List<int>();
        if (guest is { Guest_Type: 0, Guest_Massage_01: not 0 })
            for (int i = 0; i < skills.Count; i++)
            {
                var skill = skills[i];
                int chances =
                    (skill is { Skill_massage_public: 1, Skill_massage_get: 1 } ? 1 : 0)
                    + (skill.index == guest.Guest_Massage_01 ? 1 : 0)
                    + (skill.index == guest.Guest_Massage_02 ? 1 : 0)
                    + (skill.index == guest.Guest_Massage_03 ? 1 : 0);
                draw.AddRange(Enumerable.Repeat(i, chances));
            }
        if (MassageManager.instance.Novelties.TryDequeue(out var novelty))
            draw = [skills.IndexOf(novelty)];
        if (draw.Count == 0)
            draw = [.. Enumerable.Range(0, skills.Count).Where(i => skills[i].Skill_massage_get == 1)];
        Behaviour_Skill_Id = draw.Count == 0 ? 0 : World.Chance.Pick(draw);
        return $"skill/{Behaviour_Skill_Id + 1:00}";
    }

    public override void Take(Guest_BehaviourTree guest)
    {
        base.Take(guest);
        masseur.SpeaksFor = masseur.Paws.SpeaksFor = guest;
    }

    protected override void Begin(string look)
    {
        masseur.Begin($"{look}+{Wished}");
        Deeds.Count(Deed.Massage);
    }

    /// <summary>The guest's back moves with the paws.</summary>
    protected override void HurryUp(bool on)
    {
        masseur.Pace = on ? 3 : 1;
        if (Guest != null)
            Guest.Speed = masseur.Pace;
        if (!on)
            return;
        Sfx.Service_Speed.Play();
        masseur.Nudge();
    }

    protected override void End() => masseur.End();

    /// <summary>Some bring dice along. Every massage is practice.</summary>
    protected override void PayMore(Data_Guest guest)
    {
        Deeds.Count(Deed.MassageEnjoyed);
        if (Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
        {
            DropCrystals();
            int dice = guest.index switch
            {
                GuestId.Jack or GuestId.Boo => 1,
                GuestId.Hex => 3,
                _ => 0,
            };
            if (World.Chance.Percent(dice))
                Drop(Money.Dice, 1);
        }
        Skill.Skill_massage_exp++;
        Json_Skill_Massage.instance.Save();
    }
}
