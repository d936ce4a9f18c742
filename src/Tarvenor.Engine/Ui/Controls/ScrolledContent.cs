namespace Tarvenor.Engine;

/// <summary>Notifies the scroll view of a changed content size during the layout, so that no frame shows an empty view.</summary>
sealed class ScrolledContent : Component
{
    public ScrollView? View;

    protected override void OnRectChanged() => View.OrNone()?.ContentResized();
}
