using System.Reflection;
using System.Reflection.Emit;
using System.Text;
using System.Text.Json;

namespace Mewbay.Game;

/// <summary>A column: its name in files, and how its value gets from there into a row and back.</summary>
abstract class Column(FieldInfo field, string name)
{
    protected readonly FieldInfo Field = field;
    public readonly string Name = name;
    public readonly byte[] Key = Encoding.UTF8.GetBytes(name);

    /// <summary>How it belongs to the player; none when it doesn't.</summary>
    public readonly SavedAttribute? Saved =
        field.GetCustomAttribute<SavedAttribute>() ?? field.DeclaringType!.GetCustomAttribute<SavedAttribute>(inherit: false);

    public readonly bool Late = field.IsDefined(typeof(LateAttribute));

    /// <summary>False when the value doesn't fit the column.</summary>
    public abstract bool Read(Row row, ref Utf8JsonReader json);
    public abstract void Write(Row row, StringBuilder text);

    public void Copy(Row from, Row to) => Field.SetValue(to, Field.GetValue(from));

    /// <summary>The columns of a row in the order of their declaration, shared ones first.</summary>
    public static Column[] Of(System.Type row)
    {
        var prefix = row.GetCustomAttribute<PrefixAttribute>();
        return
        [
            .. row.GetFields(BindingFlags.Public | BindingFlags.Instance)
                .OrderBy(f => Depth(f.DeclaringType!))
                .ThenBy(f => f.MetadataToken)
                .Select(f => Make(f, f.Name == nameof(Row.index) ? f.Name : prefix?.Name(f.Name) ?? f.Name)),
        ];
    }

    static int Depth(System.Type? type) => type == null ? 0 : 1 + Depth(type.BaseType);

    static Column Make(FieldInfo field, string name) =>
        field.FieldType == typeof(int) ? new Column<int>(field, name, Json.Int, Json.Write)
        : field.FieldType == typeof(double) ? new Column<double>(field, name, Json.Double, Json.Write)
        : field.FieldType == typeof(string) ? new Column<string>(field, name, Json.Text, Json.Write)
        : field.FieldType == typeof(Data_Staff_Costume)
            ? new Column<Data_Staff_Costume>(field, name, Data_Staff_Costume.Read, Data_Staff_Costume.Write)
        : throw new NotSupportedException($"{field.DeclaringType!.Name}.{field.Name} can't be a column");
}

delegate bool Reader<T>(ref Utf8JsonReader json, out T value);

sealed class Column<T>(FieldInfo field, string name, Reader<T> read, Action<StringBuilder, T> write) : Column(field, name)
{
    Func<Row, T>? way;

    public override bool Read(Row row, ref Utf8JsonReader json)
    {
        if (!read(ref json, out var value))
            return false;
        if (Saved is { Amounts: true } && Comparer<T>.Default.Compare(value, default) < 0)
            value = default!;
        Field.SetValue(row, value);
        return true;
    }

    public override void Write(Row row, StringBuilder text) => write(text, (way ??= WayTo(Field))(row));

    /// <summary>Tables are read once, but saved after nearly every tap: then the way to a field is as short as in code.</summary>
    static Func<Row, T> WayTo(FieldInfo field)
    {
        var method = new DynamicMethod(field.Name, typeof(T), [typeof(Row)], field.DeclaringType!, skipVisibility: true);
        var code = method.GetILGenerator(8);
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldfld, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<Row, T>>();
    }
}
