namespace Tarvenor.Model.Alliances;

/// Stores or removes the details of an alliance.
public sealed class AlliancesDataModelDetailUpdateCommand : AllianceModelCommand
{
    [Inject] public Resp.AllianceDetail AllianceDetail { get; set; }

    protected override void Save() => Model.UpdateDetail(AllianceDetail);
    protected override void Delete() => Model.RemoveDetail(AllianceDetail);
}
