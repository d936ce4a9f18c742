using Tarvenor.CityScene.Buildings;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Computes the close-up of an object: its own camera pose, else a view from outside and slightly above.</summary>
static class CloseUp
{
    const float FIELD_OF_VIEW = 30;
    /// <summary>Factors for the size of the object.</summary>
    const float DISTANCE = 1, HEIGHT = 0.7f, LARGE_DISTANCE = 2, LARGE_HEIGHT = 0.5f;

    static readonly Bounds s_nothing = new(new(10, 0, 10), new(10 / MathF.Sqrt(3)));

    public static BuildingCameraTransform Of(CityPointOfInterest thing)
    {
        var own = thing.m_buildingCameraTransform;
        if (own.m_position != Vector3.Zero && MathF.Abs(own.m_fieldOfView) > 1 && !own.QuaterionIsDefault) return own;
        var renderer = thing is Building { Mandatory: false } ? thing.GetInChildren<MeshRenderer>() : null;
        var seen = renderer?.Bounds ?? thing.Get<Collider>()?.Bounds ?? s_nothing;
        float distance = seen.Extents.Length() * (renderer != null ? DISTANCE : LARGE_DISTANCE);
        var outwards = Maths.Normalize(seen.Center) * distance;
        var from = seen.Center + outwards with { Y = distance * (renderer != null ? HEIGHT : LARGE_HEIGHT) };
        return new() { m_position = from, m_rotation = Maths.LookRotation(seen.Center - from), m_fieldOfView = FIELD_OF_VIEW };
    }
}
