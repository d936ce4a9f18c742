/*
 * Hands the length to the model, which replaces the list by empty places for the pages to fill.
 */
namespace Tarvenor.Model.Leaderboards;

/// <summary>Stores the length of a leaderboard.</summary>
public sealed class LeaderboardsDataModelMetaUpdateCommand : ServerChangeCommand
{
    [Inject] public LeaderboardsDataModel Model { get; set; }
    [Inject] public Resp.LeaderBoardInfoResponse Info { get; set; }

    protected override void Save() => Model.Update(Info);
}
