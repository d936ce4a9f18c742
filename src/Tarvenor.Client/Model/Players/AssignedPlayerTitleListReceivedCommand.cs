/*
 * Hands the titles to ThroneWarsModel. A list flagged as empty is replaced by a new one, so that
 * nothing it may still hold gets through.
 */
using Tarvenor.Model.ThroneWars;

namespace Tarvenor.Model.Players;

/// <summary>Passes on which players have which titles.</summary>
public sealed class AssignedPlayerTitleListReceivedCommand : Command
{
    [Inject] public Resp.PlayerTitleList PlayerTitleList { get; set; }
    [Inject] public ThroneWarsModel ThroneWarsModel { get; set; }

    public override void Execute() => ThroneWarsModel.SetAssignedPlayerTitles(PlayerTitleList.isEmpty ? new() : PlayerTitleList);
}
