/*
 * Works out old and new values from the guardian's static data and lets each stat component count
 * between them. Power is the level's base power times a factor for the evolution, so a level-up
 * changes the base and an evolution changes the factor. Both entry methods end in Animate for each
 * value and then activate the whole block, which the controller hides at the start of a
 * celebration. FlyTo and StopAnimation later go through the same stats.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Counts the selected guardian's power up to its new value, and in the layout without crafting three more values.</summary>
public sealed class UiSelectedGuardianStatsAnimated : UiView
{
    /// <param name="m_statComponent">The animated value.</param>
    /// <param name="m_flyTo">The target of its flight at the end.</param>
    public sealed record Stat(UiGuardianStat m_statComponent, UiGuardianStat? m_flyTo);

    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }

    [Authored] public Stat m_power;
    [Authored] public Stat? m_deprecatedProtection, m_deprecatedFieldBattleDamage, m_deprecatedSiegeBattleDamage;
    [Authored] public bool m_useDeprecatedMembers = true;
    /// <summary>In seconds.</summary>
    [Authored] public float m_duration = 1;
    [Authored] public SceneObject m_flyToTemporaryParent;

    /// <summary>
    /// Empty when the flag is off, so the loops below then handle power alone.
    /// </summary>
    Stat?[] Deprecated => m_useDeprecatedMembers ? [m_deprecatedProtection, m_deprecatedFieldBattleDamage, m_deprecatedSiegeBattleDamage] : [];
    Resp.GuardianData? Kind => StartupDataProvider.GetStaticGuardianDataById(SelectionModel.SelectedGuardian.m_guardianId);

    public void SetAnimationValues(int previousLevel, int currentLevel)
    {
        // If the guardian has no static data, the block stays as it is, hidden if the controller
        // has just started.
        if (Kind is not { } kind) return;
        int evolution = Data.GuardianDataProvider.GetEvolution(Data.GuardianDataProvider.GetUniqueId(SelectionModel.SelectedGuardian));
        // The evolution is the same before and after a level-up, so one factor serves both. With a
        // factor of 1.5, base powers of 100 and 120 count from 150 to 180.
        float factor = FactorOf(kind, evolution);
        Resp.GuardianLevel before = StatsOf(kind, previousLevel), after = StatsOf(kind, currentLevel);
        Animate(m_power, factor * before.power, factor * after.power);
        if (m_useDeprecatedMembers)
        {
            // These three come straight from the level's data, without the evolution factor.
            Animate(m_deprecatedProtection, before.protection, after.protection);
            Animate(m_deprecatedFieldBattleDamage, before.fieldBattleDamage, after.fieldBattleDamage);
            Animate(m_deprecatedSiegeBattleDamage, before.siegeBattleDamage, after.siegeBattleDamage);
        }
        SceneObject.SetActive(true);
    }

    public void SetAnimationValuesByEvolution(int currentLevel, int currentEvolution)
    {
        if (Kind is not { } kind) return;
        float power = StatsOf(kind, currentLevel).power;
        // With factors 1 and 1.2 for evolutions 0 and 1 and a base power of 500, reaching
        // evolution 1 counts from 500 to 600. Reaching evolution 0 starts at 0, because the index
        // before it is negative.
        Animate(m_power, FactorOf(kind, currentEvolution - 1) * power, FactorOf(kind, currentEvolution) * power);
        // Only power depends on the evolution here, so the other values have nothing to count.
        foreach (var stat in Deprecated) stat?.m_statComponent.SceneObject.SetActive(false);
        SceneObject.SetActive(true);
    }

    public void FlyTo()
    {
        foreach (var stat in (Stat?[])[m_power, .. Deprecated])
        {
            // Skips a value that has no target or that was hidden because it did not change.
            if (stat is not { m_flyTo: { } target } || !stat.m_statComponent.SceneObject.ActiveSelf) continue;
            stat.m_statComponent.FlyTo(target.SceneObject, m_flyToTemporaryParent);
            target.Emphasize();
        }
    }

    public void StopAnimation()
    {
        foreach (var stat in (Stat?[])[m_power, .. Deprecated]) stat?.m_statComponent.StopAnimation();
    }

    /// <summary>A value that stays the same is hidden.</summary>
    void Animate(Stat? stat, float before, float after)
    {
        if (stat?.m_statComponent is not { } number) return;
        number.SceneObject.SetActive(before != after);
        // Makes the value opaque again, whatever alpha an earlier run left behind.
        number.m_canvasGroup?.Alpha = 1;
        if (before != after) number.Animate(before, after, m_duration);
    }

    /// <summary>Returns 0 before the first evolution.</summary>
    static float FactorOf(Resp.GuardianData kind, int evolution) => evolution < 0 ? 0 : kind.powerModifierPerEvolution.ElementAtOrDefault(evolution);
    static Resp.GuardianLevel StatsOf(Resp.GuardianData kind, int level) => GuardianRules.Stats(kind, level);
}
