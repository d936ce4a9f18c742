namespace Tarvenor.Core;

/// <summary>Thirty-two flags. A mask is set if all of its bits are.</summary>
public struct BitArray32
{
    uint m_data;

    public void Set(uint mask) => m_data |= mask;
    public void Unset(uint mask) => m_data &= ~mask;
    public readonly bool IsSet(uint mask) => (m_data & mask) == mask;
}
