namespace Tarvenor.Rules;

/// <summary>Sanitises texts from other players.</summary>
public static class ForeignText
{
    /// <summary>Replaces angle brackets by similar characters, so that markup has no effect and names stay readable.</summary>
    public static string Clean(string? text) => text?.Replace('<', '\u2039').Replace('>', '\u203A') ?? "";
}
