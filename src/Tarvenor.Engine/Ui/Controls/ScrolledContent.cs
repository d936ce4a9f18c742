namespace Tarvenor.Engine;

/// Stands on the content of a scroll view and tells it of a new size while the layout still runs, so that no frame shows an empty place.
sealed class ScrolledContent : Component
{
    public ScrollView? View;

    protected override void OnRectChanged() => View.OrNone()?.ContentResized();
}
