namespace Tarvenor.Core;

/// <summary>Eight flags. A mask is set if all of its bits are.</summary>
public struct BitArray8
{
    byte m_data;

    public void Set(byte mask) => m_data |= mask;
    public void Unset(byte mask) => m_data &= (byte)~mask;
    public readonly bool IsSet(byte mask) => (m_data & mask) == mask;
}
