/*
 * Renders the sounds into a folder and writes a list of them. Effect and Music each return a row
 * for the list and put the rendering off by adding it to `work`. Once all rows exist, the work
 * runs in parallel, then sounds.json is written and the doubts about the scores are printed.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Mewbay.Sounds;
using Mewbay.Sounds.Effects;
using Mewbay.Sounds.Music;

// Makes the resort's sounds anew: dotnet run -c Release --project tools/Sounds -- resources/sounds [words that file names must hold]
if (args is not [var folder, .. var words])
{
    Console.WriteLine("usage: FOLDER [FILTER...]");
    return 2;
}
Directory.CreateDirectory(Path.Combine(folder, "effects"));
Directory.CreateDirectory(Path.Combine(folder, "music"));
List<(string File, Action<string> Make)> work = [];

IEnumerable<object> Effect(Effect effect, string prefix) =>
    effect.Recipes.Select(
        (recipe, i) =>
        {
            // The second recipe of number 7, "Boat_Horn", with prefix "07-" becomes
            // effects/07-boat-horn-2.wav.
            string file = $"effects/{prefix}{effect.Name.ToLowerInvariant().Replace('_', '-')}{(i > 0 ? $"-{i + 1}" : "")}.wav";
            work.Add((file, path => Files.Wave(path, effect.Make(recipe).Samples)));
            return new
            {
                number = effect.Number,
                name = effect.Name,
                file,
                loudness = effect.Loudness,
                what = effect.What,
            };
        }
    );

object Music(string file, Func<(float[], float[])> play, int number, string name, string what)
{
    work.Add((file, path =>
        {
            var (left, right) = play();
            Files.Ogg(path, left, right);
        }));
    return new
    {
        number,
        name,
        file,
        what,
    };
}

// ToList matters: Effect is lazy and adds to `work` only while it is enumerated. It runs here
// once, before the work starts; a second pass would add everything again.
var effects = Resort.Effects.Concat(Games.Effects).OrderBy(e => e.Number).SelectMany(e => Effect(e, $"{e.Number:00}-")).ToList();
var christmas = Games.Christmas.SelectMany(e => Effect(e, $"chrismas-{e.Number}-")).ToList();
// Every resource embedded in the assembly is read as a score. Their sorted order gives the music
// its numbers, so a new name in between shifts those after it.
var scores = typeof(Score)
    .Assembly.GetManifestResourceNames()
    .Order()
    .Select(name =>
    {
        using var text = new StreamReader(typeof(Score).Assembly.GetManifestResourceStream(name)!);
        return (File: name, Score: new Score(name, text));
    })
    .ToList();
var music = scores.Select((s, i) => Music($"music/{s.File}.ogg", new Player(s.Score).Play, i, s.Score.Name, s.Score.What)).ToList();
var waves = Music("music/waves.ogg", Sea.Make, 0, "Waves", "the sea under the fishing dock");

// A file is made if its name holds any of the words, in the same case. Order is not fixed, so no
// recipe may lean on another's result.
Parallel.ForEach(work.Where(w => words.Length == 0 || words.Any(w.File.Contains)), w => w.Make(Path.Combine(folder, w.File)));

// One line for each sound, so that a change is easy to see.
var plain = new JsonSerializerOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
string List(string name, IEnumerable<object> rows) =>
    $"  \"{name}\": [\n    {string.Join(",\n    ", rows.Select(r => JsonSerializer.Serialize(r, plain)))}\n  ]";
// The list names all sounds, even when the words let only a few be made.
File.WriteAllText(
    Path.Combine(folder, "sounds.json"),
    $"{{\n{string.Join(",\n", List("effects", effects), List("chrismas", christmas), List("music", music), List("waves", [waves]))}\n}}\n"
);
foreach (string doubt in scores.SelectMany(s => Proof.Doubts(s.Score)))
    Console.WriteLine("meant? " + doubt);
return 0;
