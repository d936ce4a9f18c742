using Tarvenor.Net;

namespace Tarvenor.Model.MarchPresets;

/// Stores or removes one preset.
public sealed class MarchPresetResponseReceivedCommand : Command
{
    [Inject] public MarchPresetModel Model { get; set; }
    [Inject] public Shr.MarchPreset Preset { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) Model.Set(Preset);
        else Model.Delete(Preset.presetIndex);
    }
}
