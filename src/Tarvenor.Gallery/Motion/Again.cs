namespace Tarvenor.Gallery.Motion;

/// Starts a movement again and again, so that it can be watched.
sealed class Again : Component
{
    /// Without end: only once.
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
