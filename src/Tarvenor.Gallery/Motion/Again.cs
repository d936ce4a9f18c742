namespace Tarvenor.Gallery.Motion;

/// <summary>Repeats an animation, so that it can be observed.</summary>
sealed class Again : Component
{
    /// <summary>The interval in seconds. Infinity plays the animation only once.</summary>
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
