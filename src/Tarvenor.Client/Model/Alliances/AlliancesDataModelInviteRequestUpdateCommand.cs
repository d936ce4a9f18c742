/*
 * Passes the injected request to the alliance model, to UpdateInviteRequest on a save and to
 * DeleteInviteRequest on a delete.
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Stores or removes a request to join.</summary>
public sealed class AlliancesDataModelInviteRequestUpdateCommand : AllianceModelCommand
{
    [Inject] public Shr.InviteRequest InviteRequest { get; set; }

    protected override void Save() => Model.UpdateInviteRequest(InviteRequest);
    protected override void Delete() => Model.DeleteInviteRequest(InviteRequest);
}
