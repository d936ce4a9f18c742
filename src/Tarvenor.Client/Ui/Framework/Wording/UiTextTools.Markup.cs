using Tarvenor.Core;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Ui.Framework.Wording;

/// Parts of a text that look otherwise or lead somewhere. Whatever others wrote goes through `ForeignText.Clean` first.
public static partial class UiTextTools
{
    /// Stand for an apostrophe and a comma in the parameters of a link, which they would end.
    public const char APOSTROPH_ESCAPE_CHAR = '\uA78C', COMMA_ESCAPE_CHAR = '\u1808';

    public static string MakeColored(string text, Color color) => $"<color={color.ToRGBHex()}>{text}</color>";
    public static string MakeWhite(string text) => MakeColored(text, Color.White);
    public static string MakeRed(string text) => MakeColored(text, Theme.Warning);
    public static string MakeBig(string text) => $"<b>{text}</b>";
    public static string AddHintPrefix(string hint) => $"{MakeColored(Localize("base.ui.hint_prefix"), Theme.Gold400)} {hint}";

    /// A part of a text that does something when it is pressed.
    public static string CreateActionLink(string label, string action, params string[] parameters) => parameters.Length == 0
        ? $"<link action='{action}'>{label}</link>"
        : $"<link action='{action}' params='"
            + string.Join(',', parameters.Select(p => p.Replace('\'', APOSTROPH_ESCAPE_CHAR).Replace(',', COMMA_ESCAPE_CHAR)))
            + $"'>{label}</link>";

    /// Shows a page in the player's browser. False if the text is neither its address nor the key of one.
    public static bool OpenWeblink(string urlOrLocaKey) =>
        Device.OpenWeb(LocalizationManager.KeyExists(urlOrLocaKey) ? Localize(urlOrLocaKey, false) : urlOrLocaKey);
}
