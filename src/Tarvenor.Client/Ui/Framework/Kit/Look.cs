namespace Tarvenor.Ui.Framework.Kit;

/// <summary>How a box is drawn: its layers from back to front. It is immutable, so boxes can share it.</summary>
public sealed class Look(params Layer[] layers) : EngineObject
{
    public ReadOnlySpan<Layer> Layers => layers;

    /// <summary>A copy with more layers in front.</summary>
    public Look With(params Layer[] more) => new([.. layers, .. more]);
    /// <summary>A copy with more layers behind, which may extend beyond the box.</summary>
    public Look Behind(params Layer[] more) => new([.. more, .. layers]);
}
