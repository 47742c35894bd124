/*
 * Expands short scene scripts into table rows, one row for each spoken line. `Lines` does the work
 * for lessons and stories alike: it splits a script, looks each speaker up in the cast, and
 * derives the line's id, portrait number and side. `Lessons` and `Stories` then only lay the
 * results out in their own columns. Old lessons bypass this, since they have ids but no speakers.
 * Voice and portrait numbers both follow from the order of the cast, so inserting or moving a
 * character renumbers those after it.
 */
namespace Mewbay.Data;

/// <summary>Who speaks in which lesson and story, line by line. The words stand in the texts under the line's number.</summary>
public static class Dialogues
{
    /// <summary>The portraits in the order in which the canvases keep them, with the number of faces that each has.</summary>
    static readonly (string Name, int Faces)[] cast =
    [
        ("Pang", 4),
        ("Luna", 4),
        ("Meshi", 4),
        ("Mei", 4),
        ("Aily", 4),
        ("Wei", 4),
        ("Vin", 4),
        ("Harold", 4),
        ("Som", 4),
        ("Emperor", 2),
        ("Giraffe", 2),
        ("Humanbird", 2),
        ("Songbird", 2),
        ("Hotdog", 3),
        ("Space Rabbit", 2),
        ("Polar Bear", 2),
        ("Night Cricket", 2),
        ("Albatross", 3),
        ("Pumpkin", 2),
        ("Reindeer", 1),
        ("Muffler", 1),
        ("Duke", 1),
        ("Crow", 3),
        ("Host", 1),
    ];

    /// <summary>A voice is a name and the number of its face: calm, glad, surprised, worried.</summary>
    static readonly (int Id, string Voices)[] lessons =
    [
        (10000, "Pang 1, Pang 0, Pang 1"),
        (10100, "Pang 1, Pang 0"),
        (10200, "Pang 2, Pang 0"),
        (10300, "Pang 1, Pang 0"),
        (10400, "Pang 1"),
        (10500, "Pang 0, Pang 1"),
        (10600, "Luna 1, Luna 0"),
        (10700, "Pang 1, Pang 0"),
        (10800, "Pang 1, Pang 0"),
        (20000, "Pang 3, Pang 0"),
        (20100, "Pang 1, Pang 0"),
        (20200, "Pang 0"),
        (20300, "Pang 1, Pang 0"),
        (20400, "Pang 2, Pang 0"),
        (20500, "Pang 1, Pang 0"),
        (30000, "Aily 1, Aily 0"),
        (30100, "Aily 1, Aily 0"),
        (30200, "Aily 1, Aily 0"),
        (40000, "Wei 1, Wei 0"),
        (40100, "Wei 0, Wei 1"),
        (40200, "Wei 1, Wei 0"),
        (40300, "Wei 1, Wei 0"),
        (50000, "Harold 0, Harold 1"),
        (50100, "Harold 0, Harold 1"),
        (50200, "Harold 0, Harold 1"),
        (50300, "Harold 0, Harold 1"),
        (50400, "Harold 0, Harold 1"),
        (50500, "Harold 1, Harold 0"),
        (50600, "Harold 1, Harold 0"),
        (60000, "Vin 3, Vin 0"),
        (60100, "Vin 1"),
        (70000, "Mei 3, Mei 0"),
        (80000, "Pang 1, Pang 0"),
    ];

    /// <summary>What special guests have to say, first and later.</summary>
    static readonly (int Id, string Voices)[] stories =
    [
        (1000, "Humanbird 0, Pang 2, Humanbird 1"),
        (1100, "Humanbird 0"),
        (2000, "Emperor 0, Pang 2, Emperor 1"),
        (3000, "Hotdog 0, Meshi 2, Hotdog 1"),
        (4000, "Giraffe 0, Meshi 0, Giraffe 1"),
        (5000, "Space Rabbit 0, Pang 2, Space Rabbit 1"),
        (5100, "Space Rabbit 1"),
        (5200, "Space Rabbit 0"),
        (5300, "Space Rabbit 1"),
        (5400, "Space Rabbit 0"),
        (6000, "Polar Bear 0, Mei 1, Polar Bear 1"),
        (6100, "Polar Bear 0"),
        (7000, "Night Cricket 0, Luna 1, Night Cricket 1"),
        (8000, "Albatross 0, Harold 0, Albatross 1"),
        (8100, "Albatross 0"),
        (8200, "Albatross 2, Albatross 1"),
        (8300, "Albatross 0"),
        (8400, "Albatross 2"),
        (9000, "Pumpkin 0, Mei 2, Pumpkin 1"),
        (9100, "Pumpkin 0"),
        (9200, "Pumpkin 1"),
        (9300, "Pumpkin 0"),
        (9400, "Pumpkin 0"),
        (9500, "Reindeer 0, Pang 1"),
        (9600, "Crow 0, Mei 3, Crow 1"),
        (9700, "Host 0, Pang 1"),
        (10000, "Muffler 0, Harold 0, Muffler 0"),
        (10100, "Muffler 0"),
        (10200, "Duke 0, Luna 2, Duke 0"),
        (10300, "Duke 0"),
        (10400, "Duke 0"),
        (10500, "Duke 0"),
        (10600, "Duke 0"),
    ];

