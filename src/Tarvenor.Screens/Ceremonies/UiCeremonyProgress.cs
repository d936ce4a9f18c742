/*
 * Displays the ceremony whose id UiSanctuary passes to Show on each of its updates. Show stores
 * the id and whether it is running, and chooses the buttons from that and the remaining time.
 * Between these calls OnFrame moves the bar, and the button handlers send orders for the stored id
 * through CeremonyOrders.
 */
using Tarvenor.Model.Ceremonies;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Ceremonies;

/// <summary>The ceremony that is running or waits to be claimed. It hides itself while there is none.</summary>
public sealed class UiCeremonyProgress : UiView
{
    long m_ceremony = -1;
    bool m_isRunning;

    [Inject] public CeremonyOrders Orders { get; set; }

    [Authored] public CeremonyHead m_head;
    [Authored] public Text m_status;
    [Authored] public BarPart m_progressBar;
    [Authored] public UiButton m_btCancel, m_btClaim, m_btAutoClaim;
    [Authored] public UiSpeedUpButton m_btSpeedUp;

    /// <param name="id">-1 for none.</param>
    public void Show(long id)
    {
        var ceremonies = Data.CeremoniesDataProvider;
        m_ceremony = id;
        m_isRunning = ceremonies.GetStatus(id) == UiCeremonyState.Running;
        SceneObject.SetActive(id >= 0);
        // Both fields are written before this return, so a cancel question that is still open is
        // answered against the new state.
        if (id < 0) return;

        int seconds = Math.Max(0, ceremonies.GetRemainingSecs(id));
        // With 300 free seconds, 300 down to 1 remaining count as free. At 0 or at 301 a running
        // ceremony keeps the cancel and speed-up buttons.
        bool isFree = m_isRunning && seconds >= 1 && seconds <= ceremonies.GetFreeSpeedUpTime();
        m_head.Show(id);
        m_status.Value = UiTextTools.Localize(m_isRunning ? "base.ceremonies.in_progress" : "base.ceremonies.finished");
        m_progressBar.SceneObject.SetActive(m_isRunning);
        m_progressBar.Caption!.Value = UiTextTools.FormatRemainingTime(seconds, twoParts: true);
        m_progressBar.Value = ceremonies.GetProgress(id);

        m_btClaim.SceneObject.SetActive(!m_isRunning);
        m_btAutoClaim.SceneObject.SetActive(isFree);
        m_btCancel.SceneObject.SetActive(m_isRunning && !isFree);
        m_btSpeedUp.SceneObject.SetActive(m_isRunning && !isFree);
        m_btSpeedUp.SetInventoryContext(UiInventoryContext.SpeedUpCeremony);
        m_btSpeedUp.SetTargetTime(ceremonies.GetFinishedTime(id));
        m_btClaim.SetOrder(CeremonyOrders.KeyOf(id));
        m_btAutoClaim.SetOrder(CeremonyOrders.KeyOf(id));
        m_btCancel.SetOrder(CeremonyOrders.KeyOf(id));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btClaim.SetClickCallback(OnBtClaim);
        // Finishing early for free is the same order as claiming a finished ceremony, so both
        // buttons share the handler.
        m_btAutoClaim.SetClickCallback(OnBtClaim);
        m_btCancel.SetClickCallback(OnBtCancel);
    }

    protected override void OnFrame()
    {
        // Only the bar moves with each frame; caption and buttons wait for the next Show.
        if (m_isRunning) m_progressBar.Value = Data.CeremoniesDataProvider.GetProgress(m_ceremony);
    }

    bool OnBtClaim(UiButton button)
    {
        // Show may replace m_ceremony before the callback runs, so the id is kept for the amount
        // that flies.
        long id = m_ceremony;
        return Orders.Claim(id, () => m_head.FlyWorship(id));
    }

    /// <summary>The ceremony may end while the question is open; then there is nothing to cancel.</summary>
    bool OnBtCancel(UiButton button)
    {
        MessageBox?.ShowDialog("base.ceremonies.confirm_cancel_ceremony_headline", "base.ceremonies.confirm_cancel_ceremony_message",
            _ => m_isRunning && Orders.Cancel(m_ceremony), null, negative: false);
        return true;
    }
}
