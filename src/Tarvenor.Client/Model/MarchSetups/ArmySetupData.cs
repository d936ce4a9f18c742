/*
 * Holds the amount of each troop type in an army, the order in which the types were added, and an
 * optional guardian. Changes to troops go through SetTroopAmount, RemoveTroop and RemoveTroops,
 * which keep the amounts, the order and the running total in step. Both Initialize methods empty
 * the setup first and then refill it, so an existing object can be reused for another army.
 */
using Tarvenor.Core;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.MarchSetups;

/// <summary>The army that a player puts together for a march, or keeps as a preset. It checks no limits.</summary>
public sealed class ArmySetupData : IEquatable<ArmySetupData>
{
    readonly Dictionary<UiTroopId, int> m_amounts = [];
    /// <summary>
    /// Has the same types as the keys of m_amounts, each once.
    /// </summary>
    readonly List<UiTroopId> m_typeOrder = new(10);
    /// <summary>
    /// The sum of the values in m_amounts, kept up to date so that the size need not be counted on
    /// each call.
    /// </summary>
    int m_currentMarchSize;

    public ArmySetupData() { }
    public ArmySetupData(Shr.MarchPreset preset) => Initialize(preset);
    public ArmySetupData(ArmySetupData other) => Initialize(other);

    /// <summary>The guardian's kind. Null or empty for none.</summary>
    public string? GuardianId { get; set; }
    public bool HasGuardian => !string.IsNullOrEmpty(GuardianId);
    public bool HasAnyTroop => m_currentMarchSize > 0;
    public bool IsEmptySetup => m_currentMarchSize < 1 && !HasGuardian;

    /// <summary>Lists the preset's troops in reverse order.</summary>
    public void Initialize(Shr.MarchPreset preset)
    {
        RemoveTroops();
        GuardianId = preset.guardianId;
        // If a type occurs twice, the entry nearer the front wins, because it is set last: 5 at
        // index 0 and 9 at index 2 give 5.
        for (int i = preset.marchPresetTroop.Count - 1; i >= 0; i--)
            SetTroopAmount(UiEnumHelper.Convert(preset.marchPresetTroop[i].troopId), preset.marchPresetTroop[i].amount);
    }

    public void Initialize(ArmySetupData other)
    {
        RemoveTroops();
        GuardianId = other.GuardianId;
        foreach (var (type, amount) in other.m_amounts) SetTroopAmount(type, amount);
    }

    public int GetTotalArmySize() => m_currentMarchSize;
    public int GetTotalUndeadAmount() => m_amounts.Where(troop => UiEnumHelper.IsUndead(troop.Key)).Sum(troop => troop.Value);
    public int GetTroopAmount(UiTroopId type) => m_amounts.GetValueOrDefault(type);

    /// <summary>In the order in which they were added.</summary>
    public IReadOnlyList<UiTroopId> GetAllTroopTypes() => m_typeOrder;

    /// <summary>
    /// Copies the order, so the caller may add or remove types while going through the result.
    /// Doing that in a foreach over the live list of the other overload would throw.
    /// </summary>
    public void GetAllTroopTypes(List<UiTroopId> types)
    {
        types.Clear();
        types.AddRange(m_typeOrder);
    }

    public void GetAllTroops(Dictionary<UiTroopId, int> troops)
    {
        troops.Clear();
        m_amounts.CopyTo(troops);
    }

    public void GetAllTroops(Dictionary<Shr.TroopId, int> troops)
    {
        troops.Clear();
        foreach (var (type, amount) in m_amounts) troops[UiEnumHelper.Convert(type)] = amount;
    }

    /// <summary>An amount of 0 removes the type.</summary>
    public void SetTroopAmount(UiTroopId type, int amount)
    {
        if (amount == 0)
        {
            RemoveTroop(type);
            return;
        }
        // A type that is already there keeps its place in the order.
        if (!m_amounts.ContainsKey(type)) m_typeOrder.Add(type);
        // Adds just the difference, so it must run before the new amount is stored: going from 30
        // to 50 adds 20, and a new type counts from 0.
        m_currentMarchSize += amount - GetTroopAmount(type);
        m_amounts[type] = amount;
    }

    public void RemoveTroop(UiTroopId type)
    {
        // Must come before the removal, which would make the amount read as 0. A type that is not
        // there subtracts 0 and changes nothing.
        m_currentMarchSize -= GetTroopAmount(type);
        m_amounts.Remove(type);
        m_typeOrder.Remove(type);
    }

    public void RemoveTroops()
    {
        m_amounts.Clear();
        m_typeOrder.Clear();
        m_currentMarchSize = 0;
    }

    public void SetGuardian(string guardianId) => GuardianId = guardianId;
    public void RemoveGuardian() => GuardianId = "";

    public void RemoveAll()
    {
        RemoveTroops();
        RemoveGuardian();
    }

    /// <summary>Ignores the order of the troops, but tells an unset guardian from an empty one.</summary>
    public bool Equals(ArmySetupData? other) => other != null && GuardianId == other.GuardianId && m_amounts.EqualsTo(other.m_amounts);
    public override bool Equals(object? obj) => Equals(obj as ArmySetupData);
    /// <summary>
    /// Equal setups have equal totals, so their hashes agree. The hash changes with the troops and
    /// the guardian, so a setup must not be altered while it is a key in a dictionary or set.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(GuardianId, m_currentMarchSize);
}
