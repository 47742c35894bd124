/*
 * Simulates one player second by second, without the game itself, on prices and rewards read from
 * the tables. Tell makes the evening, turns table rows into offers, buys the first mat and skill,
 * and then runs the clock: guests arrive and are served each second, while rest, hiring, rewards
 * and shopping have their turn every 15 seconds. All steps share the purse, the staff and the list
 * of offers. One seed gives the same evening again as long as the tables and the rules stay.
 */
using System.Text.Json;

namespace Mewbay.Data;

/// A first evening in numbers: one player who taps, rests staff and buys the cheapest useful thing. It shows whether the prices keep the resort moving.
public sealed class Evening
{
    /// What the first skills pay at level one, and more with each further level.
    static readonly (int First, int More)[] tips =
    [
        (100, 170),
        (120, 200),
        (140, 240),
        (170, 300),
        (210, 350),
        (270, 400),
        (350, 430),
        (150, 250),
        (630, 470),
        (710, 480),
        (790, 500),
        (850, 510),
        (950, 520),
        (1100, 530),
        (750, 540),
        (1350, 550),
    ];

    /// Seconds that a guest needs from the door to lying comfortably, and that a person takes to notice something.
    const int Way = 14,
        Notice = 4;

    sealed class Masseur
    {
        /// <summary>
        /// Tired counts the guests since the last rest, and Free is the second from which the
        /// masseur can work again. Level 1 has speed .1, stamina 20 and tip 10; level 3 has .5, 36
        /// and 94.
        /// </summary>
        public int Level = 1,
            Tired,
            Free,
            Trainings;
        public double Speed => .1 + .2 * (Level - 1);
        public int Stamina => 8 * Level + 12;
        public int Tip => 14 * Level * (Level - 1) + 10;
    }

    /// <summary>
    /// Honor must be reached but isn't spent; Gain is added to it when the offer is bought.
    /// </summary>
    sealed record Offer(string Name, int Price, int Honor, int Gain, Action Buy);

    /// <summary>
    /// Only tables that are JSON arrays are parsed. The documents are never disposed, because
    /// offers read their rows again when bought.
    /// </summary>
    readonly Dictionary<string, JsonElement[]> tables = Tables
        .All.Where(t => t.Text.StartsWith('['))
        .ToDictionary(t => t.Name, t => JsonDocument.Parse(t.Text).RootElement.EnumerateArray().ToArray());
    readonly Random random;
    readonly List<Offer> offers = [];
    readonly List<Masseur> staff = [new()];
    readonly List<(int Level, int Practice)> skills = [];
    /// <summary>
    /// What each of the six tables pays for a guest, where 0 means not bought, and the second from
    /// which it is free.
    /// </summary>
    readonly int[] mats = new int[6],
        free = new int[6];
    readonly double[] cushions = new double[4];
    /// <summary>
    /// The second from which a cushion is free, or -1 while it isn't bought.
    /// </summary>
    readonly int[] cushionFree = [-1, -1, -1, -1];
    readonly HashSet<string> managers = [];
    double apples = Player.Apples,
        honor;
    int catnip = 30 + 30,
        crystals = 70,
        income,
        charges = 10,
        waiting,
        massages,
        rests,
        pieces = 2,
        claims,
        quest;

    Evening(int seed) => random = new(seed);

    static int Int(JsonElement row, string column) => row.GetProperty(column).GetInt32();

    void Fill()
    {
        // Only what is paid in apples and not yet owned becomes an offer.
        foreach (var (table, prefix) in new[] { ("01_object_massage", "Massage_"), ("02_object_restroom", "Restroom_") })
        foreach (var r in tables[table].Where(r => Int(r, prefix + "money_kind") == 0 && Int(r, prefix + "get") == 0))
        {
            // The last two digits number the piece and the rest is its kind: 10203 is of kind 102
            // and improves the second table.
            int id = Int(r, "index"),
                adds = Int(r, prefix + "add_ability");
            string name = $"{r.GetProperty(prefix + "img_num")} at {id / 100}";
            offers.Add(new(name, Int(r, prefix + "buy"), Int(r, prefix + "need_honor"), Int(r, prefix + "add_honor"), () =>
                {
                    if (id < 10700)
                        mats[id / 100 - 101] += adds;
                    else if (id / 100 is 301 or 302 or 303 or 308)
                    {
                        int place = id / 100 == 308 ? 3 : id / 100 - 301;
                        cushions[place] += r.GetProperty("Restroom_cushion_time").GetDouble();
                        // The first piece turns -1 into 0 and so opens the cushion. A later one
                        // leaves the time of a running rest as it is.
                        cushionFree[place] = Math.Max(0, cushionFree[place]);
                    }
                    else if (id / 100 != 107)
                        income += adds;
                    // These kinds don't count towards the quests that ask for a number of pieces.
                    if (id / 100 is not (113 or 114 or 309 or 310))
                        pieces++;
                }));
        }
        // Each skill needs a row in tips, so no more are offered than there are rows.
        foreach (var (r, n) in tables["07_skill_massage"].Take(tips.Length).Select((r, n) => (r, n)))
            offers.Add(new($"skill {n}", Int(r, "Skill_massage_buy"), Int(r, "Skill_massage_honor"), 0, () => skills.Add((1, 0))));
        foreach (var (r, n) in tables["04_staff_business"].Take(4).Select((r, n) => (r, n)))
            offers.Add(
                new(r.GetProperty("Staff_Business_name").GetString()!, Int(r, "Staff_Business_buy"), 0, new[] { 3, 5, 8, 12 }[n], () =>
                    managers.Add(r.GetProperty("Staff_Business_name").GetString()!)
                )
            );
    }

