using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Tarvenor.Proto.Generator.Files;

/// <summary>An error in a .proto file.</summary>
sealed record Problem(string Path, Place Place, string Text)
{
    static readonly DiagnosticDescriptor s_descriptor =
        new("PROTO", "Error in a .proto file", "{0}", "Messages", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public Diagnostic ToDiagnostic()
    {
        var position = new LinePosition(Place.Line, Place.Column);
        return Diagnostic.Create(s_descriptor, Location.Create(Path, default, new LinePositionSpan(position, position)), Text);
    }
}
