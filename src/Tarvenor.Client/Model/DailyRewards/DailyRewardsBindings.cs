/*
 * Ties each of the four signals that DailyRewardsService raises to its own command. Three of these
 * commands change DailyRewardsModel, and the one for rewards opens an overlay. A further signal
 * would need its own binding here to start a command.
 */
namespace Tarvenor.Model.DailyRewards;

/// <summary>Tasks and rewards of each day.</summary>
public sealed class DailyRewardsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<DailyRewardsActivityReceivedSignal, DailyRewardsActivityReceivedCommand>();
        commands.Bind<DailyRewardsDynamicDataReceivedSignal, DailyRewardsDynamicDataReceivedCommand>();
        commands.Bind<DailyRewardsMilestoneReceivedSignal, DailyRewardsMilestoneReceivedCommand>();
        commands.Bind<DailyRewardsRewardsReceivedSignal, DailyRewardsRewardsReceivedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<DailyRewardsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IDailyRewardsService, DailyRewardsService>();
        binder.Single<DailyRewardsOrders>();
    }
}
