using Tarvenor.Proto.Generator.Types;

namespace Tarvenor.Proto.Generator.Code;

/// <summary>Generates the parts of a message's code that belong to a field.</summary>
static class FieldCode
{
    /// <summary>Lists are created on first access, because most lists of most messages stay empty.</summary>
    public static string List(Field field) => $"List<{field.Type}>? {field.ListName};";

    public static string Property(Field field)
    {
        if (field.IsRepeated) return $"public List<{field.Type}> {field.Name} {{ get => {field.ListName} ??= []; set => {field.ListName} = value; }}";
        if (field.Default == null) return $"public {field.Type}? {field.Name} {{ get; set; }}";
        return $"public {field.Type} {field.Name} {{ get; set; }}{(field.Default is "0" or "false" ? "" : $" = {field.Default};")}";
    }

    public static string Reset(Field field) => field.IsRepeated ? $"{field.ListName}?.Clear();" : $"{field.Name} = {field.Default ?? "null"};";

    public static string Read(Field field)
    {
        if (!field.IsRepeated) return $"{field.Name} = {ReadValue(field, field.Name)};";
        string value = ReadValue(field, "null");
        if (!field.CanBePacked) return $"do ({field.ListName} ??= []).Add({value}); while (reader.NextIs({field.Number}));";
        string elementType = field.Kind switch { FieldKind.Float => "Fixed32", FieldKind.Double => "Fixed64", _ => "Varint" };
        return $"for (bool more = reader.BeginRun(WireType.{elementType}); more; more = reader.ContinueRun({field.Number})) {field.Name}.Add({value});";
    }

    /// <summary>Fields and list elements are written in reverse order.</summary>
    public static string Write(Field field)
    {
        if (field.IsRepeated) return $"for (int i = CountOf({field.ListName}); --i >= 0;) {WriteValue(field, $"{field.ListName}![i]")}";
        if (field.Kind == FieldKind.Message) return $"{field.Name}?.Write(ref writer, {field.Number});";
        string? condition = field switch
        {
            { Default: null } => $"{field.Name} != null",
            { IsRequired: true } => null,
            { Kind: FieldKind.String, Default: "\"\"" } => $"!string.IsNullOrEmpty({field.Name})",
            { Kind: FieldKind.String } => $"{field.Name} != null && {field.Name} != {field.Default}",
            { Kind: FieldKind.Bool } => field.Default == "true" ? $"!{field.Name}" : field.Name,
            _ => $"{field.Name} != {field.Default}",
        };
        return condition == null ? WriteValue(field, field.Name) : $"if ({condition}) {WriteValue(field, field.Name)}";
    }

    static string ReadValue(Field field, string target) => field.Kind switch
    {
        FieldKind.Message => $"{field.Type}.Read(ref reader, {target})",
        FieldKind.Enum => $"{field.Type}Wire.Read(ref reader)",
        FieldKind.Bytes => $"reader.ReadBytes({target})",
        _ => $"reader.Read{field.Kind}()",
    };

    static string WriteValue(Field field, string value) => field.Kind switch
    {
        FieldKind.Message => $"{value}.Write(ref writer, {field.Number});",
        FieldKind.Enum => $"{field.Type}Wire.Write(ref writer, {field.Number}, {value});",
        _ => $"writer.Write{field.Kind}({field.Number}, {value});",
    };
}
