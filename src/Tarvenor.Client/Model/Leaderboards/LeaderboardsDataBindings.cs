/*
 * Connects the leaderboards: LeaderboardsService dispatches one signal for the length and one for
 * a page, and the bound commands pass both to LeaderboardsDataModel. The length has to arrive
 * first, since pages are merged into the places it creates.
 */
namespace Tarvenor.Model.Leaderboards;

/// <summary>The best players and alliances of the world.</summary>
public sealed class LeaderboardsDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<LeaderboardsServiceListResponseSignal, LeaderboardsDataModelListUpdateCommand>();
        commands.Bind<LeaderboardsServiceMetaResponseSignal, LeaderboardsDataModelMetaUpdateCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<LeaderboardsDataModel>();
    public void MapServices(Binder binder) => binder.Single<ILeaderboardsService, LeaderboardsService>();
}
