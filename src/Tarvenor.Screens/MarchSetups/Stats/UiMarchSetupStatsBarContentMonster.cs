/*
 * Compares the army's power with the power that the target demands, and colours the army's number
 * by the result. Without a monster view model both texts keep what they had.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>The power of the army beside the one that the beast demands.</summary>
public sealed class UiMarchSetupStatsBarContentMonster : UiMarchSetupStatsBarContent
{
    [Authored] public Text m_marchPowerValue;
    [Authored] public Text m_targetPowerValue;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ViewModel is not UiMarchSetupViewModelMonster hunt) return;
        long power = hunt.GetMarchPower(), target = hunt.GetTargetPower();
        m_marchPowerValue.Value = UiTextTools.FormatValueWithDigitGrouping(power, asIncrement: false);
        // Equal power is enough: 1000 against 1000 is positive, 999 against 1000 negative.
        m_marchPowerValue.Color = power < target ? Theme.Negative : Theme.Positive;
        m_targetPowerValue.Value = UiTextTools.FormatValueWithDigitGrouping(target, asIncrement: false);
    }
}
