namespace Tarvenor.Model.MarchPresets;

/// Marches kept for later.
public sealed class MarchPresetsBindings : IComponentMapping;
