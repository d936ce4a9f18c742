/*
 * Passes a received list of buildings to the model, which replaces the buildings it knew and then
 * recycles the message.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Stores the list of buildings.</summary>
public sealed class AllianceBuildingsListAllCommand : Command
{
    [Inject] public Resp.AllianceBuildingInfoList List { get; set; }
    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }

    public override void Execute() => AllianceBuildingsModel.Update(List);
}
