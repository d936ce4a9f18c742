namespace Tarvenor.Ui.Framework.Kit;

/// How a box is painted: its layers from back to front. It never changes, so all boxes that look alike share one.
public sealed class Look(params Layer[] layers) : EngineObject
{
    public ReadOnlySpan<Layer> Layers => layers;

    /// With more in front.
    public Look With(params Layer[] more) => new([.. layers, .. more]);
    /// With more behind, which may reach beyond the box.
    public Look Behind(params Layer[] more) => new([.. more, .. layers]);
}
