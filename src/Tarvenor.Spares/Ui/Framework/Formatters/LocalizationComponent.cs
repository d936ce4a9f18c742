using Tarvenor.Frame.Locales;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Localises texts by the keys set in their scene, when the object is created.</summary>
public sealed class LocalizationComponent : Component
{
    /// <summary>If a formatter is set, it receives the text.</summary>
    public sealed class Entry
    {
        [Authored] public Text? text;
        [Authored] public UiTextFormatterBase? textFormatter;
        [Authored] public string key = "";
    }

    [Authored] public List<Entry> m_entries = [];

    public bool HasKeyEntry(string key, bool substringSearch) => m_entries.Exists(entry => substringSearch ? entry.key.Contains(key) : entry.key == key);

    public void Refresh()
    {
        foreach (var entry in m_entries)
        {
            string found = LocalizationCache.GetString(entry.key, translateEmptyStringMarker: false);
            if (entry.textFormatter != null) entry.textFormatter.Text = Final(entry.textFormatter.Text, found);
            else if (entry.text != null) entry.text.Value = Final(entry.text.Value, found);
        }
    }

    protected override void OnWake() => Refresh();

    /// <summary>If the key has no text, the current text is kept and marked.</summary>
    static string Final(string current, string found) => found switch
    {
        LocalizationManager.EMPTY_STRING_MARKER => "",
        "" => current.StartsWith('!') ? current : "!" + current,
        _ => found,
    };
}
