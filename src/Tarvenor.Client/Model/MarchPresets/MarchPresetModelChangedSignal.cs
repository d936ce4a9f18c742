namespace Tarvenor.Model.MarchPresets;

/// <summary>The presets for marches changed.</summary>
public sealed class MarchPresetModelChangedSignal : Signal;
