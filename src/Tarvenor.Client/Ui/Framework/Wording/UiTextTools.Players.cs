using Tarvenor.Frame.Locales;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Player names, and the validation of what players type.</summary>
public static partial class UiTextTools
{
    /// <summary>The alliance tag, if there is one, and the name. Safe for texts with markup.</summary>
    public static string FormatPlayerName(string? alliance, string? name) => ForeignText.Clean(string.IsNullOrEmpty(alliance) ? name : $"{alliance} | {name}");
    public static string FormatPlayerName(UiPlayerInfo player, bool withAllianceTag) =>
        FormatPlayerName(withAllianceTag ? player.allianceTag : "", player.name);
    /// <summary>Titles that the ruler of the throne gives are text keys. Any other word is shown as it is.</summary>
    public static string GetPlayerTitle(string title) => LocalizationManager.KeyExists(title) ? Localize(title) : title;
    /// <summary>Adds the separator to an alliance tag that has its own label.</summary>
    public static string AppendSeperator(string text) => $"{text}|";

    // For the validator of an input field: 0 refuses the character.
    public static char ValidatePlayerName(string text, int charIndex, char addedChar) => ValidateLetterOrNumber(text, charIndex, addedChar);
    public static char ValidateAllianceName(string text, int charIndex, char addedChar) => ValidateLetterOrNumber(text, charIndex, addedChar);
    public static char ValidateAllianceTag(string text, int charIndex, char addedChar) => ValidateLetterOrNumber(text, charIndex, addedChar);

    public static char ValidateLetterOrNumber(string text, int charIndex, char addedChar) => ForeignText.CanBeInName(addedChar) ? addedChar : '\0';
}
