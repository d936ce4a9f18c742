using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The triangle indices of quads with four vertices each.</summary>
static class Quads
{
    static readonly List<int> s_pattern = [];

    public static void WriteIndices(Span<int> into, int firstVertex)
    {
        for (int i = 0, at = firstVertex; i + 5 < into.Length; i += 6, at += 4)
        {
            into[i + 5] = into[i] = at;
            into[i + 1] = at + 1;
            into[i + 2] = into[i + 3] = at + 2;
            into[i + 4] = at + 3;
        }
    }

    /// <summary>Returns whether the triangles are exactly the quads in their normal order.</summary>
    public static bool Are(List<int> indices, int vertices)
    {
        if (vertices % 4 != 0 || indices.Count != vertices / 4 * 6) return false;
        if (s_pattern.Count < indices.Count)
        {
            CollectionsMarshal.SetCount(s_pattern, indices.Count);
            WriteIndices(CollectionsMarshal.AsSpan(s_pattern), 0);
        }
        return CollectionsMarshal.AsSpan(indices).SequenceEqual(CollectionsMarshal.AsSpan(s_pattern)[..indices.Count]);
    }
}
