/*
 * Stands in for the design files: a test puts a table's text in by name, and a path without one
 * gets a single row made by reflection from the fields of the Row classes.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Tests;

/// <summary>Design resources for tests. What isn't put there is one row that fits every table.</summary>
sealed class Shelf : IResources
{
    static readonly string fitsAll = Fitting();
    readonly Dictionary<string, string> texts = [];

    public string this[string table]
    {
        set => texts[$"00_Json/JsonData_{table}"] = value;
    }

    public string? Text(string path) => texts.GetValueOrDefault(path, fitsAll);

    static string Fitting()
    {
        var all = new JsonObject();
        // Fields of the same name share one entry. The value is 0 except for costume data, which
        // has to be an object to be read, and index goes without the table's prefix.
        foreach (var row in typeof(Row).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Row)) && !t.IsAbstract))
        foreach (var field in row.GetFields())
            all[field.Name == "index" ? field.Name : row.GetCustomAttribute<PrefixAttribute>()?.Name(field.Name) ?? field.Name] =
                field.FieldType == typeof(Data_Staff_Costume) ? JsonSerializer.SerializeToNode(new Data_Staff_Costume(1)) : 0;
        return $"[{all}]";
    }
}
