namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>An ordered table of values by key, as a component of one screen. Subclasses only fix the two types.</summary>
public class UiMapping<T, U> : Component where T : notnull
{
    [Authored] public T[] m_keyList = [];
    [Authored] public U[] m_valList = [];
    /// <summary>Returned for keys that are not listed.</summary>
    [Authored] public U? m_optionalDefaultValue;

    Dictionary<T, U> Values => field ??= KeyedValues.Make(m_keyList, m_valList);

    public U? GetValue(T key) => GetValueOrDefault(key, m_optionalDefaultValue);
    public U? GetValueOrDefault(T key, U? fallback) => Values.GetValueOrDefault(key, fallback!);
    public bool ContainsKey(T key) => Values.ContainsKey(key);
    public int GetEntryCount() => m_keyList.Length;
    public T GetKeyByIndex(int index) => m_keyList[index];
    public U GetValueByIndex(int index) => m_valList[index];
}
