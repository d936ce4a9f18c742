namespace Tarvenor.Ui.Widgets.Lists;

/// A list row that remembers whether it is swiped open, because its object is reused for other data.
public interface ISwipeRow
{
    void StoreSwipeState();
}
