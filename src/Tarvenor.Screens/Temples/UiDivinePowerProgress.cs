/*
 * Shows the running research of one group and lets the player speed it up or cancel it.
 * SetResearchGroup looks up the power being researched, hides the view if there is none, and
 * otherwise fills the fixed parts; OnFrame then keeps the bar and the remaining time moving.
 * Cancelling takes two steps, a question and a new check on confirmation, because the data can
 * change in between.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The research that is running in one tree, with the buttons that speed it up and cancel it. It hides itself while none runs.</summary>
public sealed class UiDivinePowerProgress : UiView
{
    UiDivinePowerGroup m_researchPowerGroup = UiDivinePowerGroup.Invalid;
    string m_id = "";
    /// <summary>
    /// Remaining time is never below 0, so -1 makes the first update write the caption.
    /// </summary>
    int m_shownSeconds = -1;

    [Inject] public ResearchOrders Orders { get; set; }

    [Authored] public UiIcon m_icon;
    [Authored] public Text m_name, m_levelDisplay;
    [Authored] public BarPart m_progress;
    [Authored] public UiButton m_btCancel;
    [Authored] public UiSpeedUpButton m_btSpeedUp;

    bool IsAlliance => m_researchPowerGroup.IsOfAlliance();

    public void SetResearchGroup(UiDivinePowerGroup group)
    {
        var powers = Data.DivinePowersDataProvider;
        m_researchPowerGroup = group;
        m_id = powers.GetResearchingDivinePowerId(group);
        SceneObject.SetActive(m_id != "");
        if (m_id == "") return;
        m_icon.SetDivinePower(m_id);
        m_name.Value = UiTextTools.GetDivinePowerName(m_id);
        // The level in progress is one above the current one, and counting from 1 adds another: a
        // first research goes from -1 to 1. Powers with a single level show no number.
        m_levelDisplay.Value = powers.GetMaxLevel(m_id) > 1 ? UiTextTools.FormatXofY(powers.GetLevel(m_id) + 2, powers.GetMaxLevel(m_id)) : "";
        m_btSpeedUp.SetInventoryContext(UiInventoryContext.SpeedUpDivinePower, divinePowerId: m_id);
        m_btSpeedUp.SetTargetTime(powers.GetFinishedTime(m_id));
        // Research in the city needs no permission to cancel; in an alliance it takes the one for
        // starting research.
        m_btCancel.SceneObject.SetActive(!IsAlliance || Data.AllianceDataProvider.HasPermission(UiAlliancePermission.StartDivinePowerResearch));
        m_btCancel.SetOrder(ResearchOrders.KeyOf(group));
        UpdateBar();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btCancel.SetClickCallback(OnBtCancel);
    }

    protected override void OnFrame() => UpdateBar();

    void UpdateBar()
    {
        m_progress.Value = Data.DivinePowersDataProvider.GetProgress(m_id);
        int seconds = Math.Max(0, Data.DivinePowersDataProvider.GetRemainingSeconds(m_id));
        // The bar moves each frame, but the text is formatted only when the whole second changes.
        if (seconds != m_shownSeconds) m_progress.Caption!.Value = UiTextTools.FormatRemainingTime(seconds, twoParts: true);
        m_shownSeconds = seconds;
    }

    bool OnBtCancel(UiButton button)
    {
        // Copied because SetResearchGroup may replace both fields while the question is open.
        var (id, group) = (m_id, m_researchPowerGroup);
        string message = IsAlliance ? "base.temple.confirm_cancel_message_alliance" : "base.temple.confirm_cancel_message";
        MessageBox?.ShowDialog("base.temple.confirm_cancel_headline", message, _ => OnConfirmCancel(id, group), null, negative: false);
        return true;
    }

    /// <summary>While the question was open, the research may have ended, and an ally may have started another one.</summary>
    bool OnConfirmCancel(string id, UiDivinePowerGroup group)
    {
        var powers = Data.DivinePowersDataProvider;
        // The order goes out only if the same power is still running in that group, with its level
        // read at this moment.
        return id != "" && powers.GetResearchingDivinePowerId(group) == id && Orders.Cancel(id, group, powers.GetLevel(id) + 1);
    }
}
