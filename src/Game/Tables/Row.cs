namespace Mewbay.Game;

/// <summary>One row of a table. Its public fields are the columns, under the names that they have in files.
/// Their values in a new row are those of "nothing there".</summary>
public abstract class Row
{
    /// <summary>A higher level is damage: what it gives and costs would be no number that can be shown.</summary>
    public const int HighestLevel = 1000;

    public int index;
}

/// <summary>The columns that belong to the player, or all of a row. They are saved; the others come from the design alone.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class SavedAttribute : Attribute
{
    /// <summary>What is owned or counted: less than nothing is damage.</summary>
    public bool Amounts { get; init; }
}

/// <summary>The column has joined later: older saves are whole without it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LateAttribute : Attribute;

/// <summary>Tables of one shape share the fields of a row; in files each table puts its own word before their names:
/// the `get` of a mat is its "Massage_get". Where a file has another name altogether, `others` says so: "event=Event".</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PrefixAttribute(string word, params string[] others) : Attribute
{
    readonly Dictionary<string, string> others = others.Select(o => o.Split('=')).ToDictionary(o => o[0], o => o[1]);

    public string Name(string field) => word + others.GetValueOrDefault(field, field);
}
