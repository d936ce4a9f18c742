/*
 * Gives a time formatter one text style for its values and one for its units. Both come either
 * from the forced pair or from the base class's `Choose`, which receives the unboosted, temporal
 * and city guardian variants.
 */
using Tarvenor.Ui.Framework.Formatters;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Styles a duration by whether it is boosted, its numbers and units separately.</summary>
public sealed class UiBoostStyleBehaviourTimeFormatter : UiBoostStyleBehaviourBase
{
    [Authored] public UiTimeFormatter m_timeformatter;
    [Authored] public UiTextStyle m_styleUnBoostedValue = AmountStyles.Plain, m_styleUnBoostedUnit = AmountStyles.Plain;
    [Authored] public UiTextStyle m_styleBoostedTemporalValue = AmountStyles.Boosted, m_styleBoostedTemporalUnit = AmountStyles.Boosted;
    [Authored]
    public UiTextStyle m_styleBoostedCityGuardianValue = AmountStyles.BoostedByGuardian,
        m_styleBoostedCityGuardianUnit = AmountStyles.BoostedByGuardian;

    /// <summary>
    /// Kept between updates, so a forced pair outlasts changes of the boost until `ForceTextStyle`
    /// is called again.
    /// </summary>
    UiTextStyle? m_forcedStyleValue, m_forcedStyleUnit;

    /// <summary>Overrides the boost's styles. Has no effect unless both styles are given.</summary>
    public void ForceTextStyle(UiTextStyle? valueStyle, UiTextStyle? unitStyle)
    {
        (m_forcedStyleValue, m_forcedStyleUnit) = (valueStyle, unitStyle);
        NotifyDirty();
    }

    protected override void UpdateStyles()
    {
        base.UpdateStyles();
        // The pair counts only as a whole: with a value style but a null unit style, both parts
        // follow the boost.
        if (m_forcedStyleValue != null && m_forcedStyleUnit != null) m_timeformatter.SetStyles(m_forcedStyleValue, m_forcedStyleUnit);
        else m_timeformatter.SetStyles(
            Choose(m_styleUnBoostedValue, m_styleBoostedTemporalValue, m_styleBoostedCityGuardianValue),
            Choose(m_styleUnBoostedUnit, m_styleBoostedTemporalUnit, m_styleBoostedCityGuardianUnit));
    }
}
