namespace Tarvenor.Ui.Framework.Styles;

/// Shows a value that is boosted in a colour of its own.
public sealed class UiBoostStyleBehaviour : UiBoostStyleBehaviourBase
{
    [Authored] public UiSkin m_valueSkin;
    [Authored]
    public UiStyle m_styleUnBoosted = AmountStyles.Plain, m_styleBoostedTemporal = AmountStyles.Boosted,
        m_styleBoostedCityGuardian = AmountStyles.BoostedByGuardian;

    UiStyle? m_forcedStyle;

    /// Goes before the boost, until none is given.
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
