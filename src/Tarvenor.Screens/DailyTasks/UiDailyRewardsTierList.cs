using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.DailyTasks;

/// <summary>The chests of the day, each where the bar of points reaches it.</summary>
public sealed class UiDailyRewardsTierList : UiList
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int count = Data.DailyRewardsDataProvider.GetTierCount();
        if (count == GetEntryCount()) return;
        BeginRefill();
        for (int i = 0; i < count; i++) AddEntry();
        EndRefill();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.DailyRewardsData);
    }
}
