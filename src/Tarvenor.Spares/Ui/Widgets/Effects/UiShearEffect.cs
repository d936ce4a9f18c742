namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Shears a graphic whose pivot is centred.</summary>
public sealed class UiShearEffect : MeshModifier
{
    /// <summary>The displacement per unit of distance from the fixed line.</summary>
    [Authored] public Vector2 m_shear;
    [Authored] public UiShearingAxis m_shearingAxis;
    [Authored] public UiShearingAlignment m_shearingAlignment;
    /// <summary>False exempts the vertex of that index. Vertices beyond the end of the array are sheared.</summary>
    [Authored] public bool[] m_useVertexIndices = [];

    protected override void Modify(VertexBuilder v)
    {
        var half = SceneObject.Rect!.Size / 2;
        float fixedLine = (m_shearingAxis, m_shearingAlignment) switch
        {
            (UiShearingAxis.X, UiShearingAlignment.Left) => -half.X,
            (UiShearingAxis.X, UiShearingAlignment.Right) => half.X,
            (UiShearingAxis.Y, UiShearingAlignment.Bottom) => -half.Y,
            (UiShearingAxis.Y, UiShearingAlignment.Top) => half.Y,
            _ => 0,
        };
        for (int i = 0; i < v.Count; i++)
            if (i >= m_useVertexIndices.Length || m_useVertexIndices[i])
                v.Positions[i] += new Vector3(m_shear * (v.Positions[i][(int)m_shearingAxis] - fixedLine), 0);
    }
}
