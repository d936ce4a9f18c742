namespace Tarvenor.Rules;

/// <summary>Sanitises texts from other players.</summary>
public static class ForeignText
{
    /// <summary>Replaces angle brackets by similar characters, so that markup has no effect and names stay readable.</summary>
    public static string Clean(string? text) => text?.Replace('<', '\u2039').Replace('>', '\u203A') ?? "";

    /// <summary>For names of players and alliances: letters and digits of all scripts, ASCII punctuation, and what `Clean` makes of it. No blanks.</summary>
    public static bool CanBeInName(char letter) => char.IsLetterOrDigit(letter) || letter is (>= '!' and <= '~') or '\u2039' or '\u203A';
}
