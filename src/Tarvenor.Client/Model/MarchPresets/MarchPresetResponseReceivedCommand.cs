/*
 * Save hands the whole preset to the model, while Delete needs just its presetIndex, the slot to
 * be emptied.
 */
namespace Tarvenor.Model.MarchPresets;

/// <summary>Stores or removes one preset.</summary>
public sealed class MarchPresetResponseReceivedCommand : ServerChangeCommand
{
    [Inject] public MarchPresetModel Model { get; set; }
    [Inject] public Shr.MarchPreset Preset { get; set; }

    protected override void Save() => Model.Set(Preset);
    protected override void Delete() => Model.Delete(Preset.presetIndex);
}
