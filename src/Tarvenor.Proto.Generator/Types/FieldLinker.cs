using System.Globalization;
using Tarvenor.Proto.Generator.Files;

namespace Tarvenor.Proto.Generator.Types;

/// <summary>Resolves the types of parsed fields.</summary>
sealed class FieldLinker(TypeNames names)
{
    static readonly Dictionary<string, (FieldKind Kind, string Type, string? Default)> s_plainTypes = new()
    {
        ["int32"] = (FieldKind.Int32, "int", "0"),
        ["int64"] = (FieldKind.Int64, "long", "0"),
        ["uint32"] = (FieldKind.UInt32, "uint", "0"),
        ["uint64"] = (FieldKind.UInt64, "ulong", "0"),
        ["bool"] = (FieldKind.Bool, "bool", "false"),
        ["float"] = (FieldKind.Float, "float", "0"),
        ["double"] = (FieldKind.Double, "double", "0"),
        ["string"] = (FieldKind.String, "string", "\"\""),
        ["bytes"] = (FieldKind.Bytes, "byte[]", null),
    };

    public List<Problem> Problems { get; } = [];

    /// <summary>Returns null for an invalid field, and records the error.</summary>
    public Field? Link(ProtoFile file, ProtoField field)
    {
        if (Resolve(file, field) is not { } type) return null;
        string? standard = type.Default;
        if (field.Default != null)
        {
            standard = field.Label == "repeated" ? null : DefaultOf(file, field, type.Kind, type.Type);
            if (standard == null) return Complain(file, field, $"{field.Default} cannot be the default of {field.Name}");
        }
        bool startsAsNull = field.Label == "required" && type.Kind == FieldKind.String;
        return new(field.Name, field.Comment, field.Number, type.Kind, field.Label == "repeated",
            field.Label == "required", type.Type, startsAsNull ? null : standard);
    }

    (FieldKind Kind, string Type, string? Default)? Resolve(ProtoFile file, ProtoField field)
    {
        if (s_plainTypes.TryGetValue(field.Type, out var plain)) return plain;
        if (names.Find(file.Package, field.Type) is not { } named)
        {
            Complain(file, field, $"There is no type {field.Type}");
            return null;
        }
        if (named.File != file && !file.Imports.Contains(named.File.ImportName))
            Complain(file, field, $"{field.Type} needs the line: import \"{named.File.ImportName}\";");
        string type = named.File.Namespace == file.Namespace ? named.Name : $"{named.File.Namespace.Split('.').Last()}.{named.Name}";
        if (named.Enum == null) return (FieldKind.Message, type, null);
        var standard = named.Enum.Values.FirstOrDefault(value => value.Number == 0) ?? named.Enum.Values[0];
        return (FieldKind.Enum, type, $"{type}.{standard.Name}");
    }

    string? DefaultOf(ProtoFile file, ProtoField field, FieldKind kind, string type)
    {
        string text = field.Default!;
        bool isNumber = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _);
        return kind switch
        {
            FieldKind.String => text[0] == '"' ? text : null,
            FieldKind.Bool => text is "true" or "false" ? text : null,
            FieldKind.Enum => names.Find(file.Package, field.Type)!.Enum!.Values.Any(value => value.Name == text) ? $"{type}.{text}" : null,
            FieldKind.Float => isNumber ? text + "f" : null,
            FieldKind.Double => isNumber ? text + "d" : null,
            FieldKind.Bytes or FieldKind.Message => null,
            _ => long.TryParse(text, out _) ? text : null,
        };
    }

    Field? Complain(ProtoFile file, ProtoField field, string text)
    {
        Problems.Add(new(file.Path, field.Place, text));
        return null;
    }
}
