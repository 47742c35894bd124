using Mewbay.Art;
using Mewbay.Game;
using Mewbay.Players;

// Lets simulated players play without a window.
//   wander HOURS SEEDS     so many players without sense, all at once; tells what broke
//   learn SEEDS            so many new players with the lessons, each also with every mishap; tells where one gets stuck
//   meet MINUTES [SEED]    a new player who goes on after his lessons; tells what came up without his asking
//   album FOLDER LANGUAGE  a picture of everything that a new player sees in his lessons
//   settle MINUTES [SEED [HABITS]]  a friendly beginner; tells what he has after every ten minutes
//   days DAYS [SEED [HABITS]]       the same one comes back for half an hour each morning and evening
//   pace DAYS PLAYERS [MINUTES]  so many of them, two half hours a day or sittings of so many minutes; tells what each day brings, on average
//   fish DAYS [SEED]       he has just reached the dock; tells how it grows
//   habits DAYS PLAYERS [HABITS ...]  so many friendly beginners, two half hours a day; tells their Honor at the end of each day, on average, for
//                          each habit, or for each of these: Gifts,Managers Gifts,Managers,Packages
var resources = Path.Combine(Directory.GetCurrentDirectory(), "resources");
switch (args)
{
    case ["wander", var hours, var seeds]:
        int broken = 0;
        Parallel.For(1, int.Parse(seeds) + 1, seed =>
        {
            var player = new Wanderer(seed);
            string end = "fine";
            try
            {
                player.Play(double.Parse(hours), resources);
            }
            catch (Exception e)
            {
                Interlocked.Increment(ref broken);
                end = $"{e}\n{string.Join('\n', player.Diary)}";
            }
            lock (resources)
                Console.WriteLine($"player {seed}: {player.Told} - {end}");
        });
        return broken == 0 ? 0 : 1;
    case ["learn", var pupils]:
        int stuck = 0;
        Parallel.ForEach(
            from seed in Enumerable.Range(1, int.Parse(pupils))
            from mishap in Enum.GetValues<Mishap>()
            select (seed, mishap),
            who =>
            {
                var pupil = new Pupil(resources, who.seed, new DateTime(2026, 3, 5, 12, 0, 0), who.seed % Language.All.Length, who.mishap);
                string end = "fine";
                try
                {
                    pupil.LearnAll();
                }
                catch (Exception e)
                {
                    Interlocked.Increment(ref stuck);
                    end = $"{e}\n{string.Join('\n', pupil.Seen.TakeLast(20))}";
                }
                lock (resources)
                    Console.WriteLine($"pupil {who.seed}, {who.mishap}: {end}");
            }
        );
        return stuck == 0 ? 0 : 1;
    case ["meet", var span, ..]:
        var newcomer = new Newcomer(resources, args.Length > 2 ? int.Parse(args[2]) : 1);
        newcomer.Play(int.Parse(span));
        Console.WriteLine("second  alone  rested  somebody waited");
        foreach (var surprise in newcomer.Surprises)
            Console.WriteLine($"{surprise.Time, 6:0} {surprise.Alone, 6:0} {surprise.Rested, 7:0.0}  {surprise.SomebodyWaited, 15}  {surprise.By}");
        return 0;
    case ["album", var folder, var language]:
        var type = new Typesetter(new Fonts(Path.Combine(resources, "fonts")));
        using (var picture = new Picture(540))
        {
            int page = 0;
            Pupil reader = null!;
            reader = new Pupil(resources, 1, new DateTime(2026, 3, 5, 12, 0, 0), int.Parse(language), type: type)
            {
                Notes = what =>
                {
                    reader.World.Play(Math.Max(1, what.Length * .06));
                    picture.Take(reader.World, type);
                    picture.Save(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{++page:00}.png"));
                },
            };
            reader.LearnAll();
        }
        return 0;
    case ["settle", var minutes, ..]:
        new Settler(args.Length > 2 ? int.Parse(args[2]) : 1, args.Length > 3 ? Enum.Parse<Habits>(args[3]) : Habits.Gifts | Habits.Managers).Play(
            int.Parse(minutes),
            every: 10,
            resources,
            Console.Out
        );
        return 0;
    case ["days", var days, ..]:
        new Settler(args.Length > 2 ? int.Parse(args[2]) : 1, args.Length > 3 ? Enum.Parse<Habits>(args[3]) : Habits.Gifts | Habits.Managers | Habits.Palm).Live(
            int.Parse(days),
            resources,
            Console.Out
        );
        return 0;
    case ["pace", var span, var settlers, ..]:
        int sitting = args.Length > 3 ? int.Parse(args[3]) : 30;
        var lives = Enumerable
            .Range(1, int.Parse(settlers))
            .AsParallel()
            .Select(seed => new Settler(seed).Days(int.Parse(span), sitting, resources).ToArray())
            .ToArray();
        Console.WriteLine("day  honor  earned  of it till    idle  news  furniture left");
        for (int day = 0; day < int.Parse(span); day++)
        {
            double Mean(Func<Settler.Day, double> what) => lives.Average(life => what(life[day]));
            Console.WriteLine(
                $"{day + 1, 3} {Mean(d => d.Honor), 6:0} {Mean(d => d.Earned), 9:0} {Mean(d => d.Till / d.Earned), 7:0%} {Mean(d => d.Idle), 9:0} {Mean(d => d.News), 5:0} {Mean(d => d.Left), 5:0}"
            );
        }
        return 0;
    case ["fish", var fishingDays, ..]:
        new Settler(args.Length > 2 ? int.Parse(args[2]) : 1).Fish(int.Parse(fishingDays), resources, Console.Out);
        return 0;
    case ["habits", var days, var players, .. var some]:
        foreach (var habit in some.Length > 0 ? some.Select(Enum.Parse<Habits>) : [Habits.None, .. Enum.GetValues<Habits>().Where(h => h != Habits.Alone && h != Habits.None)])
        {
            var honor = Enumerable
                .Range(1, int.Parse(players))
                .AsParallel()
                .Select(seed => new Settler(seed, habit).Live(int.Parse(days), resources, TextWriter.Null))
                .ToArray();
            Console.WriteLine(
                $"{habit, 8}: {string.Join(" ", Enumerable.Range(0, int.Parse(days)).Select(day => $"{honor.Average(h => h[day]), 5:0}"))}"
            );
        }
        return 0;
    default:
        Console.Error.WriteLine("wander HOURS SEEDS, learn SEEDS, meet MINUTES [SEED], album FOLDER LANGUAGE, settle MINUTES [SEED], days DAYS [SEED [HABITS]], pace DAYS PLAYERS [MINUTES], fish DAYS [SEED], or habits DAYS PLAYERS");
        return 2;
}
