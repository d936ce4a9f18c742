using Microsoft.CodeAnalysis.CSharp;

namespace Tarvenor.Proto.Generator.Types;

/// A field of a message. `Type` and `Default` are C# code. A field without a default value is initially null.
sealed record Field(string WireName, string Comment, int Number, FieldKind Kind, bool IsRepeated, bool IsRequired, string Type, string? Default)
{
    /// The name of the property, which equals that in the .proto file.
    public string Name => SyntaxFacts.GetKeywordKind(WireName) == SyntaxKind.None ? WireName : "@" + WireName;

    /// The name of the backing field for a repeated field's list.
    public string ListName => "_" + WireName;

    /// True if values can also be encoded as a packed block without separate keys.
    public bool CanBePacked => Kind is not (FieldKind.String or FieldKind.Bytes or FieldKind.Message);
}
