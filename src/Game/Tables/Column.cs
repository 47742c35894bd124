using System.Reflection;
using System.Reflection.Emit;
using System.Text;
using System.Text.Json;

namespace Mewbay.Game;

/// A column: its name in files, and how its value gets from there into a row and back.
abstract class Column(FieldInfo field, string prefix)
{
    public readonly string Name = field.Name == nameof(Row.index) ? field.Name : prefix + field.Name;
    public readonly bool Saved = field.IsDefined(typeof(SavedAttribute)) || field.DeclaringType!.IsDefined(typeof(SavedAttribute), false);

    /// False when the value doesn't fit the column.
    public abstract bool Read(Row row, JsonElement value);
    public abstract void Write(Row row, StringBuilder text);
    public abstract void Copy(Row from, Row to);

    /// The columns of a row in the order of their declaration, shared ones first.
    public static Column[] Of(System.Type row)
    {
        var prefix = row.GetCustomAttribute<PrefixAttribute>()?.Word ?? "";
        return
        [
            .. row.GetFields(BindingFlags.Public | BindingFlags.Instance)
                .OrderBy(f => Depth(f.DeclaringType!))
                .ThenBy(f => f.MetadataToken)
                .Select(f => Make(f, prefix)),
        ];
    }

    static int Depth(System.Type? type) => type == null ? 0 : 1 + Depth(type.BaseType);

    static Column Make(FieldInfo field, string prefix) =>
        field.FieldType == typeof(int) ? new Column<int>(field, prefix, Json.Int, Json.Write)
        : field.FieldType == typeof(double) ? new Column<double>(field, prefix, Json.Double, Json.Write)
        : field.FieldType == typeof(string) ? new Column<string>(field, prefix, Json.Text, Json.Write)
        : field.FieldType == typeof(Data_Staff_Costume)
            ? new Column<Data_Staff_Costume>(field, prefix, Data_Staff_Costume.Read, Data_Staff_Costume.Write)
        : throw new NotSupportedException($"{field.DeclaringType!.Name}.{field.Name} can't be a column");
}

delegate bool Reader<T>(JsonElement value, out T result);

sealed class Column<T>(FieldInfo field, string prefix, Reader<T> read, Action<StringBuilder, T> write) : Column(field, prefix)
{
    delegate ref T Way(Row row);

    readonly Way way = MakeWay(field);

    public override bool Read(Row row, JsonElement value)
    {
        if (!read(value, out var result))
            return false;
        way(row) = result;
        return true;
    }

    public override void Write(Row row, StringBuilder text) => write(text, way(row));

    public override void Copy(Row from, Row to) => way(to) = way(from);

    /// Tables are saved after nearly every tap, so the way to a field is made once and then is as short as in code.
    static Way MakeWay(FieldInfo field)
    {
        var method = new DynamicMethod(field.Name, typeof(T).MakeByRefType(), [typeof(Row)], field.DeclaringType!, skipVisibility: true);
        var code = method.GetILGenerator(8);
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Way>();
    }
}
