namespace Tarvenor.Ui.Framework.Views;

/// Refreshes the views whose data have changed.
public interface IUiServerDrivenViewManager
{
    /// Once per frame.
    void Process();
    void Add(UiServerDrivenView view);
    void Remove(UiServerDrivenView view);
    bool NotifyDirty(UiServerDrivenView view);
    void NotifyLogin();
}
