namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Replaces texts that begin with a listed prefix.</summary>
public sealed class UiMappingPrefixToString : UiMappingStringToString
{
    /// <summary>If several prefixes fit, the last one in the table wins.</summary>
    public bool ReplaceIfPrefixFits(string fullText, out string replacementOrOrigin)
    {
        int index = Array.FindLastIndex(m_keyList, prefix => fullText.StartsWith(prefix, StringComparison.Ordinal));
        replacementOrOrigin = index < 0 ? fullText : m_valList[index];
        return index >= 0;
    }
}
