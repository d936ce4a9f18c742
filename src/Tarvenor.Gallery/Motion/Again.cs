namespace Tarvenor.Gallery.Motion;

/// Repeats an animation, so that it can be observed.
sealed class Again : Component
{
    /// The interval in seconds. Infinity plays the animation only once.
    [Authored] public float Seconds;
    [Authored] public Action Act;

    float _left;

    protected override void OnFrame()
    {
        _left -= Time.Delta;
        if (_left > 0) return;
        _left = Seconds;
        Act();
    }
}
