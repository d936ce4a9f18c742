/*
 * Equal names give equal hashes, but unequal names may too, so `Equals` decides.
 */
namespace poSerializer;

/// <summary>Compares keys by name.</summary>
public sealed class EqualityComparer : IEqualityComparer<Key>
{
    public bool Equals(Key? a, Key? b) => a?.Id == b?.Id;
    public int GetHashCode(Key key) => Key.Hash(key.Id);
}
