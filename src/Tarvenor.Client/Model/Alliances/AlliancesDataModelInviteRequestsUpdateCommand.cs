namespace Tarvenor.Model.Alliances;

/// Replaces all requests to join.
public sealed class AlliancesDataModelInviteRequestsUpdateCommand : AllianceModelCommand
{
    [Inject] public Shr.InviteRequests InviteRequets { get; set; }

    protected override void Save() => Model.UpdateInviteRequests(InviteRequets);
    protected override void Delete() => Model.ClearInviteRequests(true);
}
