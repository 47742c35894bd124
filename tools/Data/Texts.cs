using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Mewbay.Data;

/// <summary>The texts of one kind, from the sources in which people write them: a key, and under it a text for each language.
/// [Key] stands for another text in the same language; a language that lacks a text says it in English.</summary>
public sealed partial class Texts
{
    public const string English = "en";
    public static readonly string[] Languages = ["kr", English, "sp", "fr", "cn", "tw", "ger", "ita", "jp", "ptbr", "my", "thai", "ru", "vlet"];

    static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    readonly SortedDictionary<string, Dictionary<string, string>> sources = new(StringComparer.Ordinal);
    readonly Texts? others;

    /// <summary>What is wrong with the sources, each with its file or key.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>Texts can speak of what stands in the others.</summary>
    public Texts(string folder, Texts? others = null)
    {
        this.others = others;
        foreach (var file in Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal))
            Read(file);
    }

    void Read(string file)
    {
        using var document = JsonDocument.Parse(File.ReadAllText(file));
        foreach (var entry in document.RootElement.EnumerateObject())
        {
            var texts = new Dictionary<string, string>();
            foreach (var text in entry.Value.EnumerateObject())
                if (!Languages.Contains(text.Name) || !texts.TryAdd(text.Name, text.Value.GetString()!))
                    Faults.Add($"{Path.GetFileName(file)} {entry.Name}: the language {text.Name} is unknown or given twice");
            Add(entry.Name, texts, Path.GetFileName(file));
        }
    }

    public void Add(IEnumerable<(string Key, string Text)> composed)
    {
        foreach (var (key, text) in composed)
            Add(key, new() { [English] = text }, "composed");
    }

    void Add(string key, Dictionary<string, string> texts, string origin)
    {
        if (!sources.TryAdd(key, texts))
            Faults.Add($"{origin} {key}: the key is already taken");
        if (!texts.TryGetValue(English, out var english))
            Faults.Add($"{origin} {key}: there is no English text");
        else
            Faults.AddRange(
                texts
                    .Where(t => Places(t.Value) != Places(english))
                    .Select(t => $"{origin} {key}: {t.Key} and English differ in what is put in: {Places(t.Value)}, {Places(english)}")
            );
    }

    /// <summary>The places for values, pictures and other tags, and any brace that is none.</summary>
    static string Places(string text) => string.Join(' ', Brace().Matches(text).Select(m => m.Value).Order(StringComparer.Ordinal).Distinct());

    public IEnumerable<string> Missing(string language) =>
        sources.Where(x => !x.Value.ContainsKey(language) && !x.Value[English].StartsWith('[')).Select(x => x.Key);

    string Say(string key, string language, int depth = 0)
    {
        var texts = sources[key];
        return Reference()
            .Replace(texts.GetValueOrDefault(language, texts[English]), m =>
            {
                string other = m.Groups[1].Value;
                if (depth < 4 && sources.ContainsKey(other))
                    return Say(other, language, depth + 1);
                if (others?.sources.ContainsKey(other) == true)
                    return others.Say(other, language);
                Faults.Add($"{key}: there is no text [{other}]");
                return other;
            });
    }

    /// <summary>One text to a line, so that changes from several people merge.</summary>
    public string Compile(string language) =>
        "[\n{\n"
        + string.Join(
            ",\n",
            sources.Keys.Select(key => JsonSerializer.Serialize(key, plain) + ": " + JsonSerializer.Serialize(Say(key, language), plain))
        )
        + "\n}\n]\n";

    [GeneratedRegex(@"\{\d+(:[^{}]*)?\}|[{}]|<[^<>]*>")]
    private static partial Regex Brace();

    [GeneratedRegex(@"\[(\w+)\]")]
    private static partial Regex Reference();
}
