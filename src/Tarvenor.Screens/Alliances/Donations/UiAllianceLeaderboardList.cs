/*
 * Keeps as many rows as there are donors, plus one for the hint, and loads their data from the
 * server in portions. The entries hold just their row number and read the donor from the provider
 * when they are drawn. The base class decides which portion is needed and calls
 * SendLeaderboardRequest; the received signal goes back to it through ProcessLeaderboardEvent.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>All members by the amount that they have donated this week. A row between them shows the score from which members are ranked.</summary>
public sealed class UiAllianceLeaderboardList : UiGenericLeaderboardListBase
{
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public AllianceDPDonationLeaderBoardReceivedSignal LeaderBoardReceivedSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int entries = Data.AllianceDataProvider.GetLeaderBoardEntryCount(useHistory: false);
        // Ten donors with the first unranked one at index 6 make 11 rows; an index of -1 means no
        // hint and leaves 10.
        int rows = entries + (Data.AllianceDataProvider.GetLeaderBoardFirstNotRankedIndex() >= 0 ? 1 : 0);
        // Refilling is needed only if the number of rows changes. New scores in the same number of
        // rows are covered by the redraw at the end.
        if (rows != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < rows; i++) AddEntry(new UiIndexedListEntryData(i));
            EndRefill();
        }
        else if (rows == 0)
        {
            RequestLeaderboardEntries(force: true);
        }
        // Redraws from the first row in view, as many as fit, and leaves the rest of the list
        // alone.
        for (int i = 0; i < NumVisibleObjectsRequired; i++) SetEntryDirty(EntryOffset + i, delayedUpdate: true);
    }

    protected override void SendLeaderboardRequest(int offset, int count)
    {
        if (Data.PlayerDataProvider.InAlliance()) AlliancesService.GetDpDonationLeaderBoard(offset, count);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        LeaderBoardReceivedSignal.AddListener(OnReceived);
    }

    protected override void RemoveListeners()
    {
        LeaderBoardReceivedSignal.RemoveListener(OnReceived);
        base.RemoveListeners();
    }

    void OnReceived(Resp.AllianceDivinePowerDonationLeaderBoard board) => ProcessLeaderboardEvent();
}
