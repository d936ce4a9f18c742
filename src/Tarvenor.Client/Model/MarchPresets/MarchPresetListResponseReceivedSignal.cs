namespace Tarvenor.Model.MarchPresets;

/// The server sent all presets.
public sealed class MarchPresetListResponseReceivedSignal : Signal<Shr.MarchPresetList>;
