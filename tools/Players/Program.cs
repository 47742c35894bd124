using Mewbay.Players;

// Lets simulated players play without a window.
//   wander HOURS SEEDS     so many players without sense, all at once; tells what broke
//   settle MINUTES [SEED]  a friendly beginner; tells what he has after every ten minutes
//   days DAYS [SEED]       the same one comes back for half an hour each morning and evening
//   habits DAYS PLAYERS    so many friendly beginners, two half hours a day; tells their Honor at the end of each day, on average, for each habit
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
    case ["settle", var minutes, ..]:
        new Settler(args.Length > 2 ? int.Parse(args[2]) : 1).Play(int.Parse(minutes), every: 10, resources, Console.Out);
        return 0;
    case ["days", var days, ..]:
        new Settler(args.Length > 2 ? int.Parse(args[2]) : 1).Live(int.Parse(days), resources, Console.Out);
        return 0;
    case ["habits", var days, var players]:
        foreach (var habit in new[] { Habits.None, Habits.Gifts, Habits.Posters, Habits.Looks, Habits.Bags, Habits.All })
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
        Console.Error.WriteLine("wander HOURS SEEDS, settle MINUTES [SEED], days DAYS [SEED], or habits DAYS PLAYERS");
        return 2;
}
