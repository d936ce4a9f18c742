namespace Tarvenor.Ui.Framework.Mappings;

/// A short list of pairs inside a component.
public class ValueToKeyMapping<K, V> where K : struct where V : class
{
    public K[] m_keys = [];
    public V[] m_values = [];

    /// Of the first equal key; none if there is no such key.
    public V? GetValue(K key) => Array.IndexOf(m_keys, key) is >= 0 and var index ? m_values[index] : null;
}
