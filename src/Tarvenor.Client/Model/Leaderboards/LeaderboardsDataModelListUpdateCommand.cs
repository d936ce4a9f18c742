using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// Stores a page of a leaderboard.
public sealed class LeaderboardsDataModelListUpdateCommand : Command
{
    [Inject] public LeaderboardsDataModel Model { get; set; }
    [Inject] public Resp.LeaderBoard Page { get; set; }
    [Inject] public ServerActionType Action { get; set; }
    [Inject] public int Offset { get; set; }

    public override void Execute()
    {
        if (Action == ServerActionType.SAVE) Model.Update(Page, Offset);
    }
}
