namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Packs a second colour into UV1, as the shader "Ui/TwoColor" reads it.</summary>
public static class SecondColorChannelHelper
{
    public static void PopulateWithSecondColor(VertexBuilder v, Color color) => v.Uv1.AsSpan().Fill(new(Pack(color.R, color.G), Pack(color.B, color.A)));

    static float Pack(float high, float low) => ToByte(high) * 256 + ToByte(low);
    static int ToByte(float channel) => (int)(Maths.Clamp01(channel) * 255);
}
