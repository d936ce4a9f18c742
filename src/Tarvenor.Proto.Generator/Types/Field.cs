using Microsoft.CodeAnalysis.CSharp;

namespace Tarvenor.Proto.Generator.Types;

/// A field of a message. "Type" and "Default" are C#; a field without default starts as null.
sealed record Field(string WireName, string Comment, int Number, FieldKind Kind, bool IsRepeated, bool IsRequired, string Type, string? Default)
{
    /// The name of the property: that of the wire, letter by letter.
    public string Name => SyntaxFacts.GetKeywordKind(WireName) == SyntaxKind.None ? WireName : "@" + WireName;

    /// Where a repeated field keeps its list.
    public string ListName => "_" + WireName;

    /// Whether values may also arrive in one block, without a key for each.
    public bool CanBePacked => Kind is not (FieldKind.String or FieldKind.Bytes or FieldKind.Message);
}
