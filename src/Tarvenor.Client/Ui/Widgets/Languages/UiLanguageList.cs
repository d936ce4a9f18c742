using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Languages;

/// The languages of the game. The present one is marked and cannot be picked again.
public sealed class UiLanguageList : UiList
{
    readonly List<Locale> m_languages = [.. Enum.GetValues<Locale>().Where(locale => locale != Locale.None)];

    /// The name of the locale that the player wants.
    public event Action<string>? SelectionChanged;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        BeginRefill();
        foreach (var language in m_languages) ((UiLanguageListEntry)AddEntry()).Show(language);
        EndRefill();
        SetSelectedEntry(m_languages.IndexOf(LocalizationData.Instance.GetLocale()), notify: false);
        base.UpdateContent(updateType);
    }

    protected override void OnAfterSelectionChange(int old, int index)
    {
        if (index >= 0) SelectionChanged?.Invoke(m_languages[index].ToString());
    }
}
