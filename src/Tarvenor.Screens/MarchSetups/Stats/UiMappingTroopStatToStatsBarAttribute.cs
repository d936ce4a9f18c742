using Tarvenor.Ui.Framework.Mappings;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>The row of each troop stat. Kinds of march differ in the ones that they show.</summary>
public sealed class UiMappingTroopStatToStatsBarAttribute : UiMappingToScenelet<UiTroopStat, UiMarchSetupStatsBarAttribute>
{
    public void ActivateStatsHideOthers(IReadOnlyList<UiTroopStat> stats)
    {
        ActivateAll(false);
        foreach (var stat in stats) Activate(stat, activate: true, deactivateOthers: false);
    }

    public void CallForAllActive(Action<UiTroopStat> action)
    {
        for (int i = 0; i < m_keyList.Length; i++)
            if (m_valList[i].SceneObject.ActiveSelf) action(m_keyList[i]);
    }
}
