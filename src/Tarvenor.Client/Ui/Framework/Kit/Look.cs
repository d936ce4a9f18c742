namespace Tarvenor.Ui.Framework.Kit;

/// How a box is drawn: its layers from back to front. It is immutable, so boxes can share it.
public sealed class Look(params Layer[] layers) : EngineObject
{
    public ReadOnlySpan<Layer> Layers => layers;

    /// A copy with more layers in front.
    public Look With(params Layer[] more) => new([.. layers, .. more]);
    /// A copy with more layers behind, which may extend beyond the box.
    public Look Behind(params Layer[] more) => new([.. more, .. layers]);
}
