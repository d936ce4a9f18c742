namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>An ordered table of values by key that several screens share. Subclasses only fix the two types.</summary>
public class UiMappingScriptableObject<T, U> : DataAsset where T : notnull
{
    public T[] m_keyList = [];
    public U[] m_valList = [];
    /// <summary>Returned for keys that are not listed.</summary>
    public U? m_optionalDefaultValue;

    Dictionary<T, U> Values => field ??= KeyedValues.Make(m_keyList, m_valList);

    public U? GetValue(T key) => GetValueOrDefault(key, m_optionalDefaultValue);
    public U? GetValueOrDefault(T key, U? fallback) => Values.GetValueOrDefault(key, fallback!);
    public bool ContainsKey(T key) => Values.ContainsKey(key);
    public int GetEntryCount() => m_keyList.Length;
    public T GetKeyByIndex(int index) => m_keyList[index];
    public U GetValueByIndex(int index) => m_valList[index];
    /// <summary>The index of the first equal key, or -1.</summary>
    public int GetIndexOf(T key) => Array.IndexOf(m_keyList, key);
}
