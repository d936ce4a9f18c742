/*
 * Turns the boost type held by the base class into a state of `m_styleSelector`. A forced state
 * comes first, then `Default` for no boost, then `Boosted` with a style that fits the kind of
 * boost.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Shows a boost as the "boosted" state of a style selector.</summary>
public sealed class UiBoostStyleBehaviourStyleSelector : UiBoostStyleBehaviourBase
{
    [Authored] public UiStyleSelector m_styleSelector;
    [Authored] public UiStyle m_styleBoostedTemporal = AmountStyles.Boosted, m_styleBoostedCityGuardian = AmountStyles.BoostedByGuardian;

    UiStyleType m_forcedStyle;

    /// <summary>Overrides the boost's state; `None` ends that.</summary>
    public void ForceStyleType(UiStyleType type)
    {
        m_forcedStyle = type;
        NotifyDirty();
    }

    protected override void UpdateStyles()
    {
        base.UpdateStyles();
        if (m_forcedStyle != UiStyleType.None) m_styleSelector.SetType(m_forcedStyle);
        else if (m_boostType == UiBoostType.None) m_styleSelector.SetType(UiStyleType.Default);
        else
        {
            // The style is set before the state, so it is in place when `Boosted` takes effect.
            // Boost types other than `None` and `Temporal` get the city guardian style.
            m_styleSelector.SetBoostedStyle(m_boostType == UiBoostType.Temporal ? m_styleBoostedTemporal : m_styleBoostedCityGuardian);
            m_styleSelector.SetType(UiStyleType.Boosted);
        }
    }
}
