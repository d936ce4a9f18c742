namespace Tarvenor.Gallery.Samples;

/// <summary>Fills a page in its first frame, when the sample player has logged in.</summary>
sealed class OpensLater : Component
{
    [Authored] public Action Open;

    protected override void OnFirstFrame() => Open();
}
