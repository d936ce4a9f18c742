using Tarvenor.Core;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Boxes;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Markup for coloured texts and links. Texts written by players must pass through `ForeignText.Clean` first.</summary>
public static partial class UiTextTools
{
    /// <summary>Replace apostrophes and commas in link parameters, where these would be separators.</summary>
    public const char APOSTROPH_ESCAPE_CHAR = '\uA78C', COMMA_ESCAPE_CHAR = '\u1808';

    public static string MakeColored(string text, Color color) => $"<color={color.ToRGBHex()}>{text}</color>";
    public static string MakeWhite(string text) => MakeColored(text, Color.White);
    public static string MakeRed(string text) => MakeColored(text, Theme.Warning);
    public static string MakeBig(string text) => $"<b>{text}</b>";
    public static string AddHintPrefix(string hint) => $"{MakeColored(Localize("base.ui.hint_prefix"), Theme.Gold400)} {hint}";

    /// <summary>A link that triggers an action.</summary>
    public static string CreateActionLink(string label, string action, params string[] parameters) => parameters.Length == 0
        ? $"<link action='{action}'>{label}</link>"
        : $"<link action='{action}' params='"
            + string.Join(',', parameters.Select(p => p.Replace('\'', APOSTROPH_ESCAPE_CHAR).Replace(',', COMMA_ESCAPE_CHAR)))
            + $"'>{label}</link>";

    /// <summary>Opens a web page in the browser. Returns false if the text is neither an address nor the key of one.</summary>
    public static bool OpenWeblink(string urlOrLocaKey) =>
        WebPages.Open(LocalizationManager.KeyExists(urlOrLocaKey) ? Localize(urlOrLocaKey, false) : urlOrLocaKey);
}
