namespace Tarvenor.Model.MarchPresets;

/// Marches kept for later.
public sealed class MarchPresetsBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IMarchPresetService, MarchPresetService>();
}
