namespace Tarvenor.Rules;

/// Text that other players wrote.
public static class ForeignText
{
    /// Takes the power from markup and keeps the look: names with brackets stay readable.
    public static string Clean(string? text) => text?.Replace('<', '\u2039').Replace('>', '\u203A') ?? "";
}
