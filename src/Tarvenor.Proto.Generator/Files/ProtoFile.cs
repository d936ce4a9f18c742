namespace Tarvenor.Proto.Generator.Files;

/// The syntax tree of a .proto file, before type names are resolved.
sealed record ProtoFile(
    string Path, string Package, string Namespace, Sequence<string> Imports, Sequence<ProtoMessage> Messages, Sequence<ProtoEnum> Enums, Problem? Problem)
{
    /// The path with which other files import it: folder and file name.
    public string ImportName => $"{System.IO.Path.GetFileName(System.IO.Path.GetDirectoryName(Path))}/{System.IO.Path.GetFileName(Path)}";
}

sealed record ProtoMessage(string Name, string Comment, Place Place, Sequence<ProtoField> Fields);

/// `Default` is the text after "default =", including quotes.
sealed record ProtoField(string Label, string Type, string Name, int Number, string? Default, string Comment, Place Place);

sealed record ProtoEnum(string Name, string Comment, Place Place, Sequence<ProtoEnumValue> Values);

sealed record ProtoEnumValue(string Name, int Number, string Comment);
