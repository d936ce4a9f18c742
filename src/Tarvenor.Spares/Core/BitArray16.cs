namespace Tarvenor.Core;

/// <summary>Sixteen flags. A mask is set if all of its bits are.</summary>
public struct BitArray16
{
    ushort m_data;

    public void Set(ushort mask) => m_data |= mask;
    public void Unset(ushort mask) => m_data &= (ushort)~mask;
    public readonly bool IsSet(ushort mask) => (m_data & mask) == mask;
}
