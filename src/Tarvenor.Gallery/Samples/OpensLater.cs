namespace Tarvenor.Gallery.Samples;

/// Fills a page in its first frame, when the sample player has logged in.
sealed class OpensLater : Component
{
    [Authored] public Action Open;

    protected override void OnFirstFrame() => Open();
}
