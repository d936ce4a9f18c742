using Tarvenor.Model.Players;

namespace Tarvenor.Model.Alliances;

/// <summary>Stores or removes the alliance and rank of a player. The details of the alliance name its leader, and the player needs those of his own, so both
/// changes load them again.</summary>
public sealed class AlliancesDataModelMembershipStatusCommand : AllianceModelCommand
{
    [Inject] public Resp.AllianceMembershipStatus AllianceMembershipStatus { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    protected override void Save()
    {
        Model.UpdateMembershipStatus(AllianceMembershipStatus);
        bool isOwn = AllianceMembershipStatus.playerId == PlayerModel.PlayerInfo?.id && AllianceMembershipStatus.allianceId > 0;
        if (isOwn || AllianceMembershipStatus.rank == Shr.AllianceRank.AllianceRank_LEADER) AlliancesService.Detail(AllianceMembershipStatus.allianceId);
    }

    protected override void Delete() => Model.RemoveMembershipStatus(AllianceMembershipStatus);
}
