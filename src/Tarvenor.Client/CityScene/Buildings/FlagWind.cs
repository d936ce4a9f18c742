/*
 * Turns the camera's sideways movement into one smoothed bend for all flags. The first read of
 * Current in a frame runs Update, and later reads return the stored result. The last position,
 * frame and bend are static and carry over between frames.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.Core;

namespace Tarvenor.CityScene.Buildings;

/// <summary>Computes how far all flags bend while the camera turns around the city, once per frame.</summary>
static class FlagWind
{
    const float SMOOTHING_INCREASING = 0.2f, SMOOTHING_DECREASING = 0.05f, STRENGTH = 0.15f, MOST = 5;

    static LowPassFilter s_lowPassFilter = new(SMOOTHING_INCREASING, 0);
    static Vector3 s_lastPosition;
    static int s_lastFrameCount = -1;
    static float s_bending;

    static FlagWind() => Statics.OnReset(() =>
    {
        s_lowPassFilter = new(SMOOTHING_INCREASING, 0);
        s_lastPosition = default;
        s_lastFrameCount = -1;
        s_bending = 0;
    });

    public static float Current
    {
        get
        {
            if (Time.Frame != s_lastFrameCount) Update();
            return s_lowPassFilter.CurrentValue;
        }
    }

    static void Update()
    {
        if (CameraOrbital.Instance is not { } camera) return;
        var position = camera.Transform.Position;
        var movement = position - s_lastPosition;
        bool isFirst = s_lastFrameCount < 0;
        (s_lastFrameCount, s_lastPosition) = (Time.Frame, position);
        // Without an earlier position, the distance from zero would count as a sudden gust.
        if (isFirst) return;

        // only movement around the centre counts, not towards it or away from it
        float side = Vector3.Cross(position, movement).Y > 0 ? 1 : -1;
        // Independent of the frame rate: 2 units in 1/60 second and 4 units in 1/30 second both
        // give 0.3.
        float speed = movement.Length() * STRENGTH / (Time.Delta * 60);
        float straight = MathF.Abs(Vector3.Dot(Maths.Normalize(movement), Maths.Normalize(position)));
        float bending = Math.Clamp(side * speed * (1 - straight), -MOST, MOST);
        // A growing bend is followed quickly, a weaker one slowly.
        s_lowPassFilter.Speed = MathF.Abs(bending) >= MathF.Abs(s_bending) ? SMOOTHING_INCREASING : SMOOTHING_DECREASING;
        s_lowPassFilter.TargetValue = s_bending = bending;
        s_lowPassFilter.Process();
    }
}
