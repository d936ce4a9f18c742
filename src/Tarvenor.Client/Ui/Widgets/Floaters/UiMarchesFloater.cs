/*
 * Shows marches, incoming attacks and the time left of an extra march in one caption and a second
 * line. UpdateContent calls ShowState for data events to refresh the flags, style and count, and
 * then renews the times on every update, the one-second tick included. ShowPremiumTime handles the
 * second line and its pulse, using the end time that ShowState stored.
 */
using System.Globalization;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>Shows the number of marches, and how long an item allows one more. While an attack is incoming that the player
/// does not ignore, it shows only the time until it strikes.</summary>
public sealed class UiMarchesFloater : UiOpenDialogFloater
{
    bool m_isAttackIncoming, m_premiumMarchActive;
    long m_premiumMarchEndTime;

    [Authored] public Text m_premiumMarchTimeRemaining;
    /// <summary>Pulses the remaining time in its last minutes.</summary>
    [Authored] public UiAnimationController m_scaleAnim;
    /// <summary>
    /// Counts as reached at exactly this value: an end at 1000 and a current time of 700 leave 300,
    /// so the pulse starts.
    /// </summary>
    [Authored] public int m_highlightThresholdSeconds = 300;
    /// <summary>Selected: enemies come. Disabled: friends come. Boosted: an item allows one more.</summary>
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    public UiMarchesFloater() => m_dialogType = DialogType.Marches;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A plain tick skips the data queries, as just the times have changed. An update that
        // combines the tick with another event is not equal to it and refreshes the state.
        if (updateType != UiLogicEventType.OneSecondUpdate) ShowState();
        // Must follow ShowState, which writes the march count into the same caption. During an
        // attack the time replaces that count.
        if (m_isAttackIncoming) m_caption!.Value = Time(Data.IncomingReportsDataProvider.GetEarliestIncomingAttackTime());
        ShowPremiumTime(m_premiumMarchActive && !m_isAttackIncoming);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.MarchData | UiLogicEventType.ExtendedMarchData
            | UiLogicEventType.IncomingReportsData | UiLogicEventType.ModifiersData);
    }

    void ShowState()
    {
        m_isAttackIncoming = Data.IncomingReportsDataProvider.GetEarliestIncomingAttackTime() > 0;
        m_premiumMarchActive = Data.ModifierDataProvider.IsBoostedByItem(UiModifierTarget.MarchAmount, out m_premiumMarchEndTime);
        // The first match wins: an attack outranks a friendly march, and that outranks the item.
        // With both a friendly march and the item, the style is Disabled, although the second line
        // still shows.
        m_styleSwitcher.SetStyleAndResetOthers(m_isAttackIncoming ? UiStyleType.Selected
            : Data.IncomingReportsDataProvider.IsFriendlyMarchIncoming() ? UiStyleType.Disabled
            : m_premiumMarchActive ? UiStyleType.Boosted
            : UiStyleType.Default);
        string away = Data.ExtendedMarchDataProvider.GetCurrentLimitRelevantMarchesCount().ToString(CultureInfo.InvariantCulture);
        string most = Data.MarchDataProvider.GetMaxConcurrentMarchCount().ToString(CultureInfo.InvariantCulture);
        // With an active item just the maximum is coloured, so in 3 of 5 the 5 takes the boosted
        // colour. The markup needs rich text on the caption.
        m_caption!.Value = UiTextTools.FormatXofY(away, m_premiumMarchActive ? UiTextTools.MakeColored(most, AmountStyles.Boosted.Color!.Value) : most);
    }

    void ShowPremiumTime(bool isShown)
    {
        bool endsSoon = isShown && m_premiumMarchEndTime - Data.ServerTimeModel.CurrentTime <= m_highlightThresholdSeconds;
        m_premiumMarchTimeRemaining.SceneObject.SetActive(isShown);
        if (isShown) m_premiumMarchTimeRemaining.Value = Time(m_premiumMarchEndTime);
        m_premiumMarchTimeRemaining.Skin().SetStyle(endsSoon ? AmountStyles.Missing : AmountStyles.Boosted);
        // Acts just when the pulse has to change. Without this check, Play would be called again
        // every second.
        if (endsSoon == m_scaleAnim.IsPlaying) return;
        if (endsSoon) m_scaleAnim.Play();
        else m_scaleAnim.Stop(restore: false);
    }

    static string Time(long end) => UiTextTools.FormatRemainingTime(end - Data.ServerTimeModel.CurrentTime, twoParts: true);
}
