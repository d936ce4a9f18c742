/*
 * Passes the received list to MarchPresetModel.Update, which clears the old presets and their
 * setups before it stores the new ones.
 */
namespace Tarvenor.Model.MarchPresets;

/// <summary>Replaces all presets.</summary>
public sealed class MarchPresetListResponseReceivedCommand : Command
{
    [Inject] public MarchPresetModel Model { get; set; }
    [Inject] public Shr.MarchPresetList PresetList { get; set; }

    public override void Execute() => Model.Update(PresetList);
}
