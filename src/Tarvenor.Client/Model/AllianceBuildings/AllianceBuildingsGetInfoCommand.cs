/*
 * Passes the injected message to the model, whole when saving, but only its building id when
 * deleting.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Stores or removes one building.</summary>
public sealed class AllianceBuildingsGetInfoCommand : ServerChangeCommand
{
    [Inject] public Resp.AllianceBuildingInfo Info { get; set; }
    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }

    protected override void Save() => AllianceBuildingsModel.Update(Info, recycle: true);
    protected override void Delete() => AllianceBuildingsModel.Remove(Info.buildingId);
}
