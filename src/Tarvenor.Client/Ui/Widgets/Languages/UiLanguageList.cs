using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Languages;

/// <summary>The list of the game's languages. The current one is marked and cannot be selected.</summary>
public sealed class UiLanguageList : UiList
{
    readonly List<Locale> m_languages = [.. Enum.GetValues<Locale>().Where(locale => locale != Locale.None)];

    /// <summary>Called with the name of the selected locale.</summary>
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
