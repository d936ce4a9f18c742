namespace Tarvenor.Model.MarchPresets;

// STAND-IN(marches): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of presets.
public sealed class MarchPresetService() : ComingService("marchpreset", typeof(Shr.MarchPreset), typeof(Shr.MarchPresetList)), IMarchPresetService;
