namespace Tarvenor.Rules;

/// Sanitises texts from other players.
public static class ForeignText
{
    /// Replaces angle brackets by similar characters, so that markup has no effect and names stay readable.
    public static string Clean(string? text) => text?.Replace('<', '\u2039').Replace('>', '\u203A') ?? "";
}
