namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>A small table of values by key, for use as a component's member.</summary>
public class ValueToKeyMapping<K, V> where K : struct where V : class
{
    public K[] m_keys = [];
    public V[] m_values = [];

    /// <summary>The value of the first equal key, or null.</summary>
    public V? GetValue(K key) => Array.IndexOf(m_keys, key) is >= 0 and var index ? m_values[index] : null;
}
