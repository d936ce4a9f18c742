using Tarvenor.CityScene.Cameras;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Computes where the stage camera stands so that a guardian fills the room between the panels of its screen.</summary>
static class GuardianFraming
{
    /// <summary>Degrees from the bottom to the top of the picture.</summary>
    public const float FIELD_OF_VIEW = 30;
    /// <summary>Degrees that the figure is turned away from the camera.</summary>
    public const float TURN = 24;
    /// <summary>The share of its way that the camera goes in a second.</summary>
    public const float DAMPEN = 3;

    /// <summary>The shares of the picture's height that figures may fill between the bars and between the panels.</summary>
    const float FREE_HEIGHT = 0.64f, FREE_WIDTH = 0.92f;
    /// <summary>The cards below the figure are higher than the bar above it, so the camera aims that share of the picture below its middle.</summary>
    const float AIM_BELOW = 0.05f;
    /// <summary>Figures with wings are built with spread ones, which they hardly show, so they would stand too far away.</summary>
    const float NEAREST = 10.6f, FARTHEST = 14, RISE = 0.115f;

    static readonly float s_halfView = MathF.Tan(FIELD_OF_VIEW / 2 * Maths.DegreesToRadians);

    /// <summary>One setting for each <see cref="GuardianCameraTargetType"/>.</summary>
    /// <param name="size">Of the figure.</param>
    public static CameraTargetExtended.ExtendedSettings[] Of(Vector3 size)
    {
        float distance = DistanceFor(size);
        return
        [
            Setting(size, distance, side: 0),
            Setting(size, distance * 0.96f, side: 0.16f),
            Setting(size, distance * 1.04f, side: -0.16f),
            Setting(size, distance * 1.12f, side: 0.05f),
        ];
    }

    static float DistanceFor(Vector3 size)
    {
        var (sin, cos) = MathF.SinCos(TURN * Maths.DegreesToRadians);
        float width = size.X * cos + size.Z * sin, depth = size.X * sin + size.Z * cos;
        float farEnough = MathF.Max(size.Y / FREE_HEIGHT, width / FREE_WIDTH) / (2 * s_halfView);
        return Math.Clamp(farEnough + depth * 0.3f, NEAREST, FARTHEST);
    }

    /// <param name="side">How far the camera goes around the figure, as a share of the distance.</param>
    static CameraTargetExtended.ExtendedSettings Setting(Vector3 size, float distance, float side)
    {
        float below = AIM_BELOW * 2 * s_halfView * distance;
        return new(FIELD_OF_VIEW, new(0, -below, 0), new(distance * side, size.Y / 2 + distance * RISE, distance * MathF.Sqrt(1 - side * side)), DAMPEN);
    }
}
