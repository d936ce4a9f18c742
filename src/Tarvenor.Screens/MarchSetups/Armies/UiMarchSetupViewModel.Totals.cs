namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>What the army as a whole can do. The guardian who marches with it counts.</summary>
public abstract partial class UiMarchSetupViewModel
{
    public bool IsGuardianBoosted => m_statCalculator.IsStatBoostedByGuardian(UiTroopStat.Loot, GuardianValues);

    /// <summary>What a place of worship yields is only a share of what the troops could carry.</summary>
    protected float LootFactor => IsWorshipPlunderMarch ? Data.StartupDataModel.GetWorshipLootFactor() : 1;

    /// <summary>-1 without troops.</summary>
    public float GetArmyMinSpeed()
    {
        var guardian = GuardianValues;
        float slowest = -1;
        foreach (var troop in m_armySetupData.GetAllTroopTypes())
        {
            float speed = m_statCalculator.GetSingleTroopStatValue(UiTroopStat.MarchSpeed, troop, guardian);
            slowest = slowest < 0 ? speed : Math.Min(slowest, speed);
        }
        return slowest;
    }

    /// <summary>In tiles.</summary>
    public float GetMarchDistance() => Data.CityDataProvider.GetDistanceFromPlayerCity(Target.Tile.x, Target.Tile.y);

    /// <summary>0 without troops.</summary>
    public int GetMarchDurationSec() => Data.MarchDataProvider.GetMarchDurationSecs(GetArmyMinSpeed(), GetMarchDistance());

    public float GetTotalStatValue(UiTroopStat stat, out bool isGuardianBoosted)
    {
        var guardian = GuardianValues;
        isGuardianBoosted = m_statCalculator.IsStatBoostedByGuardian(stat, guardian);
        float total = m_armySetupData.HasGuardian ? m_statCalculator.GetGuardianStatValue(stat, GetCurrentGuardian()) : 0;
        foreach (var troop in m_armySetupData.GetAllTroopTypes())
            total += m_statCalculator.GetSingleTroopStatValue(stat, troop, guardian) * GetCurrentTroopAmount(troop);
        return Boost(stat, total);
    }

    /// <summary>Applies what changes the total of the army, but not the values of its troops.</summary>
    protected virtual float Boost(UiTroopStat stat, float total) => stat == UiTroopStat.Loot ? total * LootFactor : total;

    public double GetTotalLoot()
    {
        var guardian = GuardianValues;
        double total = 0;
        foreach (var troop in m_armySetupData.GetAllTroopTypes())
            total += m_statCalculator.GetSingleTroopLoot(troop, guardian, Target.Type) * GetCurrentTroopAmount(troop);
        return total * LootFactor;
    }

    public virtual float GetTotalTroopDominance()
    {
        float total = 0;
        foreach (var troop in m_armySetupData.GetAllTroopTypes()) total += Data.TroopDataProvider.GetDomination(troop) * GetCurrentTroopAmount(troop);
        return total;
    }

    public virtual int GetTotalUndeadAmount() => m_armySetupData.GetTotalUndeadAmount();
    public virtual int GetCurrentMarchSize() => m_armySetupData.GetTotalArmySize();
}
