namespace Tarvenor.Model.MarchPresets;

/// <summary>The server sent all presets.</summary>
public sealed class MarchPresetListResponseReceivedSignal : Signal<Shr.MarchPresetList>;
