namespace Tarvenor.CityScene.Buildings;

/// <summary>The colliders of a building: boxes of decreasing height, each as wide as the building above the next lower one.
/// So clicks beside a tower or above a low roof hit what is visible behind them.</summary>
public sealed class TapBoxes : Component
{
    const int TIERS = 4;
    const float PLOT = 20, LOWEST = 1;
    /// <summary>The least width of a box, so that slim buildings can be clicked.</summary>
    const float NARROWEST = 6;
    /// <summary>Around the sign and its way up and down.</summary>
    static readonly Vector3 s_sign = new(5, 10, 5);

    /// <summary>From the highest box to the one that covers the plot.</summary>
    [Authored] public BoxCollider[] m_boxes = [];
    /// <summary>The box of the sign above the roof, which may be all that is seen of a building behind others.</summary>
    [Authored] public BoxCollider m_sign;

    public static TapBoxes AddTo(SceneObject place)
    {
        var boxes = Enumerable.Range(0, TIERS).Select(_ => place.Add<BoxCollider>(box => Set(box, new(PLOT, LOWEST, PLOT)))).ToArray();
        var sign = place.Add<BoxCollider>(box => box.Enabled = false);
        return place.Add<TapBoxes>(t => (t.m_boxes, t.m_sign) = (boxes, sign));
    }

    /// <param name="foot">The lower end of the sign, or null if none is shown.</param>
    public void FitSign(Vector3? foot)
    {
        m_sign.Enabled = foot != null;
        if (foot is { } place) (m_sign.Center, m_sign.Size) = (place + s_sign with { X = 0, Z = 0 } / 2, s_sign);
    }

    /// <param name="filled">Up to this height, the boxes cover the whole plot.</param>
    public void Fit(Mesh model, float filled)
    {
        float tier = model.Bounds.Max.Y / TIERS;
        for (int i = 0; i < TIERS - 1; i++)
        {
            float top = tier * (TIERS - i);
            Set(m_boxes[i], Vector3.Clamp(2 * ReachAbove(model, top - tier), new(NARROWEST), new(PLOT)) with { Y = top });
        }
        Set(m_boxes[^1], new(PLOT, Math.Max(Math.Max(tier, filled), LOWEST), PLOT));
    }

    static Vector3 ReachAbove(Mesh model, float height)
    {
        var reach = Vector3.Zero;
        foreach (var corner in model.Vertices)
            if (corner.Y >= height) reach = Vector3.Max(reach, Vector3.Abs(corner));
        return reach;
    }

    static void Set(BoxCollider box, Vector3 size) => (box.Center, box.Size) = (new(0, size.Y / 2, 0), size);
}
