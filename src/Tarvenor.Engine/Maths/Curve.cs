namespace Tarvenor.Engine;

/// <summary>A curve through keys (cubic Hermite spline). It is constant before the first and after the last key.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    readonly CurveKey[] _keys = [.. keys.OrderBy(k => k.Time)];

    public IReadOnlyList<CurveKey> Keys => _keys;
    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    public static Curve Linear(float fromTime, float fromValue, float toTime, float toValue)
    {
        float slope = toTime == fromTime ? 0 : (toValue - fromValue) / (toTime - fromTime);
        return new(new(fromTime, fromValue, slope, slope), new(toTime, toValue, slope, slope));
    }

    /// <summary>Starts and ends with a slope of 0: 3t² − 2t³ between the two values.</summary>
    public static Curve EaseInOut(float fromTime, float fromValue, float toTime, float toValue) =>
        new(new CurveKey(fromTime, fromValue), new CurveKey(toTime, toValue));

    public float Evaluate(float time)
    {
        if (_keys.Length == 0) return 0;
        if (!(time > _keys[0].Time)) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;
        int next = 1;
        while (_keys[next].Time <= time) next++;
        ref readonly var a = ref _keys[next - 1];
        ref readonly var b = ref _keys[next];
        if (float.IsInfinity(a.OutSlope) || float.IsInfinity(b.InSlope)) return a.Value;    // a constant segment
        float span = b.Time - a.Time, t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.OutSlope + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.InSlope;
    }
}

/// <summary>A key of a curve with the slopes on both sides. An infinite slope results in a constant segment.</summary>
public readonly record struct CurveKey(float Time, float Value, float InSlope = 0, float OutSlope = 0);
