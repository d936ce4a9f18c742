namespace Tarvenor.Model.Alliances;

/// Stores or removes the alliance and rank of a player. A new leader is part of the details of the alliance, so these are loaded again.
public sealed class AlliancesDataModelMembershipStatusCommand : AllianceModelCommand
{
    [Inject] public Resp.AllianceMembershipStatus AllianceMembershipStatus { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }

    protected override void Save()
    {
        Model.UpdateMembershipStatus(AllianceMembershipStatus);
        if (AllianceMembershipStatus.rank == Shr.AllianceRank.AllianceRank_LEADER) AlliancesService.Detail(AllianceMembershipStatus.allianceId);
    }

    protected override void Delete() => Model.RemoveMembershipStatus(AllianceMembershipStatus);
}
