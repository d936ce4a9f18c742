namespace Tarvenor.Model.Alliances;

/// <summary>Stores a page of the members of an alliance.</summary>
public sealed class AlliancesDataModelMemberListUpdateCommand : AllianceModelCommand
{
    [Inject] public Resp.AllianceMemberList AllianceMembers { get; set; }

    protected override void Save() => Model.AddMembers(AllianceMembers.members, AllianceMembers.offset);
}
