using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>Shows the player's place among the donors, or the reward for it. Both come in one answer, for which it asks at each opening,
/// and again when the week ends meanwhile.</summary>
public abstract class UiAllianceDonorView : UiServerDrivenView
{
    const int REQUEST_WAIT_TIME = 4;

    long m_lastOwnDataRequestTime;

    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Data.AllianceDataProvider.GetLeaderBoardRemainingTime() < 0) RequestOwnRankInfo();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.OneSecondUpdate);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        RequestOwnRankInfo();
    }

    void RequestOwnRankInfo()
    {
        if (!Data.PlayerDataProvider.InAlliance() || ServerTime.CurrentTime - m_lastOwnDataRequestTime <= REQUEST_WAIT_TIME) return;
        m_lastOwnDataRequestTime = ServerTime.CurrentTime;
        AlliancesService.GetDpDonationLeaderBoardPlayerData();
    }
}
