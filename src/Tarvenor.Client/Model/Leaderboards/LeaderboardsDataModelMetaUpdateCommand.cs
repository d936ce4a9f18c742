using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// Stores the length of a leaderboard.
public sealed class LeaderboardsDataModelMetaUpdateCommand : Command
{
    [Inject] public LeaderboardsDataModel Model { get; set; }
    [Inject] public Resp.LeaderBoardInfoResponse Info { get; set; }
    [Inject] public ServerActionType Action { get; set; }

    public override void Execute()
    {
        if (Action == ServerActionType.SAVE) Model.Update(Info);
    }
}
