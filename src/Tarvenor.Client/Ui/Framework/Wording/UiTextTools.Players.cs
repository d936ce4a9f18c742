using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Framework.Wording;

/// Names of players, and what they may write themselves.
public static partial class UiTextTools
{
    /// Behind the tag of the alliance, if there is one. Made for labels that read markup: what players wrote has no power there.
    public static string FormatPlayerName(string? alliance, string? name) => ForeignText.Clean(string.IsNullOrEmpty(alliance) ? name : $"{alliance} | {name}");
    public static string FormatPlayerName(UiPlayerInfo player, bool withAllianceTag) =>
        FormatPlayerName(withAllianceTag ? player.allianceTag : "", player.name);
    /// Behind a tag that stands in a label of its own.
    public static string AppendSeperator(string text) => $"{text}|";

    // For the validator of an input field: 0 refuses the character.
    public static char ValidatePlayerName(string text, int charIndex, char addedChar) => ValidateLetterOrNumber(text, charIndex, addedChar);
    public static char ValidateAllianceName(string text, int charIndex, char addedChar) => ValidateLetterOrNumber(text, charIndex, addedChar);
    public static char ValidateAllianceTag(string text, int charIndex, char addedChar) => ValidateLetterOrNumber(text, charIndex, addedChar);

    /// Letters and digits of every script, and the signs of a plain keyboard. No blanks.
    public static char ValidateLetterOrNumber(string text, int charIndex, char addedChar) =>
        char.IsLetterOrDigit(addedChar) || addedChar is >= '!' and <= '~' ? addedChar : '\0';
}
