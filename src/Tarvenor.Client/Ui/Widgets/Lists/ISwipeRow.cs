namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A list row that remembers whether it is swiped open, because its object is reused for other data.</summary>
public interface ISwipeRow
{
    void StoreSwipeState();
}
