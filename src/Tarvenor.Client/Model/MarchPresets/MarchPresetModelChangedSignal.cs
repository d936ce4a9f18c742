namespace Tarvenor.Model.MarchPresets;

/// The presets for marches changed.
public sealed class MarchPresetModelChangedSignal : Signal;
