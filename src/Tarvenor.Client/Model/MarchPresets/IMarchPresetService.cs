namespace Tarvenor.Model.MarchPresets;

/// Keeps armies that are sent again and again.
public interface IMarchPresetService;
