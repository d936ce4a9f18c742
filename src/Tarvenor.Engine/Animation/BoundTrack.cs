namespace Tarvenor.Engine;

/// <summary>A track that has been bound to its target in an object tree.</summary>
abstract class BoundTrack(ClipTrack track)
{
    float _last, _from;

    public ClipTrack Track => track;

    /// <summary>Blends from the target's current value to the curve while the weight grows to 1.</summary>
    public void FadeFrom(BoundTrack? before) => _from = before?._last ?? track.Curve.Evaluate(0);

    public void Write(float time, float weight)
    {
        float value = track.Curve.Evaluate(time);
        _last = weight < 1 ? Maths.Lerp(_from, value, weight) : value;
        Set(_last);
    }

    protected abstract void Set(float value);
}