    bool Buy(Offer offer)
    {
        // A refusal changes nothing, so the caller may try again later.
        if (apples < offer.Price || honor < offer.Honor)
            return false;
        apples -= offer.Price;
        honor += offer.Gain;
        // Removed before its effect runs, so nothing can be bought twice.
        offers.Remove(offer);
        offer.Buy();
        return true;
    }

    /// The givers' questions, as far as this evening knows their answers.
    bool Done(int id) =>
        id switch
        {
            100 or 120 or 127 => honor >= Int(tables["23_Guide_Quest"][id - 100], "Guide_Clear_Value"),
            101 => skills.Count > 1,
            111 => skills.Count > 4,
            122 => skills.Count > 9,
            102 or 112 or 118 or 125 => staff.Count >= Int(tables["23_Guide_Quest"][id - 100], "Guide_Clear_Value"),
            105 => cushionFree[0] >= 0,
            106 => staff.Count(s => s.Level >= 2) >= 1,
            115 => staff.Count(s => s.Level >= 2) >= 3,
            121 => staff.Count(s => s.Level >= 3) >= 4,
            129 => staff.Count(s => s.Level >= 4) >= 5,
            107 or 113 or 116 or 119 or 126 => pieces >= Int(tables["23_Guide_Quest"][id - 100], "Guide_Clear_Value"),
            109 => managers.Contains("Name_Pang"),
            117 => managers.Contains("Name_Luna"),
            124 => managers.Contains("Name_Meshi"),
            128 => managers.Contains("Name_Mei"),
            130 => honor >= 200,
            _ => true,
        };

    void Claim()
    {
        // Quests are claimed strictly in order, one at a call, with ids 100 to 130. One whose
        // condition isn't modelled counts as done, so that it can't block those behind it.
        if (quest >= 31 || !Done(100 + quest))
            return;
        var row = tables["23_Guide_Quest"][quest++];
        int amount = Int(row, "Guide_Reward_Value");
        switch (Int(row, "Guide_Reward_Kind"))
        {
            case 0:
                apples += amount;
                break;
            case 1:
                catnip += amount;
                break;
            default:
                crystals += amount;
                break;
        }
    }

    /// Errands of the day and reports bring some Honor of their own.
    void Claims(int second)
    {
        // Counts the goals reached, which can't be lost again since their numbers only grow. If
        // two are reached at once, the second is claimed at the next call. All six bring 5 * 2 + 5
        // = 15 Honor.
        int earned = new[] { massages >= 10, massages >= 30, second >= 1500, rests >= 2, rests >= 5, second >= 3600 }.Count(x => x);
        if (earned > claims)
        {
            claims++;
            honor += claims == 6 ? 5 : 2;
        }
    }

    /// <summary>
    /// Needs at least one skill once a table has its mat, which is why Tell buys one before the
    /// clock starts.
    /// </summary>
    void Serve(int now)
    {
        for (int table = 0; table < 6; table++)
        {
            if (mats[table] == 0 || free[table] > now || waiting == 0)
                continue;
            // The least tired goes first. If nobody is free and fit, the other tables would find
            // nobody either, so the round ends.
            var masseur = staff.Where(s => s.Free <= now && s.Tired < s.Stamina).MinBy(s => s.Tired);
            if (masseur == null)
                return;
            waiting--;
            int n = random.Next(skills.Count);
            var (level, practice) = skills[n];
            // Guests come while the masseur is still busy elsewhere; taps save a fifth.
            int time = (int)Math.Max(5, (20 + .85 * n) / (1 + masseur.Speed) * .8);
            // With the first skill and a masseur of level 1 the massage takes 20 / 1.1 * .8, cut
            // to 14 seconds. The table is taken for 14 + 4 + 14 = 32 seconds but the masseur for
            // only 18, without the guest's way.
            free[table] = now + Way + Notice + time;
            masseur.Free = now + Notice + time;
            masseur.Tired++;
            massages++;
            catnip++;
            if (random.Next(100) < 5)
                crystals += 2;
            apples += mats[table] + tips[n].First + (level - 1) * tips[n].More + masseur.Tip;
            // Practice starts again at each level: 50 massages lead from level 1 to 2, and 80 more
            // to 3.
            skills[n] = practice + 1 >= 30 * level + 20 ? (level + 1, 0) : (level, practice + 1);
        }
    }

