/*
 * Holds the value text and the boost sign of one stat row. The panels write the number through one
 * of the two setters, and IsBoosted changes sign and text colour together.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>One number of the army. It is marked when the guardian improves it.</summary>
public sealed class UiMarchSetupStatsBarAttribute : Component
{
    const string SECONDS = "base.common.seconds_short";

    [Authored] public Text m_value;
    [Authored] public SceneObject m_boostIndicator;

    public bool IsBoosted
    {
        set
        {
            m_boostIndicator.SetActive(value);
            m_value.Color = value ? Theme.Positive : Theme.Sand100;
        }
    }

    /// <summary>
    /// Without perSecond the fraction is cut off before formatting, so 12.9 is passed on as 12.
    /// </summary>
    public void SetAmountAsResourceFormat(double value, bool perSecond) => SetFormattedAmount(perSecond
        ? $"{UiTextTools.FormatResourceValue(value, 1)}/{UiTextTools.Localize(SECONDS)}" : UiTextTools.FormatResourceValue((long)value));

    public void SetFormattedAmount(string amount) => m_value.Value = amount;
}
