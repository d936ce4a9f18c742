namespace Tarvenor.Ui.Framework.Mappings;

/// Replaces whole texts by how they begin.
public sealed class UiMappingPrefixToString : UiMappingStringToString
{
    /// Of several beginnings that fit, the last in the table counts.
    public bool ReplaceIfPrefixFits(string fullText, out string replacementOrOrigin)
    {
        int index = Array.FindLastIndex(m_keyList, prefix => fullText.StartsWith(prefix, StringComparison.Ordinal));
        replacementOrOrigin = index < 0 ? fullText : m_valList[index];
        return index >= 0;
    }
}