    void Rest(int now)
    {
        for (int c = 0; c < 4; c++)
        {
            if (cushionFree[c] < 0 || cushionFree[c] > now)
                continue;
            // The rest lesson has said that short naps are over sooner.
            var tired = staff.Where(s => s.Free <= now && s.Tired * 10 >= s.Stamina * 3).MaxBy(s => s.Tired);
            if (tired == null)
                return;
            // Someone with 12 of 20 used up is at .6 and rests 900 seconds, or 600 on a cushion
            // with a bonus of .5. No rest falls below 300 unless it is paid for.
            double fill = tired.Tired / (double)tired.Stamina;
            double time = Math.Max(
                300,
                (
                    fill < .31 ? 300
                    : fill < .61 ? 900
                    : fill < 1 ? 2100
                    : 3300
                ) / (1 + cushions[c])
            );
            // Whoever has nobody left to work pays to wake one.
            if (staff.All(s => s == tired || s.Free > now + 60 || s.Tired >= s.Stamina) && crystals >= time / 300)
            {
                // One crystal for each 300 seconds begun: 900 seconds cost 3, and the rest then
                // takes 5 seconds.
                crystals -= (int)Math.Ceiling(time / 300);
                time = 5;
            }
            // Tiredness is cleared at once, but the masseur can't be chosen before this second.
            cushionFree[c] = tired.Free = now + (int)time;
            tired.Tired = 0;
            rests++;
            // Not every bubble over a cushion is tapped.
            if (random.Next(2) == 0)
                honor += 1 + random.NextDouble() * 2;
        }
    }

    void Hire()
    {
        if (staff.Count < 8 && catnip >= 30)
        {
            catnip -= 30;
            staff.Add(new());
        }
        // The lowest level is trained first, for 15 catnip at level 1, 25 at level 2 and 55 at
        // level 3.
        var pupil = staff.MinBy(s => s.Level)!;
        int price = 10 * (pupil.Level - 1) * (pupil.Level - 1) + 15;
        // Training waits for four staff, and until there are eight it leaves 30 catnip for the
        // next one.
        if (staff.Count >= 4 && catnip >= price + (staff.Count < 8 ? 30 : 0) && pupil.Trainings < 10)
        {
            catnip -= price;
            pupil.Level++;
            pupil.Trainings++;
        }
    }

    public static void Tell(TextWriter to, int minutes = 180, int seed = 1)
    {
        var e = new Evening(seed);
        e.Fill();
        var bought = new List<(int Minute, string Name)>();
        void Get(int now, Offer offer)
        {
            if (e.Buy(offer))
                bought.Add((now / 60, offer.Name));
        }
        // Without a mat and a skill nobody could be served and no tips would come in. First throws
        // if the tables no longer hold these names.
        Get(0, e.offers.First(o => o.Name == "mat/01 at 101"));
        Get(0, e.offers.First(o => o.Name == "skill 0"));
        to.WriteLine("minute   apples  a minute  honor  massages  staff  tables  quest  bought since");
        double before = 0;
        int told = 0;
        for (int now = 0; now <= minutes * 60; now++)
        {
            if (now % 60 == 0)
            {
                e.waiting++;
                e.apples += e.income;
            }
            if (now % 120 == 0 && e.managers.Contains("Name_Luna"))
                e.waiting++;
            if (now % 10 == 0)
                e.charges = Math.Min(10, e.charges + 1);
            // The player taps every 4 seconds, as long as a charge is left and fewer than three
            // guests wait. Charges return one in ten seconds, so they run out under steady
            // tapping.
            if (now % Notice == 0 && e.charges > 0 && e.waiting < 3)
            {
                e.charges--;
                e.waiting++;
            }
            // Only what serving brings goes into the sum. Income by the minute is added in the
            // report, and purchases don't lower it.
            double purse = e.apples;
            e.Serve(now);
            before += e.apples - purse;
            if (now % 15 == 0)
            {
                e.Rest(now);
                e.Hire();
                e.Claim();
                e.Claims(now);
                // Places to work and to rest come first, then whatever is cheapest.
                var next = e
                    .offers.Where(o => o.Honor <= e.honor)
                    .OrderBy(o => o.Price * (o.Name.Contains("/01 at 10") || o.Name.Contains("cushion/01") ? .4 : 1))
                    .FirstOrDefault();
                // The choice doesn't look at the purse. If it is too dear, Buy refuses, and the
                // player saves up instead of taking something else.
                if (next != null)
                    Get(now, next);
            }
            if (now % 600 == 0)
            {
                var since = bought.Skip(told).Select(b => b.Name).ToArray();
                to.WriteLine(
                    $"{now / 60, 6} {e.apples, 8:0} {before / 10 + e.income, 9:0} {e.honor, 6:0} {e.massages, 9} {e.staff.Count, 6} {e.mats.Count(m => m > 0), 7} {e.quest, 6}  {since.Length}: {string.Join(", ", since.TakeLast(4))}"
                );
                (told, before) = (bought.Count, 0);
            }
        }
        // Purchases are in order of time, so each is paired with the next. One at minute 28
        // followed by one at 41 counts as 13, although the second lies beyond the half hour.
        int gap = bought.Where(b => b.Minute <= 30).Zip(bought.Skip(1)).Max(x => x.Second.Minute - x.First.Minute);
        to.WriteLine($"longest wait for something new in the first half hour: {gap} minutes");
    }
}
