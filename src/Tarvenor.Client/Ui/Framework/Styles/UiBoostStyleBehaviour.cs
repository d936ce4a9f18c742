/*
 * Gives the value's skin one of three styles, by the boost type that the base class works out in
 * UpdateContent. A forced style wins over all three. The setters only store their argument and
 * call NotifyDirty; the skin gets its style in UpdateStyles.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Styles a value by whether it is boosted.</summary>
public sealed class UiBoostStyleBehaviour : UiBoostStyleBehaviourBase
{
    [Authored] public UiSkin m_valueSkin;
    [Authored]
    public UiStyle m_styleUnBoosted = AmountStyles.Plain, m_styleBoostedTemporal = AmountStyles.Boosted,
        m_styleBoostedCityGuardian = AmountStyles.BoostedByGuardian;

    UiStyle? m_forcedStyle;

    /// <summary>Overrides the boost's style; null ends that.</summary>
    public void ForceStyle(UiStyle? style)
    {
        m_forcedStyle = style;
        NotifyDirty();
    }

    public void SetTargetSkin(UiSkin skin)
    {
        m_valueSkin = skin;
        NotifyDirty();
    }

    protected override void UpdateStyles()
    {
        base.UpdateStyles();
        m_valueSkin.SetStyle(m_forcedStyle ?? Choose(m_styleUnBoosted, m_styleBoostedTemporal, m_styleBoostedCityGuardian));
    }
}
