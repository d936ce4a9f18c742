using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>Base class for the player's result in an event, with its rewards.</summary>
public abstract class UiReportEvent : UiReportView
{
    [Authored] public Text m_headline, m_rewardsText;
    [Authored] public UiRewardList m_rewardsList;
    [Authored] public UiButton m_gotoButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_rewardsList.SetRewards(FetchData().rewards ?? []);
    }

    /// <summary>Reads the result, and fills the views that only one kind of event has.</summary>
    protected abstract ReportEventData FetchData();
    protected abstract void GoToEvent();

    protected override void OnWake()
    {
        base.OnWake();
        m_gotoButton.SetClickCallback(_ =>
        {
            GoToEvent();
            return true;
        });
    }
}