    /// <summary>Lessons of earlier days. Nobody sees them any more; they carry what players had learnt by then.</summary>
    static IEnumerable<int> Old => Enumerable.Range(0, 35).Select(n => 100 + 10 * n).Concat(Enumerable.Range(0, 9).Select(n => 1000 + 100 * n));

    /// <summary>
    /// The text key carries the id of the single line, not of the lesson: the second line of 10000
    /// reads `Tutorial_10001`.
    /// </summary>
    public static IEnumerable<Row> Lessons =>
        Lines(lessons)
            .Select(x => new Row("Tutorial_")
            {
                { "index", x.Id },
                { "Character_Name", x.Name },
                { "Content", $"Tutorial_{x.Id}" },
                { "Image", x.Picture },
                { "Image_Position", x.Side },
                { "CharID", x.Voice },
                { "Get", 0 },
            });

    /// <summary>
    /// `Row` keeps columns in the order given, so here `Get` comes before `CharID`, the other way
    /// round than in the lessons.
    /// </summary>
    public static IEnumerable<Row> Stories =>
        Lines(stories)
            .Select(x => new Row("Story_")
            {
                { "index", x.Id },
                { "Type", 0 },
                { "Character_Name", x.Name },
                { "Content", $"Story_{x.Id}" },
                { "Image", x.Picture },
                { "Image_Position", x.Side },
                { "Get", 0 },
                { "CharID", x.Voice },
            });

    /// <summary>
    /// `Row` splits the names at the blanks, so each column named gets the value. "null" is a text
    /// of four letters, not an empty value. The ids run from 100 to 440 by tens and from 1000 to
    /// 1800 by hundreds, clear of the present lessons, which begin at 10000.
    /// </summary>
    public static IEnumerable<Row> OldLessons =>
        Old.Select(id => new Row("Tutorial_")
        {
            { "index", id },
            { "Character_Name Content", "null" },
            { "Image Image_Position Get", 0 },
        });

    /// <summary>
    /// The name must match the cast exactly, blanks and capitals included. The place found serves
    /// as `CharID` and as the start for counting portraits.
    /// </summary>
    static int Voice(string name) =>
        Array.FindIndex(cast, c => c.Name == name) is >= 0 and var voice ? voice : throw new InvalidDataException($"{name} speaks, but isn't in the cast");

    /// <summary>Whoever speaks first stands on the right, a second one on the left.</summary>
    static IEnumerable<(int Id, string Name, int Voice, int Picture, int Side)> Lines((int Id, string Voices)[] scenes)
    {
        foreach (var (id, voices) in scenes)
        {
            // Splits at comma and blank together, so that names with a blank inside, such as Space
            // Rabbit, stay whole.
            var lines = voices.Split(", ");
            for (int n = 0; n < lines.Length; n++)
            {
                // The last two characters are a blank and the face, which has to be a single
                // digit; what stands before them is the name.
                int voice = Voice(lines[n][..^2]),
                    face = lines[n][^1] - '0';
                // Portraits are numbered through the whole cast, so the faces of everyone earlier
                // are skipped first. Space Rabbit 1 has 47 faces before it and becomes picture 48.
                // The face must stay below the speaker's own `Faces`, or the number belongs to the
                // next character.
                int picture = cast.Take(voice).Sum(c => c.Faces) + face;
                // Lines count up from the scene's id, and ids lie at least 100 apart, which leaves
                // room for 100 lines. The side compares names without faces: Humanbird, Pang,
                // Humanbird gives 0, 1, 0. Blanks in a name become underscores in its key, as in
                // `Name_Space_Rabbit`.
                yield return (id + n, "Name_" + cast[voice].Name.Replace(' ', '_'), voice, picture, lines[n][..^2] == lines[0][..^2] ? 0 : 1);
            }
        }
    }
}
