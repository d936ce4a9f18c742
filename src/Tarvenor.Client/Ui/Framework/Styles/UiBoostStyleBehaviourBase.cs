using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Finds out whether a temporary boost or the city guardian raises a value, and shows the matching sign. Subclasses style the value itself.</summary>
public abstract class UiBoostStyleBehaviourBase : UiServerDrivenView
{
    public enum UiBoostType
    {
        None = 0,
        Temporal = 1,
        CityGuardian = 2,
    }

    /// <summary>The modifier target whose boosts are looked up; `Invalid` while a source is forced.</summary>
    [Authored] public UiModifierTarget m_boostTarget;
    [Authored] public SceneObject? m_temporalBoostIndicator, m_cityGuardianBoostIndicator;

    protected UiBoostType m_boostType;
    UiModifierSource m_forcedBoostSource;

    public void SetBoostTarget(UiModifierTarget target) => Set(target, UiModifierSource.Invalid);
    /// <summary>Sets the source directly instead of looking it up; `Invalid` means that nothing boosts the value.</summary>
    public void ForceBoostSource(UiModifierSource source) => Set(UiModifierTarget.Invalid, source);

    public override void NotifyDirty(bool delayedUpdate = true)
    {
        UpdateEventType(m_boostTarget != UiModifierTarget.Invalid ? UiLogicEventType.ModifiersData : UiLogicEventType.None);
        base.NotifyDirty(delayedUpdate);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var source = m_boostTarget != UiModifierTarget.Invalid ? Data.ModifierDataProvider.GetActiveModifierBoostSource(m_boostTarget) : m_forcedBoostSource;
        m_boostType = ModifierDataModel.IsTemporalBoostSource(UiEnumHelper.Convert(source)) ? UiBoostType.Temporal
            : source == UiModifierSource.CityGuardian ? UiBoostType.CityGuardian
            : UiBoostType.None;
        UpdateStyles();
    }

    /// <summary>Overrides call the base method.</summary>
    protected virtual void UpdateStyles()
    {
        m_cityGuardianBoostIndicator?.SetActive(m_boostType == UiBoostType.CityGuardian);
        m_temporalBoostIndicator?.SetActive(m_boostType == UiBoostType.Temporal);
    }

    protected T Choose<T>(T unBoosted, T temporal, T cityGuardian) => m_boostType switch
    {
        UiBoostType.Temporal => temporal,
        UiBoostType.CityGuardian => cityGuardian,
        _ => unBoosted,
    };

    void Set(UiModifierTarget target, UiModifierSource source)
    {
        if ((target, source) == (m_boostTarget, m_forcedBoostSource)) return;
        (m_boostTarget, m_forcedBoostSource) = (target, source);
        NotifyDirty();
    }
}
