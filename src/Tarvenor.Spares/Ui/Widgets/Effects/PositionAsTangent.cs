namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Copies each vertex's position into its tangent. Shaders otherwise see positions only in the space of the canvas.</summary>
public sealed class PositionAsTangent : MeshModifier
{
    protected override void Modify(VertexBuilder v)
    {
        Graphic!.RequireChannels(VertexChannels.Tangent);
        for (int i = 0; i < v.Count; i++) v.Tangents[i] = v.Tangents[i] with { X = v.Positions[i].X, Y = v.Positions[i].Y };
    }
}
