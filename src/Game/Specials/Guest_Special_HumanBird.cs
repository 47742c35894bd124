/*
 * Lets a singer draw guests in for a minute once his proposal is accepted. Answer makes the
 * proposal, Agreed books the reports and starts Special_Promote, and that coroutine calls his
 * partner in, sings, and sends both away. The partner has no timing of her own: she loops until he
 * ends her visit.
 */
using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A tenor with a megaphone. For an ad he sings the guests in, and then needs a rest.</summary>
public sealed class Guest_Special_HumanBird() : SpecialGuest(5, StoryId.Humanbird)
{
    /// <summary>
    /// Thirty songs of two seconds each make one minute.
    /// </summary>
    const int Songs = 30;
    const double InviteTime = 2;
    const float CoolTime = 180;

    /// <summary>He comes more often than the others, and by himself.</summary>
    public override bool ByLot => false;

    protected override IEnumerator Visit()
    {
        yield return WalkToPost();
        (Clip, Mirrored) = ("Idle", false);
        Ready();
    }

    protected override void Answer() => Propose();

    public override void Agreed()
    {
        var reports = ReportManager.instance;
        // Read before HundredSongs is reported below. At 99 the OffKey report is left out, so the
        // next song brings only the one.
        if (Json_Report.instance[Report.HundredSongs].Report_Check_num != 99)
            reports.Roll_Report(Report.OffKey);
        reports.Get_Report(Report.HundredSongs);
        Deeds.Count(Deed.SongHeard);
        Begin(Special_Promote());
    }

    IEnumerator Special_Promote()
    {
        var partner = Others.Get<Guest_Special_Songbird>();
        SoundManager.instance.Change_BGM(1);
        partner.Invite_Special_Guest();
        for (int song = 0; song < Songs; song++)
        {
            // Two songs calling, two singing: 0 and 1 are Call, 2 and 3 Sing, so the clip changes
            // every four seconds.
            Clip = song % 4 < 2 ? "Call" : "Sing";
            Effects.Rise(this, "fx/note", 3);
            yield return Wait.Seconds(InviteTime);
            // Comes after the wait, so the first check for a guest is made two seconds into the
            // singing.
            Game.Check_Spawn_Guest();
        }
        Game.PlayTheme();
        // No yield follows, so the lines below still run in this same step, and his partner is
        // sent off together with him.
        Exit_Special_Guest();
        GetDictionary_Guest(asked: true);
        partner.Exit_Special_Guest();
    }

    /// <summary>
    /// Set whenever he leaves, whether he has sung or not.
    /// </summary>
    protected override void Leave() => Game.HumanbirdCoolTime = CoolTime;
}

/// <summary>His partner. She appears when he begins to sing, and goes when he does.</summary>
public sealed class Guest_Special_Songbird() : SpecialGuest(6, StoryId.Humanbird)
{
    public override bool ByLot => false;
    public override bool HoldsPlace => false;

    protected override IEnumerator Visit()
    {
        Position = Post();
        Effects.Cloud(this);
        Clip = "Sing";
        while (true)
        {
            Effects.Rise(this, "fx/note", 2);
            yield return Wait.Seconds(World.Chance.Range(1.5f, 3f));
        }
    }

    /// <summary>
    /// A tap on her is deliberately without effect; the offer is made by him alone.
    /// </summary>
    protected override void Answer() { }

    protected override void Leave() => GetDictionary_Guest(asked: true);
}
