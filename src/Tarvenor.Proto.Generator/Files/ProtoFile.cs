namespace Tarvenor.Proto.Generator.Files;

/// <summary>The syntax tree of a .proto file, before type names are resolved.</summary>
sealed record ProtoFile(
    string Path, string Package, string Namespace, Sequence<string> Imports, Sequence<ProtoMessage> Messages, Sequence<ProtoEnum> Enums, Problem? Problem)
{
    /// <summary>The path with which other files import it: folder and file name.</summary>
    public string ImportName => $"{System.IO.Path.GetFileName(System.IO.Path.GetDirectoryName(Path))}/{System.IO.Path.GetFileName(Path)}";
}

sealed record ProtoMessage(string Name, string Comment, Place Place, Sequence<ProtoField> Fields);

/// <summary>`Default` is the text after "default =", including quotes.</summary>
sealed record ProtoField(string Label, string Type, string Name, int Number, string? Default, string Comment, Place Place);

sealed record ProtoEnum(string Name, string Comment, Place Place, Sequence<ProtoEnumValue> Values);

sealed record ProtoEnumValue(string Name, int Number, string Comment);
