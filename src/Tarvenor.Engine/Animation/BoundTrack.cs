namespace Tarvenor.Engine;

/// A track that has found its target in one object tree.
abstract class BoundTrack(ClipTrack track)
{
    float _last, _from;

    public ClipTrack Track => track;

    /// The next values begin at where the target stands now and reach the curve as the weight grows to 1.
    public void FadeFrom(BoundTrack? before) => _from = before?._last ?? track.Curve.Evaluate(0);

    public void Write(float time, float weight)
    {
        float value = track.Curve.Evaluate(time);
        _last = weight < 1 ? Maths.Lerp(_from, value, weight) : value;
        Set(_last);
    }

    protected abstract void Set(float value);
}
