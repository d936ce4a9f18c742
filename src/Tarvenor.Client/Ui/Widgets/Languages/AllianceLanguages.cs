using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Languages;

/// <summary>The languages that an alliance can choose: those of the game, or any language.</summary>
public static class AllianceLanguages
{
    public const string INTERNATIONAL = "INT";

    public static readonly string[] All =
        [INTERNATIONAL, .. Enum.GetValues<Locale>().Where(locale => locale != Locale.None).Select(locale => locale.ToString())];

    public static IEnumerable<string> Names => All.Select(id => UiTextTools.Localize($"base.language.{id}"));
}
