using Microsoft.CodeAnalysis.CSharp;

namespace Tarvenor.Proto.Generator.Types;

/// <summary>A field of a message. `Type` and `Default` are C# code. A field without a default value is initially null.</summary>
sealed record Field(string WireName, string Comment, int Number, FieldKind Kind, bool IsRepeated, bool IsRequired, string Type, string? Default)
{
    /// <summary>The name of the property, which equals that in the .proto file.</summary>
    public string Name => SyntaxFacts.GetKeywordKind(WireName) == SyntaxKind.None ? WireName : "@" + WireName;

    /// <summary>The name of the backing field for a repeated field's list.</summary>
    public string ListName => "_" + WireName;

    /// <summary>True if values can also be encoded as a packed block without separate keys.</summary>
    public bool CanBePacked => Kind is not (FieldKind.String or FieldKind.Bytes or FieldKind.Message);
}
