namespace Tarvenor.Model.MarchSetups;

/// The army that a player puts together for a march, or keeps as a preset.
public sealed class ArmySetupData : IEquatable<ArmySetupData>
{
    readonly Dictionary<UiTroopId, int> m_amounts = [];
    readonly List<UiTroopId> m_typeOrder = new(10);
    int m_currentMarchSize;

    public string? GuardianId { get; set; }
    public bool HasGuardian => !string.IsNullOrEmpty(GuardianId);
    public bool HasAnyTroop => m_currentMarchSize > 0;
    public bool IsEmptySetup => m_currentMarchSize < 1 && !HasGuardian;

    public int GetTotalArmySize() => m_currentMarchSize;
    public int GetTroopAmount(UiTroopId type) => m_amounts.GetValueOrDefault(type);
    /// In the order in which they were added.
    public IReadOnlyList<UiTroopId> GetAllTroopTypes() => m_typeOrder;

    public void SetTroopAmount(UiTroopId type, int amount)
    {
        if (amount == 0)
        {
            RemoveTroop(type);
            return;
        }
        if (!m_amounts.ContainsKey(type)) m_typeOrder.Add(type);
        m_currentMarchSize += amount - GetTroopAmount(type);
        m_amounts[type] = amount;
    }

    public void RemoveTroop(UiTroopId type)
    {
        m_currentMarchSize -= GetTroopAmount(type);
        m_amounts.Remove(type);
        m_typeOrder.Remove(type);
    }

    public bool Equals(ArmySetupData? other) =>
        other != null && GuardianId == other.GuardianId && m_amounts.Count == other.m_amounts.Count
            && m_amounts.All(each => other.GetTroopAmount(each.Key) == each.Value);
    public override bool Equals(object? obj) => Equals(obj as ArmySetupData);
    public override int GetHashCode() => HashCode.Combine(GuardianId, m_currentMarchSize);
}
