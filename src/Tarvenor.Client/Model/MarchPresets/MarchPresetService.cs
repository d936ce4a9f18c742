namespace Tarvenor.Model.MarchPresets;

/// Hears of presets.
public sealed class MarchPresetService() : ComingService("marchpreset", typeof(Shr.MarchPreset), typeof(Shr.MarchPresetList)), IMarchPresetService;
