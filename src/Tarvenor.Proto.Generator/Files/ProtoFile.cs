namespace Tarvenor.Proto.Generator.Files;

/// What a .proto file says, before the names of types are looked up.
sealed record ProtoFile(
    string Path, string Package, string Namespace, Sequence<string> Imports, Sequence<ProtoMessage> Messages, Sequence<ProtoEnum> Enums, Problem? Problem)
{
    /// Folder and name, as other files import it.
    public string ImportName => $"{System.IO.Path.GetFileName(System.IO.Path.GetDirectoryName(Path))}/{System.IO.Path.GetFileName(Path)}";
}

sealed record ProtoMessage(string Name, string Comment, Place Place, Sequence<ProtoField> Fields);

/// "Default" is the text behind "default =", quotes included.
sealed record ProtoField(string Label, string Type, string Name, int Number, string? Default, string Comment, Place Place);

sealed record ProtoEnum(string Name, string Comment, Place Place, Sequence<ProtoEnumValue> Values);

sealed record ProtoEnumValue(string Name, int Number, string Comment);
