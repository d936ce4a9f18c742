namespace Tarvenor.Core;

/// <summary>One period of the sine, computed once.</summary>
public sealed class SineTable
{
    readonly float[] m_table;

    /// <param name="size">A power of two.</param>
    public SineTable(int size)
    {
        if (!int.IsPow2(size)) throw new ArgumentOutOfRangeException(nameof(size), size, "must be a power of two");
        m_table = [.. Enumerable.Range(0, size).Select(i => MathF.Sin(MathF.Tau / size * i))];
    }

    /// <summary>Goes round, also below 0.</summary>
    public float Get(int index) => m_table[index & (m_table.Length - 1)];
    /// <summary>From 0 to 1 is one period.</summary>
    public float Get(float fraction) => Get((int)(m_table.Length * fraction));
}
