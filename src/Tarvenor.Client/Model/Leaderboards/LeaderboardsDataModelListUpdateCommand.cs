/*
 * Passes a page to the model together with its offset, which comes from the signal because the
 * page lacks it.
 */
namespace Tarvenor.Model.Leaderboards;

/// <summary>Stores a page of a leaderboard.</summary>
public sealed class LeaderboardsDataModelListUpdateCommand : ServerChangeCommand
{
    [Inject] public LeaderboardsDataModel Model { get; set; }
    [Inject] public Resp.LeaderBoard Page { get; set; }
    [Inject] public int Offset { get; set; }

    protected override void Save() => Model.Update(Page, Offset);
}
