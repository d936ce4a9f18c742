/*
 * A save hands the injected list to the model, while a delete ignores its content and calls
 * ClearInviteRequests(true).
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Replaces all requests to join.</summary>
public sealed class AlliancesDataModelInviteRequestsUpdateCommand : AllianceModelCommand
{
    [Inject] public Shr.InviteRequests InviteRequets { get; set; }

    protected override void Save() => Model.UpdateInviteRequests(InviteRequets);
    protected override void Delete() => Model.ClearInviteRequests(true);
}
